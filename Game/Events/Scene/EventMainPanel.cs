namespace Game;

/// <summary>
/// The home screen of the event worlds. Its questions have the same places as at home: above, what do I have and what do I get for it; on the desk, where do I
/// always go, and how the nuns are; over it, what next; on the right, what ends soon.
/// </summary>
public sealed class EventMainPanel : MainUI
{
    public EventMainPanel() => Children =
    [
        new HudGroup("ResPlane", HomeParts.Counters, MainUIAnimationType.Top)
        {
            Place = TopLeft(0, 0, 750, 150),
            Children =
            [
                new MainUITag("HomeMilestoneButton")
                {
                    Place = TopLeft(14, 14, 104, 104),
                    Children = [new MilestoneBadge(EventMilestoneManager.Instance.Way, ShowMilestones) { Place = Fill() }],
                },
                new Widget
                {
                    Place = TopLeft(152, 26),
                    Layout = Row(gap: 42),
                    Children =
                    [
                        new WalletCounter(ResourcesType.Money, "k") { OwnSize = new(176, 50) },
                        new WalletCounter(ResourcesType.Diamond, "0", "DiamondAddButton", ProductType.Diamond),
                        new WalletCounter(ResourcesType.ActivityDirectorExp, "k", "ActivityDirectorExpAddButton", ProductType.EventSceneRes),
                    ],
                },
                new MainUITag("IncomeText")
                {
                    Place = TopLeft(180, 78),
                    Layout = Column(),
                    Children =
                    [
                        new Image(Skins.TimeTag)
                        {
                            Layout = Row(padding: new(16, 3, 16, 5)),
                            Children = [new Text(() => Texts.EachMinute(Takings.Instance.AMinute), Styles.Income)],
                        },
                    ],
                },
            ],
        },
        Keyring(
            new HomeKey("SkillBtn", Icons.SkillBook, Texts.Skills, UIManager.Open<SkillPanel>) { Dot = RedDotTag.SkillBtn, Takes = [ResourcesType.SkillBook] },
            new HomeKey("LotteryBtn", Icons.ThemedGachaCoin, Texts.Lottery, LotteryMgr.Open)
            {
                Dot = RedDotTag.LotteryBtn,
                Takes = [ResourcesType.ThemedGachaCoin],
            },
            new HomeKey("ActMissionButton", Icons.Mission, Texts.Missions, UIManager.Open<ActMissionPanel>) { Dot = RedDotTag.EventMissionReward },
            new HomeKey("StatisticsTips", Icons.Income, Texts.Statistics, UIManager.Open<EventStatisticsPanel>),
            new HomeKey("TimeTips", Icons.Clock, Texts.Daytime, UIManager.Open<EventTimePanel>),
            new HomeKey("ActMissionRewardBtn", Icons.BetterTasks, Texts.Bonus, UIManager.Open<ActMissionRewardPanel>)
            {
                Note = () => Texts.TimeLeft(ActMissionRewardManager.Instance.SecondsLeft),
                IsOn = () => ActMissionRewardManager.Instance.SecondsLeft > 0,
            },
            new HomeKey("EventProgressButton", Icons.Balloon, Texts.Progress, UIManager.Open<EventProgressRewardPanel>)
            {
                Dot = RedDotTag.EventProgressReward,
            },
            new HomeKey("PiggyBankActivityButton", Icons.Piggy, Texts.PiggyBank, UIManager.Open<PiggyBankActivityPanel>)
            {
                Note = () => PiggyBankCtr.Instance.GetCurRewardActivityValue() is > 0 and var tokens ? $"{tokens}" : "",
                Dot = RedDotTag.EventPiggy,
                IsOn = static () => !PiggyBankCtr.Instance.IsActivityOver,
            },
            new HomeKey("IncentiveRaffleActivityButton", Icons.Race, Texts.Raffle, UIManager.Open<IncentiveRaffleActivityPanel>)
            {
                Note = () => Texts.TimeLeft(IncentiveRaffleActivity.Instance.SecondsLeft),
                Unlocked = () => IncentiveRaffleActivity.Instance.MainUITagUnlockOpenActivity(),
                IsOn = () => IncentiveRaffleActivity.Instance.IsPlayingActivity,
            },
            new HomeKey("ThemedGachaCoinBuffButton", Icons.ThemedGachaCoinBuff, Texts.Luck, UIManager.Open<ThemedGachaCoinBuffPanel>)
            {
                Note = () => Texts.TimeLeft(EventProgressReward.Instance.SecondsLeft),
                IsOn = () => EventProgressReward.Instance.SecondsLeft > 0,
            },
            SettingsKey()),
        new HudGroup("RightPanel", HomeParts.Offers, MainUIAnimationType.Right)
        {
            Place = TopRight(34, 176),
            Layout = Lasting(rows: 6, gap: 48),
            Children =
            [
                new Offer("LeaderboardButton", Icons.Leaderboard, static () => "", Ranking.HomeRankButtonOnClick)
                {
                    Children =
                    [
                        new RankTag(() => Ranking.IsHasRankData() && Ranking.IsOpenLeaderboard() ? Ranking.GetCurrentRank() : 0)
                        {
                            Place = TopLeft(-12, -12, 44, 44),
                        },
                        new TimeTag(() => EventSceneEnterManager.Instance.curEventSceneData?.SecondsLeft ?? 0) { Place = Bottom(-36) },
                    ],
                },
                new Offer("AllPackButton", Icons.Gift, Texts.Offers, UIManager.Open<AllPackPanel>)
                {
                    HasNews = static () => ShopManager.Instance.HasNewPack(),
                    ShownIf = static () => ShopManager.Instance.lstResPack.Exists(pack => pack.IsShowUI()),
                },
                new AdOffer("EventAdsMoneyButton", Icons.Money, Texts.Offers, ADSTag.Ads_EventASumOfMoney),
                new AdOffer("EventAdsDirectorExpButton", Icons.ActivityDirectorExp, Texts.Offers, ADSTag.Ads_EventASumOfDirectorExp),
            ],
        },
        new HudGroup("bottom", HomeParts.Desk, MainUIAnimationType.Bottom)
        {
            Place = Bottom(0, 750, 184),
            Children =
            [
                new Desk(
                    new DayThing("PeopleTips", UIManager.Open<EventManagePanel>),
                    new DeskThing("LeaveEventSceneButton", Icons.Back, Texts.Home, GoHome)
                    {
                        IsUnlock = true,
                        Active = true,
                        Takes = [ResourcesType.Coin],
                    },
                    new DeskThing("ShopBtn", Icons.Shop, Texts.Shop, () => OpenShop(ProductType.EventSceneRes))
                    {
                        Dot = RedDotTag.EventShopRes,
                        Takes = [ResourcesType.DirectorExpMachine],
                    },
                    new DeskThing("AManageBtn", Icons.Director, Texts.Directors, UIManager.Open<EventDirectorPanel>),
                    KeysThing()) { Cloth = new Awning { Place = Fill() } },
            ],
        },
        new HudGroup("TaskPanel", HomeParts.Tasks, MainUIAnimationType.Bottom)
        {
            Place = Bottom(0, 750, 304),
            Children = [new MainUITag("NextTask") { Place = Top(0, 686, 92), Children = [new NextTask { Place = Fill() }] }],
        },
    ];

    private static EventLeaderboardManager Ranking => EventLeaderboardManager.Instance;

    /// <summary>Hides each part of the screen by itself, since lessons show them one after another.</summary>
    public override void GuidanceStartHide()
    {
        base.GuidanceStartHide();
        Delay(0.2f, () =>
        {
            (Opacity, IsGhost) = (1, false);
            AllPanelActive(false);
        });
    }

    public override void GuidanceEndShow()
    {
        AllPanelActive(true);
        base.GuidanceEndShow();
    }

    private static void GoHome() => GameManager.Instance.SwitchScene(EventSceneEnterManager.Instance.GetEnterSceneId());

    private static void ShowMilestones()
    {
        if (UIManager.IsOpen<LeaderboardPanel>()) UIManager.Close<LeaderboardPanel>(); // it may show the ranking
        OpenAtOnce<LeaderboardPanel>(static panel => panel.Page = PanelShow.Milestone);
    }
}
