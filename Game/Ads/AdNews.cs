namespace Game;

/// <summary>The player has earned the reward of an advertisement: he has watched it, or paid with a ticket, or need not watch any.</summary>
/// <param name="Placement">What it was for.</param>
public readonly record struct AdRewarded(string Placement, bool IsWatched);
