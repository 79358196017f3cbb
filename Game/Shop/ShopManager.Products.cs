namespace Game;

// Everything for sale, as the catalogue lists it.
public sealed partial class ShopManager
{
    private static readonly Lazy<ShopData> catalogue = new(ShopData.Read);

    /// <summary>Everything by its id. What is sold depends on the world, and so this waits until there is one.</summary>
    private Dictionary<string, ProductBase> products => field ??= ((IEnumerable<ProductBase>)
    [
        .. lstChest, .. lstPuzzle, .. lstTimeMachine, .. lstCoin, .. lstDiamond, .. lstTicket, .. lstManager, noAdsItem, noviceGiftItem, scene2GiftItem,
        incomeManager, offlineManager, allinOneItem, battlePassPremium, battlePassDeluxe, RouletteTicket, signInPack, piggyBank, piggyBankActivity,
        growthFund, monthlyCard, eventSceneEffect, .. lstEventSceneRes, .. lstResPack, .. CompositePack,
    ]).ToDictionary(product => product.productId);

    public ShopManager()
    {
        var data = ShopData;
        lstChest = [.. data.chests.Prepend(data.adChest).Select(row => new ProductBase(row, HasChests, ProductType.Chest))];
        lstPuzzle = [.. ((ProductBaseData[])[data.adPuzzle, .. data.puzzles, data.freePuzzle])
            .Select(row => new ProductBase(row, HasAlbum, ProductType.Chest))]; // reports count bags of cards among the chests
        lstTimeMachine = [.. data.timeMachines.Select(row => new ProductTimeMachine(row))];
        lstCoin = [.. data.coins.Select(row => new ProductBase(row, () => SceneData.Instance.isShopCoin, ProductType.Coin))];
        lstDiamond = [.. data.diamonds.Select(row => new ProductDiamond(row))];
        lstTicket = [.. data.tickets.Select(row => new ProductBase(row, () => SceneData.Instance.isShopTicket && !IsNoAds(),
            ProductType.Ticket) { Says = Texts.WhatTicketsDo })];
        lstManager = [.. data.managers.Select(row => new ProductManager(row))];
        noAdsItem = new(data.noAds, "product_no_ads", () => SceneData.Instance.isShopNoAds)
        {
            Brings = () => allinOneItem!.BuyComplete(),
            Says = Texts.RewardsWithoutFilms,
        };
        noviceGiftItem = new(data.noviceGift, "product_novice_gift", () => SceneData.Instance.isShopStarter);
        scene2GiftItem = new(data.Scene2Gift, "product_scene2_gift", () => SceneData.Instance.isShopScene2Gift);
        incomeManager = new(data.incomeManager, "product_income_manager", () => SceneData.Instance.isShopSalesmanager)
        {
            Brings = () => DirectorManager.Instance.ReviewUnlocks(),
            Says = Texts.WhatTreasurerDoes,
        };
        offlineManager = new(data.offlineManager, "product_offline_manager", () => SceneData.Instance.isShopOfflinemanager)
        {
            Brings = () =>
            {
                allinOneItem!.BuyComplete();
                KeepWatch();
            },
            Says = Texts.WhatNightWatchDoes,
        };
        allinOneItem = new(data.allinOne, "product_all_in_one", () => SceneData.Instance.isShopAllinone)
        {
            Brings = () =>
            {
                noAdsItem.BuyComplete();
                offlineManager.BuyComplete();
                KeepWatch();
            },
            Says = Texts.WhatAllInOneDoes,
        };
        battlePassPremium = new(data.premiumPass, "product_battle_pass_adv", Always) { Gifts = static () => BPMgr.Instance.GiftsOf(PassTrack.Premium) };
        battlePassDeluxe = new(data.deluxePass, "product_battle_pass_del", Always) { Gifts = static () => BPMgr.Instance.GiftsOf(PassTrack.Deluxe) };
        RouletteTicket = new(data.rouletteTick, "product_roulette_ticket", Always);
        signInPack = new(data.signInPack, "product_sign_in", Always) { Gifts = static () => DailyLoginManager.MoreGiftsOf(DailyLoginManager.Instance.Days) };
        piggyBank = new(data.piggyBank, "product_piggybank", Always) { Says = static () => Texts.WhatHammerDoes(PiggyBankCtr.Instance.CurRewardValue()) };
        piggyBankActivity = new(data.piggyBankActivity, "PiggyBankActivityRewardClaim", Always)
        {
            Gifts = static () => [new(ResourcesType.ThemedGachaCoin, PiggyBankCtr.Instance.ActivityReward)],
            Says = static () => Texts.EventPigHolds(PiggyBankCtr.Instance.ActivityReward),
        };
        growthFund = new(data.growthFund, "product_growth_fund", Always)
        {
            Gifts = static () => GrowthFundManager.Instance.Rows.Select(static row => row.Premium.Reward),
            Says = static () => Texts.FundAtOnce(GrowthFundManager.Instance.AtOnce),
        };
        monthlyCard = new(data.monthlyCard);
        eventSceneEffect = new(data.eventSceneEffectPack, "product_event_scene_effect", () => GameManager.Kind.IsEvent)
        {
            Portrait = HarvestWheel.Portrait,
            Says = static () => EventIAPBuildMgr.SayBonuses(),
        };
        lstEventSceneRes = [.. data.eventSceneRes.Select(row => new ProductEventSceneRes(row))];
        CompositePack = [.. data.OktoberfestPack.Select(row => new ProductOnce(row, "Product_" + row.productId, Always)
        {
            Says = () => CompositePairingMgr.Instance.SayEffectOf(row.productId),
        })];

        static bool Always() => true;
        static bool HasChests() => SceneData.Instance.isShopChest;
        static bool HasAlbum() => HasChests() && GameManager.Instance.mainUI?.GetTag("PuzzleBtn") is { IsUnlock: true };
    }

