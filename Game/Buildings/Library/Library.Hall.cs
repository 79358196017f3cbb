namespace Game;

/// <summary>Six reading rooms on both sides of an aisle, at the end of which the vault is.</summary>
public sealed partial class Library
{
    private const float Width = 12, Depth = 9, AisleHalf = Width / 2 - Furniture.ReadingRoomWidth;
    private const int Rooms = 6, OpenDoor = 90, ClosedDoor = 180;

    private static readonly Colour[]
        Floors = [0xE2D3B0, 0xE3D0A6, 0xE3CC9C, 0xE2C792, 0xE1C288],
        Walls = [0xE9DFC8, 0xEDE4D0, 0xF1E9D8, 0xF5EEE0, 0xF9F4EA];

    /// <summary>What guests do in a room, where, from where they get there, and when: first they look for a book.</summary>
    private static readonly (string PlayName, Vector3 At, float Yaw, Vector3 Beside, int Level)[] RoomActions =
    [
        ("WorkIdle", new(-1.9f, 0, -0.5f), -90, new(-1.7f, 0, -0.5f), 1), ("Talk1", new(0.5f, 0, -0.75f), 190, new(0.5f, 0, -0.65f), 1),
        ("Read", new(-1.15f, 0, 0.73f), 140, new(-0.7f, 0, 0.1f), 2), ("Read", new(0.75f, 0, 0.83f), 200, new(0.5f, 0, 0.05f), 2),
    ];

    private static readonly Vector3 Vault = new(0, 0, 3.7f), Tower = new(-Width / 2 - 0.7f, 0, Depth / 2 + 0.7f);

    /// <summary>The first three are on the left, from the back to the door, the others on the right.</summary>
    private static Vector3 RoomAt(int room) => new((room < Rooms / 2 ? -1 : 1) * (Width - Furniture.ReadingRoomWidth) / 2, 0, (1 - room % (Rooms / 2)) * 3);

    private static Node Hall(int level) => new($"Level {level}")
    {
        Children =
        [
            Buildings.Room(Width, Depth, Floors[level - 1], Walls[level - 1], Palette.Leather),
            new Scenery(Furniture.LibraryAisles[level - 1]),
            .. Shelves(level),
            .. Enumerable.Range(0, Rooms).Select(room =>
                InRoom(room, new Scenery(Furniture.ReadingPlaces[level - 1]) { At = new(0, 0, 0.75f) })),
            new Scenery(Furniture.Patroness) { At = new(0, 0.25f, Depth / 2) },
            new Scenery(Furniture.BookTowers[level - 1]) { At = Tower },
            .. level >= 3 ? [new FlyingBooks(2 * level - 3) { At = Tower + new Vector3(0, 3.2f, 0) }] : Array.Empty<Node>(),
        ],
    };

    private static IEnumerable<Node> Shelves(int level)
    {
        for (int room = 0; room < Rooms; room++)
        {
            var (at, side) = (RoomAt(room), room < Rooms / 2 ? -1 : 1);
            if (at.Z > 1) yield return new Scenery(Furniture.BackShelves[level - 1]) { At = at with { Z = Depth / 2 - 0.02f } };
            else yield return new Scenery(Furniture.LowShelves[level - 1]) { At = at + new Vector3(0, 0, 1.67f) };
            if (side < 0) yield return new Scenery(Furniture.SideShelves[level - 1]) { At = at with { X = 0.02f - Width / 2 }, Yaw = -90 };
            yield return new Scenery(Furniture.DoorShelves[level - 1]) { At = new(side * AisleHalf - 0.17f, 0, at.Z + 0.95f), Yaw = -90 };
        }
    }

    /// <summary>A thing that belongs to a room, and is there once the room has been bought.</summary>
    private static Node InRoom(int room, Component thing) =>
        new Seat(new Node { At = RoomAt(room), Children = [thing] }) { Furnishes = BuildUnitId.LibraryRoom1 + room };
}
