using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class WayTests
{
    private readonly Stage stage = new();
    private readonly List<string> log = [];

    [Fact]
    public void A_way_through_many_points_takes_its_time_and_tells_of_each()
    {
        var kite = new Model(Furniture.SitePost);
        stage.Root.Add(kite);
        kite.MoveAlong([new(0, 0, 3), new(0, 0, 3), new(1, 0, 3)], seconds: 4, point => log.Add($"{point} at {kite.Position.Z:0}")).Then(() => log.Add("end"));
        stage.Play(seconds: 1.5f);
        Assert.Equal(1.5f, kite.Position.Z, 0.1f);
        stage.Play(seconds: 2.6f);
        Assert.Equal(["0 at 3", "1 at 3", "2 at 3", "end"], log);
        Assert.Equal(new Vector3(1, 0, 3), kite.Position);
    }
}
