namespace Game;

/// <summary>Counts the time played and tells when a new day or week has begun and how long the player was away.</summary>
public sealed partial class GameTimeManager : SingleInstance<GameTimeManager>
{
    // The names say the opposite of what they hold, and saves know them that way.
    private static readonly Saved<int> timePlayed = new(G.S_DAY_TIME, 0), timePlayedToday = new(G.S_ALL_TIME, 0);

    private Signal daily = new(), weekly = new();
    private Wait? seconds;

    public GameTimeManager()
    {
        Node.Survives = true;
        (allPlayTime, onlineIntradayTime) = (timePlayed.Value, timePlayedToday.Value);
    }

    public static Signal DailyRefreshAction => Instance.daily;
    public static Signal WeekRefreshAction => Instance.weekly;

    /// <summary>Seconds played ever, and since the start of the day.</summary>
    public int allPlayTime { get; private set; }
    public int onlineIntradayTime { get; private set; }

    public int AllOnlineMinute => allPlayTime / 60;

    /// <summary>A world ends: its listeners are forgotten, and nothing is told until the next has started.</summary>
    public void ClearAllAction()
    {
        seconds?.Stop();
        (daily, weekly) = (new(), new());
        ForgetTimeAway();
    }

    /// <summary>From now on the clock runs for this world.</summary>
    public override void Init()
    {
        if (seconds is { IsOver: false }) return;
        BeginTimeAway();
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
        if (Stage.Device.HasFocus)
        {
            (allPlayTime, onlineIntradayTime) = (allPlayTime + 1, onlineIntradayTime + 1);
            SaveTimePlayed();
            if (allPlayTime % 60 == 0) Tell(new MinutePlayed(AllOnlineMinute));
        }
        RefreshDay();
        RefreshTimeAway();
    }

    // What is earned in the time away lies with the economy, and so does the time away.
    partial void BeginTimeAway();
    partial void RefreshTimeAway();
    partial void ForgetTimeAway();

    private void SaveTimePlayed() => (timePlayed.Value, timePlayedToday.Value) = (allPlayTime, onlineIntradayTime);
}

/// <summary>The player has played for another minute.</summary>
/// <param name="Minutes">How many there have been ever.</param>
public sealed record MinutePlayed(int Minutes);
