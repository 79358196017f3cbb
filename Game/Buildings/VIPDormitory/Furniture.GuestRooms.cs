namespace Game;

// What a noble guest expects of a room, with its back wall behind. A room has 3.6 by 4.6.
public static partial class Furniture
{
    public const float GuestRoomWidth = 3.75f, GuestRoomDepth = 4.6f;

    private const int GuestLevels = 5, ChandelierSteps = 10;

    private static readonly int[] Mattresses = [1, 2, 3, 5, 7];
    private static readonly Colour[] MattressColours = [0xF4A9B8, 0x9FCDEB, 0xF8D38A, 0xB5DDB0, 0xD5BDEB, 0xF6F0EC, 0xF2A07B];

    private static readonly Colour[] ArmchairColours = [0xB7C9CF, 0xE8C27A, 0x9CCB9A, 0xC3A6DE, 0xE98FA6];

    public static readonly Shape[]
        // One more mattress with every level.
        PeaBeds = [.. Enumerable.Range(1, GuestLevels).Select(PeaBedOf)],
        BathTubs = [.. Enumerable.Range(1, GuestLevels).Select(BathTubOf)],
        GuestParlours = [.. Enumerable.Range(1, GuestLevels).Select(ParlourOf)],
        Chandeliers = [.. Enumerable.Range(1, ChandelierSteps).Select(ChandelierOf)];

    /// <summary>What one has over oneself on all those mattresses.</summary>
    public static readonly Shape GuestCover = Cover(Palette.Peacock);

    /// <summary>Foam that lies over the guest in the tub.</summary>
    public static readonly Shape Foam = new(mesh =>
    {
        for (int i = 0; i < 13; i++)
            mesh.Ball(new(0.62f * MathF.Cos(i * 2.4f) * (0.5f + i % 3 * 0.22f), 0.58f + i % 2 * 0.05f, 0.3f * MathF.Sin(i * 2.4f) - 0.02f),
                0.14f + i % 3 * 0.025f, Colour.White, 0.8f, 8);
        Duck(mesh, new(0.45f, 0.66f, -0.2f), isCrowned: true);
    });

    /// <summary>Nobody has moved in yet: boxes, a rolled carpet and a cord before them.</summary>
    public static readonly Shape ClosedGuestRoom = new(mesh =>
    {
        mesh.Box(Vector3.Zero, new(GuestRoomWidth - 0.3f, 0.02f, GuestRoomDepth - 0.3f), 0xB9C4C6, 0.01f);
        mesh.Box(new(-0.7f, 0, 1.1f), new(1.4f, 0.62f, 1.8f), DustSheet, 0.14f);
        mesh.Box(new(0.9f, 0, 1.3f), new(0.9f, 0.8f, 0.9f), Palette.LightWood, 0.03f);
        mesh.Box(new(0.86f, 0.8f, 1.35f), new(0.6f, 0.45f, 0.6f), Palette.Wood, 0.03f);
        mesh.Put(new(0.7f, 0.14f, -0.1f), () => mesh.Lathe(Vector3.Zero, [(0.14f, -0.9f), (0.14f, 0.9f), (0, 0.9f)], Palette.Peacock, 10), roll: 90, yaw: 20);
        foreach (int side in (int[])[-1, 1])
            mesh.Lathe(new(side * 0.8f, 0, -2.2f), [(0.18f, 0), (0.04f, 0.05f), (0.04f, 0.72f), (0.09f, 0.8f), (0, 0.86f)], Palette.Gold, 10);
        for (int i = -3; i <= 3; i++) mesh.Ball(new(i * 0.23f, 0.5f + 0.022f * i * i, -2.2f), 0.06f, Palette.Red, 1, 7);
        mesh.Box(new(0, 0.24f, -2.24f), new(0.3f, 0.26f, 0.08f), Palette.Gold, 0.04f);
    });

    /// <summary>How high one lies.</summary>
    public static float PeaBedHeight(int level) => 0.22f + 0.17f * Mattresses[level - 1];

