using Engine;
using Game;

namespace Tests;

public sealed class ShopTests
{
    private readonly House house = new();
    private readonly Listener listener;

    public ShopTests()
    {
        Shop.Init();
        listener = house.Stage.Root.Add(new Listener());
    }

    private static ShopManager Shop => ShopManager.Instance;
    private static int Diamonds => G.dc.GetItemInt(G.DIAMOND);

    [Fact]
    public void Everything_for_diamonds_costs_what_it_says_and_arrives_or_costs_nothing()
    {
        ProductBase[] goods = [.. Shop.lstChest.Skip(1), .. Shop.lstPuzzle[1..^1], .. Shop.lstTimeMachine, .. Shop.lstCoin, .. Shop.lstManager.Take(2)];
        foreach (var product in goods) product.BuyItem();
        Assert.Empty(listener.Bought);

        foreach (var product in goods)
        {
            int price = (int)product.baseData.cost;
            House.Give(ResourcesType.Diamond, price);
            var before = (House.Money, G.dc.GetItemInt(G.COIN), DirectorManager.Instance.GetDiretorLevel(product.baseData.reward.value));
            product.BuyItem();
            Assert.Equal((product, price, 0), (listener.Bought[^1], listener.Paid, Diamonds));
            if (product is ProductTimeMachine or ProductManager || product.Type == ProductType.Coin)
                Assert.NotEqual(before, (House.Money, G.dc.GetItemInt(G.COIN), DirectorManager.Instance.GetDiretorLevel(product.baseData.reward.value)));
        }
        Assert.Empty(house.Stage.Faults);
    }

    [Fact]
    public void Whoever_pays_real_money_is_told_what_for()
    {
        new Run().Enter();
        var silent = Silent();
        new FairVisit();
        Assert.Empty(silent.Intersect(Silent())); // some things are sold at the fair alone

        static string[] Silent() => [.. DataManager.ReadObject<InAppPurchaseConfig>("GameData/shop_iap").inAppPurchase.Select(row => row.productId)
            .Where(id => Shop.Find(id) is { } product && !product.Worth.Any() && product.Says?.Invoke().ToString() is null or "")];
    }

    [Fact]
    public void Some_bags_can_be_bought_only_a_few_times_a_day_and_a_director_once()
    {
        House.Give(ResourcesType.Diamond, 5000);
        var (bag, director) = (Shop.lstPuzzle[^2], Shop.lstManager[0]);
        for (int i = 0; i < 4; i++) bag.BuyItem();
        for (int i = 0; i < 2; i++) director.BuyItem();
        Assert.Equal((5000 - 2 * 350 - 200, 0), (Diamonds, bag.Payment.LeftToday));

        GameTimeManager.DailyRefreshAction.Send();
        Assert.Equal(2, bag.Payment.LeftToday);
    }

    [Fact]
    public void What_costs_nothing_or_a_film_is_there_so_often_and_then_has_to_come_back()
    {
        Shop.noAdsItem.BuyComplete(); // every film is over at once
        foreach (var product in (ProductBase[])[Shop.lstChest[0], Shop.lstPuzzle[0], Shop.lstPuzzle[^1]])
        {
            int before = listener.Bought.Count, most = product.Payment.Waiting;
            Assert.NotEqual(0, most);
            for (int i = 0; i < most + 2; i++) product.BuyItem();
            Assert.Equal((before + most, 0), (listener.Bought.Count, product.Payment.Waiting));
        }
    }

    [Theory]
    [InlineData(1, 3600, 2)] // it takes one second more
    [InlineData(1, 3601, 3)]
    [InlineData(2, 3601, 2)]
    [InlineData(3, 7201, 2)]
    [InlineData(3, 1_000_000, 3)]
    public void What_can_be_had_for_films_comes_back_one_by_one_also_overnight(int used, float seconds, int left)
    {
        var films = new Refill("Test", most: 3, secondsForOne: 3600);
        for (int i = 0; i < used; i++) films.Use();
        films.Pass(seconds);
        Assert.Equal(left, films.Left);
    }

