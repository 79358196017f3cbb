namespace Game;

// How long something takes, in words.
public static partial class ToolUtility
{
    /// <summary>02:05, or short as 02m05s.</summary>
    public static Phrase FormatTimeMS(int s, bool isShowMS)
    {
        if (!isShowMS) return GameTimeManager.GetTimeWithMinute(s);
        if (s < 60) return Short(s);
        return $"{s / 60:00}m{Rest(s)}";
    }

    /// <summary>01:02:05, or short as 1h02m05s; parts that are nothing are left out.</summary>
    public static Phrase FormatTimeHMS(int s, bool isShowHMS)
    {
        if (!isShowHMS) return GameTimeManager.GetTimeWithHours(s);
        if (s < 3600) return FormatTimeMS(s, isShowMS: true);
        int minutes = s / 60 % 60;
        if (minutes > 0) return $"{s / 3600}h{minutes:00}m{Rest(s)}";
        return $"{s / 3600}h{Rest(s)}";
    }

    /// <summary>Milliseconds since 1970.</summary>
    public static long GetTimeStamp() => Stamp(BrixTime.UtcNow);

    public static long GetTimeStamp(int year, int month, int day, int hour, int minute, int second, int millisecond) =>
        Stamp(new DateTime(year, month, day, hour, minute, second, millisecond));

    private static long Stamp(DateTime time) => (long)Math.Round((time - DateTime.UnixEpoch).TotalMilliseconds);
    private static Phrase Rest(int s) => s % 60 > 0 ? Short(s % 60) : "";
    private static Phrase Short(int s) => s > 0 ? $"{s:00}s" : "0s";
}
