namespace Game;

/// <summary>What analytics events say happened.</summary>
public static class GameGAEvent
{
    public const string
        MUNICIPAL = "Municipal", COLLECTION_ITEM = "Collection_Item", COLLECTION_CUSTOMER = "Collection_Customer", ACHIEVETASK = "AchieveTask",
        SETTING = "Setting", ONLINE_REWARD = "Online_Reward", OFFLINE_REWARD = "Offline_Reward", DOUBLE = "Double", NORMAL = "Normal",
        NOADSDOUBLE = "NoAds Double", SHOWADS = "showAds", NOTADS = "notAds", USEDIAMONDS = "useDiamond",
        NOTUSEDIAMONDS = "notUseDiamond", USEDIAMONDSPTIPS = "UseDiamondWindow", FIRSTIAP = "FirstIAP", FIRSTAD = "FirstAd",
        TIMEMACHINEBUY = "TimeMachine_Buy", RCOINBUY = "RCoin_Buy", CHESTBUY = "Chest_Buy", CANGETREWARD = "CanGetReward", ADNOTLOAD = "AdNotLoad",
        ADSHOWFAIL = "AdShowFail", CLICKVAULTINCOME = "ClickVaultIncome", WORKERESET = "workRest", EVENTSCENE = "EventScene";
}
