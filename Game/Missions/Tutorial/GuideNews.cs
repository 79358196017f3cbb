namespace Game;

/// <summary>The player has read a line of the first lesson of a world.</summary>
public sealed record GuideLineRead(int Line);

/// <summary>The first lesson of the world is over.</summary>
public sealed record GuideFinished;

/// <summary>What the player is taught beside the first lesson of a world.</summary>
public enum SideLesson
{
    Chest,
    DoubleIncome,
    Event,
}

/// <summary>The player has come to that step of a short lesson, counted from 1.</summary>
public sealed record SideLessonAdvanced(SideLesson Lesson, int Step);
