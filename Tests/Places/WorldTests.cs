using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class WorldTests
{
    [Theory]
    [InlineData(Worlds.Snow)]
    [InlineData(Worlds.Bright)]
    [InlineData(Worlds.Ember)]
    public void Everything_that_buildings_rely_on_stands_in_the_world(int world)
    {
        var stage = new Stage();
        stage.Load(() => Scenes.Open(world));
        stage.Play(seconds: 3);

        SceneCheckTests.AssertWhole(stage.Root);
        Assert.Empty(stage.Faults);
    }

    [Theory]
    [InlineData(Worlds.Snow)]
    [InlineData(Worlds.Bright)]
    [InlineData(Worlds.Ember)]
    public void Every_building_sends_a_family_on_until_it_has_gone_home(int world)
    {
        const int LongestVisit = 600; // seconds
        var stage = new Stage { Random = new Random(1) };
        Play.Gallery.Grow(stage, world);
        var family = CharacterManager.Instance.CreateCivilian(HomeWorld.Square);
        NunsPathManager.Instance.GoNextRoom(BuildUnitId.Canteen, family);

        for (double begun = stage.Clock.World.Now; family.Exists(); stage.Frame(0.1f))
            if (stage.Clock.World.Now > begun + LongestVisit)
                Assert.Fail($"A family never leaves {stage.Root.FindAll<BuildSceneBase>().MinBy(at => (at.Position - family.Position).Length())!.Node.Name}.");
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void A_building_site_answers_a_tap_anywhere_on_its_ground()
    {
        var stage = new Stage();
        stage.Load(() => Scenes.Open(Worlds.First));
        stage.Play(seconds: 3);
        NoviceGuidance.Instance.isFinishGuide = true;
        var site = stage.Root.Find<Farm>()!;
        CameraManager.Instance.SetCameraPos(site.Position);

        foreach (var (x, z) in ((float, float)[])[(-9, -6), (9, -6), (0, 0), (-9, 6), (9, 6)])
        {
            GameManager.Instance.OnClick(stage.Camera.ToScreen(site.Position + new Vector3(x, 0, z)));
            Assert.True(UIManager.IsOpen<UnlockTip>(), $"{x} {z}");
            UIManager.Close<UnlockTip>();
        }
    }

    [Fact]
    public void Who_is_in_the_dark_world_when_it_opens_shows_what_he_has_been_given()
    {
        var stage = new Stage { Random = new Random(1) };
        NoviceGuidance.Skip(3);
        stage.Load(() => Scenes.Open(3));
        foreach (int unit in new[] { BuildUnitId.Park, BuildUnitId.ParkCivilianSeatNumber }) SavedLevels.Set(unit, 1);
        stage.Play(seconds: 3);

        foreach (var (id, hasEaten) in new[] { (BuildUnitId.Canteen, false), (BuildUnitId.Park, true) })
        {
            var before = CharacterManager.Instance.characters.ToHashSet();
            BuildManager.Instance.GetBuild(id)!.InitCreateFamily(1);
            var came = CharacterManager.Instance.characters.Where(visitor => !before.Contains(visitor)).ToArray();
            Assert.True(came.Length > 0, $"{id}");
            Assert.All(came, visitor => Assert.Equal((true, hasEaten, false), (Shows(visitor, 3), Shows(visitor, 4), Shows(visitor, 5))));
        }

        static bool Shows(Character visitor, int sign) => visitor.characterBody.CharPropMeshList[sign].Active;
    }

    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void Families_find_their_way_in_the_look_of_every_world(int world)
    {
        var stage = new Stage { Random = new Random(1) };
        stage.Load(() =>
        {
            stage.Root.Add(new GameManager { StartsWorld = true, Theme = Themes.Of(world) });
            Theme.Now.Apply(stage);
            return new HomeWorld();
        });
        stage.Play(seconds: 3);
        int before = House.Money;
        stage.Play(seconds: 180);

        Assert.InRange(House.Money - before, 150, int.MaxValue); // a third of it when something stands in their way
        Assert.Empty(stage.Faults);
    }
}
