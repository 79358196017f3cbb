namespace Game;

/// <summary>The worlds of events. They have money, days and tasks of their own, and the house goes on without the player meanwhile.</summary>
public sealed class EventKind : WorldKind
{
    public override MainUI Screen => UIManager.Get<EventMainPanel>();
    public override IEconomy Economy => EventUpgradeMgr.Instance;
    public override WorldDay Day => new(Table.OneDayTime, Table.InitDayTime, new DayRoutine(Table.TimeDoList));

    /// <summary>All players share the event, whatever their clocks say.</summary>
    public override DateTime Now => ServerTime.Instance.NowUtc;

    public override int HomeWorld => EventSceneEnterManager.Instance.GetEnterSceneId();
    public override int TasksAtOnce => 4;
    public override int TaskBonus => ActMissionRewardManager.Instance.Bonus;
    public override int Boost => 0;
    public override Currency HouseIncome => GameManager.GetIncomeOfHighestWorld();
    public override LockResPackData[] Packs => ShopManager.ShopData.eventScenePacks;
    public override Phrase LeaveQuestion => Texts.LeaveEvent();

    private static ActivityData Table => G.dc.gsd.activityData;

    public override Component MakeScene() => new HarvestFair();
    public override Routine Start(GameManager game) => game.InitEventGame();
    public override void OfferFilms() => AdsCtrl.Instance.EventInit();
    public override void Welcome(GameManager game) => game.BeginEvent();
    public override void WelcomeBack(int secondsAway) => UIManager.Greet<EventOfflinePanel>(panel => panel.SecondsAway = secondsAway);
    public override void Leave() => GameManager.Instance.SwitchScene(HomeWorld);
    public override Component[] MakeHelpers() => [];
}
