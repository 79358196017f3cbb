namespace Game;

// Books: on shelves, in towers, with money in them, and some that fly.
public static partial class Furniture
{
    private const float BookBoard = 0.42f;

    public static readonly Colour[] Bindings = [0xB8483A, 0x3F7D6B, 0xE0A93F, 0x44689E, 0x7E5AA6, 0xF4EAD5, 0xCF772C, 0x5FA8A0, 0x8A2F45];

    /// <summary>A book that flaps its covers like wings.</summary>
    public static readonly Shape[] FlyingCovers = [.. ((int[])[-1, 1]).Select(side => new Shape(mesh =>
    {
        mesh.Box(new(side * 0.17f, -0.02f, 0), new(0.34f, 0.03f, 0.44f), side < 0 ? 0xB8483A : 0xC85548, 0.01f);
        mesh.Box(new(side * 0.155f, 0.01f, 0), new(0.3f, 0.05f, 0.4f), Palette.Cloth, 0.015f);
    }))];

    /// <summary>Giant volumes one on the other. From the second level on an owl sits at the top.</summary>
    public static readonly Shape[] BookTowers = [.. Enumerable.Range(1, LibraryLevels).Select(level => new Shape(mesh =>
    {
        float height = 0;
        for (int i = 0; i < 3 + level; i++)
        {
            float thick = 0.62f + i * 5 % 3 * 0.1f;
            mesh.Put(new(0, height, 0), () => Volume(mesh, new(2.1f - 0.09f * i, thick, 1.6f - 0.06f * i), Bindings[(i * 4 + 6) % 9]),
                yaw: 45 + (i * 37 % 5 - 2) * 13);
            height += thick;
        }
        if (level >= 2) mesh.Put(new(0, height, 0), () => Owl(mesh, level), yaw: 135, size: new(1.25f));
    }))];

    /// <summary>A book as large as a bed. Its pages are cut out, and there the money is.</summary>
    public static readonly Shape[] BookVaults = [.. Enumerable.Range(1, LibraryLevels).Select(level => new Shape(mesh =>
    {
        Colour binding = level >= 4 ? 0x8A2F45 : level >= 2 ? 0xA8442F : 0x9A6238;
        mesh.Box(Vector3.Zero, new(1.1f, 0.4f, 0.7f), level >= 3 ? Palette.Marble : Palette.Wood, 0.05f);
        mesh.Put(new(0, 0.5f, 0), () =>
        {
            foreach (int side in (int[])[-1, 1])
                mesh.Put(Vector3.Zero, () =>
                {
                    mesh.Box(new(side * 0.5f, -0.06f, 0), new(1.04f, 0.07f, 1.36f), binding, 0.02f);
                    mesh.Box(new(side * 0.5f, 0, 0.55f), new(0.96f, 0.26f, 0.16f), Palette.Cloth, 0.03f);
                    mesh.Box(new(side * 0.5f, 0, -0.55f), new(0.96f, 0.26f, 0.16f), Palette.Cloth, 0.03f);
                    mesh.Box(new(side * 0.9f, 0, 0), new(0.16f, 0.26f, 1.1f), Palette.Cloth, 0.03f);
                    mesh.Box(new(side * 0.46f, 0, 0), new(0.8f, 0.04f, 1), 0x6E4A30, 0.01f);
                    foreach (int end in (int[])[-1, 1]) mesh.Box(new(side * 0.94f, -0.07f, end * 0.6f), new(0.2f, 0.1f, 0.2f), Palette.Gold, 0.03f);
                }, roll: side * 9);
            mesh.Box(new(0, 0.02f, -0.72f), new(0.16f, 0.03f, 0.5f), Palette.Red, 0.01f); // a ribbon
        }, pitch: -22);
    }))];

    /// <summary>The money in it, an amount for every fifth.</summary>
    public static readonly Shape[] VaultCoins = [.. Enumerable.Range(1, 5).Select(fifth => new Shape(mesh => mesh.Put(new(0, 0.56f, 0), () =>
    {
        var random = new Random(fifth);
        for (int i = 0; i < 13 * fifth; i++)
        {
            float x = random.NextSingle() * 1.4f - 0.7f, z = random.NextSingle() * 0.76f - 0.38f, heap = MathF.Max(0, 1 - x * x * 1.6f - z * z * 4);
            mesh.Put(new(x, 0.05f + 0.07f * fifth * heap * random.NextSingle() + 0.04f * fifth * heap, z), () =>
                mesh.Coin(Vector3.Zero, i % 4 == 0 ? 0xFFD65C : Palette.Gold),
                pitch: 30 * random.NextSingle() - 15, roll: 30 * random.NextSingle() - 15);
        }
    }, pitch: -22)))];

