namespace Game;

// The shop opens below what the player has, wherever he is at the moment.
public abstract partial class MainUI
{
    // A full-screen panel closes, since the shop would wait behind it. A popup stays below the shop: an offer that is closed is gone.
    public static void OpenShop(ProductType page)
    {
        if (UIManager.IsOpen<ShopPanel>())
        {
            var shop = UIManager.Get<ShopPanel>();
            for (int popups = UIWindown.Instance.PopUpListCount(); popups > 0 && UIManager.Front != shop; popups--) UIWindown.Instance.HideCurUI();
            shop.GoOn(page);
            return;
        }
        var below = UIManager.Front;
        UIManager.Open<ShopPanel>(shop => shop.Page = page);
        if (below is { Layer: PanelLayer.Screen }) UIManager.Close(below);
    }
}