    [Fact]
    public void The_treasurer_tells_his_terms_once_there_is_a_shop_and_leaves_his_bench_when_he_is_hired()
    {
        var run = new Run();
        run.Enter();
        var treasurer = run.Stage.Root.Find<Treasurer>()!;
        treasurer.Tap();
        Assert.False(UIManager.IsOpen<ShopPanel>());

        GameManager.Instance.mainUI!.UnlockMainUI("ShopBtn");
        treasurer.Tap();
        Assert.True(UIManager.IsOpen<ShopPanel>());

        Shop.incomeManager.Deliver();
        run.Stage.Play(seconds: 0.5f);
        Assert.False(treasurer.Active);
        Assert.Contains(run.Stage.Screen.Node.Find<IncomeLabel>()!.Node.FindAll<Text>(), text => text.IsSeen && text.Words == "x2");
    }

    [Fact]
    public void What_never_comes_back_stops_nobody_else()
    {
        var never = new Refill("Test", most: 1, secondsForOne: 0);
        never.Use();
        never.Pass(100);
        Assert.Equal(0, never.Left);
    }

    [Fact]
    public void A_bag_that_has_another_in_it_is_not_sold_twice()
    {
        float before = OfflinePanel.GetLongest();
        Assert.True(Shop.allinOneItem.Deliver());
        Assert.True(Shop.IsNoAds() && Shop.IsOfflineManager());
        Assert.Equal((before + 2 * 60 * 60, 500), (OfflinePanel.GetLongest(), Diamonds));

        foreach (var bag in (ProductOnce[])[Shop.allinOneItem, Shop.noAdsItem, Shop.offlineManager])
        {
            Assert.False(bag.Deliver());
            bag.BuyItem();
        }
        house.Stage.Play(seconds: 2);
        Assert.False(UIManager.IsOpen<StorePanel>());
        Assert.Equal((before + 2 * 60 * 60, 500), (OfflinePanel.GetLongest(), Diamonds));
        Assert.False(Shop.allinOneItem.IsShowUI() || Shop.noAdsItem.IsShowUI());
    }

    [Fact]
    public void The_store_asks_first_takes_one_answer_and_gives_nothing_without_money()
    {
        var pack = Shop.lstDiamond[0];
        pack.BuyItem();
        pack.BuyItem();
        house.Stage.Play(seconds: 1);
        UIManager.Close<StorePanel>(); // the player has changed his mind
        house.Stage.Play(seconds: 1);
        Assert.False(UIManager.IsOpen<StorePanel>());
        Assert.Equal(0, Diamonds);

        pack.BuyItem();
        house.Stage.Play(seconds: 1);
        var pay = UIManager.Get<StorePanel>().Node.Find<PriceButton>()!;
        pay.Clicked!();
        pay.Clicked!();
        house.Stage.Play(seconds: 1);
        Assert.Equal(160, Diamonds);

        Store.Instance.Destroy();
        house.Stage.Root.Add(new Store { Rules = new StoreRules { refusals = -1, answersAfter = 1 } });
        Store.Instance.Pay(pack);
        house.Stage.Play(seconds: 0.5f);
        UIWindown.Instance.HideCurUI();
        Assert.True(UIManager.IsOpen<LoadingPop>()); // or he could pay twice for what is sold once
        house.Stage.Play(seconds: 2);
        Assert.Equal(160, Diamonds);
    }

    [Fact]
    public void Prices_are_written_as_the_player_writes_numbers()
    {
        var row = Shop.noviceGiftItem.baseData;
        _ = Store.Instance; // it takes a moment to learn them
        house.Stage.Play(seconds: 2);
        Assert.Equal("$1.99 $4.98", Prices());
        LanguageManager.Instance.ChangeText(LanguageManager.All.Single(language => language.Code == "de"));
        Assert.Equal("1,99\u00a0$ 4,98\u00a0$", Prices());

        string Prices() => $"{Store.Instance.PriceOf(row).ToString()} {Store.Instance.FullPriceOf(row).ToString()}";
    }

