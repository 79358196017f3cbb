namespace Game;

/// <summary>The mark over a building that a task is about. A tap leads there.</summary>
public sealed class BuildingLevelTag : Component, ITappable
{
    private readonly int buildId;

    public BuildingLevelTag(int buildId)
    {
        this.buildId = buildId;
        Active = false;
        Node.Attach(new Collider(new(1.6f, 1.6f, 1.6f)));
        Children = [new Sign
        {
            At = new(0, 0.8f, 0),
            Children = [new Image(Skins.Gold) { OwnSize = new(84, 84), Children = [new Image(Icons.Mission) { Place = Centre(0, 3, 58, 58) }] }],
        }];
    }

    /// <summary>The task it points to.</summary>
    public int TaskId { get; private set; }

    /// <summary>Points to a task, unless it points to one already.</summary>
    public void ShowObj(int taskId)
    {
        if (Active) return;
        Active = NoviceGuidance.Instance.isFinishGuide && UpgradeManager.Instance.GetBuildUnlock(buildId);
        if (Active) TaskId = taskId;
    }

    /// <summary>Hides it if it still points to that task.</summary>
    public void HideObj(int taskId)
    {
        if (TaskId == taskId) Active = false;
    }

    public bool Tap()
    {
        MissionManager.Instance.MissionTipGuide(TaskId);
        return true;
    }
}
