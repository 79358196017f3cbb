using System.Text.Json.Serialization;

namespace Game;

/// <summary>The catalogue of the shop. A new row is a new product on the shelf.</summary>
[Table("GameData/shop_data")]
public sealed class ShopData
{
    public AdProduct adChest = new(), adPuzzle = new();
    public EvenSceneProduct freePuzzle = new();
    public EvenSceneProduct[] eventSceneRes = [];
    public ProductBaseData[] chests = [], timeMachines = [], coins = [], diamonds = [], tickets = [], managers = [], OktoberfestPack = [];
    public PuzzlePackData[] puzzles = [];
    public GiftBagData noAds = new(), noviceGift = new(), Scene2Gift = new(), allinOne = new(), monthlyCard = new(), rouletteTick = new();
    public ProductBaseData incomeManager = new(), offlineManager = new();
    public ProductBaseData premiumPass = new(), deluxePass = new(), signInPack = new(), piggyBank = new(), piggyBankActivity = new(), growthFund = new();
    public LockResPackData[] lockResPacks = [], eventScenePacks = [];
    public LockResPackData eventSceneEffectPack = new();

    /// <summary>The shelves from top to bottom.</summary>
    public ProductType[] shopUISorts = [];

    /// <summary>Everything, shelf by shelf.</summary>
    [JsonIgnore] public IEnumerable<ProductBaseData> Rows =>
    [
        adChest, .. chests, adPuzzle, .. puzzles, freePuzzle, .. timeMachines, .. coins, .. diamonds, .. tickets, noAds, noviceGift, allinOne, Scene2Gift,
        incomeManager, offlineManager, .. managers, premiumPass, deluxePass, rouletteTick, signInPack, monthlyCard, piggyBank, piggyBankActivity, growthFund,
        .. lockResPacks, .. eventScenePacks, eventSceneEffectPack, .. OktoberfestPack, .. eventSceneRes,
    ];

    /// <summary>Everything by its id.</summary>
    [JsonIgnore] public IReadOnlyDictionary<string, ProductBaseData> products => field ??= Rows.ToDictionary(row => row.productId);

    /// <summary>Reads what there is, and what of it the store sells at which price.</summary>
    public static ShopData Read()
    {
        var catalogue = DataManager.ReadObject<ShopData>("GameData/shop_data");
        foreach (var offer in DataManager.ReadObject<InAppPurchaseConfig>("GameData/shop_iap").inAppPurchase)
            if (catalogue.products.TryGetValue(offer.productId, out var row)) offer.Price(row);
        return catalogue;
    }
}
