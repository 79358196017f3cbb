using System.Numerics;
using Engine;
using Game;
using Play;

namespace Tests;

public sealed class SceneCheckTests
{
    private readonly Stage stage = new();

    public SceneCheckTests() => stage.Root.Add(Garden.Lawn());

    [Fact]
    public void Every_fault_of_a_scene_is_named_in_a_sentence_of_its_own()
    {
        var dormitory = new Bedrooms(queuePlaces: 4, beds: 11, entrance: null);
        var shop = new Kiosk(BuildUnitId.GiftReception) { Children = [new Scenery(Furniture.Altars[0]) { At = new(0, 0, -9) }] };
        stage.Root.Add([dormitory, shop, new BuildingTag(7, size: new(4, 1, 2)) { At = new(20, 0, 0) },
            new BuildingTag(8, size: new(4, 1, 2)) { At = new(22, 0, 2.5f), Yaw = 90 }]);
        stage.Root.Add([new PathManager(new LinePath { id = 3 }, new LinePath(new(-4, 0, -9), new(4, 0, -9)) { id = 3 })]);

        Assert.Equivalent(new[]
        {
            "Bedrooms has no entrance for nuns.",
            "Something stands in the entrance of Kiosk at <0, 0, -9>.",
            "Stage has 2 routes 3.",
            "Something stands on a way of Stage at <-1.2, 0.0, -9.0>.",
            "Buildings 7 and 8 stand in one another.",
            "Bedrooms: model 1 of unit 140201 shows 12 things for 11 places of unit 140101.",
            "Bedrooms: cQueue has 4 places and needs 6.",
            "Bedrooms: nobody gets to the place at <0.0, 0.0, -9.0>.",
        }, SceneCheck.FindFaults(stage.Root), strict: true);
    }

    [Fact]
    public void A_building_that_has_what_its_code_needs_is_not_mentioned()
    {
        stage.Root.Add(new Bedrooms(queuePlaces: 6, beds: 12, entrance: new Entrance { Point = new(0, 0, 3) }));

        AssertWhole(stage.Root);
    }

    [Fact]
    public void What_can_be_bought_and_not_be_seen_is_named()
    {
        UpgradeManager.Instance.Init();
        stage.Root.Add(new Kiosk(BuildUnitId.Churches) { Children = [new BuildUnit(BuildUnitId.ChurchesIncomeDecoration)] });

        var faults = SceneCheck.FindFaults(stage.Root);

        Assert.Contains("Unit 110201 can be bought and is not part of Kiosk.", faults);
        Assert.Contains("Unit 110401 can be bought and not be seen.", faults);
    }

    [Fact]
    public void A_building_on_a_street_beyond_the_edge_or_in_a_pond_is_named()
    {
        Gallery.Grow(stage, Worlds.Snow);
        Vector3[] wrong = [HomeWorld.WestGate, new(99, 0, 9), stage.Root.Find<Pond>()!.Position];
        stage.Root.Add([.. wrong.Select(static (at, i) => new BuildingTag(7 + i, size: new(2, 1, 2)) { At = at })]);

        Assert.Equal(wrong.Select(static (_, i) => $"Building {7 + i} stands on a street, in a sight or beyond the edge of HomeWorld."),
            SceneCheck.FindFaults(stage.Root));
    }

    [Theory]
    [InlineData(Worlds.Snow)]
    [InlineData(Worlds.Bright)]
    [InlineData(Worlds.Ember)]
    public void Every_world_has_everything_its_code_relies_on(int world)
    {
        var saves = new Saves();
        saves.Set(Keys.NowWorld.Name, world);
        var run = new Run(saves);
        run.Enter();
        Assert.Equal((world, 0), (GameManager.Instance.WorldId, run.Stage.Faults.Count));
        AssertWhole(run.Stage.Root);

        Gallery.Grow(new Stage(), world);
        AssertWhole(Stage.Current.Root);
    }

    [Fact]
    public void The_fair_has_everything_its_code_relies_on_at_every_level_of_its_houses()
    {
        var stage = new FairVisit().Stage;
        AssertWhole(stage.Root);
        for (int level = 1; level <= Tables.Events.HarvestUpgrades.Levels; level++)
        {
            foreach (var building in EventUpgradeMgr.Instance.BuildingDic.Values)
            {
                BuildManager.Instance.UnlockBuild(building.BuildingId);
                BuildManager.Instance.BuildUpGrade(building.BuildingId, level);
                foreach (var unit in building.UnitList) BuildManager.Instance.UnitUpGrade(unit.UnitId, unit.LastLevel);
            }
            stage.Play(seconds: 0.1f);
            AssertWhole(stage.Root);
        }
        Assert.Empty(stage.Faults);
    }

    /// <summary>Names every fault in full.</summary>
    internal static void AssertWhole(Node scene)
    {
        var faults = SceneCheck.FindFaults(scene);
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    private sealed class Bedrooms : BuildSceneBase
    {
        private readonly CQueue cQueue;

        public Bedrooms(int queuePlaces, int beds, Entrance? entrance) : base(BuildUnitId.Dormitory)
        {
            Entrance = entrance;
            Children =
            [
                cQueue = new CQueue(queuePlaces),
                new BuildUnit(BuildUnitId.DormitoryBedNumber) { Places = new Seat([.. Enumerable.Range(0, beds).Select(_ => new Node())]) },
                new BuildUnit(BuildUnitId.DormitoryRestoreTime)
                {
                    evolveModels = [() => new Seat([.. Enumerable.Range(0, 12).Select(_ => new Node())]) { Furnishes = BuildUnitId.DormitoryBedNumber }],
                },
            ];
        }

        public override IReadOnlyList<LayoutNeed> Needs => [new Line(cQueue, 6), new OpenGround([new(0, 0, -9)])];

        public override void InBuilding(Character character) => cQueue.Enqueue(character, path => character.LineMove(path));
    }
}
