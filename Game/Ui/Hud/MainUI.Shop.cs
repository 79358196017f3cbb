namespace Game;

// The shop opens below what the player has.
public abstract partial class MainUI
{
    public static void OpenShop(ProductType page) => UIManager.Instance.ShowUI(UIName.ShopPanel);
}
