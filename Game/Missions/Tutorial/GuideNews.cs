namespace Game;

/// <summary>The player has read a line of a lesson.</summary>
public readonly record struct GuideLineRead(int Line);

/// <summary>The first lesson of the world is over.</summary>
public readonly record struct GuideFinished;
