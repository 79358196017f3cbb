namespace Game;

/// <summary>What the home screen of the fair says besides what the wallet knows.</summary>
/// <param name="SecondsLeft">Until the fair is over.</param>
/// <param name="Income">Of a minute.</param>
public sealed record FairStatus(Func<float> SecondsLeft, Func<Currency> Income, MilestoneWay Way, FairDay Day)
{
    public required Func<int> Working { get; init; }
    public required Func<int> Nuns { get; init; }

    /// <summary>Leads to all rewards for what has been earned.</summary>
    public required Action ShowMilestones { get; init; }

    /// <summary>The player's place in the ranking; 0 before he has one.</summary>
    public Func<int> Rank { get; init; } = () => 0;

    /// <summary>Nuns without work while there is some.</summary>
    public int Idle => Nuns() - Working();
}
