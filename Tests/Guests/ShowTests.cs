using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class ShowTests
{
    private Village village = null!;

    [Fact]
    public void Everybody_in_the_live_house_pays_once_when_the_show_is_over_and_leaves()
    {
        var house = Open(new LiveHouse(), (BuildUnitId.LiveHouseSeatingNumber1, 1), (BuildUnitId.LiveHouseSeatingNumber2, 1),
            (BuildUnitId.LiveHouseShowTime, 1));
        int[] prices = [.. ((int[])[BuildUnitId.LiveHouseSeatingNumber1, BuildUnitId.LiveHouseSeatingNumber2]).Select(Village.Price)];
        var family = Family(3);
        Arrive(house, family);
        Arrive(house, Family(2));
        Arrive(house, Village.Group(2, CharacterType.VIPNun));

        village.Stage.Await(() => house.liveHouseType == LiveHouseType.Run);
        village.Stage.Await(() => Vector3.Distance(family.Position, family.CList[1].Position) > 1.5f); // the child dances
        Assert.Equal(0, Village.Money);
        village.Stage.Await(() => house.liveHouseType == LiveHouseType.End);
        int guests = 2 * UpgradeManager.Instance.GetBuildIncome(BuildUnitId.LiveHouseSeatingNumber2, CharacterType.VIP).GetValueInt();
        Assert.Equal(3 * prices[0] + 2 * prices[1] + guests, Village.Money);

        village.Stage.Await(() => house.liveHouseType == LiveHouseType.WaitToPlay);
        village.Stage.Await(() => CharacterManager.Instance.characters.All(person => Vector3.Distance(person.Position, house.Position) > 9), 60);
        Assert.Empty(village.Stage.Faults);
    }

    [Fact]
    public void Noble_guests_come_down_from_their_box_and_stay_down()
    {
        var house = Open(new LiveHouse(), (BuildUnitId.LiveHouseSeatingNumber1, 1), (BuildUnitId.LiveHouseShowTime, 1));
        var nun = Village.Group(2, CharacterType.VIPNun);
        var guest = nun.CList[0];
        Arrive(house, nun);

        village.Stage.Await(() => house.liveHouseType == LiveHouseType.End);
        Assert.InRange(guest.Position.Y, 0.2f, 2);
        village.Stage.Await(() => guest.Position.Y < 0.1f);
        for (int frame = 0; frame < 240; frame++)
        {
            village.Stage.Frame(1 / 60f);
            Assert.InRange(guest.Position.Y, -0.1f, 0.1f);
        }
    }

    [Fact]
    public void Everybody_in_the_park_plays_at_different_things_pays_once_and_leaves_before_the_next_round()
    {
        var park = Open(new Park(), (BuildUnitId.ParkCivilianSeatNumber, 1), (BuildUnitId.ParkVIPSeatNumber, 1), (BuildUnitId.ParkCivilianIncome, 1));
        Character[] families = [Family(4), Family(4), Family(2)];
        foreach (var family in families) Arrive(park, family);
        Arrive(park, Village.Group(2, CharacterType.VIPNun));
        var played = new Dictionary<Character, HashSet<Node>>();
        village.Stage.Await(() =>
        {
            foreach (var person in CharacterManager.Instance.characters)
                if (person.Node.Parent!.Find<ParkSeat>() is { } seat)
                {
                    if (!played.ContainsKey(person)) played[person] = [];
                    played[person].Add(seat.Node);
                }
            return park.liveHouseType == LiveHouseType.End;
        });

        Assert.Equal(8 * Village.Price(BuildUnitId.ParkCivilianIncome) + 2 * Pay(BuildUnitId.ParkCivilianIncome, CharacterType.VIP), Village.Money);
        Assert.Equal(10, played.Count);
        Assert.InRange(played.Where(visit => visit.Key.Type == CharacterType.Civilian).Average(visit => visit.Value.Count), 2, 8);
        village.Stage.Await(() => park.liveHouseType == LiveHouseType.WaitToPlay);
        village.Stage.Await(() => park.liveHouseType == LiveHouseType.Run); // for those who had to wait
        Assert.All(families[..2], family => Assert.False(Vector3.Distance(family.Position, park.Position) < 5));
        Assert.Empty(village.Stage.Faults);
    }

    [Fact]
    public void The_two_in_a_swan_come_ashore_side_by_side_wherever_it_is()
    {
        var park = Open(new Park(), (BuildUnitId.ParkVIPSeatNumber, 3));
        ParkSeat[][] boats = [.. park.Node.FindAll<SwanBoat>().Select(boat => boat.Node.FindAll<ParkSeat>().ToArray())];
        Arrive(park, Family(2));
        village.Stage.Await(() =>
        {
            Assert.All(boats, seats => Assert.InRange(Vector3.Distance(seats[0].Floor(), seats[1].Floor()), 0.5f, 2));
            return park.liveHouseType == LiveHouseType.End;
        }, frame: 0.2f);
    }

    [Fact]
    public void Whom_the_bell_meets_on_the_way_to_a_ride_waits_on_it_and_not_where_others_stand()
    {
        var park = Open(new Park(), (BuildUnitId.ParkCivilianSeatNumber, 9));
        ParkSeat[] awaited = [];
        while (awaited.Length == 0)
        {
            for (int i = 0; i < 6; i++) Arrive(park, Family(4));
            village.Stage.Await(() => park.liveHouseType == LiveHouseType.Run);
            village.Stage.Await(() => park.liveHouseType == LiveHouseType.End);
            awaited = [.. park.Node.FindAll<ParkSeat>().Where(seat => seat.IsExpecting)];
        }
        village.Stage.Await(() => awaited.Any(seat => seat.IsPlaying), longest: 6);
    }

    [Fact]
    public void Visitors_with_a_beer_pay_for_it_too_and_carriers_bring_more()
    {
        var house = new LiveHouse();
        village = new Village([house, new Brewery { At = new(20, 0, 0) }], (BuildUnitId.LiveHouse, 1), (BuildUnitId.BrewingHouse, 1),
            (BuildUnitId.LiveHouseSeatingNumber1, 1), (BuildUnitId.LiveHouseWineIncome, 1), (BuildUnitId.LiveHouseWineTransporter, 1));
        village.Stage.Play(seconds: 60);
        Arrive(house, Family(2));
        village.Stage.Await(() => Village.Money > 0);
        Assert.Equal(2 * (Village.Price(BuildUnitId.LiveHouseSeatingNumber1) + Pay(BuildUnitId.LiveHouseWineIncome, CharacterType.Civilian)), Village.Money);
    }

    [Fact]
    public void Whom_a_full_line_turns_away_goes_on_and_who_waits_sees_a_later_show()
    {
        const int Families = 16, Members = 4;
        foreach (var house in (ShowHouse[])[new LiveHouse(), new Park()])
        {
            int seats = house is Park ? BuildUnitId.ParkCivilianSeatNumber : BuildUnitId.LiveHouseSeatingNumber1;
            var next = new Kiosk(BuildUnitId.GiftReception) { At = new(30, 0, 0) };
            village = new Village([house, next], (house.unitId, 1), (seats, 1));
            BuildManager.Instance.UnlockBuild(next.unitId);
            for (int i = 0; i < Families; i++) Arrive(house, Family(Members));
            village.Stage.Await(() => next.Served > 0);
            Assert.Equal(0, Village.Money); // no show is over yet
            village.Stage.Await(() => next.Served == Families, longest: 1200);
            Assert.Empty(village.Stage.Faults);
        }
    }

    [Fact]
    public void When_a_world_opens_the_next_show_is_about_to_begin()
    {
        foreach (var house in (ShowHouse[])[new LiveHouse(), new Park()])
        {
            Open(house, (BuildUnitId.LiveHouseSeatingNumber1, 1), (BuildUnitId.ParkCivilianSeatNumber, 1), (BuildUnitId.ParkCivilianIncome, 1));
            house.InitCreateFamily(20);
            int people = CharacterManager.Instance.characters.Count;
            village.Stage.Await(() => house.liveHouseType == LiveHouseType.Run, longest: 12);
            village.Stage.Await(() => Village.Money > 0);
            Assert.InRange(people, 3, house is Park ? 20 * 4 : 4);
            Assert.InRange(CharacterManager.Instance.characters.Count, 0, 16); // the others found not even a place in the line
        }
    }

    [Fact]
    public void The_music_of_a_show_is_heard_from_near()
    {
        foreach (var house in (ShowHouse[])[new LiveHouse(), new Park()])
        {
            Open(house, (BuildUnitId.LiveHouseSeatingNumber1, 1), (BuildUnitId.ParkCivilianSeatNumber, 1));
            CameraManager.Instance.SetCameraSizeOnValue(10);
            CameraManager.Instance.SetCameraPos(house.Position);
            Arrive(house, Family(2));
            Assert.NotEqual(house.Song, AudioManager.ChooseCurSceneBgm());
            village.Stage.Await(() => house.liveHouseType == LiveHouseType.Run);
            Assert.Equal(house.Song, AudioManager.ChooseCurSceneBgm());
            CameraManager.Instance.SetCameraPos(house.Position + new Vector3(30, 0, 0));
            Assert.NotEqual(house.Song, AudioManager.ChooseCurSceneBgm());
        }
    }

    private T Open<T>(T house, params (int, int)[] levels) where T : ShowHouse
    {
        village = new Village([house], [(house.unitId, 1), .. levels]);
        return house;
    }

    private static int Pay(int unit, CharacterType type) => UpgradeManager.Instance.GetIncome(unit, false, type).GetValueInt();
    private static Character Family(int members) => CharacterManager.Instance.CreateCivilian(default, members - 1);

    private static void Arrive(BuildSceneBase house, Character leader)
    {
        foreach (var member in leader.GetClistIncludeMyself()) member.Position = house.Entrance!.For(leader);
        house.InBuilding(leader);
    }
}
