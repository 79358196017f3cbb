namespace Game;

// The shop opens below what the player has, wherever he is at the moment.
public abstract partial class MainUI
{
    // A panel would have it wait, and so makes room. What lies over one is often an offer that would be gone with it: that waits below.
    public static void OpenShop(ProductType page)
    {
        var window = UIWindown.Instance;
        if (UIManager.IsOpen<ShopPanel>())
        {
            var shop = UIManager.Get<ShopPanel>();
            for (int popups = window.PopUpListCount(); popups > 0 && window.Front != shop.Node; popups--) window.HideCurUI();
            shop.GoOn(page);
            return;
        }
        var before = window.PopUpListCount() > 0 ? "" : window.GetCurPanelName();
        UIManager.Open<ShopPanel>(shop => shop.Page = page);
        if (before.Length > 0) UIManager.Instance.HideUI(before);
    }
}
