namespace Game;

// How long and on how many days the player has played.
public sealed partial class AppMgr
{
    private static readonly Saved<int> lastOnlineDayTag = new("last_day_tag", 0);

    public override void Init() => UpdateOnlineDay();

    /// <summary>Reports a new day of play, at most one at each start.</summary>
    public void UpdateOnlineDay()
    {
        int days = GameTimeManager.GetActualDay();
        if (days <= lastOnlineDayTag.Value) return;
        SDKLog.Login(days);
        lastOnlineDayTag.Value++;
    }

    /// <summary>Called for every second of play.</summary>
    public void OneSecond()
    {
        if (GameTimeManager.Instance.allPlayTime % 60 == 0) OnlineDurationLog("Online", GameTimeManager.Instance.AllOnlineMinute);
    }

    /// <summary>The longer the game has been played, the less often it is reported.</summary>
    public void OnlineDurationLog(string tag, int minutes)
    {
        int every = minutes switch
        {
            <= 20 => 1,
            <= 50 => 5,
            <= 100 => 10,
            _ => 30,
        };
        if (minutes % every == 0) SDKLog.DesignEvent($"{tag}:{minutes}");
    }
}