    /// <summary>The catalogue is the same in all worlds.</summary>
    public static ShopData ShopData => catalogue.Value;

    /// <summary>The first is opened for films.</summary>
    public List<ProductBase> lstChest { get; }

    /// <summary>The first is opened for films, the last one costs nothing.</summary>
    public List<ProductBase> lstPuzzle { get; }

    public List<ProductTimeMachine> lstTimeMachine { get; }
    public List<ProductBase> lstCoin { get; }
    public List<ProductDiamond> lstDiamond { get; }
    public List<ProductBase> lstTicket { get; }
    public List<ProductManager> lstManager { get; }

    /// <summary>Bags that come and go in this world.</summary>
    public List<ProductResPack> lstResPack => field ??= [.. GameManager.Kind.Packs
        .Where(row => row.worldId == 0 || row.worldId == GameManager.Instance.WorldId).Select(row => new ProductResPack(row))];

    /// <summary>What only events have. The first three are tokens: for a film, for nothing and for diamonds.</summary>
    public List<ProductEventSceneRes> lstEventSceneRes { get; }

    /// <summary>For the two merge events of the year.</summary>
    public List<ProductOnce> CompositePack { get; }

    public ProductOnce noAdsItem { get; }
    public ProductOnce noviceGiftItem { get; }
    public ProductOnce scene2GiftItem { get; }

    /// <summary>The largest bag: no more ads, the manager who keeps the house running at night, and more besides.</summary>
    public ProductOnce allinOneItem { get; }

    public ProductOnce incomeManager { get; }
    public ProductOnce offlineManager { get; }
    public ProductOnce battlePassPremium { get; }
    public ProductOnce battlePassDeluxe { get; }
    public ProductOnce RouletteTicket { get; }
    public ProductOnce signInPack { get; }
    public ProductOnce growthFund { get; }
    public ProductOnce piggyBank { get; }

    /// <summary>The pig of an event. It counts as bought until somebody has taken what was in it.</summary>
    public ProductOnce piggyBankActivity { get; }

    public ProductMonthlyCard monthlyCard { get; }

    /// <summary>A building that stands in the worlds of events.</summary>
    public ProductOnce eventSceneEffect { get; }

    /// <summary>The machine behind a kind of resource, if it is for sale.</summary>
    public ProductTimeMachine? GetTimeMachine(ResourcesType type) => lstTimeMachine.ElementAtOrDefault(type - ResourcesType.TimeMachine1);

    /// <summary>Lets the house earn longer while the player is away, by as many hours as the row of the night manager says.</summary>
    private void KeepWatch()
    {
        int seconds = ShopData.offlineManager.reward.value * 60 * 60;
        Wallet.Add(ResourcesType.OfflineTime, new Currency(seconds), offlineManager.productId);
        DirectorManager.Instance.ReviewUnlocks();
    }
}
