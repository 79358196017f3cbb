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
        Tell(new DayPlayed(days));
        lastOnlineDayTag.Value++;
    }
}
