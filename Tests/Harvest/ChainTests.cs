using Engine;
using Game;
using Play;

namespace Tests;

/// <summary>From the field to the mug and to the customers at the door.</summary>
public sealed class ChainTests
{
    private const int Sheaves = 2, Batch = 2, Glasses = 10, Lives = 60, LongestLife = 240, Speed = 4;

    private readonly Saves saves = new();
    private readonly List<ResourceGained> gains = [];

    private static PurchaseOrderMgr Orders => PurchaseOrderMgr.Instance;

    /// <summary>What somebody had in his arms or in his vessel is there again, once.</summary>
    [Fact]
    [Trait("Category", "Long")]
    public void Wherever_the_program_is_killed_no_sheaf_no_cask_and_no_money_is_lost_or_doubled()
    {
        var fate = new Random(2);
        int delivered = 0, drunk = 0;
        for (int life = 0; life < Lives; life++)
        {
            var (farm, house, stage) = Open();
            int harvests = gains.Count(gain => gain.Channel == "FarmIncome"), batches = gains.Count(gain => gain.Channel == "BrewingHouseIncome");
            var vessels = house.Node.FindAll<BrewingHouseSeat>().ToArray();
            int cooking = vessels.Count(vessel => vessel is { IsWaitRequiredItem: false, state: SeatState.Idle });
            int casks = house.beerWarehouse.NowCapacity + vessels.Count(vessel => vessel.state == SeatState.Arg01);
            int wheat = farm.warehouse.NowCapacity + house.wheatWarehouse.NowCapacity + Batch * (cooking + batches) + (Orders.NowGoodsOrder?.Have ?? 0);
            int beer = saves.Get("beer_Canteen_2", 0) + drunk;
            Assert.Equal((life, Sheaves * harvests, Glasses * batches), (life, wheat + delivered, Glasses * casks + beer));
            Assert.Equal(gains.Where(gain => gain.Type == ResourcesType.Money).Aggregate(new Currency(0), (sum, gain) => sum + gain.Amount),
                G.dc.GetItems(G.MONEY));

            Trade();
            stage.Play(seconds: LongestLife * MathF.Pow(fate.NextSingle(), 2) / Speed);
            drunk += saves.Get("beer_Canteen_2", 0); // the guests were thirsty
            saves.Set("beer_Canteen_2", 0);
        }
        Assert.InRange(delivered, 10, int.MaxValue);
        Assert.InRange(drunk, 100, int.MaxValue);

        void Trade()
        {
            if (Orders.NowState == POMgrState.WaitTakeReward)
            {
                delivered += Orders.NowGoodsOrder!.Need;
                Orders.GetReward();
            }
            Orders.SpeedUpWaitTime();
            if (Orders.NowState == POMgrState.WaitSelect) Orders.SelectFinish(Orders.GoodsList[fate.Next(3)]);
        }
    }

    /// <summary>From the field to the mug, with the levels of a player who has just opened the brewing house and of one who has everything.</summary>
    [Theory]
    [Trait("Category", "Long")]
    [InlineData(1, 1)]
    [InlineData(5, 1)]
    [InlineData(5, 20)]
    public void In_three_hours_the_chain_from_wheat_to_beer_neither_dries_up_nor_fills_up_for_good(int step, float speed)
    {
        const int Family = 20, Interval = 600;
        var (house, canteen) = (new BrewingHouse(), new Canteen { At = new(30, 0, 0) });
        var village = new Village([new Farm { At = new(-26, 0, 0) }, house, canteen, new LiveHouse { At = new(30, 0, 24) }], [.. Levels(step)]);
        village.Stage.Clock.Speed = speed;
        var (brewed, poured, sung) = (new HashSet<int>(), new HashSet<int>(), new HashSet<int>());
        for (int second = 0; second < 3 * 3600; second += Family)
        {
            canteen.InBuilding(Village.Group(members: 2));
            village.Stage.Play(seconds: Family / speed);
            var idle = CharacterManager.Instance.characters.Where(person => person is { Type: CharacterType.Nun, IsWalking: false });
            foreach (var nun in idle.ToArray()) nun.Destroy();
            if (house.Node.FindAll<BrewingHouseSeat>().Any(vessel => vessel.state == SeatState.Using)) brewed.Add(second / Interval);
            if (village.Stage.Saves.Get("beer_Canteen_2", 0) > 0) poured.Add(second / Interval);
            if (village.Stage.Saves.Get("beer_LiveHouse_2", 0) > 0) sung.Add(second / Interval);
        }
        Assert.All([brewed, poured, sung], seen => Assert.InRange(seen.Count, 3 * 3600 / Interval - 1, 3 * 3600 / Interval)); // the first casks take a while
        Assert.Empty(village.Stage.Faults);
    }

