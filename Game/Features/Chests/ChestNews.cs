namespace Game;

/// <summary>Chests have been opened, and what was in them is the player's.</summary>
public sealed record ChestsOpened(ChestKind Kind, int Count);
