namespace Game;

/// <summary>What is for sale. As long as the shelves are empty, it only knows what was bought for good.</summary>
public sealed class ShopManager : SingleInstance<ShopManager>
{
    private static readonly Saved<int>
        incomeManager = new("product_income_manager", 0),
        offlineManager = new("product_offline_manager", 0),
        noAds = new("product_no_ads", 0);

    /// <summary>Buildings pay double for good.</summary>
    public bool IsIncomeManager() => incomeManager.Value == 1;

    /// <summary>The house earns longer while the player is away.</summary>
    public bool IsOfflineManager() => offlineManager.Value == 1;

    public bool IsNoAds() => noAds.Value == 1;

    public void ShowMonthlyCard() { }

    /// <summary>The machine behind a kind of resource, if it is for sale.</summary>
    public ProductTimeMachine? GetTimeMachine(ResourcesType type) => null;
}
