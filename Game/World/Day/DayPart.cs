namespace Game;

public enum DayPart
{
    Morning,
    Afternoon,
    Night,
}

/// <summary>Afternoon, night or day has just begun.</summary>
public sealed record DayPartBegun(DayPart Part);
