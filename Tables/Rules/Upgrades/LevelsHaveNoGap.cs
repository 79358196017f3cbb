namespace Tables.Upgrades;

/// <summary>Units begin at level 0, buildings at 1, and every level has a price until the last.</summary>
public sealed class LevelsHaveNoGap : UpgradeRule
{
    protected override IEnumerable<string> FindBreaks(SceneUpgradeData table) =>
    [
        .. from charge in table.upgradeChargeData
           from sentence in Check(first: 0, [.. charge.chargeData.Select(row => (row.level, row.UpgradeCostValue))])
           select $"charge {charge.UnitUpgradeDataId}: {sentence}",
        .. from charge in table.upgradeChargeData
           where charge.chargeData.Length > 0 && charge.chargeData[^1].UpgradeCostValue != "0"
           select $"charge {charge.UnitUpgradeDataId}: the last level has a price.",
        .. from building in table.buildModleData
           from sentence in Check(first: 1, [.. building.buildUpgradeDatas.Select(row => (row.level, row.UpgradeCostValue))])
           select $"building {building.BuildingId}: {sentence}",
    ];

    private static IEnumerable<string> Check(int first, (int Level, string Price)[] rows)
    {
        if (rows.Length == 0) yield return "it has no levels.";
        for (int i = 0; i < rows.Length; i++)
        {
            if (rows[i].Level != first + i) yield return $"level {rows[i].Level} stands where {first + i} should.";
            if (i < rows.Length - 1 && rows[i].Price is "0") yield return $"level {rows[i].Level} has no price.";
        }
    }
}
