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
}
