namespace Game;

// Worlds that are open for a few days.
public static partial class SDKLog
{
    private const string Raffles = "IncentiveRaffleCount";

    private static readonly Saved<string> activeStarTime = new("ActiveStarTime", "");
    private static readonly Saved<bool> hasSeenEvent = new(G.FIRSTSHOWEVENT, false);

    /// <summary>Whole minutes since the visit began.</summary>
    private static int EventMinutes => long.TryParse(activeStarTime.Value, out long begun) ? (int)((GameTimeManager.GetNowTimeStamp() - begun) / 60) : 0;

    /// <summary>Remembers when the visit to an event began.</summary>
    public static void InitActiveStarTime()
    {
        if (activeStarTime.Value.Length == 0) activeStarTime.Value = $"{GameTimeManager.GetNowTimeStamp()}";
    }

    /// <summary>Forgets when the visit to an event began, since the event is over.</summary>
    public static void ClearActiveStarTime()
    {
        PlayerPrefsDictionary.Remove(activeStarTime.Name);
        PlayerPrefsDictionary.Remove(Raffles);
    }

    public static void A_UpgradeBuildingEvent(int id, int lv) => SDKTDLog("event_build_upgrade", [("id", id), ("level", lv), .. EventContext(WorldId)]);

    public static void A_MilestoneComplete(int id) =>
        SDKTDLog("event_milestonecomplete", [("id", id), ("event_time", EventMinutes), .. EventContext(WorldId)]);

    public static void A_ProgressReward(int id) => SDKTDLog("event_progress", [("id", id), ("event_time", EventMinutes), .. EventContext(WorldId)]);

    public static void A_LotterEvent(int count, int bl, int rid) =>
        SDKTDLog("event_lotter", [("count", count), ("magnification", bl), ("reward_id", rid), .. EventContext(WorldId)]);

    public static void A_SkillEvent(int id, int lv) => SDKTDLog("event_skill", [("id", id), ("level", lv), .. EventContext(WorldId)]);

    public static void A_EncourageLotterEvent(int rank, int lotternumber) => SDKTDLog("event_incentive",
        [("rank", rank), ("lotter_number", lotternumber), ("count", PlayerPrefsDictionary.GetInt(Raffles, 1)), .. EventContext(WorldId)]);

    public static void A_EndRankEvent(int worldid, int rank) => SDKTDLog("event_rank", [("rank", rank), .. EventContext(worldid)]);

    /// <summary>The way into an event is seen for the first time.</summary>
    public static void FirstShowEventUI(Enum status)
    {
        if (hasSeenEvent.Value) return;
        hasSeenEvent.Value = true;
        SDKTDLog("event_ui_first_show", ("scene_id", WorldId), ("event_status", $"{status}"));
    }

    private static Property[] EventContext(int world) =>
    [
        ("scene_id", world), ("event_number", Math.Max(Keys.EventsIn(world).Value, 1)),
        ("day_index", GameTimeManager.GetTodayIndex()), ("starlevel", StarLevel),
    ];
}
