namespace Game;

// Buildings that a current task is about carry a mark, once the first lesson is over.
public sealed partial class MissionManager
{
    public void InitMissionTips()
    {
        Hear<GuideFinished>(_ => UpdateTips());
        UpdateTips();
    }

    /// <summary>Shows the marks of what is still to be done, and no others.</summary>
    public void UpdateTips()
    {
        if (GameManager.Kind.IsEvent || !NoviceGuidance.Instance.isFinishGuide) return;
        foreach (var mission in current.Where(mission => mission.conditionType is MissionConditionType.UnlockBuild or MissionConditionType.UpgradeUnit))
        {
            if (mission.IsOpen) UpgradeManager.Instance.ShowUpgradeTipsTask(mission.dataId, mission.id);
            else UpgradeManager.Instance.HideUpgradeTipsTask(mission.dataId, mission.id);
        }
    }
}
