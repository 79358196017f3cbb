namespace Game;

// What one sees in the dormitory, richer from level to level. The same rooms stand on both sides of the aisle, with the heads of their beds behind.
public static partial class Furniture
{
    public const float DormitoryWidth = 15, DormitoryDepth = 11, BedroomDepth = 3.6f;

    private const int DormitoryLevels = 5, LampSteps = 10;

    public static readonly Colour[]
        DormitoryFloors = [0xC3CCDA, 0xB9C8DF, 0xB0C3E2, 0xA7BFE6, 0x9EBAE9],
        DormitoryWalls = [0xDDE1E8, 0xE2E6EC, 0xE9ECF1, 0xF0F2F5, 0xF8F8F8];

    public static readonly Shape[]
        DormitoryAisles = [.. Enumerable.Range(1, DormitoryLevels).Select(Aisle)],
        Bedrooms = [.. Enumerable.Range(1, DormitoryLevels).Select(Bedroom)],
        NightLamps = [.. Enumerable.Range(1, LampSteps).Select(NightLamp)];

    /// <summary>A room that nobody has furnished yet: things under sheets, and planks before them.</summary>
    public static readonly Shape ClosedRoom = new(mesh =>
    {
        mesh.Box(new(0, 0, 0), new(5.7f, 0.02f, 3.3f), 0xA9AFBA, 0.01f);
        mesh.Box(new(-1.6f, 0, 0.7f), new(1.7f, 0.55f, 1.3f), 0xD5D7DA, 0.16f);
        mesh.Box(new(0.4f, 0, 0.9f), new(0.9f, 0.85f, 0.9f), 0xCBCED3, 0.14f);
        mesh.Box(new(1.9f, 0, 0.8f), new(0.8f, 0.55f, 0.8f), Palette.LightWood, 0.03f);
        mesh.Box(new(1.8f, 0.55f, 0.85f), new(0.55f, 0.4f, 0.55f), Palette.Wood, 0.03f);
        foreach (int side in (int[])[-1, 1]) mesh.Box(new(side * 2.4f, 0, -0.9f), new(0.14f, 0.8f, 0.14f), Palette.Wood, 0.02f);
        foreach (float height in (float[])[0.26f, 0.56f]) mesh.Box(new(0, height, -0.96f), new(5.1f, 0.15f, 0.07f), Palette.LightWood, 0.02f);
        mesh.Box(new(0, 0.28f, -1.04f), new(0.42f, 0.36f, 0.1f), Palette.Gold, 0.05f);
        mesh.Box(new(0, 0.62f, -1.04f), new(0.26f, 0.16f, 0.06f), Palette.Iron, 0.05f);
    });

    /// <summary>The carpet to the door and the low walls between the rooms.</summary>
    private static Shape Aisle(int level) => new(mesh =>
    {
        const float End = DormitoryDepth / 2 - 0.2f, Edge = 1.45f, Outside = DormitoryWidth / 2 - 0.05f, Wall = BedroomDepth / 2;
        var (wall, trim) = (DormitoryWalls[level - 1], level >= 4 ? Palette.Gold : Palette.Dusk);
        mesh.Box(new(0, 0, 0), new(1.9f, 0.025f, 2 * End), Palette.Dusk.Lighter(1.25f), 0.01f);
        if (level >= 2) foreach (int side in (int[])[-1, 1]) mesh.Box(new(side * 0.84f, 0.01f, 0), new(0.09f, 0.025f, 2 * End), Palette.Gold, 0.005f);
        foreach (int side in (int[])[-1, 1])
        {
            foreach (float z in (float[])[-Wall, Wall])
            {
                mesh.Box(new(side * (Edge + Outside) / 2, 0, z), new(Outside - Edge, 0.72f, 0.16f), wall, 0.03f);
                mesh.Box(new(side * (Edge + Outside) / 2, 0.72f, z), new(Outside - Edge + 0.06f, 0.1f, 0.24f), trim, 0.03f);
            }
            foreach (float z in (float[])[-End, -Wall, Wall, End])
            {
                mesh.Box(new(side * Edge, 0, z), new(0.3f, 0.95f, 0.3f), wall.Lighter(1.04f), 0.04f);
                mesh.Ball(new(side * Edge, 1.06f, z), 0.14f, level >= 3 ? Palette.LampGlass : trim, 1, 10);
            }
        }
        Moon(mesh, new(0, 1.75f, End + 0.05f), 0.2f + 0.05f * level);
    });

