namespace Game;

// The shop opens below what the player has, wherever he is at the moment.
public abstract partial class MainUI
{
    public static void OpenShop(ProductType page)
    {
        if (UIManager.IsOpen<ShopPanel>())
        {
            var shop = UIManager.Get<ShopPanel>();
            for (int popups = UIWindown.Instance.PopUpListCount(); popups > 0 && UIManager.Front != shop; popups--) UIWindown.Instance.HideCurUI();
            shop.GoOn(page);
            return;
        }
        OpenAtOnce<ShopPanel>(shop => shop.Page = page);
    }

    /// <summary>Opens the shop over a full-screen panel in which the player will use what he buys: it is there again afterwards.</summary>
    public static void OpenShopFor<T>(ProductType page) where T : PanelBase
    {
        OpenShop(page);
        UIManager.Open<T>();
    }

    /// <summary>
    /// Opens what a counter leads to, which stays in use beside an open panel. A full-screen panel closes, since the other would wait behind it. A popup stays
    /// below: an offer that is closed is gone.
    /// </summary>
    protected static void OpenAtOnce<T>(Action<T> give) where T : PanelBase
    {
        var below = UIManager.Front;
        UIManager.Open(give);
        if (below is { Layer: PanelLayer.Screen } and not T) UIManager.Close(below);
    }
}
