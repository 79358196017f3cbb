namespace Game;

/// <summary>The player has read a line of a lesson.</summary>
public sealed record GuideLineRead(int Line);

/// <summary>The first lesson of the world is over.</summary>
public sealed record GuideFinished;
