namespace Game;

// What is different at every level: the grounds, the mast of the swings, the pond and the cloud.
public sealed partial class Park
{
    private const float Gate = -Furniture.ParkDepth / 2, OnSand = 0.14f, OnCloud = 0.5f;

    private static readonly Vector3
        Swings = new(-4, 0, 1.8f), Pond = new(3.95f, 0, 1.9f), SeesawPlace = new(-4.4f, 0, -3.35f), BouncyCloud = new(5.2f, 0, -3.1f),
        IcePlace = new(2.6f, 0, -2.8f), Roses = new(-6.1f, 0, -1.25f);

    /// <summary>Where the benches stand. From most of them one sees the swans.</summary>
    private static readonly (Vector3 At, float Yaw)[] Benches =
        [(new(-1.1f, 0, 2.1f), 90), (new(0.1f, 0, 4), 180), (new(6.5f, 0, -1.2f), -90), (new(-6.45f, 0, 0.5f), 90)];

    private static Node Hall(int level) => new($"Level {level}")
    {
        Children =
        [
            new Scenery(Furniture.ParkGrounds[level - 1]),
            new Scenery(Furniture.ParkGates[level - 1]) { At = new(0, 0, Gate) },
            new Scenery(Furniture.Masts[level - 1]) { At = Swings },
            new Scenery(Furniture.Ponds[level - 1]) { At = Pond },
            new Scenery(Furniture.BouncyClouds[level - 1]) { At = BouncyCloud },
            new Seat(FamilyLine.Select(place => new Scenery(Furniture.WaitingSlab) { At = place.At })) { Furnishes = BuildUnitId.ParkCivilianSeatNumber },
        ],
    };
}
