namespace Game;

// What the level of a unit changes.
public static partial class Icons
{
    /// <summary>Beams behind a prize, a director or a building that has grown.</summary>
    public static readonly Icon Glory = new($"<defs><radialGradient id='glow' gradientUnits='userSpaceOnUse' cx='32' cy='32' r='32'><stop offset='0.25' stop-color='#fff3b8'/><stop offset='1' stop-color='#ffd65c' stop-opacity='0'/></radialGradient></defs><g fill='url(#glow)'>{string.Concat(Enumerable.Range(0, 12).Select(Beam))}</g>");

    public static Picture Effect(UpgradeChargeType type) => type switch
    {
        UpgradeChargeType.Income => Of(ResourcesType.Money),
        UpgradeChargeType.IncomeDecoration => Income,
        UpgradeChargeType.CoinDecoration => Coin,
        UpgradeChargeType.Time => Clock,
        UpgradeChargeType.Capacity => FarmWarehouse,
        UpgradeChargeType.Count => Plus,
        _ => Fast,
    };

    private static string Beam(int i) => $"<path d='M32 32L28 1h8z' transform='rotate({30 * i} 32 32)'/>";
}