    [Fact]
    public void A_monthly_card_pays_once_on_each_of_its_days_and_can_then_be_bought_again()
    {
        var card = Shop.monthlyCard;
        card.GetCurRewards();
        Assert.Equal(0, Diamonds);
        Assert.True(card.Deliver());
        Assert.False(card.Deliver());

        int days = 0;
        for (; card.isBuyComlete; BrixTime.GMNextDay(), days++)
        {
            if (days == 3) continue; // forgotten, and so lost
            Assert.Equal(ProductMonthlyCard.Days - days, card.DaysLeft);
            for (int i = 0; i < 2; i++) card.GetCurRewards();
        }
        Assert.Equal((ProductMonthlyCard.Days, 300 + 29 * 50), (days, Diamonds));

        Assert.True(card.Deliver());
        Assert.Equal(ProductMonthlyCard.Days, card.DaysLeft);
        house.Stage.Saves.Set("monthlyCard_buy_time", "yesterday");
        Assert.Equal(ProductMonthlyCard.Days, card.DaysLeft); // nobody loses what he has paid for

        card.GetCurRewards();
        house.Stage.Saves.Set("gm_offset_days", 0); // the clock was wrong when it was bought
        Assert.False(card.isTodayHasRewards);
        BrixTime.GMNextDay();
        Assert.Equal((true, ProductMonthlyCard.Days - 1), (card.isTodayHasRewards, card.DaysLeft));
        foreach (var (daysAhead, left) in ((int, int)[])[(-60, ProductMonthlyCard.Days - 1), (-20, 0), (2, ProductMonthlyCard.Days - 2)]) // behind for a while
            Assert.Equal(left, CountDays(daysAhead));

        Assert.Equal(0, CountDays(100));
        Assert.True(card.Deliver());
        for (int day = 0; day < ProductMonthlyCard.Days; day++)
        {
            Assert.Equal(ProductMonthlyCard.Days - day, CountDays(day));
            card.GetCurRewards();
        }
        Assert.Equal((0, 0), (CountDays(40), CountDays(100))); // the day on which it seemed to be bought begins nothing again
        Assert.False(card.isBuyComlete);

        int CountDays(int daysAhead)
        {
            house.Stage.Saves.Set("gm_offset_days", daysAhead);
            return card.DaysLeft;
        }
    }

    [Fact]
    public void A_pack_comes_when_everything_is_reached_and_goes_when_its_time_or_number_is_over()
    {
        var row = new LockResPackData
        {
            productId = "Test", unlockStar = 3, unlockCustom = [$"Building:{BuildUnitId.ReceptionIncome}:2", "Nobody knows"], buyCount = 2, durationM = 60,
        };
        var pack = new ProductResPack(row);
        Keys.Star.Value = 3;
        pack.Pass(10_000);
        Assert.False(pack.IsShowUI());
        House.Raise(BuildUnitId.ReceptionIncome, 2);
        Assert.True(pack.IsFirstUnlock());
        pack.SetShowFirst();

        pack.Pass(3599);
        Assert.Equal((true, false, 1), (pack.IsShowUI(), pack.IsFirstUnlock(), pack.SecondsLeft));
        Assert.True(pack.Deliver());
        Assert.Equal(1, pack.LimitCount());
        pack.Pass(10_000);
        Assert.False(pack.IsShowUI() || new ProductResPack(row).IsShowUI());

        var lasting = new ProductResPack(row with { productId = "Lasting", durationM = 0 });
        Assert.True(lasting.Deliver() && lasting.IsShowUI() && lasting.Deliver());
        Assert.False(lasting.IsShowUI());
    }

    [Fact]
    public void A_player_short_of_diamonds_is_shown_the_smallest_pack_that_is_enough_but_not_all_the_time()
    {
        var price = new ResourcesData(ResourcesType.Diamond, new Currency(200));
        Wallet.SayNotEnough(price);
        Assert.False(UIManager.IsOpen<DiamondTips>()); // a beginner is left in peace

        Keys.Star.Value = G.dc.gd.baseData.resourceNotEnoughTipsLevel;
        House.Give(ResourcesType.Diamond, 40);
        Wallet.SayNotEnough(price);
        Assert.True(UIManager.IsOpen<DiamondTips>());
        Assert.Equal(Shop.lstDiamond[1], UIManager.Get<DiamondTips>().Node.Find<ProductCard>()!.Product); // 160 are not more than is missing
        UIManager.Close<DiamondTips>();

        Wallet.SayNotEnough(price);
        Assert.False(UIManager.IsOpen<DiamondTips>());
        house.Stage.Play(seconds: 121);
        Wallet.SayNotEnough(price);
        Assert.True(UIManager.IsOpen<DiamondTips>());
    }

