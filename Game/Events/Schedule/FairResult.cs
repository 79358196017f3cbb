namespace Game;

/// <summary>What the fair has brought somebody.</summary>
/// <param name="Rank">His place; 0 while it is being counted.</param>
public sealed record FairResult(Func<int> Rank, Func<Currency> Earned, FairMilestone[] Milestones, Action TakeAll)
{
    /// <summary>What a place brings, and what will hang on the wall for it.</summary>
    public required Func<int, ResData[]> PrizeOf { get; init; }
    public Func<int, Picture?> HonourOf { get; init; } = static _ => null;

    /// <summary>Somebody ranks the players at all.</summary>
    public bool HasRanking { get; init; } = true;

    /// <summary>How long the rewards wait.</summary>
    public required Func<float> SecondsLeft { get; init; }

    /// <summary>Nobody has answered, and the player can ask once more.</summary>
    public Func<bool> HasFailed { get; init; } = static () => false;
    public Action Retry { get; init; } = static () => { };
}
