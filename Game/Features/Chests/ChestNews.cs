namespace Game;

/// <summary>Chests have been opened, and what was in them is the player's.</summary>
public readonly record struct ChestsOpened(ChestKind Kind, int Count);
