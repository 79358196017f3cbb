namespace Game;

/// <summary>Somebody else who plays.</summary>
/// <param name="icon">See <see cref="HeadIcons"/>.</param>
public sealed record PlayerInfo(string name, int icon);
