namespace Tables.Upgrades;

/// <summary>
/// Seats are paid by their place in the list, and the clocks of guest rooms stop at the first that is locked: so none opens before its neighbour.
/// </summary>
public sealed class RoomsOpenInOrder : UpgradeRule
{
    private static readonly UnitType[] Rooms = [UnitType.LiveHouseSeatingNumber, UnitType.VIPDormitoryNumber, UnitType.LibraryRoom];

    protected override IEnumerable<string> FindBreaks(SceneUpgradeData table) =>
        from unit in table.unitData
        where Rooms.Contains((UnitType)unit.UnitTypeId) && unit.UnitId % 100 > 1 && !WaitsForNeighbour(table, unit)
        select $"unit {unit.UnitId} can be opened before {unit.UnitId - 1}.";

    private static bool WaitsForNeighbour(SceneUpgradeData table, UnitData unit) =>
        Array.Find(table.unitUpgradeLimit, limit => limit.Id == unit.UnitUpgradeLimitId)?.LimitDatas
            .Any(limit => limit is { level: 0, UpgradeLimit: UpgradeLimitNeed.UnitLevel } && limit.UpgradeLimitId == unit.UnitId - 1) ?? false;
}
