namespace Game;

// What the level of a unit changes.
public static partial class Icons
{
    public static Icon Effect(UpgradeChargeType type) => type switch
    {
        UpgradeChargeType.Income => Money,
        UpgradeChargeType.IncomeDecoration => Income,
        UpgradeChargeType.CoinDecoration => Coin,
        UpgradeChargeType.Time => Clock,
        UpgradeChargeType.Capacity => FarmWarehouse,
        UpgradeChargeType.Count => Plus,
        _ => Fast,
    };
}
