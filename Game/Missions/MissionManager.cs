namespace Game;

/// <summary>The tasks of a world. It has none, so nothing is asked and nothing is rewarded.</summary>
public sealed class MissionManager : SingleInstance<MissionManager>
{
    public void InitMissions(int worldId) { }
    public void InitMissionTips() { }

    public bool IsRewardMission(int missionid) => false;
    public int GetMissionFinishNumber(int world) => 0;

    /// <summary>Leads the player to what a task is about.</summary>
    public void MissionTipGuide(int msiionId) { }

    // What the house reports: levels gained, buildings opened, things counted.
    public void UpdateMision(int unitid) { }
    public void UpdateMissionBuild(int buildid) { }
    public void UpdateMissionUnlockBuild(int buildid) { }
    public void UpdateMissionProgress(MissionConditionType conditionType, int value) { }
    public void UpgradeBuildingMission(MissionConditionType conditionType, int id, Currency value) { }
    public void GetResourceMission(ResourcesType item, Currency currency) { }
    public void UseResourceMission(ResourcesType item, Currency currency) { }
}
