namespace Game;

/// <summary>What can become of an advertisement.</summary>
public enum AdEvent
{
    /// <summary>The network has been asked for one.</summary>
    Requested,
    Loaded,
    LoadFailed,
    Displayed,
    DisplayFailed,
    Clicked,

    /// <summary>The network pays the makers for one that was seen.</summary>
    Paid,

    /// <summary>The player has earned what was promised to him.</summary>
    Earned,
    Hidden,
}

/// <summary>Something has become of an advertisement.</summary>
/// <param name="Placement">What it was shown for; empty before that.</param>
public sealed record AdReport(AdEvent Event, AdUnit Unit, string Placement = "")
{
    /// <summary>What it pays, in US dollars.</summary>
    public double Revenue { get; init; }

    /// <summary>Who has delivered it.</summary>
    public string Network { get; init; } = "";

    /// <summary>Why it failed.</summary>
    public string Error { get; init; } = "";
}
