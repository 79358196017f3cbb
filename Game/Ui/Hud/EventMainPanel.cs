namespace Game;

/// <summary>The home screen of the event worlds: what is earned and spent there, the event's own features, and the way home.</summary>
public sealed class EventMainPanel : MainUI
{
    public EventMainPanel() => Children =
    [
        Counters(
            new WalletCounter(ResourcesType.Money, "k", "MoneyAddButton", ProductType.EventSceneRes),
            new WalletCounter(ResourcesType.Diamond, "0", "DiamondAddButton", ProductType.Diamond),
            new WalletCounter(ResourcesType.ActivityDirectorExp, "k", "ActivityDirectorExpAddButton", ProductType.EventSceneRes)),
        Keyring(
            new HomeKey("SkillBtn", Icons.SkillBook, Texts.Skills, UIName.SkillPanel) { Dot = RedDotTag.SkillBtn, Takes = [ResourcesType.SkillBook] },
            new HomeKey("LotteryBtn", Icons.ThemedGachaCoin, Texts.Lottery, UIName.LotteryPanel)
            {
                Dot = RedDotTag.LotteryBtn,
                Takes = [ResourcesType.ThemedGachaCoin],
            },
            new HomeKey("LeaderboardButton", Icons.Leaderboard, Texts.Ranking, UIName.LeaderboardPanel)
            {
                Clicks = EventLeaderboardManager.Instance.HomeRankButtonOnClick,
            },
            new HomeKey("HomeMilestoneButton", Icons.Trophy, Texts.Milestones, UIName.LeaderboardPanel) { Dot = RedDotTag.EventMilestoneReward },
            new HomeKey("StatisticsTips", Icons.Income, Texts.Statistics, UIName.EventStatisticsPanel),
            new HomeKey("PeopleTips", Icons.Friends, Texts.People, UIName.EventManagePanel),
            new HomeKey("TimeTips", Icons.Clock, Texts.Daytime, UIName.EventTimePanel),
            new HomeKey("ActMissionRewardBtn", Icons.Hourglass, Texts.Bonus, UIName.ActMissionRewardPanel),
            new HomeKey("EventProgressButton", Icons.Gift, Texts.Progress, UIName.EventProgressRewardPanel) { Dot = RedDotTag.EventProgressReward },
            new HomeKey("PiggyBankActivityButton", Icons.Piggy, () => $"{PiggyBankCtr.Instance.CurRewardValue()}", UIName.PiggyBankActivityPanel)
            {
                Dot = RedDotTag.EventPiggy,
                Unlocked = PiggyBankCtr.Instance.PiggyBankActivityValueUpdate,
            },
            new HomeKey("IncentiveRaffleActivityButton", Icons.Ticket, Texts.Raffle, UIName.IncentiveRaffleActivityPanel),
            new HomeKey("ThemedGachaCoinBuffButton", Icons.ThemedGachaCoinBuff, Texts.Luck, UIName.ThemedGachaCoinBuffPanel),
            SettingsKey()),
        new HudGroup("RightPanel", HomeParts.Offers, MainUIAnimationType.Right)
        {
            Place = TopRight(24, 176),
            Layout = Column(gap: 48),
            Children =
            [
                new AdOffer("EventAdsMoneyButton", Icons.Money, Texts.Offers, UIName.EventAdsASumOfResource, ADSTag.Ads_EventASumOfMoney),
                new AdOffer("EventAdsDirectorExpButton", Icons.ActivityDirectorExp, Texts.Offers, UIName.EventAdsASumOfResource,
                    ADSTag.Ads_EventASumOfDirectorExp),
            ],
        },
        new HudGroup("bottom", HomeParts.Desk, MainUIAnimationType.Bottom)
        {
            Place = Bottom(0, 750, 184),
            Children =
            [
                new Desk(
                    new DeskThing("LeaveEventSceneButton", Icons.Back, Texts.Home)
                    {
                        IsUnlock = true,
                        Active = true,
                        Takes = [ResourcesType.Coin],
                        Clicks = static () => GameManager.Instance.SwitchScene(EventSceneEnterManager.Instance.GetEnterSceneId()),
                    },
                    new DeskThing("ShopBtn", Icons.Shop, Texts.Shop, UIName.ShopPanel)
                    {
                        Dot = RedDotTag.EventShopRes,
                        Takes = [ResourcesType.DirectorExpMachine],
                        Clicks = () => OpenShop(ProductType.EventSceneRes),
                    },
                    new DeskThing("AManageBtn", Icons.Director, Texts.Directors, UIName.EventDirectorPanel),
                    new DeskThing("ActMissionButton", Icons.Mission, Texts.Missions, UIName.ActMissionPanel) { Dot = RedDotTag.EventMissionReward },
                    KeysThing()),
            ],
        },
    ];
}