    [Fact]
    public void Two_clicks_on_the_price_of_a_card_buy_once_and_one_on_its_picture_or_while_the_list_moves_nothing()
    {
        House.Give(ResourcesType.Diamond, 500);
        MainUI.OpenShop(ProductType.Coin);
        house.Stage.Play(seconds: 1);
        house.Stage.Screen.Arrange();
        var card = UIManager.Get<ShopPanel>().Node.FindAll<ProductCard>().First(card => card.Product == Shop.lstCoin[0]);
        Click(card); // its price may be out of sight
        Assert.Equal(500, Diamonds);

        for (int click = 0; click < 2; click++) Click(card.Node.Find<PriceButton>()!);
        Assert.Equal(500 - (int)card.Product.baseData.cost, Diamonds);

        house.Stage.Play(seconds: 1);
        var place = house.Stage.Input.Pointer;
        MainUI.OpenShop(ProductType.TimeMachine);
        house.Stage.Play(seconds: 0.1f);
        Click(card.Node.Find<PriceButton>()!);
        Assert.Equal(500 - (int)card.Product.baseData.cost, Diamonds);

        house.Stage.Play(seconds: 1);
        MainUI.OpenShop(ProductType.Coin);
        house.Stage.Input.Move(place); // he knows where it will be
        house.Stage.Play(seconds: 0.4f);
        Click(card.Node.Find<PriceButton>()!);
        Assert.Equal(500 - 2 * (int)card.Product.baseData.cost, Diamonds);

        void Click(Widget widget)
        {
            house.Stage.Input.Move(widget.ScreenPoint);
            house.Stage.Screen.Tap(house.Stage.Input.Pointer);
            house.Stage.Play(seconds: 0.1f);
        }
    }

    [Fact]
    public void Who_goes_to_the_shop_from_an_offer_finds_it_again()
    {
        UIManager.Greet<OfflinePanel>(panel => panel.SecondsAway = 3600);
        house.Stage.Play(seconds: 1);
        MainUI.OpenShop(ProductType.Diamond);
        house.Stage.Play(seconds: 1);
        Assert.Same(UIManager.Get<ShopPanel>(), UIManager.Front);
        Shop.lstChest[1].Deliver();
        house.Stage.Play(seconds: 1);
        Assert.Same(UIManager.Get<ChestPanel>(), UIManager.Front); // though the offer is still open
        Assert.DoesNotContain(Toast.Instance.Node.FindAll<Text>(), text => text.IsSeen); // it would lie across the name of the chest

        UIManager.Close<ChestPanel>();
        UIManager.Close<ShopPanel>();
        house.Stage.Play(seconds: 1);
        Assert.True(UIManager.IsOpen<OfflinePanel>() && UIManager.Get<OfflinePanel>().IsActive);
    }

    [Fact]
    public void Who_lacks_money_for_a_unit_or_is_tired_of_films_is_back_where_he_was_after_the_shop()
    {
        Keys.Star.Value = G.dc.gd.baseData.resourceNotEnoughTipsLevel;
        House.Upgrades.ShowUIFormUnitId(BuildUnitId.CanteenCookIncome);
        Wallet.SayNotEnough(new ResourcesData(ResourcesType.Money, new Currency(200)));
        Visit(UIManager.Get<DiamondTips>().Node.FindAll<GreenButton>().Last().Clicked!);
        Assert.Same(UIManager.Get<UpgradePanel>(), UIManager.Front);

        UIManager.Close<UpgradePanel>();
        UIManager.Open<AdsDouble>();
        Visit(UIManager.Get<AdsDouble>().Node.Find<NoAdsRecommendation>()!.Node.Find<GreenButton>()!.Clicked!);
        Assert.Same(UIManager.Get<AdsDouble>(), UIManager.Front);
        Assert.Empty(house.Stage.Faults);

        void Visit(Action press)
        {
            house.Stage.Play(seconds: 1);
            press();
            house.Stage.Play(seconds: 1);
            Assert.Same(UIManager.Get<ShopPanel>(), UIManager.Front);
            UIManager.Close<ShopPanel>();
            house.Stage.Play(seconds: 1);
        }
    }

    [Fact]
    public void Whoever_buys_films_off_sees_none_on_the_cards_beside_that_offer_any_more()
    {
        MainUI.OpenShop(ProductType.Chest);
        Assert.True(IsFilmShown());
        Shop.noAdsItem.BuyComplete();
        Assert.False(IsFilmShown());

        bool IsFilmShown()
        {
            house.Stage.Play(seconds: 1);
            house.Stage.Screen.Arrange();
            var card = UIManager.Get<ShopPanel>().Node.FindAll<ProductCard>().First(card => card.Product == Shop.lstChest[0]);
            return card.Node.FindAll<Image>().Any(image => image.Picture == Icons.Ad);
        }
    }

