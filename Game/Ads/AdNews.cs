namespace Game;

/// <summary>The player wants to watch a film.</summary>
/// <param name="Placement">What for.</param>
/// <param name="IsThere">Whether there is one.</param>
public sealed record AdWanted(string Placement, bool IsThere);

/// <summary>The player has earned the reward of a film: he has watched it, has paid with a ticket, or need not watch any.</summary>
/// <param name="Placement">What it was for.</param>
/// <param name="Mode">Which of the three; see <see cref="AdsManager.playAdMode"/>.</param>
public sealed record AdRewarded(string Placement, string Mode);

/// <summary>A button that gives something for a film can be seen.</summary>
/// <param name="Placement">What it gives, in reports; empty where nobody wants to know.</param>
public sealed record AdOffered(string Placement);

/// <summary>The time for a film between two deeds has come. Whether there is one is still open.</summary>
public sealed record InterstitialDue(string Placement);

/// <summary>The network that has the films is there.</summary>
public sealed record AdNetworkReady;
