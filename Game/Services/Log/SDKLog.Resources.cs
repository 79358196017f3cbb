namespace Game;

// What comes in and goes out.
public static partial class SDKLog
{
    public static void AddResourcesEvent(ResourcesType currency, Currency amount, string itemId) => Move("gain_resource", currency, amount, itemId);
    public static void DeleteResourcesEvent(ResourcesType currency, Currency amount, string itemId) => Move("cost_resource", currency, amount, itemId);

    // Money moves all the time and tells nobody anything.
    private static void Move(string happened, ResourcesType type, Currency amount, string channel)
    {
        if (type is ResourcesType.Diamond or ResourcesType.Coin or ResourcesType.FreeChest or ResourcesType.RareChest or ResourcesType.EpicChest)
            SDKTDLog(happened, ("resourceType", $"{type}"), ("value", amount.GetValueFloat()), ("channel", channel));
    }
}
