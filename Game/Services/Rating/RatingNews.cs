namespace Game;

/// <summary>The player has said how many stars the game deserves.</summary>
public sealed record GameRated(int Stars);