    private static Shape PeaBedOf(int level) => new(mesh =>
    {
        const float Wide = 1.24f, Long = 2.1f;
        float top = PeaBedHeight(level), head = top + 0.62f;
        Colour frame = level >= 3 ? Palette.Gold : Palette.LightWood;
        mesh.Box(new(0, 0.04f, 0), new(Wide + 0.1f, 0.18f, Long + 0.06f), frame, 0.04f);
        for (int i = 0; i < Mattresses[level - 1]; i++)
            mesh.Box(new(0.03f * (i * 5 % 3 - 1), 0.21f + 0.17f * i, 0.03f * (i * 7 % 3 - 1)), new(Wide - 0.02f, 0.18f, Long - 0.04f),
                MattressColours[(i + level) % 7], 0.07f);
        mesh.Box(new(0, top, 0.72f), new(0.82f, 0.15f, 0.42f), Colour.White, 0.07f);
        mesh.Box(new(0, top - 0.02f, -0.3f), new(Wide + 0.04f, 0.09f, 1.4f), Palette.Peacock, 0.04f);
        mesh.Box(new(0, top, 0.34f), new(Wide + 0.05f, 0.09f, 0.2f), Colour.White, 0.04f);
        mesh.Box(new(0, 0, Long / 2 + 0.06f), new(Wide + 0.14f, head, 0.1f), frame, 0.05f);
        mesh.Put(new(0, head - 0.04f, Long / 2 + 0.06f), () => mesh.Ball(Vector3.Zero, 0.42f, frame, 0.7f, 14), size: new(1, 1, 0.18f));
        if (level >= 2) mesh.Ball(new(0, head + 0.16f, Long / 2), 0.1f, Palette.Red, 1, 8);
        if (level < 3) return;
        foreach (int side in (int[])[-1, 1])
            mesh.Put(new(Wide / 2 + 0.12f, 0, side * 0.17f - 0.5f), () => mesh.Box(Vector3.Zero, new(0.06f, top + 0.3f, 0.06f), Palette.Wood, 0.01f), roll: 6);
        for (int i = 1; i < top / 0.22f; i++)
            mesh.Box(new(Wide / 2 + 0.13f - 0.022f * i, 0.2f * i, -0.5f), new(0.08f, 0.05f, 0.36f), Palette.LightWood, 0.01f); // a ladder
        mesh.Ball(new(Wide / 2 + 0.02f, 0.25f, -1), 0.075f, 0x7CC14A, 1, 9); // the pea
    });

    /// <summary>One sits in it with the back to the wall.</summary>
    private static Shape BathTubOf(int level) => new(mesh =>
    {
        Colour tub = level >= 4 ? Colour.White : level >= 2 ? 0xF4EEE4 : 0xB98A5E, rim = level >= 3 ? Palette.Gold : tub.Lighter(0.9f);
        mesh.Put(Vector3.Zero, () =>
        {
            mesh.Lathe(Vector3.Zero, [(0.4f, 0.1f), (0.52f, 0.2f), (0.56f, 0.56f), (0.6f, 0.6f), (0.5f, 0.6f), (0.48f, 0.46f)], tub, 20);
            mesh.Lathe(new(0, 0.57f, 0), [(0.6f, 0), (0.62f, 0.04f), (0.52f, 0.05f)], rim, 20);
            mesh.Lathe(new(0, 0.5f, 0), [(0.5f, 0), (0, 0.01f)], Palette.Water, 20);
        }, size: new(1.45f, 1, 0.9f));
        foreach (int i in (int[])[-1, 1])
            foreach (int j in (int[])[-1, 1]) mesh.Ball(new(i * 0.52f, 0.08f, j * 0.26f), 0.09f, rim, 1, 7);
        mesh.Lathe(new(0.74f, 0.5f, 0.3f), [(0.04f, 0), (0.04f, 0.42f), (0, 0.44f)], Palette.Gold, 8);
        mesh.Box(new(0.64f, 0.86f, 0.24f), new(0.28f, 0.07f, 0.07f), Palette.Gold, 0.02f);
        if (level >= 2) Duck(mesh, new(-0.5f, 0.56f, -0.12f), isCrowned: level >= 5);
        if (level < 5) return;
        for (int i = 0; i < 5; i++) mesh.Ball(new(0.95f, 0.1f + 0.2f * i, 0.34f), 0.08f, i % 2 == 0 ? 0xF4A9B8 : Colour.White, 1, 7);
    });

