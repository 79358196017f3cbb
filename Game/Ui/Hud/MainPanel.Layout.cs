namespace Game;

// What the player has stands above, and the ways into the features on both sides.
public sealed partial class MainPanel
{
    private readonly HudGroup resPlane, taskPanel, functionalPanel, offers;

    public MainPanel() => Children =
    [
        resPlane = Counters(
            new WalletCounter(ResourcesType.Money, "k", "MoneyAddButton", ProductType.TimeMachine),
            new WalletCounter(ResourcesType.Diamond, "0", "DiamondAddButton", ProductType.Diamond),
            new WalletCounter(ResourcesType.Coin, "0", "CoinAddButton", ProductType.Coin)),
        taskPanel = new HudGroup("TaskPanel", MainUIAnimationType.Top) 
        {
            Place = TopLeft(0, 0, 750),
            Top = () => resPlane!.Size.Y,
            Children = [tasksPanel = new TaskPanel()],
        },
        functionalPanel = new HudGroup("FunctionalPanel", MainUIAnimationType.Right)
        {
            Place = TopRight(0, 0),
            Top = UnderTasks,
            Layout = Sides,
            Children =
            [
                new HudButton("ShopBtn", Icons.Shop, Texts.Shop, UIName.ShopPanel)
                {
                    Dot = RedDotTag.ShopRedDot,
                    Takes = [ResourcesType.FreeChest, ResourcesType.RareChest, ResourcesType.EpicChest],
                    Clicks = () => OpenShop(ProductType.None),
                },
                new HudButton("ManageBtn", Icons.Director, Texts.Directors, UIName.DirectorPanel) { Dot = RedDotTag.DirectorUpgrade },
                new HudButton("collectionBtn", Icons.Album, Texts.Collection, UIName.CollectionPanel)
                {
                    Dot = RedDotTag.CollectionRewardTips,
                    Unlocked = () => GameSceneManager.Instance.dropCtrl?.Unlock(),
                },
                new HudButton("PuzzleBtn", Icons.Puzzle, Texts.Puzzle, UIName.PuzzlePanel) { Dot = RedDotTag.Puzzle },
                new HudButton("MapButton", Icons.Map, Texts.Map, UIName.MapPanel) { Dot = RedDotTag.MapPanelRedDot },
                SettingsButton(),
            ],
        },
        new HudGroup("RightAdsPanel", MainUIAnimationType.Right)
        {
            Place = TopRight(0, 0),
            Top = () => IsUpgrading ? resPlane!.Size.Y : UnderTasks() + functionalPanel!.Size.Y,
            Layout = Sides,
            Children =
            [
                new AdOffer("DoubleAdBtn", Icons.Double, Texts.DoubleIncome, UIName.AdsDouble, ADSTag.Ads_Double) { Dot = RedDotTag.DoubleRewardTips },
                new AdOffer("AdsCandle", Icons.Candle, Texts.Candles, UIName.AdsEfficient, ADSTag.Ads_Candle),
            ],
        },
        offers = new HudGroup("LeftFunctonPanel", MainUIAnimationType.Left)
        {
            Place = TopLeft(0, 0),
            Top = UnderTasks,
            Layout = Column(padding: new(10, 0, 0, 0)),
            Children =
            [
                new OfferShelf(
                    new HudButton("PiggyBankButton", Icons.Piggy, () => $"{PiggyBankCtr.Instance.CurRewardValue()}", UIName.PiggyBankPanel)
                    {
                        Dot = RedDotTag.PiggyBankMainUI,
                    },
                    new HudButton("GrowthFundButton", Icons.Sprout, Unnamed, UIName.GrowthFundPanel) { Dot = RedDotTag.GrowthFundReward },
                    new HudButton("BattlePassButton", Icons.BattlePass, Unnamed, UIName.RoulettePassPanel)
                    {
                        Dot = RedDotTag.BattlePassRewardTips,
                        Unlocked = () =>
                        {
                            BPMgr.Instance.OpenBattlePass();
                            RouletteManager.Instance.SetWeeklyTime();
                        },
                    },
                    new HudButton("MonthlyCardButton", Icons.Card, Unnamed, UIName.MonthlyCardPanel) { Dot = RedDotTag.MonthlyCardReward }),
            ],
        },
        new HudGroup("LeftStatusBar", MainUIAnimationType.Left)
        {
            Place = TopLeft(0, 0),
            Top = () => UnderTasks() + offers!.Size.Y,
            Layout = Columns(rows: 7, padding: new(4, 0, 4, 0)), // more would reach down to the tips
            Children =
            [
                new HudButton("DailyLoginButton", Icons.Calendar, Texts.DailyLogin, DailyLoginManager.isUseBTest ? UIName.DailyLoginPanel : UIName.DailyLogin)
                {
                    Dot = RedDotTag.DailyLoginShowButtonRedDot,
                },
                new HudButton("MunicipalBtn", Icons.Decree, Texts.Municipal, UIName.MunicipalPanel) { Dot = RedDotTag.MunicipalRewardTips },
                new HudButton("OrderButton", Icons.Crate, Texts.Orders, UIName.PurchaseOrderPanel) { Dot = RedDotTag.OrderButton },
                new HudButton("EventSceneButton", Icons.EventScene, Texts.Event, UIName.EventSceneEnterPanel)
                {
                    Dot = RedDotTag.EventEnterButton,
                    Clicks = EventSceneEnterManager.Instance.HomeEventBtnOnClick,
                },
                new HudButton("AllinOneButton", Icons.AllInOne, Texts.Offers, UIName.AllinOnePanel) { Dot = RedDotTag.AllInOneButton, Clicks = OpenAllInOne },
                new HudButton("AllPackButton", Icons.Gift, Texts.Offers, UIName.AllPackPanel),
                new HudButton("NoviceGiftButton", Icons.NoviceGift, Texts.Welcome, UIName.ShopPanel) { Clicks = () => OpenShop(ProductType.Discount) },
                new HudButton("Scene2GiftButton", Icons.NoviceGift, Texts.Welcome, UIName.ShopPanel) { Clicks = () => OpenShop(ProductType.Discount) },
                new HudButton("OktoberfestButton", Icons.OktoberfestBeer, Texts.Oktoberfest, UIName.OktoberfestPanel) { Dot = RedDotTag.Oktoberfest },
                new HudButton("ChristmasButton", Icons.Fir, Texts.Christmas, UIName.ChristmasPanel) { Dot = RedDotTag.Christmas },
                new HudButton("FBJoinButton", Icons.Friends, Texts.Friends, UIName.FBJoinPanel),
            ],
        },
        new HudGroup("bottom", MainUIAnimationType.Bottom)
        {
            Place = BottomRight(0, 0, 140, 170),
            Children = [new CivilianButton { Place = BottomRight(8, 8) }],
        },
        new TipRow { Place = BottomLeft(10, 20) },
    ];

    private float UnderTasks() => resPlane.Size.Y + taskPanel.Size.Y;

    private static Phrase Unnamed() => "";
}
