namespace Game;

// The grounds of the park.
public static partial class Furniture
{
    public const float ParkWidth = 14, ParkDepth = 9;

    private const int ParkLevels = 5;
    private const float GateWidth = 1.2f;

    private static readonly Vector3 PondHalf = new(2.85f, 0, 2.1f);

    public static readonly Shape[]
        ParkGrounds = [.. Enumerable.Range(1, ParkLevels).Select(ParkGroundOf)],
        Ponds = [.. Enumerable.Range(1, ParkLevels).Select(PondOf)],
        ParkGates = [.. Enumerable.Range(1, ParkLevels).Select(ParkGateOf)];

    /// <summary>A cart with ice under a parasol. The seller stands behind it.</summary>
    public static readonly Shape IceCart = new(mesh =>
    {
        mesh.Box(new(0, 0.24f, 0), new(1.2f, 0.55f, 0.7f), Palette.Cloth, 0.06f);
        for (int i = 0; i < 4; i++) mesh.Box(new(0.3f * i - 0.45f, 0.24f, 0), new(0.15f, 0.56f, 0.72f), Palette.Mint, 0.03f);
        mesh.Box(new(0, 0.78f, 0), new(1.3f, 0.08f, 0.8f), Palette.Gold, 0.03f);
        foreach (int side in (int[])[-1, 1])
            mesh.Put(new(side * 0.42f, 0.26f, -0.4f),
                () => mesh.Lathe(Vector3.Zero, [(0.26f, -0.04f), (0.26f, 0.04f), (0, 0.05f)], Palette.Coral, 14), pitch: -90);
        Colour[] ice = [0xF9B9C6, 0xFFF1C9, 0x9A6A48, 0xB9E3C6];
        for (int i = 0; i < 4; i++) mesh.Ball(new(0.28f * i - 0.42f, 0.9f, 0), 0.14f, ice[i], 0.8f, 10);
        mesh.Put(new(0.78f, 0.6f, -0.1f), () => // a cone as large as a child
        {
            mesh.Lathe(Vector3.Zero, [(0, -0.5f), (0.2f, 0.1f), (0, 0.1f)], 0xE0A456, 12);
            for (int i = 0; i < 3; i++) mesh.Ball(new(0, 0.18f + 0.2f * i, 0), 0.22f - 0.035f * i, ice[i % 2 * 3], 0.85f, 11);
            mesh.Ball(new(0, 0.78f, 0), 0.07f, Palette.Red, 1, 8);
        });
        mesh.Lathe(new(-0.1f, 0.8f, 0.2f), [(0.035f, 0), (0.035f, 1.35f)], Palette.Cloth, 8);
        Canopy(mesh, new(-0.1f, 2.05f, 0.2f), 0.95f, 0.4f, Palette.Coral);
        for (int i = 0; i < 12; i++) mesh.Put(new(-0.1f, 1.8f, 0.2f), () => mesh.Ball(new(0, 0, 0.95f), 0.06f, Palette.LampGlass, 1, 6), yaw: 30 * i);
    });

    /// <summary>What one waits on, a slab for each place of the line.</summary>
    public static readonly Shape WaitingSlab = new(mesh => mesh.Box(new(0, -0.12f, 0), new(0.78f, 0.035f, 0.68f), Palette.Sand, 0.02f));

    /// <summary>Where the trees of the park stand, in the order in which they are planted.</summary>
    public static readonly Vector3[] TreeCorners = [new(6.6f, 0, 4.1f), new(-6.55f, 0, 4.05f), new(-1.75f, 0, 4.1f), new(-6.6f, 0, -4.1f), new(1.4f, 0, 4.15f)];

    /// <summary>More and more trees along the fence, and in the end they bear lanterns.</summary>
    public static readonly Shape[] ParkTrees = [.. Enumerable.Range(1, 10).Select(step => new Shape(mesh =>
    {
        foreach (var (i, corner) in TreeCorners.Take((step + 1) / 2).Index())
        {
            float size = 0.42f + 0.03f * step;
            mesh.Lathe(corner, [(0.12f, 0), (0.08f, 0.2f), (0.07f, 1.5f), (0, 1.5f)], Palette.Wood, 9);
            for (int ball = 0; ball < 3; ball++)
                mesh.Ball(corner + new Vector3(0, 1.5f + 0.75f * size * ball, 0), size * (1 - 0.24f * ball), (i + ball) % 2 == 0 ? 0x6DB45C : 0x82C46C, 0.85f,
                    12);
            for (int fruit = 0; fruit < step; fruit++)
                mesh.Put(corner + new Vector3(0, 1.42f + 0.1f * (fruit % 4), 0),
                    () => mesh.Ball(new(0, 0, size), 0.085f, step > 6 ? Palette.LampGlass : Palette.Coral, 1, 7), yaw: 137 * fruit);
        }
    }))];