    /// <summary>An armchair with tea, a mirror with a stool, and later what one plays with.</summary>
    private static Shape ParlourOf(int level) => new(mesh =>
    {
        Colour cloth = ArmchairColours[level - 1], wood = level >= 3 ? Palette.Gold : Palette.LightWood;
        mesh.Lathe(new(0, 0, -0.5f), [(1.2f, 0), (1.16f, 0.025f), (0, 0.025f)], level >= 3 ? Palette.Gold : Palette.Cloth, 24);
        mesh.Lathe(new(0, 0, -0.5f), [(1.04f, 0), (1.04f, 0.035f), (0, 0.035f)], 0x8ECBD0, 24);
        mesh.Lathe(new(0, 0, -0.5f), [(0.5f, 0), (0.5f, 0.042f), (0, 0.042f)], Palette.Cloth, 24);
        mesh.Put(new(-1.3f, 0, -1), () => Armchair(mesh, cloth, wood), yaw: 112);
        mesh.Lathe(new(-1.3f, 0, -0.25f), [(0.16f, 0), (0.04f, 0.04f), (0.04f, 0.46f), (0.26f, 0.48f), (0.26f, 0.53f), (0, 0.53f)], wood, 14);
        mesh.Lathe(new(-1.3f, 0.53f, -0.25f), [(0.07f, 0), (0.12f, 0.08f), (0.06f, 0.18f), (0, 0.22f)], Colour.White, 10);
        mesh.Lathe(new(-1.16f, 0.53f, -0.37f), [(0.04f, 0), (0.06f, 0.07f), (0.04f, 0.07f)], 0xF4A9B8, 8);
        mesh.Lathe(new(1.3f, 0, -1.3f), [(0.2f, 0), (0.24f, 0.3f), (0.22f, 0.36f), (0, 0.38f)], cloth, 14);
        if (level >= 2) // a mirror on a table
        {
            mesh.Box(new(1.35f, 0, -0.45f), new(0.5f, 0.56f, 0.9f), wood, 0.04f);
            mesh.Put(new(1.46f, 0.95f, -0.45f), () => mesh.Lathe(Vector3.Zero, [(0.3f, -0.03f), (0.33f, 0), (0.3f, 0.03f), (0, 0.03f)], Palette.Gold, 18),
                roll: 90, size: new(1, 1.25f, 1));
            mesh.Put(new(1.42f, 0.95f, -0.45f), () => mesh.Lathe(Vector3.Zero, [(0.27f, 0.01f), (0, 0.02f)], 0xCFEAF2, 18), roll: 90, size: new(1, 1.25f, 1));
            for (int i = 0; i < 3; i++)
                mesh.Lathe(new(1.22f, 0.56f, -0.7f + 0.22f * i), [(0.04f, 0), (0.05f, 0.08f), (0.02f, 0.1f), (0.02f, 0.15f), (0, 0.15f)],
                    MattressColours[i * 2], 7);
        }
    });

    /// <summary>A chandelier that hangs from the wall behind on a golden arm. With every step there is more light and glass on it.</summary>
    private static Shape ChandelierOf(int step) => new(mesh =>
    {
        const float Top = 2.5f, Wall = 2.2f, Out = 1.5f;
        float radius = 0.2f + 0.016f * step;
        for (int i = 0; i <= 10; i++)
            mesh.Ball(new(0, Top + 0.22f * MathF.Sin(MathF.PI * i / 10), float.Lerp(Wall, Out, i / 10f)), 0.06f, Palette.Gold, 1, 7);
        mesh.Lathe(new(0, Top - 0.4f, Out), [(0.03f, 0), (0.03f, 0.4f)], Palette.Gold, 6);
        mesh.Lathe(new(0, Top - 0.5f, Out), [(radius - 0.05f, 0), (radius, 0.04f), (radius - 0.05f, 0.08f), (radius - 0.05f, 0)], Palette.Gold, 18);
        mesh.Ball(new(0, Top - 0.55f, Out), 0.1f, step >= 5 ? Palette.Red : Palette.Gold, 1, 9);
        int candles = 3 + step / 2;
        for (int i = 0; i < candles; i++)
        {
            var at = new Vector3(radius * MathF.Sin(i * MathF.Tau / candles), Top - 0.42f, Out + radius * MathF.Cos(i * MathF.Tau / candles));
            mesh.Lathe(at, [(0.045f, 0), (0.045f, 0.14f), (0, 0.14f)], Colour.White, 7);
            mesh.Ball(at + new Vector3(0, 0.2f, 0), 0.05f, Palette.Flame, 1.5f, 7);
        }
        for (int i = 0; i < 2 * step; i++) // drops of glass
        {
            float angle = i * MathF.Tau / (2 * step), inwards = i % 2 == 0 ? 1 : 0.6f;
            mesh.Ball(new(inwards * radius * MathF.Sin(angle), Top - 0.62f - 0.06f * (i % 3), Out + inwards * radius * MathF.Cos(angle)), 0.045f, 0xCFEAF2,
                1.5f, 6);
        }
    });

    private static void Armchair(MeshBuilder mesh, Colour cloth, Colour wood)
    {
        mesh.Box(Vector3.Zero, new(0.8f, 0.12f, 0.72f), wood, 0.03f);
        mesh.Box(new(0, 0.1f, 0.04f), new(0.6f, 0.24f, 0.62f), cloth.Lighter(1.1f), 0.08f);
        mesh.Box(new(0, 0.08f, -0.3f), new(0.78f, 0.78f, 0.2f), cloth, 0.1f);
        foreach (int side in (int[])[-1, 1]) mesh.Box(new(side * 0.36f, 0.08f, 0.02f), new(0.17f, 0.4f, 0.66f), cloth, 0.07f);
    }

    private static void Duck(MeshBuilder mesh, Vector3 at, bool isCrowned) => mesh.Put(at - new Vector3(0, 0.07f, 0), () =>
    {
        mesh.Duck();
        if (isCrowned) mesh.Lathe(new(0, 0.46f, 0.12f), [(0.1f, 0), (0.14f, 0.14f), (0.1f, 0.12f)], Palette.Gold, 7);
    }, yaw: 180, size: new(0.42f));
}
