namespace Tables.Upgrades;

/// <summary>
/// Levels are applied to the world even when they are 0. A service without a time would be over at once and again, and people or places who are not
/// bought yet would be there. Coins are counted in shares of their vault.
/// </summary>
public sealed class ValuesSuitTheirUnits : UpgradeRule
{
    protected override IEnumerable<string> FindBreaks(SceneUpgradeData table) =>
        from charge in table.upgradeChargeData
        from row in charge.chargeData
        where !Suits(charge.UnitUpgradeType, row)
        select $"charge {charge.UnitUpgradeDataId}: the value {row.value} cannot be at level {row.level}.";

    private static bool Suits(UpgradeChargeType type, ChargeData row) => type switch
    {
        UpgradeChargeType.Time or UpgradeChargeType.CoinDecoration => row.ValueFloat > 0,
        UpgradeChargeType.Count or UpgradeChargeType.Capacity => row.ValueFloat > 0 == row.level > 0,
        _ => true,
    };
}
