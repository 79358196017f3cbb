namespace Game;

// The shop and its purchases.
public static partial class SDKLog
{
    private static readonly Saved<bool> hasDelivered = new("ShopFristCompleted", false), hasBought = new(G.FIRSTIAP, false);

    public static void ShopClickItem(string productId)
    {
        DesignEvent($"Shop:Click:{productId}");
        InWorld("shop_item_click", ("product_id", productId));
    }

    public static void ShopBuyCompleted(string productTag, string productId)
    {
        DesignEvent($"Shop:{productTag}:{productId}");
        InWorld("shop_deliver_goods", ("product_id", productId));
        if (hasDelivered.Value) return;
        hasDelivered.Value = true;
        SDKTDLog(GameGAEvent.FIRSTIAP, ("ProductName", productTag), ("starlevel", StarLevel), ("scene_id", WorldId),
            ("milestone", Milestones), ("day_count", GameTimeManager.GetActualDay()));
    }

    /// <summary>The first purchase for real money, and how long it took until then.</summary>
    public static void SDKLogFirstShopPurchaseEvent(string productName)
    {
        if (hasBought.Value) return;
        hasBought.Value = true;
        DesignEvent($"firstIAP:{productName}:{StarLevel}:{GameTimeManager.Instance.AllOnlineMinute}:{adsAsked.Value}");
    }

    public static void IAP_ClickPurchase(string type, string pid) => SDKTDLog("click_purchase", ("iappagetype", type), ("iaptype", pid));
    public static void IAP_PurchaseSuccess(string pid, float nun, string currency) =>
        SDKTDLog("purchase_success", ("iaptype", pid), ("iaprevenue", nun), ("currency", currency));
    public static void IAP_PurchaseFail(string errormsg, string pid) => SDKTDLog("purchase_fail", ("errorMessage", errormsg), ("iaptype", pid));
}
