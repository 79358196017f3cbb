namespace Game;

// Four rooms behind a hall with two desks, richer from level to level.
public sealed partial class VIPDormitory
{
    private const int Rooms = 4, DecorationSteps = 10;
    private const float Width = Rooms * Furniture.GuestRoomWidth, Depth = 9, RoomLine = Depth / 2 - Furniture.GuestRoomDepth / 2, Door = -0.6f, LiesIn = 0.4f;

    private static readonly Colour[]
        Floors = [0xD5DDD8, 0xCBDFDE, 0xC2E1E2, 0xBBE3E6, 0xB4E5EA],
        Walls = [0xE9E4D6, 0xEDE8DB, 0xF2EDE1, 0xF7F2E8, 0xFCF8F0];

    // In a room: the bed, the tub, and where one crosses it.
    private static readonly Vector3 Bed = new(-1.02f, 0, 1.08f), Tub = new(0.86f, 0, 1.62f), Middle = new(0, 0, -1.5f), BesideBed = new(-0.6f, 0, -0.35f);

    /// <summary>What guests do in their room, where, from where they get there, and when: in the first, the second or the last part of their stay.</summary>
    private static readonly (string PlayName, Vector3 At, float Yaw, Vector3 Beside, int Level)[] RoomActions =
    [
        ("TakeBath", Tub + new Vector3(-0.1f, 0.05f, 0), 180, new(0.4f, 0, 0.75f), 1), ("EmotionHappy", Bed, 140, BesideBed, 1),
        ("Read", new(-1.28f, 0, -1), 112, new(-0.5f, 0, -0.95f), 2), ("Sit", new(1.3f, 0, -1.28f), 0, new(0.75f, 0, -1.1f), 2),
        ("Barbell", new(0.1f, 0, -0.5f), 150, new(0.1f, 0, -0.5f), 3), ("Toss", Bed, 180, BesideBed, 3),
    ];

    /// <summary>The desk where guests are received, and the one with their gifts.</summary>
    private static readonly Vector3 Desk = new(-3.75f, 0, -2.1f), GiftDesk = new(3.75f, 0, -2.1f);

    private static Vector3 RoomAt(int room) => new((room - 1.5f) * Furniture.GuestRoomWidth, 0, RoomLine);

    private static Node Hall(int level) => new($"Level {level}")
    {
        Children =
        [
            Buildings.Room(Width, Depth, Floors[level - 1], Walls[level - 1], Palette.Peacock, Door),
            new Scenery(Furniture.GuestWalls[level - 1]) { At = new(0, 0, RoomLine) },
            new Scenery(Furniture.HallCarpet) { At = new(0, 0, -3.4f) },
            new Scenery(Furniture.Luggage) { At = new(6.7f, 0, -3.95f), Yaw = 4 },
            new Scenery(Furniture.GuestDesks[level - 1]) { At = GiftDesk },
            new Scenery(Furniture.GuestDesks[level - 1]) { At = Desk },
            .. Enumerable.Range(0, Rooms).Select(room =>
                InRoom(room, new Scenery(Furniture.PeaBeds[level - 1]) { At = Bed }, new Scenery(Furniture.BathTubs[level - 1]) { At = Tub })),
            new Scenery(Furniture.Turrets[level - 1]) { At = new(-Width / 2 - 0.5f, -0.1f, Depth / 2 + 0.5f) },
            .. level >= 4 ? [new Scenery(Furniture.Turrets[level - 2]) { At = new(Width / 2 + 0.5f, -0.1f, Depth / 2 + 0.6f) }] : Array.Empty<Node>(),
            .. Yard,
        ],
    };

    /// <summary>Guests lie as high as the mattresses of their level.</summary>
    private void RaiseBeds(int level)
    {
        foreach (var spot in rooms.SelectMany(room => room.Node.FindAll<DoAction>()).Where(spot => spot.playPoint.At with { Y = 0 } == Bed))
        {
            var on = Bed with { Y = Furniture.PeaBedHeight(level) - (spot.Shown is null ? 0 : LiesIn) };
            spot.playPoint.At = on;
            spot.Shown?.At = on;
        }
    }
}
