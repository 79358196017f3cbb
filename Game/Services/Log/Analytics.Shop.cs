namespace Game;

// What is reported of the shop by itself.
public sealed partial class Analytics
{
    // Two offers are sold beside the world. All others count as the shop's.
    private static string Page => UIManager.Front is AllinOnePanel or IAPBuildPanel ? "Main" : "Shop";

    private void HearTheShop()
    {
        Hear<ProductWanted>(news => SDKLog.ShopClickItem(news.Product.productId));
        Hear<StoreAsked>(news => SDKLog.IAP_ClickPurchase(Page, news.Product.productId));
        Hear<StoreAnswered>(Report);
        Hear<ProductBought>(news => SDKLog.ShopBuyCompleted($"{news.Product.Type}", news.Product.productId));
        Hear<MonthlyCardPaid>(news => SDKLog.MonthlyCardReward(news.Day));
    }

    private static void Report(StoreAnswered news)
    {
        if (!news.IsPaid)
        {
            SDKLog.IAP_PurchaseFail("refused", news.Product);
            return;
        }
        SDKLog.IAP_PurchaseSuccess(news.Product, ShopManager.ShopData.products[news.Product].cost, "US");
        SDKLog.SDKLogFirstShopPurchaseEvent(news.Product);
    }
}
