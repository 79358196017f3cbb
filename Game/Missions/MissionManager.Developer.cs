namespace Game;

// Tasks that are done without doing anything, reached only from the developer's workbench.
public sealed partial class MissionManager
{
    private bool isEverythingDone;

    public void FinishCurMission()
    {
        foreach (var mission in current) mission.Reach(mission.Target);
        UpdateTips();
    }

    /// <summary>Finishes all tasks, those that are still to come, too.</summary>
    public void FinishAllMission()
    {
        isEverythingDone = true;
        FinishCurMission();
    }
}
