using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class CanteenTests
{
    private readonly Canteen canteen = new() { At = new(23, 0, 0) };

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_family_gives_its_crosses_and_pays_one_meal_each_whether_seen_or_not(bool isSeen)
    {
        var village = new Village([canteen]);
        var nun = Village.Group(members: 3);
        canteen.InBuilding(nun);
        Assert.Equal((0, 8), (nun.CList.Count, nun.PhysicalStrength));
        village.Stage.Root.Active = isSeen;
        village.Stage.Play(seconds: 60);
        Assert.Equal((3, 3 * Village.Price(BuildUnitId.CanteenCookIncome)), (canteen.NowNumber, Village.Money));

        village.Stage.Play(seconds: 60);
        Assert.Equal(3 * Village.Price(BuildUnitId.CanteenCookIncome), Village.Money);
        Assert.DoesNotContain(CharacterManager.Instance.characters, person => person.Type == CharacterType.Civilian); // they have gone on
        Assert.Empty(village.Stage.Faults);
    }

    [Fact]
    public void Single_guests_fill_up_tables_and_a_family_takes_the_first_with_room_for_all()
    {
        var village = new Village([canteen], (BuildUnitId.CanteenSeatingNumber, 2), (BuildUnitId.CanteenCookNumber, 6));
        int[] sizes = [2, 3, 1, 2];
        foreach (int size in sizes)
        {
            canteen.InBuilding(Village.Group(size));
            village.Stage.Play(seconds: 8);
        }
        village.Stage.Play(seconds: 15);

        Assert.Equal([0, 0, 4], canteen.Node.FindAll<CanteenSeat>().Take(3).Select(table => table.GetSurplusNumber()));
    }

    [Fact]
    public void Nobles_are_served_by_their_nun_pay_for_each_guest_and_go_on_when_all_thrones_are_taken()
    {
        var village = new Village([canteen]);
        Character[] nuns = [.. Enumerable.Range(0, 3).Select(_ => Village.Group(members: 2, CharacterType.VIPNun))];
        foreach (var nun in nuns) canteen.InBuilding(nun);
        village.Stage.Play(seconds: 45);
        int price = UpgradeManager.Instance.GetBuildIncome(BuildUnitId.CanteenCookIncome, CharacterType.VIP).GetValueInt();
        Assert.Equal(4 * price, Village.Money);
        Assert.Equal(2, nuns.Count(nun => nun.CList.TrueForAll(guest => guest.Position is { X: > 32, Y: > 0.4f })));

        village.Stage.Play(seconds: 60); // it is the only house they can see, so they come again
        Assert.InRange(Village.Money, 6 * price, 12 * price);
        Assert.Empty(village.Stage.Faults);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(8)]
    public void A_guest_who_vanishes_keeps_neither_the_cook_nor_a_place_from_the_next(float seconds)
    {
        var village = new Village([canteen], (BuildUnitId.CanteenSeatingNumber, 1), (BuildUnitId.CanteenCookNumber, 1));
        var nun = Village.Group(members: 1);
        var guest = nun.CList[0];
        canteen.InBuilding(nun);
        village.Stage.Await(() => canteen.WaitPutDownCross, frame: 1 / 60f);
        village.Stage.Play(seconds);
        guest.Destroy();

        canteen.InBuilding(Village.Group(members: 4));
        village.Stage.Play(seconds: 60);
        Assert.Equal(4 * Village.Price(BuildUnitId.CanteenCookIncome), Village.Money);
    }

    [Fact]
    public void A_full_tip_box_turns_into_minutes_of_income_when_it_is_tapped()
    {
        var village = new Village([canteen]);
        canteen.OfflineAddCrossNumber(3);
        Assert.False(canteen.MoneyModel.Active);
        canteen.OfflineAddCrossNumber(100);
        Assert.Equal((canteen.MaxLimit, true), (canteen.NowNumber, canteen.MoneyModel.Active));
        float income = GameManager.Instance.GetIncome().GetValueFloat();

        village.Stage.Camera.Target = canteen.MoneyModel.Position;
        var lowOnBox = village.Stage.Camera.ToScreen(canteen.MoneyModel.Position - 0.9f * Vector3.UnitY);
        foreach (int chosen in (int[])[-1, -1, BuildUnitId.Canteen]) // the second click of two does not reach the canteen behind it
        {
            GameManager.Instance.OnClick(lowOnBox);
            Assert.Equal(chosen, UpgradeManager.Instance.SelectBuildingId);
            village.Stage.Play(seconds: 0.3f);
        }

        var minutes = GameManager.Instance.StarRelationData.VaultMaxLimitRatios;
        Assert.InRange(Village.Money, (int)(minutes[0] * income), minutes[1] * income + 1);
        Assert.Equal((0, false, 1), (canteen.NowNumber, canteen.MoneyModel.Active, village.Stage.Saves.Get("TipIncome", 0)));
    }

    [Fact]
    public void Carriers_bring_beer_as_long_as_it_finds_room_and_everybody_pours_himself_one()
    {
        var village = new Village([canteen, new Brewery { At = new(5, 0, 0) }], (BuildUnitId.BrewingHouse, 1), (BuildUnitId.CanteenWineTransporter, 2));
        village.Stage.Play(seconds: 200);
        Assert.Equal(30, village.Stage.Saves.Get("beer_Canteen_2", 0));

        canteen.InBuilding(Village.Group(members: 3));
        village.Stage.Play(seconds: 60);

        Assert.Equal((27, 3 * (Village.Price(BuildUnitId.CanteenCookIncome) + Village.Price(BuildUnitId.CanteenWineIncome))),
            (village.Stage.Saves.Get("beer_Canteen_2", 0), Village.Money));
        Assert.Empty(village.Stage.Faults);
    }

    /// <summary>Families stay in the church until there is room for them in the canteen, and come in the order in which they have prayed.</summary>
    [Fact]
    public void The_canteen_takes_families_from_the_church_as_it_has_room()
    {
        var church = new Churches();
        var village = new Village([church, canteen], (BuildUnitId.ChurchesSeatingNumber, 5));
        var nuns = Enumerable.Range(0, 9).Select(_ => Village.Group(members: 4)).ToArray();
        foreach (var nun in nuns)
        {
            church.InBuilding(nun);
            village.Stage.Play(seconds: 8);
        }
        var arrivals = new List<Character>();
        int most = 0;
        for (int second = 0; second < 1200; second++)
        {
            village.Stage.Play(seconds: 1);
            arrivals.AddRange(nuns.Where(nun => nun.CList.Count == 0 && !arrivals.Contains(nun)));
            most = Math.Max(most, canteen.CivilianQueues.GetSeatUseNumber());
        }

        Assert.Equal(nuns, arrivals);
        Assert.InRange(most, 5, 10);
        Assert.Equal(9 * 4 * (Village.Price(BuildUnitId.ChurchesIncome) + Village.Price(BuildUnitId.CanteenCookIncome)), Village.Money);
        Assert.Empty(canteen.GoList);
        Assert.Empty(village.Stage.Faults);
    }

    [Fact]
    public void Families_who_have_eaten_in_the_same_moment_do_not_walk_as_one()
    {
        const float Apart = 0.8f, Outside = -9.9f;
        var village = new Village([canteen], (BuildUnitId.CanteenSeatingNumber, 5));
        canteen.InitCreateFamily(5);
        var leaders = House.People(CharacterType.Civilian).Where(person => person.FollowCharacter is null).ToArray();
        int together = 0;
        village.Stage.Await(() =>
        {
            var outside = leaders.Where(leader => leader is { Active: true, IsWalking: true, Position.Z: < Outside }).ToArray();
            together += outside.Index().Count(one => outside.Take(one.Index)
                .Any(other => Vector3.Distance(one.Item.Position, other.Position) < Apart && Vector3.Dot(one.Item.Node.Forward, other.Node.Forward) > 0));
            return !leaders.Any(leader => leader.Exists());
        });
        Assert.InRange(together, 0, 15);
    }

    [Fact]
    public void Whoever_is_there_when_the_world_opens_finds_room_in_the_line()
    {
        _ = new Village([canteen], (BuildUnitId.CanteenSeatingNumber, 3));
        canteen.InitCreateFamily(8);
        Assert.Equal(10, canteen.CivilianQueues.Places.Count); // a longer line reaches into that of the church
    }

    [Fact]
    public void A_cured_patient_is_called_from_the_medical_room_and_eats_alone()
    {
        var room = new MedicalRoom();
        var village = new Village([canteen, room]);
        room.Cured = CharacterManager.Instance.CreateCharacter(new(5, 0, -9), CharacterType.patient);
        canteen.FullIntoWaitList(room.Cured, BuildingType.MedicalRoom);

        village.Stage.Play(seconds: 90);

        Assert.Equal(UpgradeManager.Instance.GetBuildIncome(BuildUnitId.CanteenCookIncome, CharacterType.patient).GetValueInt(), Village.Money);
        Assert.Empty(village.Stage.Faults);
    }

    [Fact]
    public void On_the_way_through_both_rooms_nobody_walks_through_walls_or_furniture()
    {
        const float Shoulder = 0.12f;
        var church = new Churches();
        var village = new Village([church, canteen], (BuildUnitId.ChurchesSeatingNumber, 5), (BuildUnitId.CanteenSeatingNumber, 5),
            (BuildUnitId.CanteenCookNumber, 6));
        var collisions = new HashSet<(int, int)>();
        for (int i = 0; i < 12; i++)
        {
            church.InBuilding(Village.Group(members: 1 + i % 4));
            for (int frame = 0; frame < 15 * 60; frame++)
            {
                village.Stage.Frame(1 / 60f);
                foreach (var person in CharacterManager.Instance.characters)
                    if (person is { IsWalking: true, Position.X: < 32 } && village.Stage.NavMesh.Nearest(person.Position, Shoulder) is null)
                        collisions.Add(((int)person.Position.X, (int)person.Position.Z));
            }
        }

        Assert.Empty(collisions);
    }

    [Theory]
    [Trait("Category", "Long")]
    [InlineData(1)]
    [InlineData(4)]
    [InlineData(20)]
    public void In_three_hours_at_any_speed_no_queue_is_ever_blocked(float speed)
    {
        const int Families = 3 * 3600 / 30;
        var church = new Churches();
        var village = new Village([church, canteen], (BuildUnitId.ChurchesSeatingNumber, 2), (BuildUnitId.CanteenSeatingNumber, 3),
            (BuildUnitId.CanteenCookNumber, 3));
        village.Stage.Clock.Speed = speed;
        int people = 0;
        for (int i = 0; i < Families; i++)
        {
            var nun = Village.Group(members: 1 + i % 4);
            people += nun.CList.Count;
            church.InBuilding(nun);
            village.Stage.Play(seconds: 30 / speed);
            var idle = CharacterManager.Instance.characters.Where(person => person is { Type: CharacterType.Nun, CList.Count: 0, IsWalking: false });
            foreach (var leader in idle.ToArray()) leader.Destroy();
            Assert.InRange(CharacterManager.Instance.characters.Count, 0, 80);
        }
        village.Stage.Play(seconds: 300 / speed);

        Assert.Equal(people * (Village.Price(BuildUnitId.ChurchesIncome) + Village.Price(BuildUnitId.CanteenCookIncome)), Village.Money);
        Assert.DoesNotContain(CharacterManager.Instance.characters, person => person.Type == CharacterType.Civilian);
        Assert.Empty(village.Stage.Faults);
    }

    private sealed class MedicalRoom() : BuildSceneBase(BuildUnitId.MedicalRoom), IBeforeCanteen
    {
        public Character? Cured { get; set; }

        public void CanteenIsOK() => OutBuilding(Cured!);
    }
}
