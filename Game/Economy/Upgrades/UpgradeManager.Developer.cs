namespace Game;

// Free levels, reached only from the developer panel.
public sealed partial class UpgradeManager
{
    /// <summary>Opens a building, or raises it with all the units it needs for that.</summary>
    public void GM_UpgradeBuilding(int id)
    {
        if (!BuildingDic.TryGetValue(id, out var building)) return;
        if (!building.IsUnlock)
        {
            building.FinishUnlock();
            return;
        }
        foreach (var unit in building.UnitList)
            if (building.GetLimitLevel(unit.UnitId) is > 0 and var level && level > unit.curlevel)
            {
                unit.UpgradeToLevel(level);
                InitUnitEvolve(unit);
            }
        if (!building.IsFullyGrown) building.UpgradeBuilding();
    }

    /// <summary>Raises the buildings that are behind.</summary>
    public void GM_UpgradeAllBuildingLevel()
    {
        int next = GetMinLevel() + 1;
        foreach (var building in BuildingDic.Values)
            while (!building.IsFullyGrown && building.curLevel < next) GM_UpgradeBuilding(building.BuildingId);
    }

    /// <summary>Buys everything a building offers at its level.</summary>
    public void UpgradeBuildDebugMode(int unitId) => GM_UpgradeBuilding(BuildUnitId.GetBuildId(unitId));
}
