namespace Game;

/// <summary>What the player has: how it grows, and how prices are asked for, paid and missed.</summary>
public static class Wallet
{
    public static bool Holds(ResourcesData price) => G.dc.HasEnoughItems(price.GetResourcesType().ToString(), price.GetResourcesCurrency());
    public static bool Holds(ResourcesType type, int amount) => G.dc.HasEnoughItems(type.ToString(), new Currency(amount));

    /// <summary>Adds to what a world holds; 0 is this one. What buildings earn makes no sound.</summary>
    public static void Add(ResourcesType type, Currency amount, string reason, bool isScene = false, int world = 0)
    {
        G.dc.AddItem(type.ToString(), amount, world);
        Stage.Current.News.Tell(new ResourceGained(type, amount, reason));
        if (isScene) return;
        if (type == ResourcesType.Money) AudioManager.Instance.Money();
        if (type == ResourcesType.Coin) AudioManager.Instance.GetCoin();
        if (type == ResourcesType.Diamond) AudioManager.Instance.GetDiamond();
    }

    /// <summary>Pays, or changes nothing where there is too little.</summary>
    public static bool Pay(ResourcesType type, Currency amount, string reason)
    {
        if (!G.dc.UseItem(type.ToString(), amount)) return false;
        Stage.Current.News.Tell(new ResourceSpent(type, amount, reason));
        return true;
    }

    public static bool Pay(ResourcesData price, string reason) => Pay(price.GetResourcesType(), price.GetResourcesCurrency(), reason);

    /// <summary>Pays, or tells the player what is missing and where to get it.</summary>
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
