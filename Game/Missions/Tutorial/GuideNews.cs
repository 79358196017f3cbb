namespace Game;

/// <summary>The player has read a line of the first lesson of a world.</summary>
public sealed record GuideLineRead(int Line);

/// <summary>The first lesson of the world is over.</summary>
public sealed record GuideFinished;
