namespace Game;

/// <summary>The fair as somebody sees it who is still at home.</summary>
/// <param name="SecondsLeft">Until it begins, or until it is over.</param>
public sealed record FairNotice(Func<Phrase> Name, Func<bool> HasBegun, Func<float> SecondsLeft, Action Enter)
{
    /// <summary>The star level he still needs; 0 for those who have it.</summary>
    public Func<int> MissingStar { get; init; } = static () => 0;

    public required Func<Currency> Earned { get; init; }
    public required FairMilestone[] Milestones { get; init; }

    /// <summary>What the best of all gets, and what will hang on his wall.</summary>
    public required ResData[] FirstPrize { get; init; }
    public Picture? FirstHonour { get; init; }
}
