using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class BuyingTests
{
    private const int Fee = BuildUnitId.ReceptionIncome, Nuns = BuildUnitId.ReceptionNumsNumber;

    private readonly House house = new();

    [Fact]
    public void Whenever_the_program_is_killed_the_player_has_the_money_or_the_level()
    {
        const int Purse = 5500;
        House.Upgrades.BuildingDic[BuildUnitId.Reception].UpgradeBuilding();
        House.Give(ResourcesType.Money, Purse);
        int spent = 0;
        while (House.Upgrades.UnitDic[Fee] is { uIStatusType: UIStatusType.None } unit && unit.GetNowCost() is { } price)
        {
            spent += price.GetResourcesCurrency().GetValueInt();
            House.Upgrades.Buy(unit);
            var bought = (unit.curlevel, unit.curEvolveLevel);

            house.Open();
            Assert.Equal((Purse - spent, bought), (House.Money, (House.Upgrades.UnitDic[Fee].curlevel, House.Upgrades.UnitDic[Fee].curEvolveLevel)));
        }
        Assert.Equal((12, 1), (House.Upgrades.UnitDic[Fee].curlevel, House.Upgrades.UnitDic[Fee].curEvolveLevel));
        Assert.Empty(house.Stage.Faults);
    }

    [Fact]
    public void A_tap_buys_one_level_and_holding_buys_for_as_long_as_there_is_money()
    {
        House.Give(ResourcesType.Money, Enumerable.Range(1, 3).Sum(level => House.Price(Fee, level)));
        House.Upgrades.ShowUIFormUnitId(Fee);
        house.Stage.Play(seconds: 1);
        var button = house.Stage.Root.Find<UpgradeSelectUnit>()!.Node.Find<PriceButton>()!;

        house.Stage.Screen.Tap(button.ScreenPoint);
        Assert.Equal(2, House.Upgrades.GetUnitLevel(Fee));

        house.Stage.Screen.Press(button.ScreenPoint);
        house.Stage.Play(seconds: 3);
        Assert.Equal((4, 0), (House.Upgrades.GetUnitLevel(Fee), House.Money));
        House.Give(ResourcesType.Money, House.Price(Fee, 4));
        house.Stage.Play(seconds: 1);
        house.Stage.Screen.Release(button.ScreenPoint);
        Assert.Equal((5, 0), (House.Upgrades.GetUnitLevel(Fee), House.Money));
        Assert.Empty(house.Stage.Faults);
    }

    [Fact]
    public void A_building_grows_once_however_often_its_button_is_pressed()
    {
        House.Give(ResourcesType.Coin, 100);
        var reception = House.Upgrades.BuildingDic[BuildUnitId.Reception];
        House.Upgrades.UpgradeBuilding(reception.BuildingId);
        house.Stage.Play(seconds: 3);
        Assert.Equal(1, reception.curLevel); // its units are not there yet

        House.MakeReady(BuildUnitId.Reception);
        for (int i = 0; i < 20; i++)
        {
            House.Upgrades.UpgradeBuilding(reception.BuildingId);
            house.Stage.Play(seconds: 0.1f);
        }
        Assert.Equal((2, 90), (reception.curLevel, G.dc.GetItemInt(G.COIN)));
        Assert.Equal(UIButtonStatusType.Normal, House.Upgrades.UnitDic[Nuns].uIButtonStatusType); // and the limit is lifted
        Assert.Equal(UIButtonStatusType.Lock, House.Upgrades.UnitDic[BuildUnitId.ReceptionIncomeDecoration].uIButtonStatusType);
        Assert.Empty(house.Stage.Faults);
    }

    [Fact]
    public void Whoever_still_holds_the_price_of_a_building_that_has_grown_is_not_told_what_the_next_level_lacks()
    {
        House.MakeReady(BuildUnitId.Reception);
        House.Give(ResourcesType.Coin, 1000);
        House.Upgrades.ShowUIFormUnitId(Fee);
        house.Stage.Play(seconds: 1);
        house.Stage.Screen.Press(house.Stage.Screen.Node.Find<UpgradeTopPanel>()!.Node.Find<PriceButton>()!.ScreenPoint);
        for (int i = 0; i < 40; i++)
        {
            house.Stage.Play(seconds: 0.1f);
            house.Stage.Screen.Arrange();
        }
        Assert.Equal((2, false), (House.Upgrades.GetBuildLevel(BuildUnitId.Reception), Toast.Instance.Node.Find<Image>()!.Active));
    }

    [Theory]
    [InlineData(0, 8, 0, 2)]
    [InlineData(1, 4, 0, 2)] // what an ad has given is not paid for again
    [InlineData(0, 7, 7, 1)]
    public void Coins_that_are_missing_for_a_building_can_be_had_for_diamonds(int ads, int diamonds, int left, int level)
    {
        house.Stage.Saves.Set("product_no_ads", 1);
        G.dc.gd.levelRelationAdsConfigs[0].OneSumCoins = [4];
        House.Give(ResourcesType.Coin, 2);
        House.Give(ResourcesType.Diamond, diamonds);
        House.MakeReady(BuildUnitId.Reception);
        House.Upgrades.ShowUIFormUnitId(Fee);
        house.Stage.Play(seconds: 1);

        Press<UpgradeTopPanel, PriceButton>();
        for (int i = 0; i < ads; i++) Press<ResourcesTips, AdButton>();
        Press<ResourcesTips, PriceButton>();
        house.Stage.Play(seconds: 1.5f);
        Assert.Equal(level == 1 ? 0 : BuildUnitId.Reception, CameraManager.Instance.Position.X); // the camera shows what has grown
        house.Stage.Play(seconds: 1.5f);

        Assert.Equal((left, level), (G.dc.GetItemInt(G.DIAMOND), House.Upgrades.GetBuildLevel(BuildUnitId.Reception)));
        Assert.Equal((level == 1 ? 2 : 0, false), (G.dc.GetItemInt(G.COIN), UIManager.IsOpen<ResourcesTips>()));
        Assert.Empty(house.Stage.Faults);

        void Press<TPanel, TButton>() where TPanel : Widget where TButton : Button =>
            house.Stage.Screen.Tap(house.Stage.Screen.Node.Find<TPanel>()!.Node.Find<TButton>()!.ScreenPoint);
    }

    [Fact]
    public void A_film_for_missing_coins_brings_as_many_as_its_button_says()
    {
        House.Give(ResourcesType.Ticket, 1);
        UIManager.Get<ResourcesTips>().ShowTips(() => { }, Texts.CoinsAreMissing, [new(ResourcesType.Coin, new Currency(100))], "Coin");
        house.Stage.Play(seconds: 1);
        var film = UIManager.Get<ResourcesTips>().Node.Find<AdButton>()!;
        var promised = film.Node.Find<Text>()!.Words;
        film.Clicked!();
        Assert.Equal($"+{G.dc.GetItemInt(G.COIN)} coins", promised);
    }

    [Fact]
    public void A_press_on_what_a_building_lacks_leads_to_that_unit()
    {
        int lacking = House.Upgrades.BuildingDic[BuildUnitId.Reception].Missing!.Value.Unit.UnitId;
        House.Upgrades.ShowUIFormUnitId(lacking == Fee ? Nuns : Fee);
        house.Stage.Play(seconds: 1);
        house.Stage.Screen.Tap(house.Stage.Screen.Node.Find<UpgradeTopPanel>()!.Node.Find<ProgressBar>()!.ScreenPoint);
        Assert.Equal(lacking, House.Upgrades.SelectUnitId);
    }

    [Fact]
    public void The_sheet_may_be_closed_while_a_building_grows_and_sells_again_afterwards()
    {
        House.Give(ResourcesType.Coin, 20);
        House.Give(ResourcesType.Money, 10_000);
        House.MakeReady(BuildUnitId.Reception);
        House.Upgrades.ShowUIFormUnitId(Nuns);
        house.Stage.Play(seconds: 1);
        House.Upgrades.UpgradeBuilding(BuildUnitId.Reception);
        house.Stage.Play(seconds: 0.3f);
        UIWindown.Instance.HideCurUI(); // the back key
        house.Stage.Play(seconds: 3);
        Assert.Equal(2, House.Upgrades.GetBuildLevel(BuildUnitId.Reception));

        var view = CameraManager.Instance.Position;
        House.Raise(BuildUnitId.ChurchesIncome, 2); // something changes elsewhere
        house.Stage.Play(seconds: 1);
        Assert.InRange(Vector3.Distance(view, CameraManager.Instance.Position), 0, 0.01f);

        House.Upgrades.ShowUIFormUnitId(BuildUnitId.ChurchesIncome);
        GameManager.Instance.OpenUpgradeUIByTask(Nuns); // a task leads on to another building
        house.Stage.Play(seconds: 1);
        house.Stage.Screen.Tap(house.Stage.Root.Find<UpgradeSelectUnit>()!.Node.Find<PriceButton>()!.ScreenPoint);
        Assert.Equal(6, House.Upgrades.GetUnitLevel(Nuns));
        Assert.Empty(house.Stage.Faults);
    }

    [Fact]
    public void A_building_that_was_paid_for_opens_although_the_program_ends_and_time_away_counts_once()
    {
        House.Give(ResourcesType.Money, 600);
        House.Upgrades.BuildingDic[BuildUnitId.Farm].BuyUnlock();
        Assert.Equal(600, House.Money); // not before star level 2

        house.ReachStarLevel(2);
        House.Upgrades.BuildingDic[BuildUnitId.Farm].BuyUnlock();
        House.Upgrades.BuildingDic[BuildUnitId.Farm].BuyUnlock();
        Assert.Equal(0, House.Money);
        house.Open(later: 10); // killed at once
        house.Stage.Play(seconds: 2);
        Assert.InRange(House.Upgrades.GetUnlockTimeMin(), 5, 10);
        house.Stage.Play(seconds: 10);

        Assert.Equal((1, 1, -1), (House.Upgrades.GetBuildLevel(BuildUnitId.Farm), House.Upgrades.GetUnitLevel(BuildUnitId.FarmFarmlandIncome),
            House.Upgrades.GetUnlockTimeMin()));
        Assert.Empty(house.Stage.Faults);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Works_that_went_on_while_the_machine_slept_are_not_shown_as_they_were_before(bool isTold)
    {
        var now = new DateTime(2026, 3, 1, 12, 0, 0, DateTimeKind.Utc);
        var house = new House(wall: () => now);
        House.Upgrades.BuildingDic[BuildUnitId.Farm].CreateUnlockTips();
        if (isTold) UIManager.Open<UnlockTip>(tip => tip.BuildingId = BuildUnitId.Farm);
        else House.Upgrades.ShowUIFormUnitId(Fee);
        house.Stage.Play(seconds: 2);

        now = now.AddSeconds(10);
        house.Stage.Play(seconds: 2);
        Assert.InRange(House.Upgrades.GetUnlockTimeMin(), 5, 9);
        Assert.Empty(house.Stage.Faults);
    }

    [Fact]
    public void Whoever_lacks_stars_for_a_house_is_led_to_something_that_he_can_raise()
    {
        Worlds.NoteEntry(Worlds.First); // there is no other world to go to
        for (int i = 0; i < 30; i++)
        {
            UIManager.Open<UnlockTip>(tip => tip.BuildingId = BuildUnitId.Library);
            UIManager.Get<UnlockTip>().Node.Find<GreenButton>()!.Clicked!();
            Assert.False(UIManager.IsOpen<UnlockTip>()); // not even that of another house
            var offered = UIManager.Get<UpgradePanel>().Unit;
            Wallet.Add(ResourcesType.Money, offered.GetNowCost()!.GetResourcesCurrency(), "Test");
            House.Upgrades.Buy(offered);
        }
    }

    [Fact]
    public void Levels_that_do_not_exist_are_put_right_at_the_start_and_told_once()
    {
        var wrong = new Dictionary<string, (int Saved, int Right)>
        {
            [$"{GameManager.Instance.WorldId}_{Fee}"] = (-3, 1),
            [$"{GameManager.Instance.WorldId}_{Nuns}"] = (9999, House.Upgrades.UnitDic[Nuns].upgradeChargeData.GetMaxLevel()),
            [$"{GameManager.Instance.WorldId}_{BuildUnitId.Reception}"] = (-1, 1),
            [$"{GameManager.Instance.WorldId}_{BuildUnitId.Churches}"] = (99,
                House.Upgrades.BuildingDic[BuildUnitId.Churches].buildModleData.buildUpgradeDatas.Length),
            [G.STAR] = (int.MaxValue, StarLevelManager.Instance.GetMaxLevel()),
        };
        foreach (var (key, (saved, _)) in wrong) house.Stage.Saves.Set(key, saved);

        foreach (int told in (int[])[wrong.Count, 0])
        {
            house.Open();
            Assert.Equal(wrong.Values.Select(level => level.Right), wrong.Keys.Select(key => house.Stage.Saves.Get(key, 0)));
            Assert.Equal(told, house.Stage.Log.Lines.Count(line => line.Contains("is put right")));
            Assert.Empty(house.Stage.Faults);
        }
    }

    [Fact]
    public void The_board_over_a_building_site_sells_the_rest_of_the_time()
    {
        House.Give(ResourcesType.Diamond, 5);
        House.Upgrades.BuildingDic[BuildUnitId.Farm].CreateUnlockTips();
        house.Stage.Play(seconds: 1);

        house.Stage.Screen.Tap(house.Stage.Root.Find<BuildUnlockTimeText>()!.Node.Find<PriceButton>()!.ScreenPoint);
        Assert.Equal((1, 4), (House.Upgrades.GetBuildLevel(BuildUnitId.Farm), G.dc.GetItemInt(G.DIAMOND)));
    }

    [Fact]
    public void A_player_who_runs_out_of_money_may_go_on_for_an_ad()
    {
        AbTest.Instance.ForceSetABValue(AbData.upgrade_ad, 1);
        house.Stage.Saves.Set("product_no_ads", 1);
        G.dc.gsd.Adsratiomsg.maxUpgradeAdCostMutiply = 100; // minutes of income: enough for more than the limit allows
        House.Upgrades.NoMoneyShowAdButton();
        House.Upgrades.BuildingDic[BuildUnitId.Reception].UpgradeBuilding();
        var writing = House.Upgrades.UnitDic[BuildUnitId.ReceptionTime];
        House.Upgrades.ShowUIFormUnitId(writing.UnitId);
        Assert.False(House.Upgrades.HasAdOffer(writing)); // nothing was bought yet
        House.Give(ResourcesType.Money, House.Price(writing.UnitId, 1));
        House.Upgrades.Buy(writing);
        Assert.True(House.Upgrades.HasAdOffer(writing));

        House.Upgrades.AdUpgradeOrEvolve(writing.UnitId); // explained at first
        Assert.Equal((2, true), (writing.curlevel, UIManager.IsOpen<UpgradeEffectBg>()));
        House.Upgrades.WatchForLevels(writing.UnitId);
        Assert.Equal((4, UIButtonStatusType.Limit, 0), (writing.curlevel, writing.uIButtonStatusType, House.Money));
        Assert.False(House.Upgrades.IsOfferRested);
        Assert.Empty(house.Stage.Faults);
    }

    [Fact]
    public void Units_that_ask_for_a_star_level_are_shown_and_go_on_from_that_level()
    {
        var (shown, held) = (House.Upgrades.UnitDic[BuildUnitId.ReceptionTime], House.Upgrades.UnitDic[Nuns]);
        (shown.Table.UnitShowNeedPre, shown.Table.UnitShowNeedValue) = (UnitUIShowNeed.StarNumber, 3);
        House.Upgrades.sceneUpgradeData.unitUpgradeLimitDic[held.Table.UnitUpgradeLimitId].LimitDatas[0] =
            new() { level = held.curlevel, UpgradeLimit = UpgradeLimitNeed.StarNumber, UpgradeLimitValue = 3 };

        house.ReachStarLevel(2);
        Assert.Equal((UIButtonStatusType.NoShow, UIButtonStatusType.Limit), (shown.uIButtonStatusType, held.uIButtonStatusType));
        Assert.Equal(Texts.NeedsStarLevel(3).ToString(), held.GetLimit().ToString());
        house.ReachStarLevel(3);
        Assert.Equal((UIButtonStatusType.Normal, UIButtonStatusType.Normal), (shown.uIButtonStatusType, held.uIButtonStatusType));
    }

    [Fact]
    public void A_building_that_costs_nothing_is_open_however_its_price_is_written()
    {
        var table = House.Upgrades.BuildingDic[BuildUnitId.Farm].buildModleData;
        table.UnlockCostValue = "0/K";
        Assert.Equal((1, true), new BuildingStagingData(table) is var farm ? (farm.curLevel, farm.IsUnlock) : default);
    }

    [Fact]
    public void Star_levels_rise_together_and_their_rewards_are_taken_once()
    {
        Keys.Star.Value = 0; // counts as the first
        House.Give(ResourcesType.StarEXP, 65);
        house.Stage.Play(seconds: 1);
        Assert.Equal((4, 5, 0), (StarLevelManager.Instance.GetStarLevel(), G.dc.GetItemInt(G.STAREXP), G.dc.GetItemInt(G.COIN)));

        house.Open(); // nothing was taken yet
        var rewards = StarLevelManager.Instance.GetRewards().Select(reward => (reward.eType, reward.GetCurrency().GetValueInt()));
        int coins = 3 * G.dc.gd.starLevels[0].resDatas[0].GetCurrency().GetValueInt();
        Assert.Equal([(ResourcesType.Coin, coins), (ResourcesType.Diamond, 10)], rewards);
        UIManager.Open<StarRewardPlane>();
        UIManager.Close<StarRewardPlane>(); // as the back key does
        StarLevelManager.Instance.Claim(1);
        Assert.Equal((coins, 10), (G.dc.GetItemInt(G.COIN), G.dc.GetItemInt(G.DIAMOND)));

        ShopManager.Instance.noAdsItem.BuyComplete();
        while (StarLevelManager.Instance.GetRewards().Count == 0) House.Give(ResourcesType.StarEXP, 10);
        coins += 2 * StarLevelManager.Instance.GetRewards().Single(reward => reward.eType == ResourcesType.Coin).GetCurrency().GetValueInt();
        UIManager.Open<StarRewardPlane>();
        UIManager.Close<StarRewardPlane>();
        Assert.Equal(coins, G.dc.GetItemInt(G.COIN)); // who has paid for it need not find the right button
        Assert.Empty(house.Stage.Faults);
    }

    [Fact]
    public void A_new_star_level_is_celebrated_at_once_though_the_last_one_still_waits_for_calm()
    {
        House.Upgrades.ShowUIFormUnitId(BuildUnitId.ReceptionTime);
        UIManager.Greet<StarRewardPlane>();
        House.Give(ResourcesType.StarEXP, 10);
        house.Stage.Play(seconds: 1);
        Assert.True(UIManager.IsOpen<StarRewardPlane>());

        UIManager.Close<StarRewardPlane>();
        UIManager.Close<UpgradePanel>();
        house.Stage.Play(seconds: 5);
        Assert.False(UIManager.IsOpen<StarRewardPlane>()); // both have been paid together
    }
}
