namespace Game;

/// <summary>Invites to the event that is announced or on, and lets the player in when he has the stars for it.</summary>
public sealed class EventSceneEnterPanel : FreshPanel
{
    private static EventSceneEnterManager Events => EventSceneEnterManager.Instance;

    public override void ShowPanel()
    {
        base.ShowPanel();
        if (Events.curEventSceneData is { } scene) Tell(new EventShown(scene.sceneStatus));
    }

    protected override Widget? Lay() => Events.curEventSceneData is not { } scene ? null : new EntrySheet(
        new(() => Texts.EventName(scene.worldId), Events.GetCurEventCanEnter, () => scene.SecondsLeft, Enter)
        {
            MissingStar = static () => Events.IsStarUnlockEnter() ? 0 : G.dc.gd.baseData.enterEventSceneStar,
            Earned = EventMilestoneManager.Instance.Way.Earned,
            Milestones = EventMilestoneManager.Instance.Milestones,
            FirstPrize = EventLeaderboardManager.Instance.GetRankRewards(1)?.rewards ?? [],
            FirstHonour = Trophy.For(1)?.Icon,
        },
        Close);

    protected override void OnEnable()
    {
        if (Events.curEventSceneData is { } scene) Run(CloseAfter(scene));
    }

    private async Routine CloseAfter(EventSceneData scene)
    {
        await Until(() => Events.curEventSceneData != scene || scene.sceneStatus == EventSceneStatus.End);
        UIManager.Close<EventSceneEnterPanel>();
    }

    private static void Enter()
    {
        if (Events.IsStarUnlockEnter()) Events.EnterEventScene();
        else ToastManager.ShowNoEnoughtToast(ResourcesType.Star);
    }
}
