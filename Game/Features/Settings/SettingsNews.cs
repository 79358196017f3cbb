namespace Game;

/// <summary>The player has switched one of the settings.</summary>
/// <param name="Name">Under which it is saved.</param>
public sealed record SettingSwitched(string Name, bool IsOn);
