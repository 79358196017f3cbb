using System.Numerics;
using Engine;

namespace Tests;

/// <summary>A hall of 8 x 8 in a field, open in the middle of its front, with a table and a carpet inside.</summary>
public sealed class GroundTests
{
    private readonly Stage stage = new();

    public GroundTests() => stage.Root.Add(new Scenery(mesh =>
    {
        mesh.Box(new(0, -1, 0), new(30, 1, 30), default, 0.1f);
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Box(new(side * 4, 0, 0), new(0.2f, 2.5f, 8), default);
            mesh.Box(new(side * 2.5f, 0, -4), new(3, 2.5f, 0.2f), default);
        }
        mesh.Box(new(0, 0, 4), new(8, 2.5f, 0.2f), default);
        mesh.Box(new(0, 0.7f, 2), new(2, 0.1f, 1), default);
        mesh.Box(new(0, 0, 0), new(2, 0.05f, 6), default);
    }));

    [Theory]
    [InlineData(0, -10, 10, -10, 1)] // over the field
    [InlineData(0, -10, 0, 0, 1)] // over the carpet
    [InlineData(0, 10, 0, 0, 4)] // round the hall to its door
    [InlineData(-3, 2, 3, 2, 2)] // round the table
    [InlineData(-40, 0, 0, 0, 2)] // from far away
    [InlineData(0, 0, 40, -10, 2)] // out of the world
    public void Ways_lead_through_the_door_and_round_the_table_and_end_where_they_should(float fromX, float fromZ, float toX, float toZ, int corners)
    {
        var (from, to) = (new Vector3(fromX, 0, fromZ), new Vector3(toX, 0, toZ));

        var path = stage.NavMesh.Path(from, to);

        Assert.Equal(to, path[^1]);
        Assert.InRange(path.Length, corners, corners + 2);
        Assert.All(path.Prepend(from).Zip(path), leg => Assert.False(IsBarred(leg.First, leg.Second), $"{leg} goes through something"));
    }

    [Fact]
    public void A_walk_into_a_table_ends_beside_it_and_one_from_its_top_begins_with_a_step_down()
    {
        var beside = stage.NavMesh.Path(new(0, 0, -3), new(0, 0.8f, 2))[^1];
        var down = stage.NavMesh.Path(new(0, 0.8f, 2), new(0, 0, -10));

        Assert.InRange(Vector3.Distance(beside, new(0, 0, 2)), 0.5f, 1.2f);
        Assert.InRange(Vector3.Distance(down[0], new(0, 0, 2)), 0.5f, 1.2f);
        Assert.Null(stage.NavMesh.Nearest(new(0, 0, 2), radius: 0.3f));
    }

    [Fact]
    public void New_walls_count_from_the_next_way_on()
    {
        Assert.Single(stage.NavMesh.Path(new(8, 0, -8), new(8, 0, 8)));

        var wall = stage.Root.Add(new Scenery(mesh => mesh.Box(default, new(4, 2, 0.2f), default)) { At = new(8, 0, 0) });
        Assert.True(stage.NavMesh.Path(new(8, 0, -8), new(8, 0, 8)).Length > 1);

        wall.Active = false;
        Assert.Single(stage.NavMesh.Path(new(8, 0, -8), new(8, 0, 8)));
    }

    private static bool IsBarred(Vector3 a, Vector3 b) => Enumerable.Range(0, 200).Select(i => Vector3.Lerp(a, b, i / 200f)).Any(point =>
        (MathF.Abs(MathF.Abs(point.X) - 4) < 0.1f && MathF.Abs(point.Z) < 4)
        || (MathF.Abs(point.Z + 4) < 0.1f && MathF.Abs(point.X) is > 1 and < 4)
        || (MathF.Abs(point.Z - 4) < 0.1f && MathF.Abs(point.X) < 4)
        || (MathF.Abs(point.X) < 1 && MathF.Abs(point.Z - 2) < 0.5f));
}
