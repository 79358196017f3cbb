namespace Game;

/// <summary>Where noble guests stay: four rooms behind a hall with a desk. They come in carriages.</summary>
public partial class VIPDormitory
{
    private const float Width = 4 * Furniture.GuestRoomWidth, Depth = 9, RoomLine = Depth / 2 - Furniture.GuestRoomDepth / 2, Door = -0.6f;

    private static readonly Colour[]
        Floors = [0xD5DDD8, 0xCBDFDE, 0xC2E1E2, 0xBBE3E6, 0xB4E5EA],
        Walls = [0xE9E4D6, 0xEDE8DB, 0xF2EDE1, 0xF7F2E8, 0xFCF8F0];

    private static readonly Vector3 Bed = new(-1.02f, 0, 1.08f), Tub = new(0.86f, 0, 1.62f);

    /// <summary>
    /// What guests do in their room, where and from which level on: two things more with every level. Who is on the bed is as high as its mattresses.
    /// </summary>
    public static readonly (string PlayName, Vector3 At, float Yaw, int Level)[] RoomActions =
    [
        ("TakeBath", Tub + new Vector3(-0.1f, 0.05f, 0), 180, 1), ("Read", new(-1.28f, 0, -1), 112, 1),
        ("Sit", new(1.3f, 0, -1.28f), 0, 2), ("Sit", Bed - new Vector3(0, 0, 0.5f), 180, 2),
        ("Barbell", new(0.1f, 0, -0.5f), 150, 3), ("EmotionHappy", Bed + new Vector3(0.1f, 0, 0.1f), 140, 3),
    ];

    /// <summary>The desk, and where a nun stands behind it.</summary>
    public static readonly Vector3 Desk = new(-3.75f, 0, -2.1f), GiftDesk = new(3.75f, 0, -2.1f);

    public static Vector3 RoomAt(int room) => new((room - 1.5f) * Furniture.GuestRoomWidth, 0, RoomLine);

    public static Node Hall(int level) => new($"Level {level}")
    {
        Children =
        [
            Buildings.Room(Width, Depth, Floors[level - 1], Walls[level - 1], Palette.Peacock, Door),
            new Scenery(Furniture.GuestWalls[level - 1]) { At = new(0, 0, RoomLine) },
            new Scenery(Furniture.HallCarpet) { At = new(0, 0, -3.4f) },
            new Scenery(Furniture.Luggage) { At = new(0, 0, -0.8f), Yaw = 8 },
            new Scenery(Furniture.GuestDesks[level - 1]) { At = GiftDesk },
            new Scenery(Furniture.GuestDesks[level - 1]) { At = Desk },
            .. Enumerable.Range(0, 4).Select(room => RoomOf(room, level)),
            new Scenery(Furniture.Turrets[level - 1]) { At = new(-Width / 2 - 0.5f, -0.1f, Depth / 2 + 0.5f) },
            .. level >= 4 ? [new Scenery(Furniture.Turrets[level - 2]) { At = new(Width / 2 + 0.5f, -0.1f, Depth / 2 + 0.6f) }] : Array.Empty<Node>(),
        ],
    };

    private static Node RoomOf(int room, int level) => new($"Room {room + 1}")
    {
        At = RoomAt(room),
        Children = room > level ? [new Scenery(Furniture.ClosedGuestRoom)] :
        [
            new Scenery(Furniture.GuestParlours[level - 1]),
            new Scenery(Furniture.PeaBeds[level - 1]) { At = Bed },
            new Scenery(Furniture.BathTubs[level - 1]) { At = Tub },
        ],
    };
}