    private static Shape Bedroom(int level) => new(mesh =>
    {
        mesh.Box(new(0, 0, -1.05f), new(3.4f, 0.03f, 0.95f), Palette.Dusk.Lighter(1.6f), 0.01f);
        mesh.Box(new(0, 0.02f, -1.05f), new(3, 0.02f, 0.65f), Palette.Pillow, 0.01f);
        mesh.Box(new(0, 0, 1.35f), new(0.6f, 0.5f, 0.5f), Palette.LightWood, 0.03f);
        mesh.Box(new(0, 0.2f, 1.08f), new(0.44f, 0.18f, 0.04f), Palette.Wood, 0.01f);
        mesh.Box(new(-2.4f, 0, 1.2f), new(0.9f, 0.5f, 0.6f), Palette.Wood, 0.05f);
        mesh.Box(new(-2.4f, 0.48f, 1.2f), new(0.94f, 0.08f, 0.64f), Palette.LightWood, 0.03f);
        if (level >= 2) Plant(mesh, new(2.55f, 0, 1.3f), 0.5f + 0.06f * level);
        if (level >= 3)
        {
            mesh.Box(new(2.4f, 0, 0.3f), new(0.6f, 0.32f, 0.6f), Palette.Dusk, 0.1f);
            mesh.Box(new(2.4f, 0.2f, 0.55f), new(0.6f, 0.55f, 0.18f), Palette.Dusk.Lighter(1.15f), 0.08f);
        }
        if (level >= 4)
            for (int i = 0; i < 6; i++) mesh.Box(new(-2.7f + i * 0.12f, 0.56f, 1.25f), new(0.09f, 0.26f + i * 3 % 4 * 0.03f, 0.24f), BlanketColours[i], 0.01f);
        if (level >= 5) mesh.Box(new(-2.4f, 0, 0.2f), new(0.8f, 0.03f, 1.2f), Palette.Gold, 0.01f);
    });

    /// <summary>A lamp between the beds, then lanterns on a line over them, and at last the moon.</summary>
    private static Shape NightLamp(int step) => new(mesh =>
    {
        const float Line = 1.5f, Post = 1.85f, Back = 1.62f;
        mesh.Lathe(new(0, 0.5f, 1.35f), [(0.11f, 0), (0.03f, 0.05f), (0.03f, 0.2f)], Palette.Gold, 10);
        mesh.Lathe(new(0, 0.66f, 1.35f), [(0.17f + 0.008f * step, 0), (0.1f, 0.26f), (0, 0.26f)], Palette.LampGlass, 12);
        if (step == 1) return;
        foreach (int side in (int[])[-1, 1])
            mesh.Lathe(new(side * Post, 0, Back), [(0.09f, 0), (0.03f, 0.08f), (0.03f, Line), (0, Line + 0.08f)], step >= 5 ? Palette.Gold : Palette.Iron, 8);
        mesh.Box(new(0, Line - 0.03f, Back), new(2 * Post, 0.03f, 0.03f), step >= 5 ? Palette.Gold : Palette.Iron, 0.01f);
        int lanterns = Math.Min(step, 7);
        for (int i = 0; i < lanterns; i++)
            mesh.Ball(new((i + 0.5f) * 2 * Post / lanterns - Post, Line - 0.13f, Back), 0.09f, i % 2 == 0 ? Palette.LampGlass : Palette.Flame, 1.15f, 8);
        if (step >= 8) Moon(mesh, new(0, Line + 0.02f, Back), 0.06f * (step - 4));
    });

    private static void Moon(MeshBuilder mesh, Vector3 at, float radius)
    {
        const int Parts = 15;
        for (int i = 0; i < Parts; i++)
        {
            float angle = 0.9f + i * 4.5f / (Parts - 1), thick = MathF.Sin((i + 0.5f) * MathF.PI / Parts);
            mesh.Ball(at + new Vector3(MathF.Cos(angle) * radius, radius + MathF.Sin(angle) * radius, 0), radius * (0.08f + 0.3f * thick),
                Palette.LampGlass, 1, 8);
        }
    }

    private static void Plant(MeshBuilder mesh, Vector3 foot, float size)
    {
        mesh.Lathe(foot, [(0.24f * size, 0), (0.32f * size, 0.45f * size), (0, 0.42f * size)], Palette.Pillow, 10);
        for (int i = 0; i < 5; i++)
            mesh.Ball(foot + new Vector3(0.2f * MathF.Cos(i * 1.26f), 0.85f + i % 2 * 0.2f, 0.2f * MathF.Sin(i * 1.26f)) * size, 0.27f * size,
                i % 2 == 0 ? Palette.Green : Palette.Leaf, 1, 8);
    }
}
