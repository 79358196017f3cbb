using Engine;
using Game;

namespace Tests;

public sealed class FarmTests
{
    private const int Sheaves = 2; // of a field

    private Stage stage = new();

    private static float Pay => UpgradeManager.Instance.GetUnitIncomeEffect(BuildUnitId.FarmFarmlandIncome).GetValueFloat();
    private static int Money => G.dc.GetItemInt(G.MONEY);
    private static float Stock => Farm.Here!.warehouse.NowCapacity;

    [Theory]
    [InlineData(false, false, new[] { FarmlandSeatState.Idle, FarmlandSeatState.Seeding, FarmlandSeatState.SeedingAndWatering, FarmlandSeatState.Mature })]
    [InlineData(true, false, new[] { FarmlandSeatState.Idle, FarmlandSeatState.SeedingAndWatering, FarmlandSeatState.Mature })]
    [InlineData(false, true, new[] { FarmlandSeatState.Idle, FarmlandSeatState.SeedingAndWatering, FarmlandSeatState.Mature })]
    public void Fields_are_sown_watered_grow_and_pay_when_they_are_reaped(bool isOneVisit, bool isWholeCrop, FarmlandSeatState[] course)
    {
        var farm = Open(new Farm { IsSeedAndWaterTogether = isOneVisit, TogetherAll = isWholeCrop });
        var field = farm.Node.Find<FarmlandSeat>()!;
        List<FarmlandSeatState> seen = [field.State];

        while (Money == 0 && stage.Clock.World.Now < 200)
        {
            stage.Frame(1 / 20f);
            if (seen[^1] != field.State) seen.Add(field.State);
            if (field.State == FarmlandSeatState.SeedingAndWatering) Assert.Equal(1, field.Wetness);
        }

        Assert.Equal([.. course, FarmlandSeatState.Idle], seen);
        Assert.Equal((Pay, 0f, 0f), ((float)Money, Stock, field.Wetness));
        stage.Await(() => Stock > 0, frame: 1 / 20f);
        Assert.Equal(Sheaves * Money / Pay, Stock); // what was reaped is in the stock
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void Wheat_that_has_just_been_reaped_is_in_the_stock_when_the_program_begins_again()
    {
        Open(new Farm());
        for (int harvest = 1; harvest <= 2; harvest++)
        {
            stage.Await(() => Money >= harvest * Pay, frame: 1 / 20f);
            Assert.Equal(Sheaves * (harvest - 1), Stock);
            stage = new Stage(saves: stage.Saves);
            Open(new Farm());
            Assert.Equal(Sheaves * harvest, Stock);
        }
    }

    [Fact]
    public void Work_takes_as_long_as_its_way_of_working_says()
    {
        float time = UpgradeManager.Instance.GetUnitTime(BuildUnitId.FarmCropMaturityTime, false, false);
        Assert.Equal((10, 5, time), Times(new Farm()));
        Assert.Equal((0.6f * time, 0.4f * time, 20), Times(new Farm { IsSeedAndWaterTogether = true }));
        Assert.Equal((10, 10, 10), Times(new Farm { TogetherAll = true, IsSeedAndWaterTogether = true })); // thirds of 30

        static (float, float, float) Times(Farm farm)
        {
            farm.UpdateBuildingTime();
            Assert.Equal(20, farm.ReapTime);
            return (farm.SeedTime, farm.WaterTime, farm.MatureTime);
        }
    }

    [Fact]
    public void Those_who_fetch_wheat_take_turns_and_wait_until_there_is_enough()
    {
        var farm = Open(new Farm(), workers: 0);
        var stock = farm.warehouse;
        var (courier, brewer, late) = (Fetch(CharacterType.OrderTransporter, 10), Fetch(CharacterType.NormalTransporter),
            Fetch(CharacterType.NormalTransporter));
        stage.Play(seconds: 20);
        Assert.Equal(EmojiType.Wheat, courier.Worker.character.emoji?.Type);

        stock.AddNumber(4);
        stage.Play(seconds: 1);
        Assert.Equal((4, 0f, 0), (courier.Worker.NowCapacity, Stock, courier.Served()));

        stock.AddNumber(7);
        stage.Play(seconds: 5);
        Assert.Equal((10, 1f, 1), (courier.Worker.NowCapacity, Stock, courier.Served()));
        Assert.Null(courier.Worker.character.emoji);
        Assert.Equal((0, null), (brewer.Served(), brewer.Worker.character.emoji)); // one is not enough for him, and none is missing

        stock.AddNumber(2);
        stage.Play(seconds: 5);
        Assert.Equal((1, 0, 1f), (brewer.Served(), late.Served(), Stock));
        Assert.Empty(stage.Faults);

        (FarmerState Worker, Func<int> Served) Fetch(CharacterType type, int load = 0)
        {
            int served = 0;
            var worker = new FarmerState
            {
                character = CharacterManager.Instance.CreateCharacter(new(12, 0, 4), type),
                CreatePoint = new Node(),
                MaxCapacity = load,
            };
            worker.SaveAction = () =>
            {
                served++;
                worker.character.NavMove(new(14, 0, 0));
            };
            Assert.True(farm.TakeWarehouse(worker));
            stage.Play(seconds: 1);
            return (worker, () => served);
        }
    }

    [Fact]
    public void A_courier_whose_order_is_off_gives_the_wheat_back()
    {
        var farm = Open(new Farm(), workers: 0);
        Assert.False(farm.OrderRejectJudge());
        var courier = new FarmerState
        {
            character = CharacterManager.Instance.CreateCharacter(new(12, 0, 4), CharacterType.OrderTransporter),
            CreatePoint = new Node(),
            MaxCapacity = 9,
        };
        farm.TakeWarehouse(courier);
        farm.warehouse.AddNumber(6);
        stage.Play(seconds: 15);
        Assert.Equal((6, 0f), (courier.NowCapacity, Stock));

        Assert.True(farm.OrderRejectJudge());
        Assert.Equal((0, 6f), (courier.NowCapacity, Stock));
    }

    [Theory]
    [InlineData(1, 0.25f)]
    [InlineData(5, 1.25f)]
    public void Of_a_full_stock_the_market_buys_half_and_pays_better_where_it_is_large_so_that_everybody_can_go_on_reaping(int barn, float share)
    {
        var farm = Open(new Farm());
        BuildManager.Instance.UnitUpGrade(BuildUnitId.FarmWarehouse, barn);
        int half = farm.warehouse.MaxCapacity / 2;
        farm.warehouse.AddNumber(2 * half);
        stage.Await(() => !farm.warehouse.IsMax(), frame: 1 / 20f);

        Assert.InRange(Stock, half + Sheaves, 2 * half);
        float harvests = (Stock - half) / Sheaves, sold = (float)half / Sheaves;
        Assert.Equal(Pay * (harvests + sold * share), Money, 1f); // by what the fields have paid
    }

    [Theory]
    [Trait("Category", "Long")]
    [InlineData(1)]
    [InlineData(4)]
    [InlineData(20)]
    public void In_an_hour_at_any_speed_no_worker_gets_stuck(float speed)
    {
        stage.Clock.Speed = speed;
        var farm = Open(new Farm(), workers: 4, fields: 7);
        var stock = farm.warehouse;
        for (int i = 0, last = 0; i < 12; i++, last = Money)
        {
            stage.Play(seconds: 300 / speed);
            stock.UseNumber(stock.NowCapacity);
            Assert.InRange((Money - last) / Pay, 9, 24); // some of it at the market
        }
        Assert.Equal(7, CharacterManager.Instance.characters.Count);
        Assert.Empty(stage.Faults);
    }

    private Farm Open(Farm farm, int workers = 1, int fields = 1)
    {
        (int Id, int Level)[] units =
        [
            (BuildUnitId.FarmFarmlandNumber, fields), (BuildUnitId.FarmFarmersNumber, Math.Min(workers, 3)), (BuildUnitId.FarmTransportersNumber, workers),
            (BuildUnitId.FarmFarmlandIncome, 1), (BuildUnitId.FarmCropMaturityTime, 1), (BuildUnitId.FarmWarehouse, 1),
        ];
        foreach (var unit in units) SavedLevels.Set(unit.Id, unit.Level);
        UpgradeManager.Instance.Init();
        stage.Root.Add(farm);
        BuildManager.Instance.UnlockBuild(BuildUnitId.Farm);
        BuildManager.Instance.BuildUpGrade(BuildUnitId.Farm, 1);
        foreach (var unit in units) BuildManager.Instance.UnitUpGrade(unit.Id, unit.Level);
        return farm;
    }
}
