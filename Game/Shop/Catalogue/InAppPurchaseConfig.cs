namespace Game;

/// <summary>What the store sells for real money.</summary>
[Table("GameData/shop_iap")]
public sealed class InAppPurchaseConfig
{
    public InAppPurchaseData[] inAppPurchase = [];
}

/// <summary>One product as the store has it. What it says goes before the catalogue.</summary>
public sealed record InAppPurchaseData
{
    [RowKey] public string productId = "000";

    /// <summary>In dollars.</summary>
    public float cost;

    public StoreKind productType;
    public float discount;

    internal void Price(ProductBaseData row) => (row.isLocalization, row.cost, row.productType, row.discount) = (true, cost, productType, discount);
}
