using System.Numerics;
using Game;

namespace Tests;

public sealed class TradeTests
{
    private const float Frame = 1 / 15f, Patience = 20, Touching = 1.9f;

    /// <summary>The fullest street: every barn has goods, and there are more carts than barns.</summary>
    [Fact]
    public void Ten_carts_get_past_one_another_and_whoever_stands_for_long_says_why()
    {
        var visit = new FairVisit(carts: 10, barns: 7);
        var (stage, sold) = (visit.Stage, new Dictionary<ResourcesType, int>());
        visit.Hear<ResourceSpent>(news => sold[news.Type] = sold.GetValueOrDefault(news.Type) + 1);
        var stood = new Dictionary<Car, (Vector3 At, float Seconds)>();
        int collisions = 0;
        for (float now = 0; now < 600; now += Frame)
        {
            foreach (var goods in Goods.All.Where(goods => !Wallet.Holds(goods.Type, 500))) House.Give(goods.Type, 1000);
            stage.Frame(Frame);
            Car[] carts = [.. CarManager.Instance.carsTotal.Where(cart => cart.Active)];
            foreach (var cart in carts)
            {
                var (at, seconds) = stood.GetValueOrDefault(cart);
                stood[cart] = (cart.Position, cart.Position == at ? seconds + Frame : 0);
                Assert.True(stood[cart].Seconds < Patience || cart.Node.Find<CartSign>() is { Waits: not null }, $"{cart.Node.Name} stands at {at}");
                collisions += carts.Count(other => other != cart && Vector3.Distance(cart.Position, other.Position) < Touching);
            }
        }
        Assert.InRange(collisions, 0, 40);
        Assert.Equal(7, sold.Count);
        Assert.InRange(sold.Values.Sum(), 130, 250);
        Assert.InRange(sold.Values.Min(), 0.8 * sold.Values.Max(), int.MaxValue); // each barn in turn
        Assert.Empty(stage.Faults);
    }

    /// <summary>All barns always have more than the carts can take.</summary>
    [Theory]
    [InlineData(1, 1)]
    [InlineData(1, 3)]
    [InlineData(3, 2)]
    [InlineData(10, 1)]
    [InlineData(10, 7)]
    public void What_the_carts_take_away_is_what_the_statistics_say(int carts, int barns)
    {
        const int Minutes = 5;
        var visit = new FairVisit(carts, barns);
        var (stage, sold) = (visit.Stage, 0);
        visit.Hear<ResourceSpent>(news => sold += news.Amount.GetValueInt());
        for (int second = 0; second < Minutes * 60; second++)
        {
            foreach (var goods in Goods.All.Where(goods => !Wallet.Holds(goods.Type, 500))) House.Give(goods.Type, 1000);
            stage.Play(seconds: 1);
        }
        int told = EventWarehouseMgr.Instance.ShareOut(static _ => new Currency(10_000)).Values.Sum(static amount => amount.GetValueInt());
        Assert.InRange(told, 0.8 * sold / Minutes, 1.2 * sold / Minutes);
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void The_only_cart_waits_for_what_comes_next_and_not_at_a_barn_for_which_nobody_works()
    {
        var stage = new FairVisit(carts: 1, barns: 2).Stage;
        for (int sale = 0; sale < 2; sale++)
        {
            House.Give(Goods.Apples.Type, 50);
            stage.Await(() => !Wallet.Holds(Goods.Apples.Type, 1), longest: 60);
            stage.Play(seconds: 30); // it comes back, and both barns are empty
        }

        var (apples, honey) = (EventWarehouseMgr.Instance.warehouses[0], EventWarehouseMgr.Instance.warehouses[1]);
        honey.IsSell = false;
        stage.Await(() => apples.IsServed);
        honey.IsSell = true;
        House.Give(Goods.Honey.Type, 50);
        stage.Await(() => !Wallet.Holds(Goods.Honey.Type, 1), longest: 60);
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void A_press_without_apples_is_not_said_to_make_cider_or_to_bring_money()
    {
        _ = new FairVisit(carts: 2, barns: 4);
        EventUpgradeMgr.Instance.GM_UpgradeBuilding(Workshops.CiderPress.Id);
        Assert.True(EventUpgradeMgr.Instance.DispatchNuns(Workshops.CiderPress.Id));
        Assert.Equal((false, false), Promises());
        House.Give(Goods.Apples.Type, 1000);
        Assert.Equal((true, true), Promises());

        static (bool Cider, bool Money) Promises() =>
            (FairIncome.GetFlows().Single(flow => flow.Type == Goods.Cider.Type).Made > new Currency(), FairIncome.GetSold() > new Currency());
    }

    [Fact]
    public void The_income_rests_from_sale_to_sale_and_says_at_once_what_a_purchase_brings()
    {
        var visit = new FairVisit(carts: 2, barns: 1);
        var (fair, sales) = (EventUpgradeMgr.Instance, 0);
        visit.Hear<ResourceSpent>(news => sales += news.Type == Goods.Apples.Type ? 1 : 0);
        fair.GM_UpgradeAllBuildingLevel();
        Assert.True(fair.DispatchNuns(Workshops.Orchard.Id));
        visit.Stage.Play(seconds: 2);
        Assert.Equal((true, FairIncome.GetSold()), (Income > new Currency(), Income));
        for (int second = 0; second < 240; second++)
        {
            var (income, before) = (Income, sales);
            visit.Stage.Play(seconds: 1);
            Assert.True(Income == income || sales > before, $"{income} became {Income}");
        }
        Assert.NotEqual(0, sales);

        var last = Income;
        fair.GM_UpgradeBuilding(Workshops.Orchard.Id);
        visit.Stage.Play(seconds: 1.1f);
        Assert.Equal((true, FairIncome.GetSold()), (Income > last, Income));
        Assert.Empty(visit.Stage.Faults);
    }

    [Fact]
    public void A_purchase_never_seems_to_cost_income_while_old_stock_is_sold_too()
    {
        var visit = new FairVisit(carts: 2, barns: 1);
        var fair = EventUpgradeMgr.Instance;
        fair.GM_UpgradeAllBuildingLevel();
        Assert.True(fair.DispatchNuns(Workshops.Orchard.Id));
        House.Give(Goods.Apples.Type, 100_000);
        visit.Stage.Play(seconds: 180);

        var last = Income;
        Assert.True(last > FairIncome.GetSold());
        fair.GM_UpgradeBuilding(Workshops.Orchard.Id);
        visit.Stage.Play(seconds: 1.1f);
        Assert.True(Income > last);
        Assert.Empty(visit.Stage.Faults);
    }

    [Fact]
    public void Where_a_barn_is_full_the_way_leads_to_what_sells_most_for_its_price()
    {
        _ = new FairVisit(carts: 1, barns: 1);
        var (fair, trade) = (EventUpgradeMgr.Instance, EventWarehouseMgr.Instance);
        for (int level = 1; level < 10; level++) fair.GM_UpgradeBuilding(Workshops.Orchard.Id);
        Assert.True(fair.DispatchNuns(Workshops.Orchard.Id));
        Assert.True(FairIncome.IsCartWorthMoreThan(trade.warehouses[0]));
        House.Give(ResourcesType.Money, 300);
        Assert.True(trade.BuyCar());
        Assert.False(FairIncome.IsCartWorthMoreThan(trade.warehouses[0])); // the third is dear
    }

    private static Currency Income => Game.Takings.Instance.AMinute;
}
