namespace Game;

// What the rest of the game asks: does the player have it?
public sealed partial class ShopManager
{
    /// <summary>Rewards come without films, and nothing is shown between.</summary>
    public bool IsNoAds() => noAdsItem.isBuyComlete;

    /// <summary>Buildings pay double for good.</summary>
    public bool IsIncomeManager() => incomeManager.isBuyComlete;

    /// <summary>The house earns longer while the player is away.</summary>
    public bool IsOfflineManager() => offlineManager.isBuyComlete;
    public bool IsOpenEventSceneEffect() => eventSceneEffect.isBuyComlete;
    public bool IsPiggyBank() => piggyBank.isBuyComlete;
}
