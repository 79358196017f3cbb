namespace Game;

// What is reported of event worlds by itself.
public sealed partial class Analytics
{
    private void HearEvents()
    {
        Hear<EventShown>(news => SDKLog.FirstShowEventUI(news.Status));
        Hear<SkillRaised>(news => SDKLog.A_SkillEvent(news.Skill, news.Level));
        Hear<LotteryDrawn>(news => SDKLog.A_LotterEvent(news.Number, news.Stake, news.Ticket));
        Hear<TrackStopReached>(news => SDKLog.A_ProgressReward(news.Stop));
        Hear<RaceFinished>(news => SDKLog.A_EncourageLotterEvent(news.Place, news.Points));
        Hear<EventMilestoneReached>(news => SDKLog.A_MilestoneComplete(news.Milestone));
        Hear<EventRanked>(news => SDKLog.A_EndRankEvent(news.World, news.Rank));
    }
}
