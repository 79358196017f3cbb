namespace Game;

/// <summary>A reward of the fair and how much has to be earned for it.</summary>
public sealed record FairMilestone(int Number, Currency Need, ResData Reward, Func<RewardState> State, Action Take)
{
    /// <summary>The player is on his way to this one.</summary>
    public Func<bool> IsNext { get; init; } = static () => false;
}

/// <summary>How far the money that was ever earned at the fair is from the next reward.</summary>
/// <param name="Reward">The one that waits or comes next.</param>
/// <param name="Waiting">How many rewards can be taken.</param>
public sealed record MilestoneWay(Func<Currency> Earned, Func<Currency> Need, Func<ResData> Reward, Func<int> Waiting)
{
    /// <summary>The number of that reward.</summary>
    public required Func<int> Number { get; init; }

    public float Share() => Math.Clamp(Currency.GetRatio(Earned(), Need(), accuracy: 2), 0, 1);

    public Phrase Say() => Earned() < Need() ? $"{Earned():k}/{Need():k}" : Texts.AllMilestones();
}