    /// <summary>Shelves with their back at the origin, looking towards -Z, the fuller the later.</summary>
    private static void BookShelf(MeshBuilder mesh, float width, int boards, Colour wood, int seed, float full = 1)
    {
        var random = new Random(seed);
        mesh.Box(new(0, 0, -0.04f), new(width, boards * BookBoard + 0.08f, 0.06f), wood.Lighter(0.72f), 0.01f);
        foreach (int side in (int[])[-1, 1]) mesh.Box(new(side * (width / 2 - 0.03f), 0, -0.17f), new(0.07f, boards * BookBoard + 0.08f, 0.34f), wood, 0.02f);
        for (int board = 0; board <= boards; board++)
        {
            mesh.Box(new(0, board * BookBoard, -0.17f), new(width, 0.05f, 0.34f), wood, 0.015f);
            if (board == boards) break;
            for (float x = 0.1f - width / 2; x < width / 2 - 0.18f;)
            {
                float thick = 0.07f + 0.07f * random.NextSingle(), height = 0.25f + 0.1f * random.NextSingle();
                if (random.NextSingle() < full)
                    mesh.Block(new(x + thick / 2, board * BookBoard + 0.05f, -0.17f), new(thick - 0.008f, height, 0.24f), Bindings[random.Next(9)]);
                else x += 0.12f;
                x += thick;
            }
        }
    }

    /// <summary>A closed book that lies.</summary>
    public static void Volume(MeshBuilder mesh, Vector3 size, Colour binding)
    {
        float cover = 0.14f * size.Y;
        mesh.Box(Vector3.Zero, size with { Y = cover }, binding, 0.03f);
        mesh.Box(new(0, size.Y - cover, 0), size with { Y = cover }, binding, 0.03f);
        mesh.Box(new(-size.X / 2 + 0.03f, 0, 0), new(0.1f, size.Y, size.Z), binding, 0.03f);
        mesh.Box(new(0.02f, cover, 0), new(size.X - 0.12f, size.Y - 2 * cover, size.Z - 0.12f), Palette.Cloth, 0.01f);
        foreach (float at in (float[])[-0.3f, 0.3f])
            mesh.Box(new(-size.X / 2 + 0.02f, 0.02f, at * size.Z), new(0.12f, size.Y - 0.04f, 0.06f), Palette.Gold, 0.01f);
    }

    /// <summary>From the third level on it has glasses.</summary>
    public static void Owl(MeshBuilder mesh, int level)
    {
        const int Feathers = 0x9A6B45, Belly = 0xEBD6B0;
        mesh.Ball(new(0, 0.36f, 0), 0.36f, Feathers, 1.05f, 14);
        mesh.Ball(new(0, 0.32f, 0.09f), 0.3f, Belly, 1, 12);
        mesh.Ball(new(0, 0.78f, 0.02f), 0.33f, Feathers, 0.88f, 14);
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Put(new(side * 0.34f, 0.36f, -0.02f), () => mesh.Ball(Vector3.Zero, 0.25f, Feathers - 0x141010, 1.2f, 9), size: new(0.4f, 1, 1));
            mesh.Put(new(side * 0.2f, 0.98f, 0.02f), () => mesh.Lathe(Vector3.Zero, [(0.1f, 0), (0, 0.2f)], Feathers, 7), roll: side * -24);
            mesh.Ball(new(side * 0.13f, 0.81f, 0.24f), 0.12f, Colour.White, 1, 12);
            mesh.Ball(new(side * 0.13f, 0.81f, 0.33f), 0.055f, Palette.Ink, 1, 9);
            if (level >= 3) mesh.Put(new(side * 0.13f, 0.81f, 0.33f),
                () => mesh.Lathe(Vector3.Zero, [(0.13f, 0), (0.15f, 0.02f), (0.13f, 0.04f), (0.13f, 0)], Palette.Gold, 14), pitch: 90);
            mesh.Ball(new(side * 0.12f, 0.02f, 0.22f), 0.07f, 0xF0A03C, 0.6f, 7);
        }
        mesh.Put(new(0, 0.74f, 0.33f), () => mesh.Lathe(Vector3.Zero, [(0.055f, 0), (0, 0.14f)], 0xF0A03C, 6), pitch: 120);
        if (level < 5) return;
        mesh.Box(new(0, 1.04f, 0), new(0.66f, 0.05f, 0.66f), Palette.Ink, 0.01f); // a doctor's cap
        mesh.Box(new(0, 0.96f, 0), new(0.36f, 0.1f, 0.36f), Palette.Ink, 0.03f);
        mesh.Box(new(0.3f, 0.86f, 0.3f), new(0.05f, 0.2f, 0.05f), Palette.Gold, 0.01f);
    }
}
