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
}
