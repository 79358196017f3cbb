namespace Game;

/// <summary>The first lesson of the world is over.</summary>
public readonly record struct GuideFinished;