    /// <summary>A point of the pond, seen from its middle: at a share of the way to its edge.</summary>
    public static Vector3 OnPond(float turn, float share) => new(PondHalf.X * share * MathF.Cos(turn), 0, PondHalf.Z * share * MathF.Sin(turn));

    private static Shape ParkGroundOf(int level) => new(mesh =>
    {
        const float X = ParkWidth / 2, Z = ParkDepth / 2;
        mesh.Box(new(0, -0.2f, 0), new(ParkWidth + 0.3f, 0.16f, ParkDepth + 0.3f), Palette.Marble, 0.05f);
        mesh.Box(new(0, -0.14f, 0), new(ParkWidth, 0.13f, ParkDepth), 0xA6D67A, 0.03f);
        for (int i = 0; i < 14; i++)
            for (int j = 0; j < 9; j++)
                if ((i + j) % 2 == 0) mesh.Tile(new(i - X + 0.5f, -0.02f, j - Z + 0.5f), 0.98f, 0.015f, 0x9BCD70); // mown like a carpet
        Way(new(0, 0, -1.9f), 2, 5.2f);
        Way(new(-0.1f, 0, -1.4f), 13, 1.6f);
        Way(new(0.1f, 0, 1.9f), 1.6f, 5);
        foreach (var (at, length, turned) in ((Vector3, float, bool)[])[(new(0, 0, Z), ParkWidth, false), (new(-X, 0, 0), ParkDepth, true),
            (new(X, 0, 0), ParkDepth, true),
            (new(-X / 2 - 0.55f, 0, -Z), X - 1.1f, false), (new(X / 2 + 0.55f, 0, -Z), X - 1.1f, false)])
            mesh.Put(at, () =>
            {
                for (int i = 0; i < 2 * length - 0.5f; i++)
                    mesh.Box(new(0.5f * i + 0.25f - length / 2, -0.05f, 0), new(0.16f, 0.56f, 0.08f), i % 2 == 0 ? Palette.Coral : Colour.White, 0.03f);
                mesh.Box(new(0, 0.2f, 0), new(length, 0.07f, 0.05f), Colour.White, 0.01f);
            }, yaw: turned ? 90 : 0);
        for (int i = 0; i < 5 + 4 * level; i++)
            mesh.Flower(new(i * 2.9f % 13 - 6.5f, 0, i % 2 == 0 || MathF.Abs(i * 2.9f % 13 - 6.5f) < GateWidth ? Z - 0.35f : -Z + 0.35f),
                (i % 3) switch { 0 => Palette.Coral, 1 => Palette.Gold, _ => Colour.White });
        if (level >= 3)
            foreach (float x in (float[])[-6.6f, -2.2f, 2.2f, 6.6f]) // lanterns on a line
            {
                mesh.Lathe(new(x, 0, Z - 0.1f), [(0.1f, 0), (0.05f, 0.1f), (0.05f, 2.3f), (0, 2.3f)], Colour.White, 8);
                if (x < 6)
                    for (int i = 1; i < 9; i++)
                        mesh.Ball(new(x + 4.4f * i / 9, 2.24f - 0.5f * MathF.Sin(MathF.PI * i / 9), Z - 0.1f), 0.11f,
                            i % 2 == 0 ? Palette.LampGlass : Palette.Neon, 1, 8);
            }

        void Way(Vector3 middle, float width, float depth) => mesh.Box(middle with { Y = -0.02f }, new(width, 0.035f, depth), Palette.Sand, 0.02f);
    });

