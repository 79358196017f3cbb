namespace Game;

/// <summary>The worlds in which the player's house stands.</summary>
public sealed class HomeKind : WorldKind
{
    private const float Morning = 6, RepairTipSeconds = 2;

    public override MainUI Screen => UIManager.Get<MainPanel>();
    public override IEconomy Economy => UpgradeManager.Instance;
    public override WorldDay Day => new(G.dc.gd.baseData.OneDayTime, Morning + G.dc.gd.baseData.InitDayTime);
    public override DateTime Now => BrixTime.UtcNow;
    public override int HomeWorld => Keys.NowWorld.Value;
    public override int TasksAtOnce => 3;
    public override int TaskBonus => 0;
    public override int Boost => AdsCtrl.Instance.IsADSDouble ? 2 : 0;
    public override Currency HouseIncome => GameManager.Instance.GetIncome();
    public override LockResPackData[] Packs => ShopManager.ShopData.lockResPacks;
    public override Phrase LeaveQuestion => Texts.LeaveGame();

    public override Component MakeScene() => new HomeWorld();
    public override Routine Start(GameManager game) => game.InitGame();
    public override void OfferFilms() => AdsCtrl.Instance.InIt();
    public override void Welcome(GameManager game) { }

    public override void WelcomeBack(int secondsAway)
    {
        UIManager.Greet<OfflinePanel>(panel => panel.SecondsAway = secondsAway);
        ShopManager.Instance.ShowMonthlyCard();
        GameManager.Instance.DelayAction(RepairTipSeconds, RepairCtrl.Instance.CheckRepairButtonTip);
    }

    public override void Leave() => Stage.Current.Device.Quit();
    public override Component[] MakeHelpers() => [new WorldTip(), new SideLessons(), new IdleHint(), new Introductions(), new EventTip()];
}
