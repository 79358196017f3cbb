namespace Game;

// Every question has its place: above, what do I have; on the desk, where do I always go; over it, what next; on the right, what ends soon.
// Everything else is a key. What opens a way stands beside it; a way without a star level is opened by its feature.
public sealed partial class MainPanel
{
    public MainPanel() => Children =
    [
        Counters(
            new WalletCounter(ResourcesType.Money, "k", "MoneyAddButton", ProductType.TimeMachine),
            new WalletCounter(ResourcesType.Diamond, "0", "DiamondAddButton", ProductType.Diamond),
            new WalletCounter(ResourcesType.Coin, "0", "CoinAddButton", ProductType.Coin)),
        Keyring(
            new HomeKey("DailyLoginButton", Icons.Calendar, Texts.DailyLogin,
                DailyLoginManager.isUseBTest ? UIManager.Open<DailyLoginPanel> : UIManager.Open<DailyLogin>)
            {
                Star = 5,
                Dot = RedDotTag.DailyLoginShowButtonRedDot,
            },
            new HomeKey("MapButton", Icons.Map, Texts.Map, UIManager.Open<MapPanel>) { Star = 8, Dot = RedDotTag.MapPanelRedDot },
            new HomeKey("MunicipalBtn", Icons.Decree, Texts.Municipal, UIManager.Open<MunicipalPanel>)
            {
                Star = 7,
                Dot = RedDotTag.MunicipalRewardTips,
                Takes = [ResourcesType.Municipal],
            },
            new HomeKey("PiggyBankButton", Icons.Piggy, Texts.PiggyBank, UIManager.Open<PiggyBankPanel>)
            {
                Note = () => PiggyBankCtr.Instance.CurRewardValue() is > 0 and var diamonds ? $"{diamonds}" : "",
                Star = 9,
                Experiment = AbData.piggy_bank,
                Dot = RedDotTag.PiggyBankMainUI,
            },
            new HomeKey("BattlePassButton", Icons.BattlePass, () => BPMgr.Instance.IsOpenPass ? Texts.Pass() : Texts.Wheel(), UIManager.Open<RoulettePassPanel>)
            {
                Star = 9,
                Experiment = AbData.battle_pass,
                Note = () => BPMgr.Instance.SecondsLeft is > 0 and var seconds ? Texts.TimeLeft(seconds) : "",
                Dot = RedDotTag.BattlePassRewardTips,
                Unlocked = () => BPMgr.Instance.OpenBattlePass(),
            },
            new HomeKey("PuzzleBtn", Icons.Puzzle, Texts.Puzzle, UIManager.Open<PuzzlePanel>) { Star = 6, Dot = RedDotTag.Puzzle },
            new HomeKey("GrowthFundButton", Icons.Sprout, Texts.Savings, UIManager.Open<GrowthFundPanel>)
            {
                Star = 12,
                Experiment = AbData.growth_fund,
                Dot = RedDotTag.GrowthFundReward,
            },
            new HomeKey("OrderButton", Icons.Crate, Texts.OrderState, UIManager.Open<PurchaseOrderPanel>)
            {
                Star = PurchaseOrderMgr.HasCustomers ? 7 : 0,
                Dot = RedDotTag.OrderButton,
            },
            new HomeKey("MonthlyCardButton", Icons.Card, Texts.MonthlyCard, UIManager.Open<MonthlyCardPanel>)
            {
                Star = 11,
                Experiment = AbData.monthly_card,
                Dot = RedDotTag.MonthlyCardReward,
            },
            new HomeKey("FBJoinButton", Icons.Friends, Texts.Friends, UIManager.Open<FBJoinPanel>) { Star = 14, IsOn = () => !FriendsReward.IsTaken },
            SettingsKey()),
        new HudGroup("RightAdsPanel", HomeParts.Offers, MainUIAnimationType.Right)
        {
            Place = TopRight(24, 176),
            Layout = Lasting(rows: 6, gap: 48), // above the tasks
            Children =
            [
                new EventOffer(),
                new AdOffer("DoubleAdBtn", Icons.Double, Texts.DoubleIncome, ADSTag.Ads_Double)
                {
                    Star = 4,
                    Dot = RedDotTag.DoubleRewardTips,
                    Children = [new DoubleHint()],
                },
                new MergeOffer("OktoberfestButton", Icons.OktoberfestBeer, Texts.Oktoberfest, UIManager.Open<OktoberfestPanel>,
                    () => CompositePairingMgr.Instance.OktoberfestData)
                {
                    Dot = RedDotTag.Oktoberfest,
                },
                new MergeOffer("ChristmasButton", Icons.Fir, Texts.Christmas, UIManager.Open<ChristmasPanel>, () => CompositePairingMgr.Instance.ChristmasData)
                {
                    Dot = RedDotTag.Christmas,
                },
                new AdOffer("AdsMoney", Icons.Of(ResourcesType.Money), Texts.VisitorWithMoney, ADSTag.Ads_ASumOfMoney) { Star = 6 },
                new AdOffer("AdsCoin", Icons.Coin, Texts.VisitorWithCoins, ADSTag.Ads_ASumOfCoin) { Star = 10 },
                new AdOffer("AdsDiamond", Icons.Diamond, Texts.VisitorWithDiamonds, ADSTag.Ads_ASumOfDiamonds) { Star = 12 },
                new AdOffer("AdsMoveSpeed", Icons.WingedBoot, Texts.QuickNuns, ADSTag.Ads_MoveSpeed) { Star = 10 },
                new AdOffer("AdsCivilians", Icons.Guests, Texts.MoreGuests, ADSTag.Ads_Civilians) { Star = 11 },
                new AdOffer("AdsHunger", Icons.HotPot, Texts.QuickCooks, ADSTag.Ads_Hunger) { Star = 13 },
                new AdOffer("AdsCandle", Icons.Candle, Texts.Candles, ADSTag.Ads_Candle) { Star = 14, Experiment = AbData.ads_candle },
                new Offer("NoviceGiftButton", Icons.NoviceGift, () => PriceOf(ShopManager.Instance.noviceGiftItem), () => OpenShop(ProductType.Discount))
                {
                    Star = 8,
                    ShownIf = () => FindBag() == ShopManager.Instance.noviceGiftItem,
                },
                new Offer("Scene2GiftButton", Icons.Gift, () => PriceOf(ShopManager.Instance.scene2GiftItem), () => OpenShop(ProductType.Discount))
                {
                    Star = 13,
                    ShownIf = () => FindBag() == ShopManager.Instance.scene2GiftItem,
                },
                new Offer("AllinOneButton", Icons.AllInOne, () => PriceOf(ShopManager.Instance.allinOneItem), OpenAllInOne)
                {
                    Star = 9,
                    Dot = RedDotTag.AllInOneButton,
                    ShownIf = () => FindBag() == ShopManager.Instance.allinOneItem,
                },
                new Offer("AllPackButton", Icons.Gift, Texts.Offers, UIManager.Open<AllPackPanel>)
                {
                    Star = 9,
                    HasNews = static () => ShopManager.Instance.HasNewPack(),
                    ShownIf = () => FindPack() is not null,
                    SecondsLeft = () => FindPack()?.SecondsLeft ?? 0,
                },
            ],
        },
        new FoundTips { Place = Top(272, 330, 92) },
        new HudGroup("TipPanel", HomeParts.Tasks, MainUIAnimationType.Left)
        {
            Place = BottomLeft(0, 310, 480, 92),
            Children = [new TipRow { Place = BottomLeft(14, 0) }],
        },
        new HudGroup("bottom", HomeParts.Desk, MainUIAnimationType.Bottom)
        {
            Place = Bottom(0, 750, 184),
            Children =
            [
                new Desk(new CivilianButton(),
                    new DeskThing("ShopBtn", Icons.Shop, Texts.Shop,
                        () => OpenShop(ShopManager.Instance.lstChest[0].Waiting() > 0 ? ProductType.Chest : ProductType.None))
                    {
                        Star = 5,
                        Dot = RedDotTag.ShopRedDot,
                        Takes = [ResourcesType.FreeChest, ResourcesType.RareChest, ResourcesType.EpicChest],
                    },
                    new DeskThing("ManageBtn", Icons.Director, Texts.Directors, UIManager.Open<DirectorPanel>) { Star = 4, Dot = RedDotTag.DirectorUpgrade },
                    new DeskThing("collectionBtn", Icons.Album, Texts.Collection, UIManager.Open<CollectionPanel>)
                    {
                        Star = 3,
                        Dot = RedDotTag.CollectionRewardTips,
                        Unlocked = () => GameSceneManager.Instance.dropCtrl?.Unlock(),
                    },
                    KeysThing()),
            ],
        },
        new HudGroup("TaskPanel", HomeParts.Tasks, MainUIAnimationType.Bottom) { Place = Bottom(0, 750, 304), Children = [tasksPanel = new TaskPanel()] },
    ];
}
