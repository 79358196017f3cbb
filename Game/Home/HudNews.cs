namespace Game;

/// <summary>What the player has earned of the home screen is shown. It is told again at every start.</summary>
public sealed record WayOpened(string Name);
