namespace Tables.Upgrades;

/// <summary>Whatever a unit or a building refers to by a number is there.</summary>
public sealed class UnitsHaveTheirRows : UpgradeRule
{
    protected override IEnumerable<string> FindBreaks(SceneUpgradeData table)
    {
        table.Init();
        var known = table.UnitDataDic.Keys.Concat(table.buildModleData.Select(building => building.BuildingId)).ToHashSet();
        foreach (var unit in table.unitData)
        {
            if (!table.unitTypeDataDic.ContainsKey(unit.UnitTypeId)) yield return $"unit {unit.UnitId}: there is no type {unit.UnitTypeId}.";
            if (!table.UpgradeChargeDataDic.ContainsKey(unit.UnitUpgradeDataId))
                yield return $"unit {unit.UnitId}: there are no levels {unit.UnitUpgradeDataId}.";
            if (unit.UnitEvolveLimitId != 0 && !table.unitEvolveLimitDic.ContainsKey(unit.UnitEvolveLimitId))
                yield return $"unit {unit.UnitId}: there are no evolutions {unit.UnitEvolveLimitId}.";
            if (unit.UnitUpgradeLimitId > 0 && !table.unitUpgradeLimitDic.ContainsKey(unit.UnitUpgradeLimitId))
                yield return $"unit {unit.UnitId}: there are no limits {unit.UnitUpgradeLimitId}.";
            if (unit.UnlockUnitId != -1 && !known.Contains(unit.UnlockUnitId))
                yield return $"unit {unit.UnitId} waits for {unit.UnlockUnitId}, which does not exist.";
        }
        foreach (var building in table.buildModleData)
        foreach (int id in building.AllUnitIdList.Concat(building.buildUpgradeDatas.SelectMany(row => row.NeedIdList)).Distinct())
            if (!table.UnitDataDic.ContainsKey(id)) yield return $"building {building.BuildingId}: there is no unit {id}.";
    }
}
