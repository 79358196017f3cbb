namespace Game;

public enum DayPart
{
    Morning,
    Afternoon,
    Night,
}

/// <summary>It has just become afternoon, or night, or day again.</summary>
public sealed record DayPartBegun(DayPart Part);
