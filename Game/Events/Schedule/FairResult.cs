namespace Game;

/// <summary>What the fair has brought somebody.</summary>
/// <param name="Rank">His place; 0 while nobody knows it.</param>
public sealed record FairResult(Func<int> Rank, Func<Currency> Earned, FairMilestone[] Milestones, Action TakeAll)
{
    /// <summary>What a place brings, and what will hang on the wall for it.</summary>
    public required Func<int, ResData[]> PrizeOf { get; init; }
    public Func<int, Picture?> HonourOf { get; init; } = static _ => null;

    /// <summary>What he has won there beside that and not taken.</summary>
    public ResData[] Others { get; init; } = [];

    /// <summary>How long the rewards wait.</summary>
    public required Func<float> SecondsLeft { get; init; }

    /// <summary>How long it is still worth while to wait for the place.</summary>
    public Func<int> SecondsToRank { get; init; } = static () => 0;

    /// <summary>Nobody has answered, and the player can ask once more.</summary>
    public Func<bool> HasFailed { get; init; } = static () => false;
    public Action Retry { get; init; } = static () => { };
}
