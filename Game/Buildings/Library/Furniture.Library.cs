namespace Game;

// Six rooms, one for every sort of book.
public static partial class Furniture
{
    public const float ReadingRoomWidth = 4.95f, ReadingRoomDepth = 2.95f, ReadingHinge = -1.2f;

    private const int LibraryLevels = 5;

    public static readonly Shape[]
        LibraryAisles = [.. Enumerable.Range(1, LibraryLevels).Select(LibraryAisleOf)],
        // Along the tall wall behind, along that on the left, between the rooms, and by their doors.
        BackShelves = ShelvesOf(ReadingRoomWidth - 0.1f, level => level >= 3 ? 5 : 3 + level / 2),
        SideShelves = ShelvesOf(ReadingRoomDepth - 0.2f, level => level >= 3 ? 5 : 3 + level / 2),
        LowShelves = ShelvesOf(ReadingRoomWidth - 0.1f, _ => 2),
        DoorShelves = ShelvesOf(0.95f, _ => 2),
        // By level: two armchairs, a table between them and a cushion. Those on the other side of the aisle are turned by half.
        ReadingPlaces = [.. Enumerable.Range(1, LibraryLevels).Select(ReadingPlaceOf)];

    /// <summary>A guest who goes into a room opens its book. The hinge is at the origin, and the cover reaches back from there.</summary>
    public static readonly Shape[] ReadingDoors = [.. ((Colour[])[0x5F9E46, 0x44689E, 0x3F9B8A, 0x7E5AA6, 0xE07A3C, 0xE0A93F]).Select(binding =>
        new Shape(mesh =>
    {
        const float Wide = 1.56f, High = 1;
        mesh.Box(new(0, 0.06f, -Wide / 2), new(0.09f, High, Wide), binding, 0.03f);
        mesh.Box(new(0, 0.1f, -Wide / 2), new(0.13f, High - 0.08f, Wide - 0.1f), binding.Lighter(1.1f), 0.02f);
        foreach (float y in (float[])[0.05f, High - 0.13f])
            foreach (float z in (float[])[-0.1f, 0.1f - Wide]) mesh.Box(new(0, y, z), new(0.17f, 0.2f, 0.2f), Palette.Gold, 0.04f);
        mesh.Box(new(0, 0.42f, -Wide / 2), new(0.16f, 0.34f, 0.5f), Palette.Gold, 0.04f);
        mesh.Box(new(0, 0.46f, -Wide / 2), new(0.18f, 0.26f, 0.4f), binding.Lighter(0.8f), 0.03f);
    }))];

    /// <summary>A picture of a saint with a book.</summary>
    public static readonly Shape Patroness = new(mesh =>
    {
        mesh.Box(new(0, 0.95f, -0.06f), new(1.2f, 1.5f, 0.1f), Palette.Gold, 0.05f);
        mesh.Box(new(0, 1.05f, -0.11f), new(1, 1.3f, 0.06f), 0xBFDDE2, 0.01f);
        mesh.Put(new(0, 1.05f, -0.15f), () =>
        {
            mesh.Lathe(Vector3.Zero, [(0.4f, 0), (0.36f, 0.3f), (0.2f, 0.52f), (0, 0.54f)], Palette.Navy, 14);
            mesh.Ball(new(0, 0.68f, 0), 0.3f, Palette.Navy, 1, 14);
            mesh.Box(new(0, 0.1f, -0.42f), new(0.36f, 0.24f, 0.1f), 0xB8483A, 0.01f);
        }, size: new(1, 1, 0.2f));
        mesh.Put(new(0, 1.71f, -0.2f), () =>
        {
            mesh.Lathe(Vector3.Zero, [(0.25f, 0), (0.25f, 0.02f), (0, 0.02f)], Palette.Cloth, 18);
            mesh.Lathe(Vector3.Zero, [(0.21f, 0), (0.21f, 0.035f), (0, 0.035f)], Palette.Skin, 18);
            foreach (int side in (int[])[-1, 1]) mesh.Lathe(new(side * 0.08f, 0.03f, 0.02f), [(0.035f, 0), (0.035f, 0.015f), (0, 0.015f)], Palette.Ink, 8);
        }, pitch: -90);
        mesh.Put(new(0, 2.08f, -0.17f), () => mesh.Lathe(Vector3.Zero, [(0.2f, 0), (0.25f, 0.03f), (0.2f, 0.06f)], 0xFFE07A, 16), size: new(1, 1, 0.3f));
    });

