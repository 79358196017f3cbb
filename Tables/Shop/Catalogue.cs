using Tables.Events;
using static Game.ResourcesType;

namespace Tables.Shop;

/// <summary>What the shop sells. What costs real money has its price in <see cref="StoreList"/>.</summary>
public sealed class Catalogue : Table
{
    private const int Hour = 60 * 60, NearlyDay = 20 * Hour; // somebody who comes at the same hour every day is never too early

    public override string Name => "GameData/shop_data";

    protected override object Make() => new ShopData
    {
        adChest = new() { productId = "FreeChest", productName = "FreeChest", reward = new(FreeChest, 1), adCount = 3, adRefresh = Hour },
        chests = [Row("RareChest", 60, new(RareChest, 1)), Row("EpicChest", 300, new(EpicChest, 1))],
        adPuzzle = new() { productId = "AdPuzzleBag", productName = "PuzzleBag1", reward = new(PuzzleBag1, 1), adCount = 2, adRefresh = 2 * Hour },
        puzzles = [Bag(PuzzleBag2, 40, aDay: 5), Bag(PuzzleBag3, 90, aDay: 3), Bag(PuzzleBag4, 180, aDay: 3), Bag(PuzzleBag5, 350, aDay: 2)],
        freePuzzle = new() { productId = "FreePuzzleBag", productName = "PuzzleBag1", reward = new(PuzzleBag1, 1), freeCount = 1, refresh = NearlyDay },
        // Their names say the time too, in every language. What is just too dear lacks a minute or two of income at first, and some ten in the tenth hour.
        // Whoever spends all his diamonds here gets on about as quickly as with rare chests.
        timeMachines = [Skips(TimeMachine1, minutes: 5, 40), Skips(TimeMachine2, minutes: 20, 120), Skips(TimeMachine3, minutes: 60, 240)],
        coins = [Coins(50, 40), Coins(160, 120, "CoinPile"), Coins(600, 400, "CoinChest")],
        diamonds =
        [
            Diamonds(80, "Diamond"), Diamonds(450, "DiamondPile") with { label = ProductLabel.MostPopular }, Diamonds(1000, "DiamondSack"),
            Diamonds(2200, "DiamondChest"), Diamonds(6000, "DiamondCart") with { label = ProductLabel.BestPrice },
        ],
        tickets = [Tickets(10), Tickets(50)],
        managers =
        [
            Hires("Nepomuk", DirectorIds.Nepomuk) with { cost = 200 }, Hires("Otto", DirectorIds.Otto) with { cost = 200 },
            Hires("marrowfen.micemanager", DirectorIds.Veit), Hires("marrowfen.clara", DirectorIds.Clara), Hires("marrowfen.valentin", DirectorIds.Valentin),
            Hires("marrowfen.mira", DirectorIds.Mira),
        ],
        noviceGift = Gift("marrowfen.welcome", "Shop_Welcome", "NoviceGift", new(Diamond, 200), new(Coin, 100), new(RareChest, 2), new(TimeMachine1, 3)),
        noAds = Gift("marrowfen.noads", "Shop_NoAds", "NoFilms", new ResData(Diamond, 300)),
        allinOne = Gift("marrowfen.allinone", "Shop_AllInOne", "AllInOne", new(Diamond, 500), new(EpicChest, 1)),
        Scene2Gift = Gift("marrowfen.secondworld", "Shop_SecondWorld", "Gift", new(Diamond, 300), new(Coin, 150), new(EpicChest, 1), new(TimeMachine2, 3))
            with { UnlockType = ProductUnlock.Scene2 },
        incomeManager = Named("marrowfen.treasurer", "Shop_Treasurer", "Treasurer"),
        offlineManager = Named("marrowfen.nightwatch", "Shop_NightWatch", "OfflineManager") with { reward = new(OfflineTime, 2) },
        monthlyCard = Gift("marrowfen.monthlycard", "Shop_MonthlyCard", "Card", new ResData(Diamond, 50)) with { reward = new(Diamond, 300) },
        rouletteTick = Gift("marrowfen.chips", "Shop_Chips", "NormalRoulette", new(NormalRoulette, 20), new(Diamond, 100)),
        premiumPass = Named("marrowfen.passpremium", "Shop_PremiumPass", "BattlePass"),
        deluxePass = Named("marrowfen.passdeluxe", "Shop_DeluxePass", "BattlePass"),
        signInPack = Named("marrowfen.dailygifts", "Shop_DailyGifts", "Calendar"),
        piggyBank = Named("marrowfen.piggybank", "Shop_PiggyBank", "Piggy"),
        piggyBankActivity = Named("marrowfen.eventpiggybank", "Shop_PiggyBank", "Piggy"),
        growthFund = Named("marrowfen.savings", "Shop_Savings", "Sprout"),
        lockResPacks =
        [
            Pack("harvest", "Shop_HarvestPack", "Farm", star: 9, new(Diamond, 250), new(Coin, 120), new(EpicChest, 1),
                new(TimeMachine1, 3)) with { durationM = 1440 },
            Pack("cellar", "Shop_CellarPack", "BrewingHouse", star: 9, new(Diamond, 350), new(Coin, 150), new(TimeMachine2, 6)) with
            {
                unlockCustom = [$"Building:{BuildUnitId.BrewingHouseIncome1}:10"],
            },
            Pack("people", "Shop_PeoplePack", "Director", star: 12, new(Diamond, 300), new(EpicChest, 2), new(RareChest, 3)) with { durationM = 1440 },
            Pack("snow", "Shop_SnowPack", "TimeMachine3", star: 14, new(Diamond, 500), new(Coin, 200), new(TimeMachine3, 3)) with { worldId = Worlds.Snow },
            Pack("ember", "Shop_EmberPack", "MoneyPile", star: 23, new(Diamond, 700), new(Coin, 300), new(EpicChest, 2), new(TimeMachine3, 3)) with
            {
                worldId = Worlds.Ember, buyCount = 2,
            },
        ],
        eventScenePacks =
        [
            Pack("eventskills", "Shop_SkillPack", "SkillBook", star: 0, new(SkillBook, 40), new(Diamond, 150)) with { unlockCustom = ["Milestone:2"] },
            Pack("eventluck", "Shop_LuckPack", "ThemedGachaCoin", star: 0, new(ThemedGachaCoin, 30), new(Diamond, 150)) with { unlockCustom = ["Milestone:5"] },
            Pack("eventgold", "Shop_GoldenPack", "OmnipotentGachaCoin", star: 0, new(OmnipotentGachaCoin, 10), new(ThemedGachaCoin, 30),
                new(SkillBook, 40)) with
            {
                unlockCustom = ["Milestone:9"],
            },
        ],
        eventSceneRes = HarvestGoods.All,
        eventSceneEffectPack = Pack("eventbuilding", "Shop_EventBuilding", "EventScene", star: 0),
        OktoberfestPack =
        [
            Named("marrowfen.beerfestsmall", "Oktoberfset_ShopPack1BtnText", "Fast"),
            Named("marrowfen.beerfestlarge", "Oktoberfset_ShopPack2BtnText", "OktoberfestBeer"),
            Named("marrowfen.christmassmall", "Oktoberfset_ShopPack1BtnText", "Fast"), Named("marrowfen.christmaslarge", "Oktoberfset_ShopPack2BtnText", "Fir"),
        ],
        shopUISorts =
        [
            ProductType.Discount, ProductType.Chest, ProductType.PuzzleBage, ProductType.Diamond, ProductType.Coin, ProductType.Ticket,
            ProductType.TimeMachine, ProductType.ShopSaleManager, ProductType.ShopOfflineManager, ProductType.Manager, ProductType.EventSceneRes,
        ],
    };

