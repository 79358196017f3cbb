namespace Game;

// Free levels, reached only from the developer panel.
public sealed partial class UpgradeManager
{
    public IEnumerable<(int Building, Func<string> Label)> Raisable =>
        BuildingDic.Values.Select(static building =>
            (building.BuildingId, (Func<string>)(() => $"{building.Name} {(building.IsFullyGrown ? "Max" : building.curLevel)}")));

    public void GM_UpgradeBuilding(int id)
    {
        if (!BuildingDic.TryGetValue(id, out var building)) return;
        if (building.IsUnlock) Raise(building, unit => building.GetLimitLevel(unit.UnitId));
        else building.FinishUnlock();
    }

    public void GM_UpgradeAllBuildingLevel()
    {
        int next = GetMinLevel() + 1;
        foreach (var building in BuildingDic.Values)
            while (!building.IsFullyGrown && building.curLevel < next) GM_UpgradeBuilding(building.BuildingId);
    }

    /// <summary>Has all that a building offers at its level, and then the next level. A locked one begins to be built.</summary>
    public void UpgradeBuildDebugMode(int unitId)
    {
        if (!BuildingDic.TryGetValue(BuildUnitId.GetBuildId(unitId), out var building)) return;
        if (!building.IsUnlock)
        {
            if (!building.IsUnlocking) building.CreateUnlockTips();
            return;
        }
        foreach (var unit in building.UnitList.Where(unit => unit.uIButtonStatusType == UIButtonStatusType.Lock)) TakeStep(unit);
        Raise(building, unit => unit.uIButtonStatusType == UIButtonStatusType.NoShow ? 0 : unit.Maxlevel);
    }

    private void Raise(BuildingStagingData building, Func<UnitStagingData, int> target)
    {
        foreach (var unit in building.UnitList)
            if (target(unit) is > 0 and var level && level > unit.curlevel)
            {
                unit.UpgradeToLevel(level);
                InitUnitEvolve(unit);
            }
        if (!building.IsFullyGrown) building.UpgradeBuilding();
    }
}
