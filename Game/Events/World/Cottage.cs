namespace Game;

/// <summary>One of those where the nuns of the fair sleep, on hay and under patchwork. A bed begins narrow and grows wide enough for two.</summary>
public static class Cottage
{
    public const float Width = 8.6f, Depth = 5.4f;
    public const int Beds = 4;

    private static readonly Colour[] Quilts = [0x7FA3D6, 0xE3A0AE, 0xE8C46A, 0x8FBF9C, 0xA994CF, 0xE59A6B];

    private static readonly Colour Moonlight = new Colour(0xFF, 0xE0, 0x86).Shining;

    private static readonly Shape[] NarrowBeds = [.. Quilts.Select((_, i) => Bed(i, 1.02f))], WideBeds = [.. Quilts.Select((_, i) => Bed(i, 1.72f))];

    /// <summary>The moon with a nightcap on the corner of a cottage, which tells from afar that one sleeps there.</summary>
    private static readonly Shape[] Moons = [.. Quilts.Select(static colour => new Shape(mesh =>
    {
        const int Parts = 27;
        mesh.Lathe(Vector3.Zero, [(0.46f, 0), (0.4f, 0.12f), (0, 0.13f)], Palette.Pillow, 14);
        for (int i = 0; i < Parts; i++)
        {
            float turn = float.DegreesToRadians(250f * i / (Parts - 1) + 100), thick = 0.06f + 0.27f * MathF.Sin(i * MathF.PI / (Parts - 1));
            mesh.Put(new(0.72f * MathF.Cos(turn) + 0.14f, 1.14f + 0.72f * MathF.Sin(turn), 0), () => mesh.Ball(Vector3.Zero, thick, Moonlight, 1, 8),
                size: new(1, 1, 0.7f));
        }
        for (int i = 0; i < 5; i++)
            mesh.Put(new(0.02f - 0.1f * i - 0.03f * i * i, 1.86f + 0.17f * i - 0.035f * i * i, 0), () =>
                mesh.Lathe(Vector3.Zero, [(0.3f - 0.05f * i, -0.04f), (0.27f - 0.05f * i, 0.2f)], i % 2 == 0 ? colour : Palette.Pillow, 10), roll: 14 + 22 * i);
        mesh.Ball(new(-0.98f, 1.92f, 0), 0.14f, Palette.Pillow, 1, 8);
    }))];

    private static readonly Shape[] Rugs = [.. Quilts.Select(static (colour, i) => new Shape(mesh =>
    {
        for (int ring = 0; ring < 4; ring++)
            mesh.Lathe(new(0, 0.008f * ring, 0), [(1.2f - 0.3f * ring, 0), (1.2f - 0.3f * ring, 0.03f), (0, 0.032f)],
                (ring % 3) switch { 0 => colour.Lighter(0.94f), 1 => Palette.Pillow, _ => Quilts[(i + 1) % Quilts.Length] }, 22);
    }))];

    private static readonly Shape Comforts = new(static mesh =>
    {
        for (int i = 0; i < 3; i++) // pumpkins with a light in them
        {
            float x = (i - 1) * 2.08f;
            mesh.Box(new(x, 0, 2.3f), new(0.28f, 0.52f, 0.4f), Palette.LightWood, 0.04f);
            mesh.Ball(new(x, 0.68f, 2.26f), 0.19f, 0xEE8A35, 0.84f, 10);
            mesh.Ball(new(x, 0.68f, 2.14f), 0.11f, Palette.LampGlass, 0.7f, 8);
        }
        mesh.Box(new(-3.7f, 0, -1.9f), new(0.9f, 0.42f, 0.6f), Palette.Wood, 0.05f);
        mesh.Box(new(-3.7f, 0.42f, -1.9f), new(0.94f, 0.08f, 0.64f), Palette.LightWood, 0.03f);
        for (int i = 0; i < 4; i++) mesh.Box(new(0.34f * i - 2.8f, 0, -2.3f), new(0.14f, 0.12f, 0.26f), 0x4B3527, 0.03f); // shoes in a row
    });