    private static ProductBaseData Row(string id, int diamonds, ResData reward) => new() { productId = id, productName = id, cost = diamonds, reward = reward };

    private static PuzzlePackData Bag(ResourcesType bag, int diamonds, int aDay) =>
        new() { productId = $"{bag}", productName = $"{bag}", cost = diamonds, reward = new(bag, 1), buyCount = aDay };

    private static ProductBaseData Skips(ResourcesType machine, int minutes, int diamonds) =>
        Row($"{machine}", diamonds, new(machine, minutes)) with { productName = $"Shop_{machine}" };

    // Whole tens read right in every language.
    private static ProductBaseData Coins(int coins, int diamonds, string icon = "") =>
        Row($"Coins{coins}", diamonds, new(Coin, coins)) with { productName = "Shop_Coins", icon = icon };

    private static ProductBaseData Diamonds(int diamonds, string icon) =>
        Named($"marrowfen.diamonds{diamonds}", "Shop_Diamonds", icon) with { reward = new(Diamond, diamonds) };
    private static ProductBaseData Tickets(int tickets) =>
        Named($"marrowfen.tickets{tickets}", "Shop_Tickets", "Ticket") with { reward = new(Ticket, tickets) };
    private static ProductBaseData Hires(string id, int director) =>
        new() { productId = id, productName = $"Director_{director}", reward = new(RareDirector, director) };
    private static ProductBaseData Named(string id, string name, string icon) => new() { productId = id, productName = name, icon = icon };

    private static GiftBagData Gift(string id, string name, string icon, params ResData[] content) =>
        new() { productId = id, productName = name, icon = icon, lstRewards = content };

    private static LockResPackData Pack(string id, string name, string icon, int star, params ResData[] content) =>
        new() { productId = $"marrowfen.{id}", productName = name, icon = icon, unlockStar = star, lstRewards = content };
}
