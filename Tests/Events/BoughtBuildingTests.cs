using Game;

namespace Tests;

public sealed class BoughtBuildingTests
{
    private const int Books = 3, DrawsForBooks = 10;

    private readonly FairVisit visit = new(barns: 1);

    private static int Owned => G.dc.GetItemInt(nameof(ResourcesType.SkillBook));
    private static int Price => EventWarehouseMgr.Instance.warehouses[0].Price.GetValueInt();

    [Fact]
    public void The_building_that_is_bought_doubles_all_prices_and_every_tenth_draw_brings_books_once()
    {
        Assert.Equal(1, Price);
        UIManager.Open<IAPBuildPanel>();
        var (pack, wheel) = (ShopManager.Instance.eventSceneEffect, visit.Stage.Root.Find<HarvestWheel>()!);
        pack.BuyComplete();
        visit.Stage.News.Tell(new ProductBought(pack));
        Assert.Equal((2, true), (Price, EventIAPBuildMgr.Instance.IsDouble));
        Assert.False(UIManager.IsOpen<IAPBuildPanel>() || wheel.Seats[0].IsLive); // nothing hides its unveiling
        visit.Stage.Play(seconds: 8);
        Assert.True(wheel.Seats[0].IsLive && GameManager.Instance.mainUI!.Active);

        House.Give(ResourcesType.ThemedGachaCoin, 1000);
        int expected = Owned;
        for (int drawn = 0; drawn < 2 * DrawsForBooks; drawn += 5)
        {
            LotteryMgr.Instance.Stake = 5;
            var prize = LotteryMgr.Instance.Draw()!.Prize;
            if (prize.eType == ResourcesType.SkillBook) expected += prize.GetCurrency().GetValueInt();
            visit.Enter(seconds: 2); // the program was killed while the discs were turning
        }
        Assert.Equal((expected + 2 * Books, 2), (Owned, Price));

        visit.Enter(secondsLater: 86_400); // by now it brings no more books
        for (int i = 0; i < DrawsForBooks; i++) LotteryMgr.Instance.Draw();
        Assert.Equal((0, 0), (EventIAPBuildMgr.Instance.SecondsLeft, visit.Stage.Saves.Get(ActivitySave.LotteryIAPBuildNumber, 0)));

        visit.Stage.Saves.Set(ActivitySave.IAPBuildEffectTime + nameof(ResourcesType.ActLotterySkillBook), "ruined");
        LotteryMgr.Instance.Draw();
        Assert.Empty(visit.Stage.Faults);
    }

    [Fact]
    public void Income_that_was_won_when_the_program_ended_is_doubled_too()
    {
        var visit = new FairVisit(carts: 2, barns: 1);
        House.Give(ResourcesType.Money, 100_000);
        for (int i = 0; i < 20; i++) EventUpgradeMgr.Instance.UpgradeUnit(BuildUnitId.GetMainUnit(Workshops.Orchard.Id));
        Assert.True(EventUpgradeMgr.Instance.DispatchNuns(Workshops.Orchard.Id));
        ShopManager.Instance.eventSceneEffect.BuyComplete();
        visit.Stage.Saves.Set(ActivitySave.ActLotterySave, "Income,100");
        int before = G.dc.GetItemInt(G.MONEY);
        visit.Enter(seconds: 0.5f);
        Assert.Equal(100, (G.dc.GetItemInt(G.MONEY) - before) / FairIncome.GetMoney().GetValueFloat(), tolerance: 0.1f);
    }
}
