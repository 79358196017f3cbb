namespace Game;

/// <summary>Where families and guests play: cloud swings, a pond with swans to ride on, a seesaw and a cloud that throws one up again.</summary>
public partial class Park
{
    private const float Gate = -Furniture.ParkDepth / 2;

    private static readonly int[] Boats = [1, 1, 2, 2, 3];

    public static readonly Vector3 Swings = new(-4, 0, 1.8f), Pond = new(3.95f, 0, 1.9f), Seesaw = new(-4.4f, 0, -3.35f), BouncyCloud = new(5.2f, 0, -3.1f),
        IceCart = new(2.5f, 0, -3.1f);

    /// <summary>From here one sees the swans.</summary>
    public static readonly (Vector3 At, float Yaw)[] Benches = [(new(-1.1f, 0, 2.1f), 90), (new(0.1f, 0, 4), 180)];

    /// <summary>Where the first ones wait, along the fence.</summary>
    public static readonly Vector3[] Queue = [.. Enumerable.Range(0, 7).Select(i => new Vector3(-1.7f - 0.8f * i, 0, Gate - 1))];

    public static Node Hall(int level) => new($"Level {level}")
    {
        Children =
        [
            new Scenery(Furniture.ParkGrounds[level - 1]),
            new Scenery(Furniture.ParkGates[level - 1]) { At = new(0, 0, Gate) },
            .. Queue.SelectMany(place =>
                ((float[])[-0.5f, 0.5f]).Select(side => new Scenery(Furniture.QueueRail) { At = place + new Vector3(-0.4f, 0, side) }.Node)),
            new CloudSwings(level) { At = Swings },
            new Scenery(Furniture.Ponds[level - 1])
            {
                At = Pond,
                Children = [.. Enumerable.Range(0, Boats[level - 1]).Select(i => new SwanBoat((float)i / Boats[level - 1]).Node)],
            },
            new Seesaw { At = Seesaw },
            .. Benches.Take(level - 1).Select(bench => new Scenery(Garden.Bench) { At = bench.At, Yaw = bench.Yaw }.Node),
            new Scenery(Furniture.BouncyClouds[level - 1]) { At = BouncyCloud },
            .. level >= 2 ? [new Scenery(Furniture.IceCart) { At = IceCart }] : Array.Empty<Node>(),
        ],
    };
}
