namespace Tables.Upgrades;

/// <summary>
/// A building grows only when its units are exactly at the levels it needs. So a unit has to stop there until the building has grown,
/// or it would run past and hold the building for good.
/// </summary>
public sealed class BuildingsWaitForUnitsThatWait : UpgradeRule
{
    protected override IEnumerable<string> FindBreaks(SceneUpgradeData table) =>
        from building in table.buildModleData
        from row in building.buildUpgradeDatas
        from need in row.NeedIdList.Zip(row.NeedLevelList, (unit, level) => (Unit: unit, Level: level))
        where !Stops(table, need.Unit, need.Level, building.BuildingId, row.level + 1)
        select $"building {building.BuildingId}, level {row.level} needs unit {need.Unit} at level {need.Level}, which does not wait there.";

    private static bool Stops(SceneUpgradeData table, int unitId, int level, int building, int buildingLevel)
    {
        if (Array.Find(table.unitData, unit => unit.UnitId == unitId) is not { } unit) return false;
        if (Array.Find(table.upgradeChargeData, charge => charge.UnitUpgradeDataId == unit.UnitUpgradeDataId)?.GetMaxLevel() == level) return true;
        var limits = Array.Find(table.unitUpgradeLimit, limit => limit.Id == unit.UnitUpgradeLimitId)?.LimitDatas ?? [];
        return limits.Any(limit => limit.level == level && limit is { UpgradeLimit: UpgradeLimitNeed.BuildLevel }
            && limit.UpgradeLimitId == building && limit.UpgradeLimitValue == buildingLevel);
    }
}
