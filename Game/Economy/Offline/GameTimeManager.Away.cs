namespace Game;

// The time away from a world and from all of them. Event worlds measure it on the server's clock.
public sealed partial class GameTimeManager
{
    private const string AllStamp = "all_last_update_time_stamp", WorldStamp = "last_update_time_stamp";
    private const int ShortestAway = 60;

    private Signal<float> offline = new(), allOffline = new();
    private DateTime begun; // when the program would have been started, had it never stood still until the player was told

    /// <summary>Told the seconds that the player was away from this world.</summary>
    public static Signal<float> OfflineRefreshAction => Instance.offline;

    /// <summary>Told the seconds that he was away from all worlds.</summary>
    public static Signal<float> AllOfflineRefreshAction => Instance.allOffline;

    /// <summary>The player has been told of a time away and has not taken what he earned in it.</summary>
    public bool IsShowOfflinePanel { get; private set; }

    private static DateTime WorldNow => GameManager.Kind.Now;

    // Some features start late and must hear of the time away too. A first lesson can take long, and then those that are there are told.
    private static bool IsStarting => GameManager.Instance is { StartsWorld: true, AllInit: false } && NoviceGuidance.Instance.isFinishGuide;

    private static string WorldKey => WorldStamp + GameManager.Instance.WorldId;

    public static int GetWorldOfflineTime(int world) => (int)Math.Min(Moment.Since(WorldStamp + world, WorldKind.Of(world).Now), int.MaxValue);

    /// <summary>
    /// The time away has been settled: it counts from now. If the player has been away once more meanwhile, as during a film, he is told of that next.
    /// </summary>
    public void ChangeOfflineTime()
    {
        Moment.Save(WorldKey, IsShowOfflinePanel ? begun.AddSeconds(Stage.Clock.Real.Now) : WorldNow);
        IsShowOfflinePanel = false;
    }

    /// <summary>Opens the panel as soon as no other is open.</summary>
    public void ShowOfflinePanel(float time) => GameManager.Kind.WelcomeBack((int)time);

    // Older versions saved one stamp for all worlds.
    partial void BeginTimeAway()
    {
        Listen(offline, Offer);
        if (!long.TryParse(PlayerPrefsDictionary.GetString(WorldStamp, ""), out long stamp)) return;
        PlayerPrefsDictionary.Remove(WorldStamp);
        PlayerPrefsDictionary.SetString(WorldKey, $"{stamp}");
    }

    partial void RefreshTimeAway()
    {
        if (!NoviceGuidance.Instance.isFinishGuide) Moment.Save(WorldKey, WorldNow);

        if (!IsStarting && Measure(AllStamp, BrixTime.UtcNow) is { } allAway && allOffline.IsHeard)
        {
            allOffline.Send(allAway);
            Moment.Save(AllStamp, BrixTime.UtcNow);
        }
        if (IsShowOfflinePanel || Measure(WorldKey, WorldNow) is not { } away) return;
        (IsShowOfflinePanel, begun) = (true, WorldNow.AddSeconds(-Stage.Clock.Real.Now));
        offline.Send(away);
    }

    partial void ForgetTimeAway()
    {
        (offline, allOffline) = (new(), new());
        IsShowOfflinePanel = false; // its panel is gone with the world, and the next one offers the same time anew
    }

    /// <summary>The seconds since the saved moment, or null if they are too few to count: then the moment is moved on to now.</summary>
    private static float? Measure(string key, DateTime now)
    {
        long away = Moment.Since(key, now);
        if (away >= ShortestAway) return away;
        Moment.Save(key, now);
        return null;
    }

    private void Offer(float away)
    {
        if (away > G.dc.gd.baseData.OfflineMinSec) ShowOfflinePanel(away);
        else ChangeOfflineTime();
    }
}
