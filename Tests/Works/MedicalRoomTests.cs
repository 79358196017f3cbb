using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class MedicalRoomTests
{
    private readonly MedicalRoom room = new();
    private Village village = null!;

    private static Character[] Patients => [.. CharacterManager.Instance.characters.Where(person => person is { Type: CharacterType.patient, Active: true })];
    private static int Cure => Village.Price(BuildUnitId.MedicalRoomIncome);

    [Fact]
    public void A_patient_who_is_fetched_in_time_is_cured_pays_once_and_goes_on_to_the_canteen()
    {
        var canteen = new Canteen { At = new(-24, 0, 0) };
        Open([room, canteen]);
        village.Stage.Await(() => Patients.Length > 0);
        var patient = Patients[0];
        village.Stage.Await(() => patient.car is not null);
        village.Stage.Await(() => patient.GetNowAnimationName() == "BedLie");
        Assert.True(IsIcy(patient));
        village.Stage.Await(() => Village.Money > 0);
        Assert.Equal((Cure, false), (Village.Money, IsIcy(patient)));
        village.Stage.Await(() => canteen.GoList.Contains(patient));
        village.Stage.Await(() => canteen.CivilianQueues.Places.Any(place => place.user == patient.Node));
        Assert.Empty(canteen.GoList);
        Assert.Empty(village.Stage.Faults);
    }

    [Theory]
    [InlineData(Worlds.Snow, true)]
    [InlineData(Worlds.Bright, true)]
    [InlineData(Worlds.Ember, false)]
    public void Where_it_is_cold_the_ill_are_icy_from_the_road_on(int world, bool areIcy)
    {
        var house = new House(world: world);
        house.Stage.Root.Add(room);
        room.InitOfflinePatient();
        house.Stage.Play(seconds: 1);
        Assert.Equal(areIcy, IsIcy(Assert.Single(Patients)));
    }

    [Fact]
    public void Before_the_house_is_built_they_come_as_soon_as_it_can_be_and_die_by_the_roadside()
    {
        village = new Village([room]);
        NoviceGuidance.Instance.isFinishGuide = true;
        village.Stage.Play(seconds: 60);
        Assert.Empty(Patients);

        Keys.Star.Value = UpgradeManager.Instance.GetBuildUnlockStar(BuildUnitId.MedicalRoom);
        StarLevelManager.Instance.Init();
        village.Stage.Await(() => Patients.Length > 0);
        var patient = Patients[0];
        village.Stage.Await(() => !patient.IsWalking);
        village.Stage.Play(G.dc.gsd.sceneBase.patientDuration - 1);
        Assert.Empty(room.Node.FindAll<Tombstone>());
        Assert.Equal(EmojiType.Stethoscope, patient.emoji?.Type);
        village.Stage.Play(seconds: 4);
        Assert.False(patient.Exists());
        Assert.Single(room.Node.FindAll<Tombstone>());
        for (int minute = 0; minute < 10; minute++)
        {
            village.Stage.Play(seconds: 60);
            Assert.InRange(Patients.Length, 1, 6);
            Assert.InRange(room.Node.FindAll<Tombstone>().Count(), 0, 6);
        }
        Assert.Empty(village.Stage.Faults);
    }

    [Fact]
    public void More_who_are_there_from_the_start_than_beds_and_mats_find_no_place()
    {
        Open([room], beds: 2);
        for (int i = 0; i < 8; i++) room.InitOfflinePutDownPatient();
        for (int i = 0; i < 8; i++) room.InitOfflinePatient();
        Assert.Equal(2 + 6, Patients.Length);
    }

    [Fact]
    public void One_doctor_heals_all_in_turn_however_soon_beds_are_filled_again()
    {
        Open([room], beds: 3, carts: 4, doctors: 1);
        for (int i = 0; i < 3; i++) room.InitOfflinePutDownPatient();
        var first = Patients;
        village.Stage.Await(() => !first.Any(patient => patient.GetNowAnimationName() == "BedLie"), longest: 120);
    }

    [Fact]
    public void As_long_as_nobody_feeds_them_the_cured_stand_in_a_short_line_and_the_others_go_home()
    {
        Open([room], beds: 6, carts: 4);
        village.Stage.Play(seconds: 900);
        Assert.InRange(Patients.Length, 8, 30);
        Assert.Empty(village.Stage.Faults);
    }

    [Theory]
    [InlineData(1, 4, EmojiType.NeedBed)]
    [InlineData(4, 1, EmojiType.NeedCart)]
    public void A_patient_who_waits_for_long_shows_what_is_short(int beds, int carts, object sign)
    {
        Open([room], beds, carts);
        village.Stage.Await(() => Patients.Any(patient => patient.emoji?.Type == (EmojiType)sign));
    }

    [Fact]
    public void Carts_keep_clear_of_each_other_and_of_doctors_and_nurses()
    {
        Open([room, new Canteen { At = new(-24, 0, 0) }], beds: 6, carts: 4);
        var carts = room.Node.FindAll<Car>().ToArray();
        var staff = CharacterManager.Instance.characters.Where(person => person.Type is CharacterType.Doctor or CharacterType.Nurse
            && person.Node.Parent!.Name != "Handles").ToArray();
        Assert.Equal((4, 12), (carts.Length, staff.Length));
        for (int i = 0; i < 6000; i++)
        {
            village.Stage.Frame(1 / 15f);
            foreach (var cart in carts)
            {
                Assert.DoesNotContain(staff, person => IsIn(cart, person.Position));
                Assert.DoesNotContain(carts, other => other != cart
                    && (IsIn(cart, other.Position + other.Node.Forward) || IsIn(cart, other.Position - other.Node.Forward)));
            }
        }

        static bool IsIn(Car cart, Vector3 point)
        {
            Matrix4x4.Invert(cart.Node.World, out var inwards);
            var at = Vector3.Transform(point, inwards);
            return MathF.Abs(at.X) < 0.52f && at.Z is > -1.6f and < 1.05f;
        }
    }

    /// <summary>With a single bed and with all there is.</summary>
    [Theory]
    [Trait("Category", "Long")]
    [InlineData(1, 2, 1)]
    [InlineData(3, 2, 1)]
    [InlineData(6, 4, 1)]
    [InlineData(6, 4, 4)]
    [InlineData(6, 4, 20)]
    public void For_three_hours_everybody_who_was_carried_in_is_cured_and_pays_once(int beds, int carts, float speed)
    {
        const int Hours = 3, LongestStay = 420;
        var canteen = new Canteen { At = new(-24, 0, 0) };
        Open([room, canteen], beds, carts);
        village.Stage.Clock.Speed = speed;
        var carried = new Dictionary<Character, double>();
        var cures = new Payments("MedicalRoomIncome");
        village.Stage.Root.Add(cures);
        while (village.Stage.Clock.World.Now < Hours * 3600)
        {
            village.Stage.Play(seconds: 5 / speed);
            foreach (var patient in Patients.Where(patient => patient.car is not null)) carried.TryAdd(patient, village.Stage.Clock.World.Now);
            Assert.All(carried.Where(patient => patient.Key.Exists()),
                patient => Assert.InRange(village.Stage.Clock.World.Now - patient.Value, 0, LongestStay));
        }
        Assert.InRange(cures.Count, carried.Count - beds - carts, carried.Count);
        Assert.InRange(BuildingFacts.Of(BuildUnitId.MedicalRoom).Income.GetValueFloat() * 60 * Hours / ((double)Cure * cures.Count), 0.85, 1.15);
        Assert.Empty(village.Stage.Faults);
    }

    private static bool IsIcy(Character person) => person.Node.Find<Figure>()!.Tint.A > 0;

    private void Open(BuildSceneBase[] buildings, int beds = 1, int carts = 1, int? doctors = null)
    {
        village = new Village(buildings, (BuildUnitId.MedicalRoom, 1), (BuildUnitId.MedicalRoomBedNumber, beds),
            (BuildUnitId.MedicalRoomDoctor, doctors ?? beds), (BuildUnitId.MedicalRoomHandcart, carts),
            (BuildUnitId.CanteenSeatingNumber, 5), (BuildUnitId.CanteenCookNumber, 6));
        NoviceGuidance.Instance.isFinishGuide = true;
    }
}
