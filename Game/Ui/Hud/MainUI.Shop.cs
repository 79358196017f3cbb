namespace Game;

// The shop opens below what the player has.
public abstract partial class MainUI
{
    public static void OpenShop(ProductType page) => UIManager.Open<ShopPanel>(shop => shop.Page = page);

    /// <summary>Leads to one bag, and asks whether the player wants it.</summary>
    protected static void OpenShop(ProductOnce bag) => UIManager.Open<ShopPanel>(shop => (shop.Page, shop.Wanted) = (ProductType.Discount, bag));
}