    private static Shape[] ShelvesOf(float width, Func<int, int> boards) => [.. Enumerable.Range(1, LibraryLevels).Select(level =>
        new Shape(mesh => BookShelf(mesh, width, boards(level), ShelfWood(level), level + (int)(10 * width), full: 0.4f + 0.15f * level)))];

    private static Colour ShelfWood(int level) => level switch { 1 => Palette.LightWood, 2 => 0xB9763F, 3 => 0xA5653A, _ => 0x8A4E30 };

    /// <summary>The carpet to the vault, and a post by the door of each room.</summary>
    private static Shape LibraryAisleOf(int level) => new(mesh =>
    {
        mesh.Box(Vector3.Zero with { Z = -0.8f }, new(1.3f, 0.025f, 7.2f), Palette.Gold, 0.01f);
        mesh.Box(Vector3.Zero with { Z = -0.8f }, new(1.1f, 0.035f, 7.1f), Palette.Leather, 0.01f);
        foreach (int side in (int[])[-1, 1])
            for (int room = 0; room < 3; room++)
            {
                var foot = new Vector3(side * (6 - ReadingRoomWidth), 0, (1 - room) * 3 + ReadingHinge);
                mesh.Lathe(foot, [(0.15f, 0), (0.1f, 0.08f), (0.1f, 0.84f), (0.16f, 0.92f), (0, 0.94f)], ShelfWood(level), 10);
                mesh.Ball(foot + new Vector3(0, 1.05f, 0), 0.13f, level >= 2 ? Palette.LampGlass : ShelfWood(level), 1, 10);
            }
    });

    private static Shape ReadingPlaceOf(int level) => new(mesh =>
    {
        Colour cloth = level switch { 1 => 0xCDB48A, 2 => 0xC29A5C, 3 => 0x8DA266, 4 => 0x4F8A6B, _ => 0x8A2F45 },
            wood = level >= 4 ? Palette.Gold : Palette.Wood;
        mesh.Box(new(0, 0, -0.2f), new(3.3f, 0.02f, 1.9f), level >= 3 ? Palette.Gold : 0xC9B48C, 0.01f);
        mesh.Box(new(0, 0, -0.2f), new(3.1f, 0.03f, 1.7f), cloth.Lighter(1.2f), 0.01f);
        mesh.Put(new(-1.15f, 0, 0), () => Armchair(mesh, cloth, wood), yaw: 140);
        mesh.Put(new(0.75f, 0, 0.1f), () => Armchair(mesh, cloth, wood), yaw: 200);
        mesh.Lathe(new(-0.2f, 0, 0.22f), [(0.2f, 0), (0.05f, 0.05f), (0.05f, 0.48f), (0.32f, 0.5f), (0.32f, 0.56f), (0, 0.56f)], wood, 14);
        if (level == 1)
        {
            mesh.Lathe(new(-0.2f, 0.56f, 0.22f), [(0.08f, 0), (0.035f, 0.03f), (0.035f, 0.2f), (0, 0.2f)], Palette.Cloth, 8);
            mesh.Ball(new(-0.2f, 0.81f, 0.22f), 0.045f, Palette.Flame, 1.5f, 7);
        }
        else
        {
            mesh.Lathe(new(-0.2f, 0.56f, 0.22f), [(0.1f, 0), (0.025f, 0.04f), (0.025f, 0.3f)], Palette.Gold, 9);
            mesh.Lathe(new(-0.2f, 0.8f, 0.22f), [(0.22f, 0), (0.2f, 0.05f), (0.1f, 0.18f), (0, 0.19f)], level >= 3 ? 0x4FA07A : Palette.LampGlass, 14);
            mesh.Lathe(new(-0.2f, 0.79f, 0.22f), [(0.16f, -0.01f), (0, -0.01f)], Palette.LampGlass, 10);
        }
        for (int i = 0; i < level; i++)
            mesh.Put(new(-0.08f, 0.56f + 0.05f * i, 0.02f), () => mesh.Box(Vector3.Zero, new(0.22f, 0.05f, 0.16f), Bindings[i * 2 % 9], 0.01f), yaw: 25 * i);
    });
}
