namespace Game;

/// <summary>What analytics events say happened.</summary>
public static class GameGAEvent
{
    public const string
        MUNICIPAL = "Municipal", COLLECTION_ITEM = "Collection_Item", COLLECTION_CUSTOMER = "Collection_Customer", DOUBLE = "Double", NORMAL = "Normal",
        NOADSDOUBLE = "NoAds Double", USEDIAMONDS = "useDiamond", NOTUSEDIAMONDS = "notUseDiamond", FIRSTIAP = "FirstIAP", FIRSTAD = "FirstAd",
        ADNOTLOAD = "AdNotLoad";
}
