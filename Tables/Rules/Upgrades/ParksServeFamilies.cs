namespace Tables.Upgrades;

/// <summary>A family that finds no room for all of its members blocks the park's queue, and guests pay there what everybody pays.</summary>
public sealed class ParksServeFamilies : UpgradeRule
{
    private const int Family = 4;

    protected override IEnumerable<string> FindBreaks(SceneUpgradeData table) =>
    [
        .. from unit in table.unitData where unit.UnitId == BuildUnitId.ParkVIPIncome select $"unit {unit.UnitId} is for sale, and nobody pays it.",
        .. from charge in table.upgradeChargeData
           where charge.UnitUpgradeDataId == BuildUnitId.ParkCivilianSeatNumber && charge.chargeData.Any(row => row.level > 0 && row.ValueFloat < Family)
           select $"charge {charge.UnitUpgradeDataId}: a family of {Family} has no room.",
    ];
}
