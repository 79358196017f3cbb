namespace Game;

// What is reported of the house by itself.
public sealed partial class Analytics
{
    private void HearTheHouse()
    {
        Hear<BuildingOpened>(news => SDKLog.UpgradeBuildingEvent(news.Building, 1));
        Hear<BuildingEnlarged>(news => SDKLog.UpgradeBuildingEvent(news.Building, news.Level));
        Hear<UnitRaised>(Report);
        Hear<DirectorRaised>(news => SDKLog.DirectorLevelEvent(news.Director, news.Level));
        Hear<DirectorTrained>(news => SDKLog.GetDirectorLog(news.Director, news.Level, news.BoughtCards, news.BoughtCoins));
        Hear<ExchangeAnswered>(news => SDKLog.UseDiamondWindow(news.Purchase, news.IsTaken));
        Hear<MissionRewarded>(news => SDKLog.NormalMissionEvent(news.Mission.id));
        Hear<MissionRewarded>(news =>
        {
            var reward = news.Mission.Reward;
            SDKLogManager.Instance.AddTaskLog(news.Mission.id, multiple: 1, reward.eType, $"{reward.GetCurrency():K}");
        });
        Hear<MilestoneRewarded>(news => SDKLog.MilestoneMissionEvent(news.Milestone.id, news.Multiple));
        Hear<MayorRewarded>(news => SDKLog.AchieveMissionEvent(news.Mission, news.Multiple));
        Hear<GuideLineRead>(news => SDKLog.GuidanceEvent($"{news.Line}"));
        Hear<SideLessonAdvanced>(Report);
        Hear<ThingRepaired>(news => SDKLog.RenovateEvent(news.Repair, news.Multiple));
        Hear<StarLevelReached>(news => SDKLog.SceneLevel(news.Level));
        Hear<StarLevelRewarded>(news => SDKLog.StarEvent(news.Level, news.Multiple));
        Hear<WayOpened>(news =>
        {
            if (news.Name == "MapButton") SDKLog.SDKLogGameUnlockMap();
        });
        Hear<RatsDrivenAway>(news => SDKLog.RatsEvent(news.HadHelp));
        Hear<OrderAccepted>(news => SDKLog.OrderEvent("OrderSelect", news.Order));
        Hear<OrderCancelled>(news => SDKLog.OrderEvent("OrderReject", news.Order));
        Hear<OrderPaid>(news => SDKLog.OrderPaid(news.Order, news.Seconds));
        Hear<PlayerArrived>(_ => SDKLog.FirstLogin());
        Hear<DayPlayed>(news => SDKLog.Login(news.Day));
        Hear<MinutePlayed>(news => SDKLog.TimePlayed(news.Minutes));
        Hear<AbsencePaid>(news => SDKLog.OfflineReward(news.Multiple));
        Hear<ResourceGained>(gain => SDKLog.AddResourcesEvent(gain.Type, gain.Amount, gain.Channel));
        Hear<ResourceSpent>(cost => SDKLog.DeleteResourcesEvent(cost.Type, cost.Amount, cost.Channel));
    }

    private static void Report(SideLessonAdvanced news)
    {
        switch (news.Lesson)
        {
            case SideLesson.Chest: SDKLog.GuidanceChestEvent($"{news.Step}"); break;
            case SideLesson.DoubleIncome: SDKLog.GuidanceDoubleRewardEvent($"{news.Step}"); break;
            case SideLesson.Event: SDKLog.EventGuidance(news.Step); break;
        }
    }

    // Of all units only decorations are worth a line: what adds to all income, and what holds coins.
    private static void Report(UnitRaised news)
    {
        if (UpgradeManager.Instance.UnitDic.GetValueOrDefault(news.Unit) is not { } unit) return;
        if (unit.IsGold) SDKLog.GoldDecorationPrice(news.Unit, news.Level, news.Price);
        if (unit.IsGold || unit.IsCoinGold) SDKLog.GoldDecoration(news.Unit, news.Level);
    }
}
