using Engine;
using Game;

namespace Tests;

public sealed class BrewingHouseTests
{
    private const int FirstVessel = BuildUnitId.BrewingHouseIncome1;

    private readonly BrewingHouse house = new();

    private static float Pay => UpgradeManager.Instance.GetIncome(FirstVessel, false, CharacterType.None).GetValueFloat();
    private static FarmerState Taker => new()
    {
        character = CharacterManager.Instance.CreateCharacter(new(0, 0, -6), CharacterType.NormalTransporter), CreatePoint = new Node(),
    };

    [Fact]
    public void Wheat_is_cooked_fills_a_cask_and_pays_once_before_a_carrier_takes_it_away()
    {
        var village = new Village([house], (BuildUnitId.BrewingHouse, 1));
        var vessel = house.Node.Find<BrewingHouseSeat>()!;
        village.Stage.Play(seconds: 15);
        Assert.Equal(EmojiType.Wheat, Brewer.emoji?.Type); // there is no farm

        house.wheatWarehouse.AddNumber(5);
        Until(() => vessel.state == SeatState.Using);
        Assert.Equal((3, null), (house.wheatWarehouse.NowCapacity, Brewer.emoji));
        village.Stage.Play(house.WinemakeTime);
        Assert.Equal(0, Village.Money);
        Until(() => vessel.state == SeatState.Arg01);
        Assert.Equal(Pay, Village.Money);
        Until(() => house.beerWarehouse.NowCapacity == 1);
        Assert.Equal((SeatState.Idle, Pay), (vessel.state, Village.Money));
        Assert.Empty(village.Stage.Faults);

        void Until(Func<bool> isSo)
        {
            for (int i = 0; i < 200 && !isSo(); i++) village.Stage.Play(seconds: 1);
            Assert.True(isSo());
        }
    }

    [Fact]
    public void Who_fetches_beer_takes_turns_and_a_full_rack_never_stops_the_brewers()
    {
        var village = new Village([house], (BuildUnitId.BrewingHouse, 1));
        var served = new List<string>();
        foreach (string name in (string[])["canteen", "live house"])
        {
            var taker = Taker;
            taker.SaveActionF = worker =>
            {
                served.Add(name);
                worker.character.NavMove(new(0, 0, -8));
            };
            house.GoToTakeBeer(taker);
            village.Stage.Play(seconds: 8);
        }
        house.beerWarehouse.AddNumber(1);
        village.Stage.Play(seconds: 5);
        Assert.Equal(["canteen"], served);
        house.beerWarehouse.AddNumber(8);
        village.Stage.Play(seconds: 5);
        Assert.Equal(["canteen", "live house"], served);

        house.beerWarehouse.AddNumber(8);
        for (int i = 0; i < 60; i++)
        {
            house.wheatWarehouse.AddNumber(8);
            village.Stage.Play(seconds: 10);
        }
        Assert.InRange(Village.Money / Pay, 4, 7);
        Assert.True(house.beerWarehouse.IsMax());
        Assert.Empty(village.Stage.Faults);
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
        var canteen = new Canteen { At = new(30, 0, 0) };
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

    private static Character Brewer => CharacterManager.Instance.characters.First(person => person.Type == CharacterType.Winemaker);

    private static IEnumerable<(int, int)> Levels(int step) =>
    [
        (BuildUnitId.FarmFarmlandNumber, step), (BuildUnitId.FarmFarmersNumber, Math.Min(step, 3)), (BuildUnitId.FarmTransportersNumber, Math.Min(step, 4)),
        .. Enumerable.Range(0, step == 1 ? 1 : 6).Select(vessel => (FirstVessel + vessel, 1)),
        (BuildUnitId.BrewingHouseWinemaker, step), (BuildUnitId.BrewingHouseTransporters, step), (BuildUnitId.CanteenWineTransporter, Math.Min(step, 2)),
        (BuildUnitId.CanteenSeatingNumber, 6), (BuildUnitId.CanteenCookNumber, 6),
        (BuildUnitId.LiveHouseWineTransporter, Math.Min(step, 3)), (BuildUnitId.BrewingHouse, step), (BuildUnitId.Farm, step), (BuildUnitId.LiveHouse, step),
    ];
}
