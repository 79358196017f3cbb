namespace Game;

/// <summary>The event is over: what it has brought the player, to be taken as long as its rewards can be had.</summary>
public sealed class EventSceneCompletedPanel : FreshPanel
{
    private static EventSceneEnterManager Events => EventSceneEnterManager.Instance;

    protected override Widget? Lay() => Events.curEventSceneData is not { sceneStatus: EventSceneStatus.End } scene ? null : new ClosingSheet(
        new(static () => 0, EventMilestoneManager.Instance.Way.Earned, [.. EventMilestoneManager.Instance.Milestones.Where(IsOfUse)], TakeAll)
        {
            HasRanking = false,
            PrizeOf = RankPrizes.Of,
            HonourOf = static rank => Trophy.For(rank)?.Icon,
            SecondsLeft = () => scene.SecondsLeft,
        },
        Close);

    private static bool IsOfUse(FairMilestone milestone) => EventRewards.IsOfUse(milestone.Reward.eType);

    private static void TakeAll()
    {
        if (Events.curEventSceneData is { } scene) Events.GetEventSceneFinishRewards(scene.worldId);
        UIManager.Close<EventSceneCompletedPanel>();
    }
}
