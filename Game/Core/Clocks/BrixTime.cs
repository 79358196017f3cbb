namespace Game;

/// <summary>The clock of the game: the device's, moved on by the days a developer has skipped.</summary>
public static class BrixTime
{
    private static readonly Saved<int> Skipped = new("gm_offset_days", 0);

    public static int GmOffsetDays => Skipped.Value;

    public static DateTime Now => Stage.Current.Clock.Local.AddDays(GmOffsetDays);
    public static DateTime Today => Now.Date;
    public static DateTime UtcNow => Stage.Current.Clock.Utc.AddDays(GmOffsetDays);

    /// <summary>The server's time in the player's zone. No skipped day moves it.</summary>
    public static DateTime Server => ServerTime.Instance.NowLocal;

    public static void GMNextDay() => Skipped.Value++;
}
