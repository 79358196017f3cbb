namespace Game;

// The shop opens below what the player has, wherever he is at the moment.
public abstract partial class MainUI
{
    public static void OpenShop(ProductType page) => OpenShop(shop => shop.Page = page);

    /// <summary>Leads to one bag, and asks whether the player wants it.</summary>
    protected static void OpenShop(ProductOnce bag) => OpenShop(shop => (shop.Page, shop.Wanted) = (ProductType.Discount, bag));

    // Whatever is open would lie over it or have it wait.
    private static void OpenShop(Action<ShopPanel> give)
    {
        for (int popups = UIWindown.Instance.PopUpListCount(); popups > 0; popups--) UIWindown.Instance.HideCurUI();
        if (UIManager.IsOpen<ShopPanel>())
        {
            UIManager.Get<ShopPanel>().GoOn(give);
            return;
        }
        var before = UIWindown.Instance.GetCurPanelName();
        UIManager.Open(give);
        if (before.Length > 0) UIManager.Instance.HideUI(before);
    }
}
