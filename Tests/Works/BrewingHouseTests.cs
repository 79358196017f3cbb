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
        village.Stage.Await(() => vessel.state == SeatState.Using);
        Assert.Equal((3, null), (house.wheatWarehouse.NowCapacity, Brewer.emoji));
        village.Stage.Play(house.WinemakeTime);
        Assert.Equal(0, Village.Money);
        village.Stage.Await(() => vessel.state == SeatState.Arg01);
        Assert.Equal(Pay, Village.Money);
        village.Stage.Await(() => house.beerWarehouse.NowCapacity == 1);
        Assert.Equal((SeatState.Idle, Pay), (vessel.state, Village.Money));
        Assert.Empty(village.Stage.Faults);
    }

    [Fact]
    public void Carriers_fetch_beer_in_turn_and_a_full_rack_never_stops_the_brewers()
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
        float half = 4 * 10 * Village.Price(BuildUnitId.CanteenWineIncome) / 4; // a quarter of what guests would have paid
        Assert.InRange((Village.Money - 2 * half) / Pay, 5, 7);
        Assert.Empty(village.Stage.Faults);
    }

    private static Character Brewer => House.People(CharacterType.Winemaker).First();
}
