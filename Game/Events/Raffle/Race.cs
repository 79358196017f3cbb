namespace Game;

/// <summary>Somebody who takes part.</summary>
/// <param name="Place">From 1 to 6, and 0 before the start.</param>
public sealed record Entrant(Func<Phrase> Name, Func<int> Points, Func<int> Place);

/// <summary>What the race for the most draws shows.</summary>
/// <param name="Entrants">The player is the first.</param>
public sealed record Race(Func<Phrase> Title, Entrant[] Entrants)
{
    public required Func<float> SecondsLeft { get; init; }

    /// <summary>For the first, the second, the third and all others.</summary>
    public required ResData[][] Rewards { get; init; }

    public Entrant Player => Entrants[0];

    /// <summary>What the player would get now.</summary>
    public ResData[] Prize => Rewards[Math.Min(Player.Place(), Rewards.Length) - 1];
}
