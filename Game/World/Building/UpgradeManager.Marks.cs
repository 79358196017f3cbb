namespace Game;

// Marks over the buildings that tasks are about. Tables write the id of a building, a type of unit or a unit as a text.
public sealed partial class UpgradeManager
{
    public void ShowUpgradeTipsTask(string Bid, int TaskId) => FindMark(Bid)?.ShowObj(TaskId);
    public void HideUpgradeTipsTask(string Bid, int TaskId) => FindMark(Bid)?.HideObj(TaskId);

    private BuildingLevelTag? FindMark(string id) =>
        int.TryParse(id, out int number) ? BuildManager.Instance.GetBuild(BuildUnitId.GetBuildId(GetMissionUnitId(number)))?.levelTag : null;
}
