namespace Game;

/// <summary>
/// A finger for newcomers who do not know what to do next: when nothing has happened for a while it points at what waits for them, or at a task they can
/// do something for right now. It goes as soon as the player opens something.
/// </summary>
public sealed class IdleHint : Component
{
    private float idle;

    /// <summary>What it points at, if it does. There is only one finger: somebody else may have taken it.</summary>
    public Widget? Target { get => field == Finger.Target ? field : null; private set; }

    private static GuideMaskController Finger => GuideMaskController.Instance;
    private static MainUI? Home => GameManager.Instance.mainUI;
    private static MissionManager Missions => MissionManager.Instance;

    private static bool IsWanted => !NoviceGuidance.Instance.isNoviceGuide
        && StarLevelManager.Instance.GetStarLevel() < G.dc.gd.baseData.TaskGuideStarMaxCount;

    protected override void OnCreate()
    {
        Hear<PanelOpened>(_ => Stop());
        Hear<MissionRewarded>(_ => Stop());
        Hear<MissionAdvanced>(news =>
        {
            if (news.Mission.IsReady) Stop(); // its reward is worth more than what it points at
        });
        Hear<TipBoxEmptied>(_ => Stop());
        Hear<RelicPickedUp>(_ => Stop());
        Hear<GuideFinished>(_ => idle = G.dc.gd.baseData.TaskGuideTime);
    }

    protected override void OnUpdate()
    {
        if (Target is not null)
        {
            if (!IsWanted || !Target.IsSeen || Stage.Input is { WasReleased: true, IsOnInterface: true }) Stop(); // a press has led him on
            return;
        }
        idle = Stage.Input.IsDown || !IsWanted || Finger.Target.Exists() || UIWindown.Instance.HaveUI() ? 0 : idle + Stage.Clock.Real.Delta;
        if (idle < G.dc.gd.baseData.TaskGuideTime) return;
        idle -= 1; // there may be something in a second
        if (Find() is not { } found) return;
        Finger.Point(found);
        Target = found;
    }

    private void Stop()
    {
        idle = 0;
        if (Target is null) return;
        Target = null;
        Finger.EndGuide();
    }

    private static Widget? Find()
    {
        if (Home?.tasksPanel is not { } tasks) return null;
        if (tasks.Find(mission => mission.IsReady) is { } done) return done;
        if (Missions.IsHasMilestoneCompleted()) return tasks.Gift;
        return Waits("ManageBtn") ?? Waits("MunicipalBtn") ?? Waits("collectionBtn") ?? tasks.Find(MissionManager.CanAdvance);
    }

    private static Widget? Waits(string name) => Home?.GetTag(name) is HudButton { IsThere: true, IsSeen: true } button && button.Waiting() > 0 ? button : null;
}
