namespace Game;

public sealed partial class ShopManager
{
    /// <summary>Takes back everything that can be bought only once, for the developer's workbench.</summary>
    public void GMResetPurchase()
    {
        foreach (var product in products.Values) product.Forget();
        G.dc.CleanItem(G.OFFLINETIME);
    }
}
