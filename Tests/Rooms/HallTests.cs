using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class HallTests
{
    private const float Furniture = 1.7f;

    // The halls, and what one walks up to in them at a level.
    private static readonly (Func<int, Node> Hall, Func<int, IEnumerable<Vector3>> Places)[] Houses =
    [
        (Library.Hall, level => Enumerable.Range(0, Math.Min(6, level + 1))
            .SelectMany(room => Library.RoomActions.Select(action => Library.RoomAt(room) + action.At)).Append(Library.Vault)),
    ];

    [Fact]
    public void One_gets_to_every_place_of_a_building_at_every_level()
    {
        foreach (var (hall, places) in Houses)
            for (int level = 1; level <= 5; level++)
            {
                var stage = new Stage();
                stage.Root.Add(new Scenery(mesh => mesh.Box(new(0, -1.2f, 0), new(40, 1, 40), Palette.Grass)));
                stage.Root.Add(hall(level));
                stage.Frame(0.01f);
                foreach (var place in places(level))
                    Assert.True(stage.NavMesh.Nearest(place, Furniture) is not null, $"{hall.Method.DeclaringType!.Name} {level}: nobody gets to {place}");
            }
    }
}
