namespace Game;

/// <summary>What lies on a square of a merge board.</summary>
public sealed record MergePiece(MergeItem Item)
{
    /// <summary>It cannot grow any more and is there to be taken.</summary>
    public bool IsTop { get; init; }

    /// <summary>Something of the wallet that lies there as it is, and how much.</summary>
    public ResData? Gift { get; init; }

    /// <summary>It is given for a film and cannot be moved.</summary>
    public bool NeedsFilm { get; init; }

    /// <summary>It is gone then. 0 for what stays.</summary>
    public float SecondsLeft { get; init; }

    public Picture Picture => Gift is { } gift ? Icons.Of(gift.eType) : Item.Icon;

    public bool Joins(MergePiece? other) => other is not null && other.Item == Item && !IsTop && !NeedsFilm && Gift is null;
}

/// <summary>What a merge event shows, and what the player can do there.</summary>
public sealed record MergeEvent(MergeSeason Season, Func<Phrase> Title)
{
    /// <summary>What lies on a square, counted by rows from the upper left.</summary>
    public required Func<int, MergePiece?> At { get; init; }

    public required Func<float> SecondsLeft { get; init; }

    /// <summary>How many supplies wait, and how many can.</summary>
    public required Func<(int Held, int Limit)> Supplies { get; init; }

    /// <summary>How far the next one has come, and in how many seconds it is there.</summary>
    public required Func<(float Share, float Seconds)> Next { get; init; }

    /// <summary>How many of the last of the chain have been delivered.</summary>
    public required Func<int> Delivered { get; init; }

    public required Milestone[] Rewards { get; init; }

    /// <summary>What makes supplies come faster, or gives them more room.</summary>
    public required MergePack[] Packs { get; init; }

    /// <summary>Lays the next supply on the board.</summary>
    public required Action Add { get; init; }

    /// <summary>A piece has been dropped on another square.</summary>
    public required Action<int, int> Move { get; init; }

    /// <summary>A piece has been pressed.</summary>
    public required Action<int> Take { get; init; }

    public required Action ShowRewards { get; init; }
}

/// <summary>Something for sale beside a merge board.</summary>
public sealed record MergePack(Picture Picture, Func<Phrase> Name, Func<Phrase> Effect, Func<bool> IsBought, Action Show);
