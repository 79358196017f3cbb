namespace Game;

// Dark rock, brass and fire that warms.
public static partial class Garden
{
    public static readonly Colour
        Rock = 0x5A4A66, DarkRock = 0x42364E, Basalt = 0x705E7A, Brass = 0xD9973F, Banner = 0xC8333A, Clay = 0xB5574A,
        Lava = new Colour(0xD8, 0x48, 0x14).Shining, DeepLava = new Colour(0xA8, 0x20, 0x0C).Shining;

    /// <summary>Round crowns in the colours of a fire; their fruits are lanterns.</summary>
    public static readonly Shape[] EmberTrees = [EmberTree(0xD9603A, 0xEE8A45), EmberTree(0xB83E42, 0xD45A4A), EmberTree(0xE39A3E, 0xF2B85A)];

    public static readonly Shape
        Columns = new(mesh =>
        {
            foreach (var (x, z, height, size) in ((float, float, float, float)[])
                [(0, 0.2f, 2.3f, 0.42f), (0.62f, 0.05f, 1.5f, 0.38f), (-0.6f, 0.1f, 1.75f, 0.4f),
                (0.25f, -0.5f, 0.95f, 0.38f), (-0.38f, -0.5f, 0.6f, 0.36f)])
            {
                mesh.Lathe(new(x, -0.1f, z), [(size, 0), (size, height), (size - 0.06f, height + 0.05f)], Basalt, 6, smooth: false);
                mesh.Lathe(new(x, -0.1f, z), [(size - 0.06f, height + 0.05f), (0, height + 0.05f)], Basalt.Lighter(1.22f), 6, smooth: false);
            }
            mesh.Lathe(new(0.15f, 0, -0.1f), [(0.95f, 0), (0, 0.05f)], Lava, 7);
        }),
        Mushrooms = new(mesh =>
        {
            foreach (var (x, z, size) in ((float, float, float)[])[(0, 0, 1), (0.5f, 0.14f, 0.7f), (-0.42f, 0.2f, 0.6f), (0.18f, -0.42f, 0.5f)])
            {
                mesh.Lathe(new(x, 0, z), [(0.12f * size, 0), (0.08f * size, 0.42f * size)], 0xF0D9B8, 8);
                mesh.Lathe(new(x, 0.36f * size, z), [(0.1f * size, 0), (0.36f * size, 0.02f), (0.3f * size, 0.2f * size), (0, 0.34f * size)], Banner, 12);
                for (int i = 0; i < 5; i++)
                    mesh.Bud(new Vector3(x, 0, z) + OnRing(i * 1.26f, 0.24f * size, 0.54f * size), 0.055f * size + 0.01f, Palette.LampGlass);
            }
        }),
        FireFlowers = new(mesh =>
        {
            var random = new Random(5);
            for (int i = 0; i < 12; i++)
            {
                var at = new Vector3(random.NextSingle() * 2 - 1, 0, random.NextSingle() - 0.5f);
                mesh.Lathe(at, [(0.03f, 0), (0.015f, 0.26f)], 0x8A5A3C, 3);
                mesh.Lathe(at + new Vector3(0, 0.2f, 0), [(0, 0), (0.1f, 0.08f), (0.05f, 0.2f), (0, 0.3f)],
                    i % 3 == 0 ? Palette.Flame : i % 3 == 1 ? 0xE2533A : 0xF2A03F, 5);
            }
        }),
        Torch = new(mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0.24f, 0), (0.2f, 0.12f), (0.07f, 0.2f), (0.06f, 1.75f), (0.1f, 1.8f)], Brass, 10);
            foreach (float height in (float[])[0.75f, 1.3f])
                mesh.Lathe(new(0, height, 0), [(0.07f, 0), (0.11f, 0.04f), (0.07f, 0.08f)], Brass.Lighter(1.15f), 10);
            mesh.Lathe(new(0, 1.76f, 0), [(0.1f, 0), (0.3f, 0.2f), (0.32f, 0.3f), (0.25f, 0.3f)], Brass, 12);
            Fire(mesh, new(0, 2.02f, 0), 0.28f);
        }),
        PipeFence = new(mesh =>
        {
            foreach (float height in (float[])[0.26f, 0.58f])
            {
                Pipe(mesh, new(-1.94f, height, 0), 3.88f, 0.07f, roll: -90);
                foreach (float x in (float[])[-1.1f, 0, 1.1f]) Pipe(mesh, new(x - 0.06f, height, 0), 0.12f, 0.105f, roll: -90);
            }
            mesh.Lathe(new(1.94f, -0.05f, 0), [(0.26f, 0), (0.24f, 0.82f), (0.19f, 0.88f), (0, 0.88f)], Basalt, 6, smooth: false);
            mesh.Ball(new(1.94f, 0.93f, 0), 0.13f, Palette.Flame, 1, 8);
        }),
        EmberGate = new(mesh =>
        {
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Lathe(new(0, 0, side * 2.6f), [(0.75f, 0), (0.7f, 0.45f), (0, 0.45f)], DarkRock, 6, smooth: false);
                mesh.Lathe(new(0, 0.4f, side * 2.6f), [(0.5f, 0), (0.42f, 3), (0.55f, 3.15f), (0, 3.15f)], Basalt, 6, smooth: false);
                foreach (float height in (float[])[0.8f, 2.9f])
                    mesh.Lathe(new(0, height, side * 2.6f), [(0.5f, 0), (0.58f, 0.06f), (0.58f, 0.2f), (0.5f, 0.26f)], Brass, 12);
                mesh.Lathe(new(0, 3.5f, side * 2.6f), [(0.2f, 0), (0.55f, 0.26f), (0.58f, 0.38f), (0.45f, 0.38f)], Brass, 14);
                Fire(mesh, new(0, 3.86f, side * 2.6f), 0.5f);
            }
            for (int i = 0; i < 12; i++) // a bent pipe of brass
            {
                float angle = MathF.PI * i / 12, next = MathF.PI * (i + 1) / 12;
                var from = new Vector3(0, 3.2f + 1.35f * MathF.Sin(angle), 2.2f * MathF.Cos(angle));
                var to = new Vector3(0, 3.2f + 1.35f * MathF.Sin(next), 2.2f * MathF.Cos(next));
                float pitch = float.RadiansToDegrees(MathF.Atan2(to.Z - from.Z, to.Y - from.Y));
                Pipe(mesh, from, Vector3.Distance(from, to) + 0.04f, 0.17f, pitch);
                if (i % 3 == 0) Pipe(mesh, from, 0.2f, 0.24f, pitch);
            }
            mesh.Box(new(0, 2.6f, 0), new(0.09f, 1.75f, 1.7f), Banner, 0.03f);
            mesh.Box(new(0, 2.45f, 0), new(0.09f, 0.2f, 1.2f), Banner, 0.03f);
            mesh.Box(new(0, 2.72f, 0), new(0.13f, 0.1f, 1.7f), Palette.Gold, 0.02f);
            foreach (int face in (int[])[-1, 1])
            {
                mesh.Box(new(face * 0.05f, 3, 0), new(0.05f, 0.95f, 0.17f), Palette.Gold, 0.02f);
                mesh.Box(new(face * 0.05f, 3.5f, 0), new(0.05f, 0.17f, 0.62f), Palette.Gold, 0.02f);
            }
        }),
        EmberSignpost = new(mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0.34f, 0), (0.28f, 0.16f), (0, 0.16f)], DarkRock, 6, smooth: false);
            mesh.Lathe(Vector3.Zero, [(0.08f, 0), (0.08f, 1.75f)], Brass, 10);
            mesh.Lathe(new(0, 0.55f, 0), [(0.08f, 0), (0.12f, 0.04f), (0.08f, 0.08f)], Brass.Lighter(1.15f), 10);
        }),
        // A stout little figure that holds up a lamp.
        Imp = new(mesh =>
        {
            mesh.Lathe(new(0, -0.02f, 0), [(0.85f, 0), (0.8f, 0.3f), (0, 0.32f)], Basalt, 6, smooth: false);
            mesh.Lathe(new(0, 0.26f, 0), [(0.62f, 0), (0.66f, 0.08f), (0.6f, 0.16f), (0, 0.16f)], Brass, 16);
            mesh.Ball(new(0, 0.95f, 0), 0.5f, Clay, 1.05f, 16);
            mesh.Ball(new(0, 1.68f, -0.05f), 0.42f, Clay.Lighter(1.12f), 0.92f, 16);
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Lathe(new(side * 0.26f, 1.98f, 0), [(0.11f, 0), (0.08f, 0.16f), (0, 0.34f)], 0xF3E2C4, 8);
                mesh.Ball(new(side * 0.15f, 1.74f, -0.43f), 0.055f, Palette.Ink, 1.3f, 8);
                mesh.Ball(new(side * 0.27f, 1.6f, -0.36f), 0.06f, 0xF2A08A, 0.8f, 8);
                mesh.Box(new(side * 0.2f, 0.36f, -0.16f), new(0.22f, 0.16f, 0.4f), Clay.Lighter(0.85f), 0.05f);
                for (int i = 0; i < 3; i++)
                    mesh.Box(new(side * (0.5f + 0.17f * i), 0.95f + 0.09f * i, 0.3f), new(0.18f, 0.5f - 0.1f * i, 0.07f), DarkRock, 0.04f);
                mesh.Ball(new(side * 0.5f, 1.02f, -0.28f), 0.14f, Clay.Lighter(1.12f), 1, 8);
            }
            mesh.Box(new(0, 1.5f, -0.44f), new(0.16f, 0.03f, 0.03f), Palette.Ink, 0.01f);
            mesh.Lathe(new(0, 0.86f, -0.52f), [(0.17f, 0), (0.2f, 0.06f), (0.17f, 0.3f), (0.08f, 0.38f)], Palette.LampGlass, 10);
            mesh.Lathe(new(0, 1.2f, -0.52f), [(0.14f, 0), (0, 0.1f)], Palette.Iron, 8);
        });

    /// <summary>Three tongues, the inner one the brightest.</summary>
    public static void Fire(MeshBuilder mesh, Vector3 at, float size)
    {
        mesh.Lathe(at, [(0.6f * size, 0), (0.8f * size, 0.4f * size), (0.35f * size, 1.3f * size), (0, 2 * size)], DeepLava, 9);
        foreach (int side in (int[])[-1, 1])
            mesh.Lathe(at + new Vector3(side * 0.42f * size, 0, -0.2f * size), [(0.3f * size, 0), (0.36f * size, 0.3f * size), (0, 1.15f * size)], Lava, 7);
        mesh.Lathe(at + new Vector3(0.1f * size, 0.1f * size, -0.5f * size),
            [(0.26f * size, 0), (0.36f * size, 0.3f * size), (0, 1.2f * size)], Palette.Flame, 8);
    }

    public static void Pipe(MeshBuilder mesh, Vector3 from, float length, float radius, float pitch = 0, float roll = 0) =>
        mesh.Put(from, () => mesh.Lathe(Vector3.Zero, [(0, 0), (radius, 0), (radius, length), (0, length)], Brass, 8), pitch: pitch, roll: roll);

    private static Shape EmberTree(Colour dark, Colour light) => new(mesh =>
    {
        mesh.Lathe(Vector3.Zero, [(0.26f, 0), (0.14f, 0.5f), (0.12f, 1.4f)], 0x54383A, 7);
        var random = new Random(dark.G);
        foreach (var (middle, radius) in Crown)
        {
            mesh.Ball(middle, radius, middle.Y > 1.8f ? light : dark, 0.9f, 9);
            for (int i = 0; i < 4; i++)
            {
                float turn = random.NextSingle() * MathF.Tau;
                mesh.Ball(middle + radius * OnRing(turn, 0.86f, -0.42f), 0.085f, Palette.LampGlass, 1.2f, 6);
            }
        }
    });
}
