namespace Tables.Shop;

/// <summary>What the store sells, in dollars.</summary>
public sealed class StoreList : Table
{
    public override string Name => "GameData/shop_iap";

    protected override object Make() => new InAppPurchaseConfig
    {
        inAppPurchase =
        [
            Sells("diamonds80", 0.99f), Sells("diamonds450", 4.99f), Sells("diamonds1000", 9.99f), Sells("diamonds2200", 19.99f), Sells("diamonds6000", 49.99f),
            Sells("tickets10", 1.99f), Sells("tickets50", 7.99f),
            Once("micemanager", 2.99f), Once("clara", 3.99f), Once("valentin", 3.99f), Once("mira", 4.99f),
            Once("welcome", 1.99f, less: 0.4f), Once("noads", 6.99f), Once("allinone", 9.99f, less: 0.6f), Once("secondworld", 4.99f, less: 0.5f),
            Once("treasurer", 7.99f), Once("nightwatch", 4.99f),
            Sells("monthlycard", 4.99f) with { productType = StoreKind.Subscription },
            Once("chips", 2.99f), Once("passpremium", 4.99f), Once("passdeluxe", 9.99f), Once("dailygifts", 4.99f), Once("piggybank", 2.99f),
            Sells("eventpiggybank", 2.99f), Once("savings", 9.99f),
            Sells("harvest", 3.99f, less: 0.5f), Sells("cellar", 4.99f, less: 0.5f), Sells("people", 4.99f, less: 0.5f), Sells("snow", 6.99f, less: 0.6f),
            Sells("ember", 9.99f, less: 0.6f), Sells("eventskills", 4.99f), Sells("eventluck", 4.99f), Sells("eventgold", 9.99f, less: 0.6f),
            Once("eventbuilding", 6.99f),
            Once("beerfestsmall", 1.99f), Once("beerfestlarge", 4.99f), Once("christmassmall", 1.99f), Once("christmaslarge", 4.99f),
        ],
    };

    /// <param name="less">What is left of the price, where there is an offer.</param>
    private static InAppPurchaseData Sells(string id, float dollars, float less = 0) =>
        new() { productId = $"marrowfen.{id}", cost = dollars, discount = less };

    private static InAppPurchaseData Once(string id, float dollars, float less = 0) => Sells(id, dollars, less) with { productType = StoreKind.Once };
}
