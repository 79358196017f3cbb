using Engine;
using Game;

namespace Tests;

public sealed class DormitoryTests
{
    private readonly Stage stage = new();
    private readonly Dormitory dormitory;
    private readonly Office reception, lodge;

    public DormitoryTests()
    {
        UpgradeManager.Instance.Init();
        stage.Root.Add([dormitory = new Dormitory(), reception = new Office(BuildUnitId.Reception), lodge = new Office(BuildUnitId.VIPDormitory),
            new NunsPathManager()]);
    }

    [Fact]
    public void Tired_nuns_take_turns_in_the_beds_and_go_back_to_work_rested()
    {
        Open(beds: 1);
        Character[] nuns = [Tired(CharacterType.Nun), Tired(CharacterType.VIPNun), Tired(CharacterType.Nun)];
        int beds = (int)UpgradeManager.Instance.GetUnitValue(BuildUnitId.DormitoryBedNumber, 1);
        Assert.Equal(2, beds);

        stage.Play(seconds: 10);
        Assert.Equal("2/2", dormitory.GetSeatNumber().ToString());
        stage.Play(seconds: 10);
        Assert.Equal([true, true, false], nuns.Select(nun => nun.isSleep));

        stage.Play(seconds: dormitory.SleepTime);
        Assert.Equal([false, false, true], nuns.Select(nun => nun.isSleep));
        stage.Play(seconds: dormitory.SleepTime + 20);

        Assert.Equal([nuns[0], nuns[2]], reception.Back);
        Assert.Equal([nuns[1]], lodge.Back);
        Assert.All(nuns, nun => Assert.Equal((12, null), (nun.PhysicalStrength, nun.emoji)));
        Assert.Equal("0/2", dormitory.GetSeatNumber().ToString());
        Assert.Empty(stage.Faults);
    }

    [Theory]
    [InlineData(1, 1)] // levels of the unit: two beds, then one more each
    [InlineData(2, 2)]
    [InlineData(3, 2)]
    [InlineData(6, 4)]
    public void There_is_a_room_for_every_two_beds_at_every_level_of_the_building(int beds, int rooms)
    {
        Open(beds: 1);
        BuildManager.Instance.BuildUpGrade(BuildUnitId.Dormitory, 3);
        BuildManager.Instance.UnitEvolve(BuildUnitId.DormitoryRestoreTime, 1); // as when a saved world opens
        BuildManager.Instance.UnitUpGrade(BuildUnitId.DormitoryBedNumber, beds);
        Check();
        BuildManager.Instance.BuildUpGrade(BuildUnitId.Dormitory, 4);
        Check();

        void Check()
        {
            Assert.Equal(rooms, Seen(dormitory.curLevelModel!));
            Assert.Equal(beds + 1, Seen(dormitory.GetUnit(BuildUnitId.DormitoryRestoreTime)!.curEvolveModel!));
            Assert.Equal(6 - rooms, dormitory.GetUnit(BuildUnitId.DormitoryBedNumber)!.Covered!.gameObjects.Count(room => room.Active));
            Assert.Equal(dormitory.level, dormitory.GetUnit(BuildUnitId.DormitoryRestoreTime)!.level);
        }
    }

    [Fact]
    public void A_dormitory_that_is_closed_sends_tired_nuns_back()
    {
        var nun = Tired(CharacterType.Nun);
        stage.Play(seconds: 30);
        Assert.Equal([nun], reception.Back);
    }

    private static int Seen(Node model) => model.Find<Seat>()!.gameObjects.Count(thing => thing.Active);

    private static void Open(int beds)
    {
        BuildManager.Instance.UnlockBuild(BuildUnitId.Dormitory);
        BuildManager.Instance.BuildUpGrade(BuildUnitId.Dormitory, 1);
        BuildManager.Instance.UnitUpGrade(BuildUnitId.DormitoryBedNumber, beds);
    }

    private static Character Tired(CharacterType type)
    {
        var nun = CharacterManager.Instance.CreateNun(type);
        (nun.Position, nun.PhysicalStrength) = (new(-10, 0, -12), 0);
        NunsPathManager.Instance.NunGoToDormitory(nun);
        return nun;
    }

    /// <summary>Where nuns work.</summary>
    private sealed class Office : BuildSceneBase, INunWork
    {
        public Office(int id) : base(id) => Entrance = new Entrance { Point = new(-12, 0, -12), Point1 = new(-12, 0, -14) };

        public List<Character> Back { get; } = [];

        public void NunIntoBuilding(Character character) => Back.Add(character);
    }
}
