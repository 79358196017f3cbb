namespace Game;

// The shop opens below what the player has, wherever he is at the moment.
public abstract partial class MainUI
{
    // Whatever is open would lie over it or have it wait.
    public static void OpenShop(ProductType page)
    {
        for (int popups = UIWindown.Instance.PopUpListCount(); popups > 0; popups--) UIWindown.Instance.HideCurUI();
        if (UIManager.IsOpen<ShopPanel>())
        {
            UIManager.Get<ShopPanel>().GoOn(page);
            return;
        }
        var before = UIWindown.Instance.GetCurPanelName();
        UIManager.Open<ShopPanel>(shop => shop.Page = page);
        if (before.Length > 0) UIManager.Instance.HideUI(before);
    }
}
