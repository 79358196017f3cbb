namespace Game;

// Days are counted from the first login, weeks begin on Monday.
public sealed partial class GameTimeManager
{
    private const string RefreshedDay = "game_login_day", RefreshedWeek = "next_week_update_time_stamp", OfEvents = "_Act";

    private static readonly Saved<int> daysPlayed = new(G.ACTUAL_LOGIN_DAY, 1), daysInARow = new(G.CONSECUTIVEDAYS, 1);

    // A developer can add days to the number of the day.
    private static readonly Saved<int> extraDays = new("GM_Next_day", 0);

    private static readonly OnceADay homeDay = new(RefreshedDay), eventDay = new(RefreshedDay + OfEvents);

    /// <summary>Event worlds note their days and weeks under keys of their own.</summary>
    private static string Ending => SceneData.Instance.isActivityScene ? OfEvents : "";

    /// <summary>The number of the day, 1 for the first. Asking for it begins the count.</summary>
    public static int GetTodayIndex()
    {
        if (PlayerPrefsDictionary.HasKey(G.FIRST_LOGIN_TIME))
            return (int)(BrixTime.Now - ReadDate(G.FIRST_LOGIN_TIME, GetNowDayTimeStamp())).TotalDays + extraDays.Value + 1;
        PlayerPrefsDictionary.SetString(G.FIRST_LOGIN_TIME, $"{GetNowDayTimeStamp()}");
        Instance.ReviewWeek();
        return 1;
    }

    /// <summary>On how many days the game was played. It also keeps the number of days in a row.</summary>
    public static int GetActualDay()
    {
        int days = daysPlayed.Value;
        if (PlayerPrefsDictionary.HasKey(G.MAX_LOGIN_TIME))
        {
            int since = (int)(BrixTime.Now - ReadDate(G.MAX_LOGIN_TIME, GetNowTimeStamp()).Date).TotalDays;
            if (since <= 0) return days;
            daysInARow.Value = since == 1 ? daysInARow.Value + 1 : 1;
            days++;
        }
        PlayerPrefsDictionary.SetString(G.MAX_LOGIN_TIME, $"{GetNowTimeStamp()}");
        return daysPlayed.Value = days;
    }

    public static int GetToNextDayDistanceTime() => (int)(BrixTime.Today.AddDays(1) - BrixTime.Now).TotalSeconds;

    private static DateTime WeekStart() =>
        PlayerPrefsDictionary.HasKey(RefreshedWeek + Ending) ? ReadDate(RefreshedWeek + Ending, GetWeekStartStamp()) : GetWeekStart();

    private void RefreshDay()
    {
        var day = SceneData.Instance.isActivityScene ? eventDay : homeDay;
        if (!day.IsDue) return;
        day.Note();
        onlineIntradayTime = 0;
        SaveTimePlayed();
        GetActualDay(); // the game has been played into this day
        daily.Send();
        ReviewWeek();
    }

    private void ReviewWeek()
    {
        if (PlayerPrefsDictionary.HasKey(RefreshedWeek + Ending) && (BrixTime.Now - WeekStart()).TotalDays < 7) return;
        PlayerPrefsDictionary.SetString(RefreshedWeek + Ending, $"{GetWeekStartStamp()}");
        weekly.Send();
    }
}
