namespace Game;

/// <summary>Counts the time played and tells when a new day or week has begun and how long the player was away.</summary>
public sealed partial class GameTimeManager : SingleInstance<GameTimeManager>
{
    // The names say the opposite of what they hold, and saves know them that way.
    private static readonly Saved<int> timePlayed = new(G.S_DAY_TIME, 0), timePlayedToday = new(G.S_ALL_TIME, 0);

    private Signal daily = new(), weekly = new();
    private Signal<float> offline = new(), allOffline = new();
    private Wait? seconds;

    public GameTimeManager()
    {
        Node.Survives = true;
        (allPlayTime, onlineIntradayTime) = (timePlayed.Value, timePlayedToday.Value);
    }

    public static Signal DailyRefreshAction => Instance.daily;
    public static Signal WeekRefreshAction => Instance.weekly;

    /// <summary>Told the seconds that the player was away from this world.</summary>
    public static Signal<float> OfflineRefreshAction => Instance.offline;

    /// <summary>Told the seconds that he was away from all worlds.</summary>
    public static Signal<float> AllOfflineRefreshAction => Instance.allOffline;

    /// <summary>Seconds played ever, and since the start of the day.</summary>
    public int allPlayTime { get; private set; }
    public int onlineIntradayTime { get; private set; }

    public int AllOnlineMinute => allPlayTime / 60;

    /// <summary>A world ends: its listeners are forgotten, and nothing is told until the next has started.</summary>
    public void ClearAllAction()
    {
        seconds?.Stop();
        (daily, weekly, offline, allOffline) = (new(), new(), new(), new());
        IsShowOffinePanel = false; // its panel is gone with the world, and the next one offers the same time anew
    }

    /// <summary>From now on the clock runs for this world.</summary>
    public override void Init()
    {
        if (seconds is { IsOver: false }) return;
        MoveOldStamp();
        seconds = Every(1, CountSecond);
    }

    /// <summary>The player turns to another window or comes back.</summary>
    public void ApplicationFocus(bool focus)
    {
        if (focus) PlayerPrefsDictionary.SetString(G.LOGIN_TIME_STAMP, $"{GetNowTimeStamp()}");
        else
        {
            SaveTimePlayed();
            PlayerPrefsDictionary.Save();
        }
    }

    private void CountSecond()
    {
        if (AppMgr.isFocus)
        {
            (allPlayTime, onlineIntradayTime) = (allPlayTime + 1, onlineIntradayTime + 1);
            SaveTimePlayed();
            AppMgr.Instance.OneSecond();
        }
        RefreshDay();
        RefreshTimeAway();
    }

    private void SaveTimePlayed() => (timePlayed.Value, timePlayedToday.Value) = (allPlayTime, onlineIntradayTime);
}