    private static Shape PondOf(int level) => new(mesh =>
    {
        mesh.Put(Vector3.Zero, () =>
        {
            mesh.Lathe(Vector3.Zero, [(1.02f, -0.04f), (1.02f, 0.1f), (0.94f, 0.12f), (0.93f, 0.02f)], Palette.Marble, 30);
            mesh.Lathe(Vector3.Zero, [(0.95f, 0.05f), (0, 0.055f)], Palette.Lagoon, 30);
            foreach (float ring in (float[])[0.4f, 0.7f])
                mesh.Lathe(Vector3.Zero, [(ring + 0.02f, 0.054f), (ring, 0.062f), (ring - 0.02f, 0.06f)], 0xA9E1F2, 30);
        }, size: new(PondHalf.X, 1, PondHalf.Z));
        for (int i = 0; i < 2 + level; i++)
        {
            var at = OnPond(i * 2.2f + 0.6f, 0.84f) + new Vector3(0, 0.06f, 0);
            mesh.Lathe(at, [(0.24f, 0), (0.23f, 0.025f), (0, 0.02f)], 0x5FAE5A, 10);
            mesh.Bud(at + new Vector3(0.04f, 0.09f, 0), 0.1f, i % 2 == 0 ? 0xF7B7C9 : Colour.White);
        }
        if (level < 4) return;
        mesh.Put(new(0, 0.05f, 0), () => // a whale, which is the fountain
        {
            mesh.Put(Vector3.Zero, () => mesh.Ball(Vector3.Zero, 0.5f, 0x4F8FC9, 0.95f, 16), size: new(1, 1, 1.25f));
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Ball(new(side * 0.36f, 0.2f, 0.34f), 0.06f, Palette.Ink, 1.2f, 8);
                mesh.Put(new(0, 0.34f, -0.74f), () => mesh.Ball(new(0, 0.16f, 0), 0.13f, 0x4F8FC9, 1.5f, 8), roll: side * 48);
            }
            mesh.Ball(new(0, 0.14f, -0.62f), 0.18f, 0x4F8FC9, 1, 9);
            mesh.Lathe(new(0, 0.46f, 0.05f), [(0.05f, 0), (0.05f, 0.4f)], 0xDFF5FB, 8);
            for (int i = 0; i < 7; i++)
                mesh.Ball(new(0.24f * MathF.Cos(i * 0.9f), 0.86f - i % 2 * 0.09f, 0.05f + 0.24f * MathF.Sin(i * 0.9f)), 0.1f, 0xE9F9FD, 1, 7);
        }, yaw: 140);
    });

    /// <summary>The gate of the park, which is held up by balloons.</summary>
    private static Shape ParkGateOf(int level) => new(mesh =>
    {
        Colour[] balloons = [Palette.Coral, Palette.Cloth, Palette.Mint, Palette.LampGlass]; // there is a candle in every fourth
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Box(new(side * 1.1f, -0.1f, 0), new(0.36f, 1.1f, 0.36f), Colour.White, 0.05f);
            mesh.Box(new(side * 1.1f, 0.98f, 0), new(0.46f, 0.1f, 0.46f), Palette.Coral, 0.03f);
            if (level == 1) mesh.Ball(new(side * 1.1f, 1.3f, 0), 0.24f, Palette.LampGlass, 1.15f, 12);
        }
        if (level == 1) return;
        int count = 9 + 2 * level;
        for (int i = 0; i <= count; i++)
        {
            float angle = MathF.PI * i / count;
            for (int j = 0; j < (level >= 4 ? 2 : 1); j++)
                mesh.Ball(new(1.12f * MathF.Cos(angle), 1.2f + 1.15f * MathF.Sin(angle) + 0.06f * (i % 2), 0.16f * (2 * j - 1) * (level >= 4 ? 1 : 0)),
                    0.19f + 0.03f * (i * 5 % 3),
                    balloons[(i + j) % 4], 1.15f, 10);
        }
    });

    /// <summary>A round roof in stripes, with its edge at <paramref name="edge"/>.</summary>
    private static void Canopy(MeshBuilder mesh, Vector3 edge, float radius, float height, Colour colour)
    {
        const int Stripes = 12;
        for (int i = 0; i < Stripes; i++)
            mesh.Put(edge, () =>
            {
                var cloth = i % 2 == 0 ? colour : Colour.White;
                mesh.Lathe(Vector3.Zero, [(radius, -0.2f), (1.02f * radius, 0), (0.5f * radius, 0.55f * height), (0, height)], cloth, 2, share: 1f / Stripes);
                mesh.Ball(new(0, -0.18f, radius), 0.27f * radius, cloth, 0.5f, 7);
            }, yaw: 360f * i / Stripes);
    }
}
