namespace Game;

/// <summary>The rats have been driven out of the canteen, by the player alone or with the help of a director.</summary>
public sealed record RatsDrivenAway(bool HadHelp);
