namespace Game;

/// <summary>The event is over: the place the player has reached and what he has earned, to be taken as long as its rewards can be had.</summary>
public sealed class EventSceneCompletedPanel : FreshPanel
{
    private RankInquiry inquiry = new(code: 0);

    private static EventSceneEnterManager Events => EventSceneEnterManager.Instance;
    private static EventMilestoneManager Earnings => EventMilestoneManager.Instance;

    public override int Turn => -1; // he has just come from there
    public override bool IsTimely => Events.curEventSceneData is { sceneStatus: EventSceneStatus.End };
    public override bool HasReason => Node.Find<ClosingSheet>() is null; // he has not come for it himself meanwhile

    protected override Widget? Lay()
    {
        if (Events.curEventSceneData is not { sceneStatus: EventSceneStatus.End } scene) return null;
        inquiry = new(scene.code);
        return new ClosingSheet(new(() => inquiry.Rank, Earnings.Way.Earned,
            [.. Earnings.Milestones.Where(static milestone => EventRewards.IsOfUse(milestone.Reward.eType))], TakeAll)
        {
            PrizeOf = static rank => EventLeaderboardManager.Instance.GetRankRewards(rank)?.rewards ?? [],
            HonourOf = static rank => Trophy.For(rank)?.Icon,
            Others = EventRewards.Others,
            SecondsLeft = () => scene.SecondsLeft,
            SecondsToRank = () => inquiry.SecondsLeft,
            HasFailed = () => inquiry.HasFailed,
            Retry = () => Run(Ask()),
        }, Close);
    }

    protected override void OnEnable()
    {
        if (Events.curEventSceneData is not { } scene) return;
        Run(Ask());
        Run(CloseAfter(scene));
    }

    private async Routine Ask()
    {
        inquiry.Ask();
        await Until(() => inquiry.SecondsLeft == 0);
        inquiry.Count();
    }

    private async Routine CloseAfter(EventSceneData scene)
    {
        await Until(() => Events.curEventSceneData != scene);
        UIManager.Close<EventSceneCompletedPanel>();
    }

    private void TakeAll()
    {
        if (Events.curEventSceneData is not { } scene) return;
        Events.GetEventSceneFinishRewards(scene.worldId);
        UIManager.Close(this);
        Active = false; // the fair has been cleared: while it fades it would tell of nothing
    }
}
