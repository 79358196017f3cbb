using System.Numerics;
using Engine;
using Game;
using Play;

namespace Tests;

public sealed class GuestHouseTests
{
    private const int Rested = 12;
    private const float HouseRadius = 9;

    private readonly VIPDormitory house = new();
    private Village village = null!;

    private static Character[] Guests => [.. House.People(CharacterType.VIP)];
    private static int Reception => Pay(BuildUnitId.VIPNunIncome);
    private static int Room => Pay(BuildUnitId.VIPDormitoryNumber1);

    [Fact]
    public void A_pair_pays_when_it_is_received_and_for_its_room_and_leaves_as_it_came()
    {
        Open();
        village.Stage.Await(() => Village.Money > 0);
        Assert.Equal(Reception, Village.Money);
        var pair = Guests[..2];

        village.Stage.Await(() => Village.Money >= Reception + Room);
        village.Stage.Await(() => !pair.Any(guest => guest.Exists()), longest: 120);
        Assert.Contains(House.People(CharacterType.VIPNun), guide => guide.PhysicalStrength == Rested - G.dc.gd.baseData.VIPCutPhysicalStrength);
        Assert.Empty(village.Stage.Faults);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whom_nobody_receives_flies_off_and_where_no_mooring_is_free_they_do_not_even_get_out(bool hasMoorings)
    {
        Open();
        var car = Guests[0].car!;
        while (!hasMoorings && house.CreateOfflineGroup() is not null) { }
        foreach (var nun in House.People(CharacterType.VIPNun).ToArray()) nun.DisPlayCharacter();
        bool gotOut = false;
        village.Stage.Await(() =>
        {
            gotOut |= car.Exists() && car.characters.Count == 0;
            return !car.Exists();
        });

        Assert.Equal((hasMoorings, 0), (gotOut, Village.Money));
        village.Stage.Await(() => CarManager.Instance.carsTotal.Any(next => next.characters.Count == 2)); // others try their luck
        Assert.Empty(village.Stage.Faults);
    }

    [Fact]
    public void Groups_that_are_there_when_the_world_opens_take_no_nun_from_the_desk_without_a_carriage()
    {
        Open(nuns: 2, rooms: 4);
        int arriving = CarManager.Instance.carsTotal.Count;
        house.InitCreateVIPFamily(5);
        Assert.Equal((arriving + 2, 2 * arriving + 4), (CarManager.Instance.carsTotal.Count, Guests.Length));
        Assert.Null(house.CreateOfflineGroup());
        Assert.Single(House.People(CharacterType.VIPNun), nun => nun.CList.Count == 0);
        village.Stage.Await(() => Village.Money >= 2 * Room);
        Assert.Empty(village.Stage.Faults);
    }

    [Fact]
    public void Carriages_that_are_called_in_one_moment_come_down_one_behind_the_other()
    {
        const float Width = 3; // with its wings
        Open(nuns: 4, carriages: 4, rooms: 4);
        house.InitCreateVIPFamily(4);
        var called = Guests.Where(guest => guest.car is { characters.Count: 0 }).Select(guest => guest.car!).Distinct().ToArray();
        Assert.Equal(4, called.Length);
        float closest = float.MaxValue;
        village.Stage.Await(() =>
        {
            foreach (var (i, car) in called.Index())
                foreach (var other in called.Take(i))
                    if (car.Exists() && other.Exists()) closest = MathF.Min(closest, Vector3.Distance(car.Position, other.Position));
            return !called.Any(car => car.Exists());
        }, longest: 400);
        Assert.InRange(closest, Width, float.MaxValue);
    }

    [Theory]
    [Trait("Category", "Long")]
    [InlineData(Worlds.Snow, 4)]
    [InlineData(Worlds.Bright, 1)]
    [InlineData(Worlds.Ember, 20)]
    public void After_three_hours_of_a_full_house_every_carriage_leaves_every_room_is_free_and_every_nun_is_back(int world, float speed)
    {
        const int Hour = 3600, LongestVisit = 720, FewestGuests = 480;
        var stage = new Stage { Random = new Random(1) };
        Gallery.Grow(stage, world);
        stage.Clock.Speed = speed;
        var came = new Dictionary<Character, double>();
        var rooms = stage.Root.FindAll<VIPRoomSeat>().ToDictionary(room => room, _ => 0);
        var (left, looks) = (0, 0);
        Play(until: 3 * Hour);
        Assert.InRange(left, FewestGuests, int.MaxValue);
        Assert.All(rooms.Values, taken => Assert.InRange(taken, looks / 10, looks)); // also the last one that was bought

        G.dc.gsd.sceneBase.vipComeDelay = float.MaxValue; // nobody comes any more
        var home = BuildManager.Instance.GetBuild(BuildUnitId.VIPDormitory)!;
        home.UpdateBuildingTime();
        Play(until: 3 * Hour + 2 * LongestVisit);
        Assert.Equal((0, 0), (Guests.Length, CarManager.Instance.carsTotal.Count(car => car.carType == CarType.Car)));
        Assert.All(rooms.Keys, room => Assert.Equal(SeatState.Idle, room.seatState));
        Assert.All(House.People(CharacterType.VIPNun), nun => Assert.InRange(Vector3.Distance(nun.Position, home.Position), 0, HouseRadius));
        Assert.Empty(stage.Faults);

        void Play(double until)
        {
            while (stage.Clock.World.Now < until)
            {
                stage.Play(seconds: 5 / speed);
                looks++;
                foreach (var room in rooms.Keys.Where(room => room.seatState != SeatState.Idle)) rooms[room]++;
                foreach (var guest in Guests) came.TryAdd(guest, stage.Clock.World.Now);
                Assert.All(came, visit => Assert.InRange(stage.Clock.World.Now - visit.Value, 0, LongestVisit));
                foreach (var guest in came.Keys.Where(guest => !guest.Exists()).ToArray()) left += came.Remove(guest) ? 1 : 0;
            }
        }
    }

    private static int Pay(int unit) => UpgradeManager.Instance.GetBuildIncome(unit, CharacterType.VIP).GetValueInt();

    /// <summary>Opens the house with units of these levels. There is one nun and one mooring more than their levels say.</summary>
    private void Open(int nuns = 1, int carriages = 1, int rooms = 1)
    {
        village = new Village([house], [(BuildUnitId.VIPDormitory, 1), (BuildUnitId.VIPNunNumber, nuns), (BuildUnitId.VIPCarriageNumber, carriages),
            (BuildUnitId.VIPNunIncome, 1), (BuildUnitId.VIPDecorationTime, 1),
            .. Enumerable.Range(0, rooms).Select(room => (BuildUnitId.VIPDormitoryNumber1 + room, 1))]);
        NoviceGuidance.Instance.isFinishGuide = true;
    }
}
