using Engine;
using Game;

namespace Tests;

public sealed class BuildingTests
{
    private const int Pews = BuildUnitId.ChurchesSeatingNumber, Organ = BuildUnitId.ChurchesIncomeDecoration;

    private readonly Stage stage = new();
    private readonly Chapel chapel;

    public BuildingTests() => chapel = stage.Root.Add(new Chapel());

    private static BuildManager Buildings => BuildManager.Instance;

    [Fact]
    public void Saved_levels_are_shown_quietly_and_what_is_bought_celebrates()
    {
        Buildings.UnlockBuild(chapel.unitId);
        Buildings.BuildUpGrade(chapel.unitId, 2);
        Buildings.UnitEvolve(Organ, 1);
        Buildings.UnitUpGrade(Pews, 1);
        Assert.Equal((1, 1), (chapel.curLevelModel!.Scale, chapel.GetUnit(Organ)!.curEvolveModel!.Scale));
        Assert.Empty(chapel.Bought);

        Buildings.InitCompleted();
        Buildings.BuildUpGrade(chapel.unitId, 3);
        Buildings.UnitEvolve(Organ, 9); // beyond the last model there is
        Buildings.UnitUpGrade(Pews, 1);
        Assert.InRange(chapel.curLevelModel.Scale, 0.1f, 0.9f);
        Assert.Equal([Pews], chapel.Bought);
        chapel.CelebrateAgain();

        stage.Play(seconds: 1);
        Assert.Equal((1, 1), (chapel.curLevelModel.Scale, chapel.GetUnit(Organ)!.curEvolveModel!.Scale));
        Assert.Equal(["level 2", "level 3"], chapel.Seen);
        Assert.Single(chapel.Node.Children, child => child.Name.StartsWith("level"));
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void Units_wait_for_their_building_to_open()
    {
        Buildings.UnitUpGrade(Pews, 1);
        Assert.False(chapel.GetUnit(Pews)!.level0!.Active);

        Buildings.UnlockBuild(chapel.unitId);
        Buildings.UnitUpGrade(Pews, 1);
        Assert.True(chapel.GetUnit(Pews)!.level0!.Active);
        Assert.False(chapel.GetUnit(Pews)!.levelHide!.Active);
    }

    [Fact]
    public void Houses_that_open_while_the_player_reads_are_shown_to_him_one_after_the_other()
    {
        var camera = CameraManager.Instance;
        var kiosk = stage.Root.Add(new Kiosk(BuildUnitId.Farm) { At = new(30, 0, 0) });
        stage.Root.Add(new Celebrations());
        Buildings.InitCompleted();
        camera.isLimit = false;
        UIManager.Open<EvaluatePanel>();
        foreach (int house in (int[])[chapel.unitId, kiosk.unitId]) stage.News.Tell(new BuildingOpened(house));
        stage.Play(seconds: 1);
        UIManager.Close<EvaluatePanel>();

        stage.Play(seconds: 1);
        Assert.Equal(chapel.Position, camera.Position);
        stage.Play(seconds: 3);
        Assert.Equal(kiosk.Position, camera.Position);
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void The_banner_of_a_house_that_has_grown_lies_across_no_open_panel_and_no_other_banner()
    {
        stage.Root.Add(new Celebrations());
        UIManager.Open<EvaluatePanel>();
        foreach (int level in (int[])[2, 3]) stage.News.Tell(new BuildingEnlarged(chapel.unitId, level, new Currency(1)));
        stage.Play(seconds: 1);
        Assert.False(Fanfare.Instance.IsPlaying);

        UIManager.Close<EvaluatePanel>();
        foreach (float passed in (float[])[0.5f, 3.5f]) // the second comes when the first has gone
        {
            stage.Play(passed);
            Assert.True(Fanfare.Instance.IsPlaying);
        }
    }

    private sealed class Chapel : BuildSceneBase
    {
        public Chapel() : base(BuildUnitId.Churches)
        {
            models = [() => Model(1), () => Model(2), () => Model(3)];
            Children =
            [
                new BuildUnit(Pews) { level0 = new Scenery(Furniture.Pews[0]), levelHide = new Node() },
                new BuildUnit(Organ) { evolveModels = [() => Model(1), () => Model(2)] },
            ];
            AddAction(() => Seen.AddRange(curLevelModel is null ? [] : [curLevelModel.Name]));
        }

        public List<int> Bought { get; } = [];
        public List<string> Seen { get; } = [];

        public override void UnitUnlock(int id) => Bought.Add(id);
        public void CelebrateAgain() => LevelUpFx(curLevelModel!);

        private static Node Model(int level) => new($"level {level}") { Components = [new Scenery(Furniture.Pews[0])] };
    }
}
