namespace Game;

/// <summary>The HUD of the event worlds: what is earned and spent there, the event's own features, and the way home.</summary>
public sealed class EventMainPanel : MainUI
{
    private readonly HudGroup resPlane, milestones;

    public EventMainPanel() => Children =
    [
        resPlane = Counters(
            new WalletCounter(ResourcesType.Money, "k", "MoneyAddButton", ProductType.EventSceneRes),
            new WalletCounter(ResourcesType.Diamond, "0", "DiamondAddButton", ProductType.Diamond),
            new WalletCounter(ResourcesType.ActivityDirectorExp, "k", "ActivityDirectorExpAddButton", ProductType.EventSceneRes)),
        new HudGroup("RightPanel", MainUIAnimationType.Right)
        {
            Place = TopRight(0, 0),
            Top = UnderCounters,
            Layout = Sides,
            Children =
            [
                new HudButton("ShopBtn", Icons.Shop, Texts.Shop, UIName.ShopPanel)
                {
                    Dot = RedDotTag.EventShopRes,
                    Takes = [ResourcesType.DirectorExpMachine],
                    Clicks = () => OpenShop(ProductType.EventSceneRes),
                },
                new HudButton("AManageBtn", Icons.Director, Texts.Directors, UIName.EventDirectorPanel),
                new HudButton("SkillBtn", Icons.SkillBook, Texts.Skills, UIName.SkillPanel) { Dot = RedDotTag.SkillBtn, Takes = [ResourcesType.SkillBook] },
                new HudButton("LotteryBtn", Icons.ThemedGachaCoin, Texts.Lottery, UIName.LotteryPanel)
                {
                    Dot = RedDotTag.LotteryBtn,
                    Takes = [ResourcesType.ThemedGachaCoin],
                },
                new HudButton("LeaderboardButton", Icons.Leaderboard, Texts.Ranking, UIName.LeaderboardPanel)
                {
                    Clicks = EventLeaderboardManager.Instance.HomeRankButtonOnClick,
                },
                new HudButton("StatisticsTips", Icons.Income, Texts.Statistics, UIName.EventStatisticsPanel),
                new HudButton("PeopleTips", Icons.Friends, Texts.People, UIName.EventManagePanel),
                SettingsButton(),
            ],
        },
        milestones = new HudGroup("HomeMilestone", MainUIAnimationType.Left)
        {
            Place = TopLeft(0, 0),
            Top = UnderCounters,
            Layout = Sides,
            Children =
            [
                new HudButton("HomeMilestoneButton", Icons.Trophy, Texts.Milestones, UIName.LeaderboardPanel)
                {
                    Dot = RedDotTag.EventMilestoneReward,
                    Clicks = () => UIManager.Instance.ShowUI(UIName.LeaderboardPanel, 2, true),
                },
            ],
        },
        new HudGroup("LeftStatusBar", MainUIAnimationType.Left)
        {
            Place = TopLeft(0, 0),
            Top = () => UnderCounters() + milestones!.Size.Y,
            Layout = Sides,
            Children =
            [
                new HudButton("ActMissionButton", Icons.Mission, Texts.Missions, UIName.ActMissionPanel)
                {
                    Dot = RedDotTag.EventMissionReward,
                    Clicks = () => UIManager.Instance.ShowUI(UIName.ActMissionPanel, ""),
                },
                new HudButton("ActMissionRewardBtn", Icons.Hourglass, Texts.Bonus, UIName.ActMissionRewardPanel)
                {
                    Clicks = () => UIManager.Instance.ShowPopUI(UIName.ActMissionRewardPanel, ""),
                },
                new HudButton("EventProgressButton", Icons.Gift, Texts.Progress, UIName.EventProgressRewardPanel) { Dot = RedDotTag.EventProgressReward },
                new HudButton("PiggyBankActivityButton", Icons.Piggy, () => $"{PiggyBankCtr.Instance.CurRewardValue()}", UIName.PiggyBankActivityPanel)
                {
                    Dot = RedDotTag.EventPiggy,
                    Unlocked = PiggyBankCtr.Instance.PiggyBankActivityValueUpdate,
                },
                new HudButton("IncentiveRaffleActivityButton", Icons.Ticket, Texts.Raffle, UIName.IncentiveRaffleActivityPanel),
                new HudButton("ThemedGachaCoinBuffButton", Icons.ThemedGachaCoinBuff, Texts.Luck, UIName.ThemedGachaCoinBuffPanel),
                new AdOffer("EventAdsMoneyButton", Icons.Money, Texts.Offers, UIName.EventAdsASumOfResource, ADSTag.Ads_EventASumOfMoney),
                new AdOffer("EventAdsDirectorExpButton", Icons.ActivityDirectorExp, Texts.Offers, UIName.EventAdsASumOfResource,
                    ADSTag.Ads_EventASumOfDirectorExp),
            ],
        },
        new HudGroup("bottom", MainUIAnimationType.Bottom)
        {
            Place = BottomRight(0, 0),
            Layout = Row(padding: new(0, 0, 4, 12)),
            Children =
            [
                new HudButton("TimeTips", Icons.Clock, Texts.Daytime, UIName.EventTimePanel),
                new HomeButton(),
            ],
        },
    ];

    private float UnderCounters() => resPlane.Size.Y;

    /// <summary>Leads back to the world from which the player has come.</summary>
    private sealed class HomeButton : HudButton
    {
        public HomeButton() : base("LeaveEventSceneButton", Icons.Back, Texts.Home)
        {
            IsUnlock = true;
            Takes = [ResourcesType.Coin];
            SetButton(static () => GameManager.Instance.SwitchScene(EventSceneEnterManager.Instance.GetEnterSceneId()));
        }
    }
}
