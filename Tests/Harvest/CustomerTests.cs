using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class CustomerTests
{
    private const int Room = 40;

    private readonly Saves saves = new();
    private Stage stage = null!;
    private Farm farm = null!;

    public CustomerTests() => Open();

    private static PurchaseOrderMgr Orders => PurchaseOrderMgr.Instance;
    private static int Money => G.dc.GetItemInt(G.MONEY);
    private static int Have => Orders.NowGoodsOrder?.Have ?? 0;
    private int Stock => farm.warehouse.NowCapacity;

    /// <summary>The program is killed again and again, wherever the courier is. Meanwhile wheat comes in, a sheaf at a time.</summary>
    [Fact]
    public void However_often_the_program_is_killed_no_sheaf_and_no_reward_is_lost_or_doubled()
    {
        var fate = new Random(4);
        var order = Choose(2);
        int reaped = 0;
        for (int life = 0; life < 200 && Orders.NowState == POMgrState.WaitGoods; life++)
        {
            if (reaped < order.Need)
            {
                farm.warehouse.AddNumber(1);
                reaped++;
            }
            stage.Play(seconds: 30 * fate.NextSingle());
            Assert.Equal(reaped, Stock + Have);
            Open();
            Assert.Equal(reaped, Stock + Have);
        }
        Assert.Equal((POMgrState.WaitTakeReward, order.Need, order.Need, 0), (Orders.NowState, reaped, Have, Stock));
        Assert.Equal(order.RewardList.Select(pay => $"{pay}"), Orders.NowGoodsOrder!.RewardList.Select(pay => $"{pay}"));

        int before = Money, promised = order.RewardList.Where(pay => pay.Type == ResourcesType.Money).Sum(pay => pay.Amount.GetValueInt());
        Orders.GetReward();
        Orders.GetReward();
        Open();
        Orders.GetReward();
        Assert.Equal((POMgrState.WaitTime, promised), (Orders.NowState, Money - before));
    }

    [Theory]
    [InlineData(1)] // he is still in the air
    [InlineData(5)] // on his way to the stock
    [InlineData(15)] // he stands there with what there was
    [InlineData(15, true)] // he is on his way out with everything, and the barn is full again
    public void A_cancelled_courier_gives_back_what_he_has_wherever_he_is(float seconds, bool hasAll = false)
    {
        var order = Choose(1);
        int reaped = hasAll ? order.Need : order.Need - 1;
        farm.warehouse.AddNumber(reaped);
        stage.Play(seconds);
        Assert.Equal(POMgrState.WaitGoods, Orders.NowState);

        int since = hasAll ? farm.warehouse.MaxCapacity : 0;
        farm.warehouse.AddNumber(since);
        Orders.SelectReject();
        Assert.Equal((POMgrState.WaitTime, reaped + since), (Orders.NowState, Stock));
        stage.Play(seconds: 30);
        Assert.Equal((POMgrState.WaitTime, reaped + since), (Orders.NowState, Stock));

        farm.warehouse.AddNumber(Room);
        Choose(0);
        stage.Play(seconds: 60);
        Assert.Equal(POMgrState.WaitTakeReward, Orders.NowState); // the next one is served like any other
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void Three_customers_come_every_few_minutes_and_who_is_sent_away_stays_away()
    {
        stage.Play(seconds: 2);
        Assert.Equal(POMgrState.WaitTime, Orders.NowState);
        stage.Play(seconds: 100);
        Open();
        Assert.InRange(Orders.SecondsLeft, 198, 202);
        GameTimeManager.AllOfflineRefreshAction.Send(150);
        stage.Play(seconds: 55);
        Assert.Equal(POMgrState.WaitSelect, Orders.NowState);
        var offers = Orders.GoodsList.ToArray();
        Assert.Equal(3, offers.Select(offer => offer.HeadName).Distinct().Count());
        Assert.Equal(offers.OrderBy(offer => offer.NeedId), offers);
        Assert.All(offers, offer => Assert.True(offer.Need > 0 && offer.RewardList.Length > 0));

        Orders.Reject(offers[0]);
        Orders.Reject(offers[2]);
        Open();
        Assert.Equal([true, false, true], Orders.GoodsList.Select(offer => offer.IsRejected));
        Orders.Reject(Orders.GoodsList[1]);
        Assert.Equal((POMgrState.WaitTime, 300f), (Orders.NowState, Orders.SecondsLeft));
        Orders.SpeedUpWaitTime();
        Assert.DoesNotContain(Orders.GoodsList, offer => offer.IsRejected);

        foreach (var offer in Orders.GoodsList) Orders.Reject(offer);
        stage.Play(seconds: 2);
        GameTimeManager.AllOfflineRefreshAction.Send(3e9f); // the clock has gone from one century to the next
        stage.Play(seconds: 2);
        Assert.Equal(POMgrState.WaitSelect, Orders.NowState);
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void Who_clicks_twice_takes_his_reward_and_buys_nothing_and_sends_one_customer_away()
    {
        Wallet.Add(ResourcesType.Diamond, new Currency(100), "Test");
        Choose(1);
        Orders.TakeFinish();
        UIManager.Open<PurchaseOrderPanel>();
        stage.Play(seconds: 1);
        ClickTwice<RewardButton>(new(0.4f, 0.4f)); // there the price for new customers appears
        Assert.Equal((POMgrState.WaitTime, true), (Orders.NowState, G.dc.GetItemInt(G.DIAMOND) >= 100));

        Orders.SpeedUpWaitTime();
        stage.Play(seconds: 1);
        ClickTwice<RedButton>(default);
        Assert.Equal(1, Orders.GoodsList.Count(offer => offer.IsRejected));

        void ClickTwice<T>(Vector2 beside) where T : Widget
        {
            stage.Screen.Arrange();
            var button = UIManager.Get<PurchaseOrderPanel>().Node.FindAll<T>().First(button => button.IsSeen);
            stage.Input.Move(button.ScreenPoint + beside * button.Size * stage.Screen.Node.Scale);
            for (int click = 0; click < 2; click++)
            {
                stage.Screen.Tap(stage.Input.Pointer);
                stage.Play(seconds: 0.15f);
            }
        }
    }

    [Theory]
    [InlineData("OrderMaxNeedNumber1", "wheat/3")]
    [InlineData("OrderReward1", "Thanks/5")]
    [InlineData("OrderHeadName0", "")]
    [InlineData("POMgr_Save_State", "WaitGoods/-1")]
    public void Where_an_order_can_no_longer_be_read_other_customers_come(string name, string damaged)
    {
        Choose(1);
        saves.Set(name, damaged);
        Open();
        Assert.Equal(POMgrState.WaitTime, Orders.NowState);
        stage.Play(seconds: 301);
        Assert.Equal((POMgrState.WaitSelect, true), (Orders.NowState, Orders.GoodsList.All(order => order.IsWhole)));
        Assert.Empty(stage.Faults);
    }

    /// <summary>Nobody brings the wealth of one house into another.</summary>
    [Fact]
    public void What_a_customer_promises_in_minutes_is_worth_what_the_house_earns_when_he_pays()
    {
        stage.Play(seconds: 2);
        Orders.SpeedUpWaitTime();
        var (before, poor) = (Minutes(), GameManager.Instance.GetIncome());
        foreach (var unit in UpgradeManager.Instance.UnitDic.Values) unit.UpgradeToLevel(10);
        Assert.True(GameManager.Instance.GetIncome() > poor * 2);
        Assert.Equal(before, Minutes(), 0.02);
        Open(Worlds.Ember);
        Assert.Equal(before, Minutes(), 0.02);

        static double Minutes() => Orders.GoodsList[2].RewardList.First(pay => pay.Type == ResourcesType.Money).Amount.GetValueFloat()
            / GameManager.Instance.GetIncome().GetValueFloat();
    }

    [Fact]
    public void Now_and_then_one_of_them_is_noble_and_whoever_asks_for_most_or_is_noble_gives_most()
    {
        stage.Play(seconds: 2);
        int nobles = 0;
        for (int day = 0; day < 200; day++)
        {
            Orders.RandomPoolId();
            var offers = Orders.GoodsList;
            nobles += offers.Count(offer => offer.IsVIP);
            Assert.All(offers, offer => Assert.Equal(offer.IsVIP || offer.Id == 2, offer.IsGood));
        }
        Assert.InRange(nobles, 30, 70);
    }

    [Theory]
    [InlineData(POMgrState.WaitTime)]
    [InlineData(POMgrState.WaitSelect)]
    [InlineData(POMgrState.WaitTakeReward)] // he still pays
    public void In_a_house_without_a_farm_nobody_comes_before_it_is_built(POMgrState before)
    {
        stage.Play(seconds: 2);
        saves.Set("POMgr_Save_Time", 290);
        if (before > POMgrState.WaitTime) Orders.SpeedUpWaitTime();
        if (before > POMgrState.WaitSelect) saves.Set("POMgr_Save_State", $"{before}/1");

        Open(Worlds.Ember, hasFarm: false);
        Orders.GetReward();
        stage.Play(seconds: 400);
        Assert.Equal(POMgrState.None, Orders.NowState);
        BuildFarm();
        stage.Await(() => Orders.NowState == POMgrState.WaitSelect, longest: 310, frame: 0.1f);
        Assert.All(Orders.GoodsList, offer => Assert.True(offer.Need > 0));
    }

    [Fact]
    public void A_courier_who_is_sent_away_where_the_farm_is_still_to_be_built_leaves_his_wheat_to_it()
    {
        Choose(2);
        farm.warehouse.AddNumber(3);
        stage.Await(() => Have == 3, longest: 60, frame: 0.1f);
        Open(Worlds.Ember, hasFarm: false);
        Orders.SelectReject();
        Open(Worlds.Ember);
        Assert.Equal(3, Stock);
    }

    [Theory]
    [InlineData(Worlds.Snow, 2)]
    [InlineData(Worlds.Bright, 1)]
    public void Nobody_comes_through_the_snow_or_to_players_who_have_no_orders(int world, int group)
    {
        Open(world, group);
        stage.Play(seconds: 400);
        Assert.Equal((false, POMgrState.None), (Orders.IsOpenMgr, Orders.NowState));
    }

    /// <summary>Starts the program anew.</summary>
    private void Open(int world = Worlds.Bright, int group = 2, bool hasFarm = true)
    {
        stage = new Stage(saves: saves) { Random = new Random(1) };
        stage.Root.Add(new GameManager { WorldId = world });
        AbTest.Instance.ForceSetABValue(AbData.order, group);
        SavedLevels.Set(BuildUnitId.FarmFarmlandIncome, 1);
        GameManager.Instance.GetStarRelationData();
        UpgradeManager.Instance.Init();
        farm = stage.Root.Add(new Farm());
        stage.Root.Add(Garden.Lawn());
        if (hasFarm) BuildFarm();
        Orders.Init();
    }

    private static void BuildFarm()
    {
        BuildManager.Instance.UnlockBuild(BuildUnitId.Farm);
        if (UpgradeManager.Instance.UnitDic.GetValueOrDefault(BuildUnitId.FarmWarehouse) is { } room)
            BuildManager.Instance.UnitUpGrade(BuildUnitId.FarmWarehouse, room.upgradeChargeData.GetMaxLevel());
    }

    private PO_OrderData Choose(int customer)
    {
        stage.Await(() => Orders.NowState == POMgrState.WaitTime, longest: 1000, frame: 0.1f);
        Orders.SpeedUpWaitTime();
        Orders.SelectFinish(Orders.GoodsList[customer]);
        return Orders.NowGoodsOrder!;
    }
}
