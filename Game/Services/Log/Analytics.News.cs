namespace Game;

// What is reported of the house by itself.
public sealed partial class Analytics
{
    private void HearTheHouse()
    {
        Hear<BuildingOpened>(news => SDKLog.UpgradeBuildingEvent(news.Building, 1));
        Hear<BuildingEnlarged>(news => SDKLog.UpgradeBuildingEvent(news.Building, news.Level));
        Hear<UnitRaised>(ReportDecoration);
        Hear<DirectorRaised>(news => SDKLog.DirectorLevelEvent(news.Director, news.Level));
        Hear<SkillRaised>(news => SDKLog.A_SkillEvent(news.Skill, news.Level));
        Hear<MissionRewarded>(news => SDKLog.NormalMissionEvent(news.Mission.id));
        Hear<MissionRewarded>(news => SDKLogManager.Instance.AddTaskLog(news.Mission.id, news.Multiple, news.Mission.Reward.eType, $"{news.Mission.Reward.GetCurrency():K}"));
        Hear<MilestoneRewarded>(news => SDKLog.MilestoneMissionEvent(news.Milestone.id, news.Multiple));
        Hear<MayorRewarded>(news => SDKLog.AchieveMissionEvent(news.Mission, news.Multiple));
        Hear<DailyGiftTaken>(news => SDKLog.DailyGift(news.Day, news.Times));
        Hear<GuideLineRead>(news => SDKLog.GuidanceEvent($"{news.Line}"));
        Hear<ThingRepaired>(news => SDKLog.RenovateEvent(news.Repair, news.Multiple));
        Hear<StarLevelReached>(news => SDKLog.SceneLevel(news.Level));
        Hear<RatsDrivenAway>(news => SDKLog.RatsEvent(news.HadHelp));
        Hear<OrderAccepted>(news => SDKLog.OrderEvent("OrderSelect", news.Order));
        Hear<OrderCancelled>(news => SDKLog.OrderEvent("OrderReject", news.Order));
        Hear<EventMilestoneReached>(news => SDKLog.A_MilestoneComplete(news.Milestone));
        Hear<EventRanked>(news => SDKLog.A_EndRankEvent(news.World, news.Rank));
        Hear<OrderPaid>(news => SDKLog.OrderPaid(news.Order, news.Seconds));
        Hear<MinutePlayed>(news => SDKLog.TimePlayed(news.Minutes));
        Hear<ResourceGained>(gain => SDKLog.AddResourcesEvent(gain.Type, gain.Amount, gain.Channel));
        Hear<ResourceSpent>(cost => SDKLog.DeleteResourcesEvent(cost.Type, cost.Amount, cost.Channel));
    }

    // Of all units only decorations are worth a line: what adds to all income, and what holds coins.
    private static void ReportDecoration(UnitRaised news)
    {
        if (UpgradeManager.Instance.UnitDic.GetValueOrDefault(news.Unit) is not { } unit) return;
        if (unit.IsGold) SDKLog.GoldDecorationPrice(news.Unit, news.Level, news.Price);
        if (unit.IsGold || unit.IsCoinGold) SDKLog.GoldDecoration(news.Unit, news.Level);
    }
}
