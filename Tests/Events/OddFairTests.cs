using Engine;
using Game;

namespace Tests;

/// <summary>Somebody at the fair who does whatever comes to his mind: he buys, opens and shuts anything, and sends his nuns anywhere.</summary>
[Trait("Category", "Long")]
public sealed class OddFairTests
{
    private const int Visits = 5, Hour = 3600, Speed = 4, Deeds = 15, LongestPause = 200;
    private const int CartPatience = 40, Night = 150;

    private readonly FairVisit visit = new(carts: 1, barns: 1);
    private readonly Dictionary<object, int> waits = [];
    private readonly Dictionary<ResourcesType, int> made = [];
    private Random fate = new();

    private static EventUpgradeMgr Fair => EventUpgradeMgr.Instance;
    private static EventWarehouseMgr Trade => EventWarehouseMgr.Instance;
    private static EventBuildingStagingData[] Works => [.. Fair.BuildingDic.Values.Where(building => !building.IsDormitory)];

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void However_oddly_one_plays_no_cart_and_no_house_stands_still_beside_what_it_needs(int seed)
    {
        fate = new Random(seed);
        for (int i = 0; i < Visits; i++)
        {
            waits.Clear();
            made.Clear();
            visit.Stage.Clock.Speed = Speed;
            visit.Hear<ResourceGained>(news => made[news.Type] = 0);
            for (int deed = 0; deed < Deeds; deed++)
            {
                Fair.GM_UpgradeBuilding(Any(Fair.Buildings.Concat(Trade.warehouses.Select(barn => barn.Id))));
                Do();
            }
            int pause = fate.Next(1, LongestPause);
            for (int second = 0; second < Hour; second++)
            {
                if (fate.Next(pause) == 0) Do();
                visit.Stage.Play(1f / Speed);
                Watch();
            }
            Assert.Empty(visit.Stage.Faults);
            visit.Enter(secondsLater: fate.Next(Hour));
        }
    }

    private void Do()
    {
        var (work, barn) = (Any(Works), Any(Trade.warehouses));
        switch (fate.Next(8))
        {
            case 0: Trade.BuyCar(); break;
            case 1: barn.BtnClick(); break;
            case 2: barn.IsSell = !barn.IsSell; break;
            case 3: Fair.UpgradeUnit(Any(Any(Fair.BuildingDic.Values.Where(building => building.IsUnlock)).UnitList).UnitId); break;
            case 4: while (work.NowPeopleNumber > 0) Fair.ResetNuns(work.BuildingId); break;
            default: Fair.DispatchNuns(work.BuildingId); break;
        }
    }

    private void Watch()
    {
        bool hasGoods = Trade.warehouses.Any(static barn => barn is { IsFree: true, HasGoods: true });
        foreach (var cart in CarManager.Instance.carsTotal)
            Note(cart, hasGoods && cart is { Active: true } && cart.Node.Find<CartSign>() is { Waits: not null }, CartPatience);
        foreach (var work in Works)
        {
            bool canWork = work.NowPeopleNumber > 0 && work.Needs.All(need => Wallet.Holds(new(need.Goods.Type, work.GetCreateNumber() * need.Share)));
            Note(work, canWork && made.GetValueOrDefault(work.CreateType, 1) > 0, Night);
            made[work.CreateType] = 1;
        }
    }

    private void Note(object who, bool isWaiting, int longest)
    {
        waits[who] = isWaiting ? waits.GetValueOrDefault(who) + 1 : 0;
        Assert.True(waits[who] < longest, $"{who} has stood still for {longest} seconds");
    }

    private T Any<T>(IEnumerable<T> all) => fate.GetItems([.. all], 1)[0];
}
