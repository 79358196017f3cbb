namespace Game;

/// <summary>Prices as the upgrade tables give them: asked for, paid, and missed.</summary>
public static class Wallet
{
    public static bool Holds(ResourcesData price) => G.dc.HasEnoughItems(price.GetResourcesType().ToString(), price.GetResourcesCurrency());
    public static bool Holds(ResourcesType type, int amount) => G.dc.HasEnoughItems(type.ToString(), new Currency(amount));

    /// <summary>Pays, or changes nothing where there is too little.</summary>
    public static bool Pay(ResourcesData price, string reason) => GameManager.Instance.UseResource(price, reason);

    /// <summary>The same, but tells the player what is missing and where to get it.</summary>
    public static bool PayOrSay(ResourcesData price, string reason)
    {
        if (Pay(price, reason)) return true;
        SayNotEnough(price);
        return false;
    }

    public static void Miss(ResourcesType type) => ToastManager.ShowNoEnoughtToast(type);

    public static void SayNotEnough(ResourcesData price)
    {
        Miss(price.GetResourcesType());
        ShopManager.Instance.Suggest(price.GetResourcesType(), price.GetResourcesCurrency());
    }
}
