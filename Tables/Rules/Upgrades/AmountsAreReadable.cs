using System.Text.RegularExpressions;

namespace Tables.Upgrades;

/// <summary>An amount is a number, and behind a slash the name of a unit that exists: 2.3/K.</summary>
public sealed partial class AmountsAreReadable : UpgradeRule
{
    protected override IEnumerable<string> FindBreaks(SceneUpgradeData table) =>
        from amount in Amounts(table)
        where !Number().IsMatch(amount.Text) || (amount.Text.Split('/') is [_, var unit] && !Currency.unit.Contains(unit))
        select $"{amount.Where}: {amount.Text} is no amount.";

    private static IEnumerable<(string Where, string Text)> Amounts(SceneUpgradeData table)
    {
        foreach (var building in table.buildModleData)
        {
            yield return ($"building {building.BuildingId}", building.UnlockCostValue);
            foreach (var row in building.buildUpgradeDatas) yield return ($"building {building.BuildingId}, level {row.level}", row.UpgradeCostValue);
        }
        foreach (var unit in table.unitData) yield return ($"unit {unit.UnitId}", unit.UnlockCostValue);
        foreach (var charge in table.upgradeChargeData)
        foreach (var row in charge.chargeData)
        {
            yield return ($"charge {charge.UnitUpgradeDataId}, level {row.level}", row.UpgradeCostValue);
            if (charge.UnitUpgradeType == UpgradeChargeType.Income) yield return ($"charge {charge.UnitUpgradeDataId}, level {row.level}", row.value);
        }
        foreach (var evolution in table.unitEvolveLimits)
        foreach (var row in evolution.unitEvolveDatas) yield return ($"evolution {evolution.UnitEvolveLimitId}, level {row.level}", row.EvolveCostValue);
    }

    [GeneratedRegex(@"^\d+(\.\d+)?(/\w+)?$")]
    private static partial Regex Number();
}