    /// <summary>Nobody orders anything there.</summary>
    [Theory]
    [Trait("Category", "Long")]
    [InlineData(Worlds.Bright)]
    [InlineData(Worlds.Ember)]
    public void In_the_stocks_of_a_full_house_there_is_always_something_going_on(int world)
    {
        const int Minute = 60, HalfAnHour = 30;
        var stage = new Stage { Random = new Random(1) };
        Gallery.Grow(stage, world);
        stage.Clock.Speed = Speed;
        var house = (BrewingHouse)BuildManager.Instance.GetBuild(BuildUnitId.BrewingHouse)!;
        Warehouse[] stocks = [((Farm)BuildManager.Instance.GetBuild(BuildUnitId.Farm)!).warehouse, house.wheatWarehouse, house.beerWarehouse];
        var still = new int[stocks.Length];
        for (int minute = 0; minute < 3 * Minute; minute++)
        {
            var before = stocks.Select(stock => stock.NowCapacity).ToArray();
            stage.Play(seconds: Minute / stage.Clock.Speed);
            for (int i = 0; i < stocks.Length; i++)
            {
                bool isStuck = stocks[i].NowCapacity == before[i] && (before[i] == 0 || stocks[i].IsMax());
                still[i] = isStuck ? still[i] + 1 : 0;
                Assert.InRange(still[i], 0, HalfAnHour);
            }
        }
    }

    /// <summary>Starts the program with what is saved.</summary>
    private (Farm, BrewingHouse, Stage) Open()
    {
        var (farm, house) = (new Farm { At = new(-26, 0, 0) }, new BrewingHouse());
        var village = new Village(saves, [farm, house, new Canteen { At = new(30, 0, 0) }], [.. Levels(3)]);
        village.Stage.Clock.Speed = Speed;
        village.Stage.Root.Add(new Listener(gains));
        AbTest.Instance.ForceSetABValue(AbData.order, 2);
        Orders.Init();
        return (farm, house, village.Stage);
    }

    private static IEnumerable<(int, int)> Levels(int step) =>
    [
        (BuildUnitId.FarmFarmlandNumber, step), (BuildUnitId.FarmFarmersNumber, Math.Min(step, 3)), (BuildUnitId.FarmTransportersNumber, Math.Min(step, 4)),
        .. Enumerable.Range(0, step == 1 ? 1 : 6).Select(vessel => (BuildUnitId.BrewingHouseIncome1 + vessel, 1)),
        (BuildUnitId.BrewingHouseWinemaker, step), (BuildUnitId.BrewingHouseTransporters, step), (BuildUnitId.CanteenWineTransporter, Math.Min(step, 2)),
        (BuildUnitId.CanteenSeatingNumber, 6), (BuildUnitId.CanteenCookNumber, 6),
        (BuildUnitId.LiveHouseWineTransporter, Math.Min(step, 3)), (BuildUnitId.BrewingHouse, step), (BuildUnitId.Farm, step), (BuildUnitId.LiveHouse, step),
    ];

    private sealed class Listener(List<ResourceGained> gains) : Component
    {
        protected override void OnEnable() => Hear<ResourceGained>(gains.Add);
    }
}
