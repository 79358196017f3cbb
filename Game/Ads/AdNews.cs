namespace Game;

/// <summary>The player wants to watch a film.</summary>
/// <param name="Placement">What for.</param>
/// <param name="IsThere">Whether there is one.</param>
public sealed record AdWanted(string Placement, bool IsThere);

/// <summary>The player has earned the reward of a film: he has watched it, has paid with a ticket, or need not watch any.</summary>
/// <param name="Placement">What it was for.</param>
/// <param name="Mode">Which of the three; see <see cref="AdsManager.playAdMode"/>.</param>
public sealed record AdRewarded(string Placement, string Mode);
