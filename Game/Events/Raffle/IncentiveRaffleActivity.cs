namespace Game;

/// <summary>
/// The race of an event: every draw of the slot machine is a step ahead. There are two at most, and the second begins some time after the reward of the first
/// has been taken, if enough of the event is left.
/// </summary>
public sealed partial class IncentiveRaffleActivity : SingleInstanceOfUIManager<IncentiveRaffleActivity>
{
    private const string Button = "IncentiveRaffleActivityButton";
    private const int MostRaces = 2;

    private IncentiveRaffleData table = new();
    private bool isInit, isReady;

    /// <summary>The race that has begun last.</summary>
    public Race? Race { get; private set; }

    /// <summary>A race is going on.</summary>
    public bool IsPlayingActivity { get; private set; }

    /// <summary>A race ends with its event, if that comes first.</summary>
    public int SecondsLeft => Math.Min(Math.Max(table.activityTime - Elapsed, 0), EventSecondsLeft ?? int.MaxValue);

    /// <summary>Prepares the races, once everything in the world can be seen.</summary>
    public override void Init()
    {
        table = ReadTable(GameManager.Instance.WorldId);
        isInit = true;
        RaceTrack.Preload();
        Hear<LotteryDrawn>(draw => AddUserPoints(draw.Stake));
        Listen(GameManager.perSecondUpdataAction, Tick);
        Hear<BuildingOpened>(_ => ShowWay());
        ShowWay();
    }

    // The way to the race appears with the second house: before that the player has enough to find out.
    private static void ShowWay()
    {
        if (EventUpgradeMgr.Instance.BuildingDic.Values.Count(static building => building is { IsDormitory: false, IsUnlock: true }) > 1)
            GameManager.Instance.mainUI?.UnlockMainUI(Button);
    }

    /// <summary>Lets races begin, since the first lesson is over.</summary>
    public void InitActivity()
    {
        isReady = true;
        world.Value = GameManager.Instance.WorldId;
        if (opened.Value > 0 && !isClaimed.Value) GoOn();
        else if (opened.Value == 0 && GameManager.Instance.mainUI?.GetTag(Button) is { IsUnlock: true }) OpenIncentiveRaffleActivity();
    }

    /// <summary>There is a way to the race from now on.</summary>
    public void MainUITagUnlockOpenActivity()
    {
        if (isInit && opened.Value == 0) OpenIncentiveRaffleActivity();
    }

    public void AddUserPoints(int value)
    {
        PlayerPrefsDictionary.SetInt(PointsKey, PlayerPrefsDictionary.GetInt(PointsKey, 0) + value);
        if (Race is { } race) race.Player.Points += value;
    }

    /// <summary>Takes what the player's place brings, once.</summary>
    public void Reward()
    {
        if (Race is not { } race || isClaimed.Value) return;
        isClaimed.Value = true;
        foreach (var reward in race.Prize) Rewards.Give(reward, Channel);
    }

    private void OpenIncentiveRaffleActivity()
    {
        isClaimed.Value = false;
        start.Utc = ServerTime.Instance.NowUtc;
        opened.Value++;
        length.Value = SecondsLeft;
        order.Value = Race.Mix(Stage.Random);
        PlayerPrefsDictionary.SetInt(PointsKey, 0);
        Race = MakeRace(table);
        Race.Begin(Stage.Random);
        others.Value = Race.Write();
        IsPlayingActivity = true;
        Announce();
    }

    // A player who has long been busy is only told that it is over.
    private void Announce()
    {
        if (UIManager.IsWaiting<IncentiveRaffleActivityPanel>()) return;
        UIManager.Greet<IncentiveRaffleActivityPanel>(panel => panel.Page = IsPlayingActivity ? RacePart.Start : RacePart.End);
    }

    /// <summary>Goes on with a race that was on when the game was closed, or whose reward has not been taken.</summary>
    private void GoOn()
    {
        if (start.Utc > ServerTime.Instance.NowUtc) start.Utc = ServerTime.Instance.NowUtc; // only a wrong clock can have put it there
        Race = MakeRace(table);
        Race.Begin(Stage.Random);
        if (!Race.Read(others.Value)) Stage.Log.Error($"Some of those in the race begin anew, since they were saved as {others.Value}");
        IsPlayingActivity = Elapsed < table.activityTime;
        if (IsPlayingActivity) Race.CatchUp(Elapsed, Stage.Random);
        else EndIncentiveRaffleActivity(Race);
    }

    private void Tick()
    {
        if (!IsPlayingActivity || Race is not { } race)
        {
            if (isReady && IsTimeForNext) OpenIncentiveRaffleActivity();
            return;
        }
        IsPlayingActivity = Elapsed < table.activityTime;
        if (!IsPlayingActivity)
        {
            EndIncentiveRaffleActivity(race);
            return;
        }
        race.Pass(Elapsed, Stage.Random);
        others.Value = race.Write();
    }

    private bool IsTimeForNext => isClaimed.Value && opened.Value < MostRaces && Elapsed - table.activityTime >= table.secondActivityTime
        && EventSecondsLeft >= table.secondActivityBanTime;

    private static int? EventSecondsLeft => EventSceneEnterManager.Instance.GetWorldSceneData(GameManager.Instance.WorldId)?.GetEndSecods();

    private void EndIncentiveRaffleActivity(Race race)
    {
        race.Finish(Stage.Random);
        others.Value = race.Write();
        if (UIManager.IsOpen<IncentiveRaffleActivityPanel>()) UIManager.Close<IncentiveRaffleActivityPanel>();
        Announce();
        if (reported.Value > opened.Value) return;
        Tell(new RaceFinished(race.PlaceOf(0), race.Player.Points));
        reported.Value = opened.Value + 1;
    }
}
