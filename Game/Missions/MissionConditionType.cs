namespace Game;

/// <summary>What a task can ask for, as far as the house reports it.</summary>
public enum MissionConditionType
{
    UnlockBuild,
    UpgradeUnit,
    UpgradeBuildingTotal,
    UpgradeManagerCount,
    CanteenTips,
}
