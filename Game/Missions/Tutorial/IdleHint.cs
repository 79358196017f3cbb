namespace Game;

/// <summary>
/// A finger for newcomers who do not know what to do next: when nothing has happened for a while it points at what waits for them, or at a task they can
/// do something for right now. Whoever opens something has found his way.
/// </summary>
public sealed class IdleHint : Component
{
    private float idle;

    /// <summary>What it points at, if it does.</summary>
    public Widget? Target { get; private set; }

    private static MainUI? Home => GameManager.Instance.mainUI;
    private static MissionManager Missions => MissionManager.Instance;

    private static bool IsWanted => !NoviceGuidance.Instance.isNoviceGuide
        && StarLevelManager.Instance.curStarLevel < G.dc.gd.baseData.TaskGuideStarMaxCount;

    protected override void OnCreate()
    {
        Hear<PanelOpened>(_ => Stop());
        Hear<MissionRewarded>(_ => Stop());
        Hear<TipBoxEmptied>(_ => Stop());
        Hear<GuideFinished>(_ => idle = G.dc.gd.baseData.TaskGuideTime);
    }

    protected override void OnUpdate()
    {
        if (Target is not null)
        {
            if (!IsWanted) Stop();
            return;
        }
        idle = Stage.Input.IsDown || !IsWanted || UIWindown.Instance.HaveUI() ? 0 : idle + Stage.Clock.Real.Delta;
        if (idle < G.dc.gd.baseData.TaskGuideTime) return;
        idle -= 1; // there may be something in a second
        Target = Find();
        if (Target is not null) GuideMaskController.Instance.Point(Target);
    }

    private void Stop()
    {
        idle = 0;
        if (Target is null) return;
        Target = null;
        GuideMaskController.Instance.EndGuide();
    }

    private static Widget? Find()
    {
        if (Home?.tasksPanel is not { } tasks) return null;
        if (tasks.Find(mission => mission.IsReady) is { } done) return done;
        if (Missions.IsHasMilestoneCompleted()) return tasks.Gift;
        return Waits("ManageBtn") ?? Waits("MunicipalBtn") ?? Waits("collectionBtn") ?? tasks.Find(MissionManager.CanAdvance) ?? tasks.Find(MissionManager.CanEarnStars);
    }

    private static Widget? Waits(string name) => Home?.GetTag(name) is HudButton { IsThere: true } button && button.Waiting() > 0 ? button : null;
}
