namespace Tables.Upgrades;

/// <summary>
/// Visitors go through reception, church and canteen from the first second, and nuns get tired: where one of these is missing, a queue never moves.
/// </summary>
public sealed class HousesWorkFromTheStart : UpgradeRule
{
    private static readonly int[] Buildings = [BuildUnitId.Reception, BuildUnitId.Churches, BuildUnitId.Canteen, BuildUnitId.Dormitory];

    private static readonly int[] Units =
    [
        BuildUnitId.ReceptionIncome, BuildUnitId.ReceptionTime, BuildUnitId.ReceptionLimit,
        BuildUnitId.ChurchesSeatingNumber, BuildUnitId.ChurchesIncome, BuildUnitId.ChurchesTime,
        BuildUnitId.CanteenCookIncome, BuildUnitId.CanteenSeatingNumber, BuildUnitId.CanteenCookNumber,
        BuildUnitId.DormitoryBedNumber, BuildUnitId.DormitoryRestoreTime,
    ];

    protected override IEnumerable<string> FindBreaks(SceneUpgradeData table) =>
    [
        .. from id in Buildings
           where !table.buildModleData.Any(building => building.BuildingId == id && building.IsInitUnlock)
           select $"building {id} is not open from the start.",
        .. from id in Units
           where !table.unitData.Any(unit => unit.UnitId == id && unit.IsInitUnlock && IsOfUse(table, unit))
           select $"unit {id} is not there and of use from the start.",
    ];

    private static bool IsOfUse(SceneUpgradeData table, UnitData unit) =>
        Array.Find(table.upgradeChargeData, charge => charge.UnitUpgradeDataId == unit.UnitUpgradeDataId) is { chargeData.Length: > 1 } charge
            && charge.chargeData[1].value != "0";
}