    /// <summary>What somebody in there does before she sleeps: a bath, knitting, reading, flowers, music, or the cat.</summary>
    private static readonly Shape[] Hobbies =
    [
        new(static mesh =>
        {
            mesh.Put(Vector3.Zero, () => mesh.Lathe(Vector3.Zero, [(0.5f, 0), (0.62f, 0.5f), (0.55f, 0.5f), (0.54f, 0.4f)], 0xF0C27E, 18, smooth: false),
                size: new(1.5f, 1, 1));
            mesh.Put(new(0, 0.4f, 0), () => mesh.Lathe(Vector3.Zero, [(0.55f, 0), (0, 0.01f)], Palette.Water, 18), size: new(1.5f, 1, 1));
            for (int i = 0; i < 9; i++) mesh.Ball(new(0.09f * i - 0.62f, 0.42f, 0.2f * MathF.Sin(i * 2)), 0.12f, Colour.White, 0.8f, 7);
            mesh.Put(new(0.36f, 0.4f, -0.08f), () => mesh.Duck(), yaw: 130, size: new(0.8f));
        }),
        new(static mesh =>
        {
            Chair(mesh, 0xE3A0AE);
            foreach (var (x, z, colour) in ((float, float, int)[])[(0.85f, -0.1f, 0xD9453A), (1.05f, 0.2f, 0x6FA8D6), (0.78f, 0.24f, 0xF0C04A)])
                mesh.Ball(new(x, 0.14f, z), 0.16f, colour, 1, 9);
            for (int i = 0; i < 8; i++)
                mesh.Box(new(0.02f, 0.42f - 0.05f * i, -0.3f - 0.07f * i), new(0.3f, 0.04f, 0.12f), i % 2 == 0 ? 0xD9453A : Palette.Cloth,
                    0.01f); // it has become long
        }),
        new(static mesh =>
        {
            Chair(mesh, 0x8FBF9C);
            for (int i = 0; i < 7; i++)
                mesh.Put(new(0.95f, 0.11f * i, 0.05f), () => mesh.Box(Vector3.Zero, new(0.5f, 0.1f, 0.36f), BookCloth[i % 4], 0.02f), yaw: 17 * i % 40 - 20);
            mesh.Ball(new(0.95f, 0.9f, 0.05f), 0.12f, Palette.Flame, 1.3f, 8);
        }),
        new(static mesh =>
        {
            for (int pot = 0; pot < 3; pot++)
            {
                var at = new Vector3(0.66f * pot - 0.5f, 0, pot % 2 * 0.3f);
                mesh.Lathe(at, [(0.16f, 0), (0.24f, 0.34f), (0.27f, 0.36f), (0.26f, 0.42f), (0, 0.4f)], 0xC9703F, 11);
                mesh.Ball(at + new Vector3(0, 0.6f, 0), 0.28f, 0x7FA650, 0.9f, 9);
                for (int i = 0; i < 7; i++)
                    mesh.Bud(at + new Vector3(0.24f * MathF.Cos(i * 0.9f), 0.66f + i % 2 * 0.12f, 0.24f * MathF.Sin(i * 0.9f)), 0.09f,
                        pot == 1 ? 0xF7C948 : 0xE88BA0);
            }
        }),
        new(static mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0.34f, 0), (0.36f, 0.3f), (0.33f, 0.36f), (0, 0.37f)], 0xD9453A, 14);
            foreach (float ring in (float[])[0.02f, 0.3f]) mesh.Lathe(new(0, ring, 0), [(0.35f, 0), (0.385f, 0.03f), (0.35f, 0.06f)], Palette.Gold, 14);
            mesh.Put(new(0.86f, 0.62f, 0.2f), () => // a trumpet on its stand
            {
                mesh.Lathe(new(0, -0.4f, 0), [(0.05f, 0), (0.05f, 0.5f), (0.1f, 0.66f), (0.28f, 0.8f), (0.22f, 0.8f), (0, 0.6f)], Palette.Gold, 12);
            }, roll: -58);
            mesh.Lathe(new(0.8f, 0, 0.2f), [(0.2f, 0), (0.05f, 0.05f), (0.05f, 0.56f), (0, 0.56f)], Palette.Wood, 9);
        }),
        new(static mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0.5f, 0), (0.6f, 0.2f), (0.5f, 0.22f), (0.44f, 0.1f), (0, 0.1f)], Palette.LightWood, 16);
            mesh.Put(new(0, 0.24f, 0), () => mesh.Ball(Vector3.Zero, 0.36f, 0xE59A4E, 0.56f, 12), size: new(1.1f, 1, 0.9f));
            mesh.Ball(new(0.3f, 0.34f, -0.16f), 0.19f, 0xF0AC5C, 0.92f, 10);
            foreach (int side in (int[])[-1, 1]) mesh.Lathe(new(0.3f + side * 0.1f, 0.48f, -0.14f), [(0.07f, 0), (0, 0.12f)], 0xE59A4E, 4);
            for (int i = 0; i < 8; i++)
                mesh.Ball(new(0.4f * MathF.Cos(1.2f + i * 0.3f), 0.2f, 0.34f * MathF.Sin(1.2f + i * 0.3f)), 0.07f, i % 2 == 0 ? 0xE59A4E : Palette.Cloth, 1, 6);
        }),
    ];

    private static Colour[] BookCloth => [0x8E62A8, 0xD9453A, 0x3F83B5, 0xF0A52E];

    private static void Chair(MeshBuilder mesh, Colour cloth)
    {
        mesh.Box(new(0, 0, 0), new(0.8f, 0.4f, 0.76f), cloth, 0.12f);
        mesh.Box(new(0, 0.3f, 0.32f), new(0.84f, 0.62f, 0.2f), cloth.Lighter(0.92f), 0.08f);
        foreach (int side in (int[])[-1, 1]) mesh.Box(new(side * 0.38f, 0.26f, 0.02f), new(0.16f, 0.3f, 0.7f), cloth.Lighter(0.96f), 0.07f);
    }

    /// <summary>A bed by itself.</summary>
    public static Scenery Bed(int kind, int bed, bool isWide) => new((isWide ? WideBeds : NarrowBeds)[(bed + kind) % Quilts.Length]);

    /// <summary>Where a bed stands.</summary>
    public static Vector3 BedPlace(int bed) => new(2.04f * bed - 3.06f, 0, 1.38f);

    /// <summary>The inside of a cottage, without its beds.</summary>
    public static Node Hall(int kind) => new()
    {
        Children =
        [
            Buildings.Room(Width, Depth, 0xE6CFAE, 0xEAD7B8, Palette.Dusk.Lighter(1.2f)),
            new Scenery(Comforts),
            new Scenery(Rugs[kind % Rugs.Length]) { At = new(-0.2f, 0, -1) },
            new Scenery(Hobbies[kind % Hobbies.Length]) { At = new(2.75f, 0, -1.35f) },
            new Scenery(Moons[kind % Moons.Length]) { At = new(-Width / 2 - 0.05f, Buildings.WallHeight, Depth / 2 + 0.05f), Yaw = 135 },
        ],
    };

    /// <summary>Bales of hay with a quilt. The pillow lies behind.</summary>
    private static Shape Bed(int quilt, float width) => new(mesh =>
    {
        foreach (int end in (int[])[-1, 1])
        {
            mesh.Box(new(0, -0.02f, end * 0.54f), new(width, 0.42f, 1.06f), 0xEBC45E, 0.07f);
            foreach (float x in (float[])[-0.3f, 0.3f]) mesh.Box(new(x * width, -0.025f, end * 0.54f), new(0.05f, 0.455f, 1.075f), Palette.Wood, 0.01f);
        }
        mesh.Box(new(0, 0.38f, 0), new(width - 0.04f, 0.09f, 2.1f), Palette.Pillow, 0.04f);
        int pillows = width > 1.5f ? 2 : 1, patches = width > 1.5f ? 5 : 3;
        for (int i = 0; i < pillows; i++) mesh.Box(new((i - (pillows - 1) / 2f) * 0.76f, 0.45f, 0.78f), new(0.66f, 0.12f, 0.4f), Colour.White, 0.05f);
        float patch = (width + 0.06f) / patches;
        for (int x = 0; x < patches; x++)
            for (int z = 0; z < 4; z++)
                mesh.Box(new((x - (patches - 1) / 2f) * patch, 0.42f, 0.36f * z - 0.88f), new(patch, 0.11f, 0.36f),
                    (x + z) % 2 == 0 ? Quilts[quilt] : (x + 2 * z) % 3 == 0 ? Quilts[(quilt + 2) % Quilts.Length] : Palette.Pillow, 0.02f);
        mesh.Box(new(0, 0.42f, 0.46f), new(width + 0.07f, 0.13f, 0.14f), Palette.Pillow, 0.03f);
        mesh.Box(new(0, 0, 1.12f), new(width + 0.1f, 0.95f, 0.1f), Palette.LightWood, 0.05f);
        mesh.Put(new(0, 0.95f, 1.12f), () => mesh.Ball(Vector3.Zero, 0.3f, Palette.LightWood, 0.6f, 12), size: new(1, 1, 0.3f));
    });
}
