namespace Game;

/// <summary>Six reading rooms on both sides of an aisle, at the end of which the vault is.</summary>
public partial class Library
{
    private const float Width = 12, Depth = 9, AisleHalf = Width / 2 - Furniture.ReadingRoomWidth;
    private const int Rooms = 6, OpenDoor = 90, ClosedDoor = 180;

    private static readonly Colour[]
        Floors = [0xE2D3B0, 0xE3D0A6, 0xE3CC9C, 0xE2C792, 0xE1C288],
        Walls = [0xE9DFC8, 0xEDE4D0, 0xF1E9D8, 0xF5EEE0, 0xF9F4EA];

    /// <summary>What guests do in a room, where and from which level on: two things more with every level.</summary>
    public static readonly (string PlayName, Vector3 At, float Yaw, int Level)[] RoomActions =
    [
        ("Read", new(-1.15f, 0, 0.73f), 140, 1), ("Read", new(0.75f, 0, 0.83f), 200, 1),
        ("Talk2", new(1.4f, 0, -0.3f), 30, 2), ("WorkIdle", new(-1.9f, 0, -0.5f), -90, 2),
        ("Talk1", new(-0.7f, 0, -0.6f), 120, 3), ("Talk3", new(0.3f, 0, -0.7f), -60, 3),
    ];

    public static readonly Vector3 Vault = new(0, 0, 3.7f), Tower = new(-Width / 2 - 0.7f, 0, Depth / 2 + 0.7f);

    /// <summary>The first three are on the left, from the back to the door, the others on the right.</summary>
    public static Vector3 RoomAt(int room) => new((room < Rooms / 2 ? -1 : 1) * (Width - Furniture.ReadingRoomWidth) / 2, 0, (1 - room % (Rooms / 2)) * 3);

    public static Node Hall(int level) => new($"Level {level}")
    {
        Children =
        [
            Buildings.Room(Width, Depth, Floors[level - 1], Walls[level - 1], Palette.Leather),
            new Scenery(Furniture.LibraryAisles[level - 1]),
            .. Shelves(level),
            .. Enumerable.Range(0, Rooms).Select(room => RoomOf(room, level)),
            new Scenery(Furniture.Patroness) { At = new(0, 0.25f, Depth / 2) },
            new Scenery(Furniture.BookVaults[level - 1]) { At = Vault },
            new Scenery(Furniture.VaultCoins[level - 1]) { At = Vault },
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

    private static Node RoomOf(int room, int level)
    {
        bool isOpen = room <= level;
        int side = room < Rooms / 2 ? -1 : 1;
        return new($"Room {room + 1}")
        {
            At = RoomAt(room),
            Children =
            [
                .. isOpen
                    ? (Node[])[new Scenery(Furniture.ReadingPlaces[level - 1]) { At = new(0, 0, 0.75f) },
                        new Scenery(Furniture.Stories[room]) { At = new(1.85f, 0, 0.72f) }]
                    : [new Scenery(Furniture.CoveredTable)],
                new Scenery(Furniture.ReadingDoors[room])
                {
                    At = new(-side * Furniture.ReadingRoomWidth / 2, 0, Furniture.ReadingHinge),
                    Yaw = -side * (isOpen ? OpenDoor : ClosedDoor),
                },
            ],
        };
    }
}