    [Fact]
    public void The_log_says_whether_an_offer_was_taken_up_beside_the_world_or_in_the_shop()
    {
        _ = Analytics.Instance;
        UIManager.Open<AllinOnePanel>();
        Shop.allinOneItem.BuyItem();
        MainUI.OpenShop(ProductType.Discount);
        Shop.allinOneItem.BuyItem();
        Assert.Equal(["Main", "Shop"],
            Analytics.Instance.Events.Where(report => report.Name == "click_purchase").Select(report => $"{report.Properties[0].Value}"));
    }

    [Fact]
    public void The_log_counts_a_film_for_a_chest_as_offered_once_it_can_be_seen_and_a_press_on_it_as_a_click()
    {
        var (chest, log) = (Shop.lstChest[0], Analytics.Instance);
        house.Stage.Saves.Set("FreeChest_ads_count", 0);
        UIManager.Open<ChestOpenWindow>(window => window.Product = chest);
        Assert.Equal((0, 0), Count());
        chest.Pass(10_000);
        Assert.Equal((1, 0), Count());
        UIManager.Get<ChestOpenWindow>().Node.Find<FilmButtons>()!.Node.Find<PriceButton>()!.Clicked!();
        Assert.Equal((1, 1), Count());

        (int Offers, int Clicks) Count()
        {
            house.Stage.Play(seconds: 0.5f);
            return (log.Events.Count(report => report.Name == "ad_reward_button_show"), log.Events.Count(report => report.Name == "shop_item_click"));
        }
    }

    [Fact]
    public void Bags_whose_time_is_over_are_not_sold_on_their_open_page()
    {
        Keys.Star.Value = 9;
        UIManager.Open<AllPackPanel>();
        house.Stage.Play(seconds: 1);
        Assert.True(UIManager.IsOpen<AllPackPanel>() && UIManager.Get<AllPackPanel>().Node.Find<PackPage>() is not null);
        foreach (var pack in Shop.lstResPack) pack.Pass(100_000);
        house.Stage.Play(seconds: 1);
        Assert.False(UIManager.IsOpen<AllPackPanel>());
    }

    [Fact]
    public void The_shop_opens_where_one_wants_to_go_and_asks_only_who_stays()
    {
        UIManager.Open<ShopPanel>(shop => shop.Page = ProductType.Discount);
        house.Stage.Play(seconds: 1);
        Assert.False(UIManager.IsOpen<StorePanel>());
        Shop.noviceGiftItem.BuyItem();
        UIManager.Close<ShopPanel>();
        house.Stage.Play(seconds: 3);
        Assert.False(UIManager.IsOpen<StorePanel>());

        UIManager.Open<DirectorPanel>();
        foreach (var page in (ProductType[])[ProductType.TimeMachine, ProductType.Diamond]) // the second time it is open already
        {
            MainUI.OpenShop(page);
            house.Stage.Play(seconds: 1);
            house.Stage.Screen.Arrange();
            Assert.True(UIManager.Get<ShopPanel>().Node.FindAll<Shelf>().Single(shelf => shelf.Type == page).Node.Find<Text>()!.IsSeen);
            Assert.Equal(1, UIWindown.Instance.UICount() + (UIWindown.Instance.HavePanel() ? 1 : 0));
            UIManager.Open<ChestOpenWindow>(window => window.Product = Shop.lstChest[0]);
        }
        Assert.Empty(house.Stage.Faults);
    }

    [Fact]
    public void Nobody_pays_for_a_director_who_does_not_exist()
    {
        House.Give(ResourcesType.Diamond, 100);
        new ProductManager(new ProductBaseData { productId = "Nobody", cost = 100, reward = new ResData(ResourcesType.RareDirector, 999) }).BuyItem();
        Assert.Equal(100, Diamonds);
    }

    private sealed class Listener : Component
    {
        public List<ProductBase> Bought { get; } = [];
        public int Paid { get; private set; }

        protected override void OnCreate()
        {
            Hear<ProductBought>(news => Bought.Add(news.Product));
            Hear<DiamondsPaid>(news => Paid = news.Diamonds);
        }
    }
}
