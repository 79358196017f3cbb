namespace Game;

/// <summary>Paid with real money, in the store.</summary>
public sealed class StorePayment(ProductBaseData row) : Payment
{
    public override Price Price { get; } = Price.Store(() => Store.Instance.PriceOf(row));

    public override void Take(ProductBase product) => ShopManager.Instance.PurchaseProduct(product);
}
