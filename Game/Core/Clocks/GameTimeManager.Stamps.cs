namespace Game;

// A stamp counts the seconds on the wall clock since 1970, so the same date and hour have the same one in every time zone.
public sealed partial class GameTimeManager
{
    public static long GetTimeStamp(DateTime time) => (long)Math.Round((time - DateTime.UnixEpoch).TotalSeconds);
    public static long GetNowTimeStamp() => GetTimeStamp(BrixTime.Now);
    public static long GetNowDayTimeStamp() => GetTimeStamp(BrixTime.Today);
    public static DateTime GetDateTime(long time) => new DateTime(1970, 1, 1).AddSeconds(time >= 0 ? time : GetNowDayTimeStamp());

    public static long GetWeekStartStamp() => GetTimeStamp(GetWeekStart());
    public static DateTime GetWeekStart() => BrixTime.Today.AddDays(-(((int)BrixTime.Today.DayOfWeek + 6) % 7));

    /// <summary>01:02:05; there may be more hours than a day has.</summary>
    public static Phrase GetTimeWithHours(float seconds) => $"{(int)seconds / 3600:00}:{(int)seconds % 3600 / 60:00}:{(int)seconds % 60:00}";

    /// <summary>62:05</summary>
    public static Phrase GetTimeWithMinute(float seconds) => $"{(int)seconds / 60:00}:{(int)seconds % 60:00}";

    /// <summary>A saved date. That of <paramref name="today"/> stands in for one that lies ahead, and replaces one that is none.</summary>
    private static DateTime ReadDate(string key, long today)
    {
        if (Moment.Read(key, GetNowTimeStamp()) is { } saved) return GetDateTime(Moment.Begin(key, saved, today));
        PlayerPrefsDictionary.SetString(key, $"{today}");
        return GetDateTime(today);
    }
}
