using Engine;
using Game;

namespace Tests;

public sealed class WorldTests
{
    public static TheoryData<int> Worlds => [.. Enumerable.Range(1, 3).Where(Scenes.Exists)];

    [Theory]
    [MemberData(nameof(Worlds))]
    public void Everything_that_buildings_rely_on_stands_in_the_world(int world)
    {
        var stage = new Stage();
        stage.Load(() => Scenes.Open(world));
        stage.Play(seconds: 3);

        Assert.Empty(SceneCheck.FindFaults(stage.Root));
        Assert.Empty(stage.Faults);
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
        stage.Play(seconds: 120);

        Assert.InRange(House.Money - before, 150, int.MaxValue); // a third of it when something stands in their way
        Assert.Empty(stage.Faults);
    }
}
