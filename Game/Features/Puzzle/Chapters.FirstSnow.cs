namespace Game;

// The sisters have built one of their own.
public static partial class Chapters
{
    private static readonly Colour Ice = 0xBDE6F5, Window = new Colour(0xFF, 0xD9, 0x7A).Shining;

    public static AlbumChapter FirstSnow => field ??= new("FirstSnow", 0x4F78B8, Floor(0xE9F0F8, 0xD9E5F2, 8, mesh =>
        {
            for (int i = 0; i < 26; i++) // somebody has walked round the pond and back
            {
                float t = i * 0.24f;
                mesh.Lathe(new(-0.5f + 1.9f * MathF.Sin(t + 0.6f) + 0.08f * (i % 2), 0.021f, 0.7f + 1.6f * MathF.Cos(t + 0.6f)), [(0.075f, 0), (0, 0.004f)],
                    0xB9CDE3, 7);
            }
        }),
        new("SisterSnow", 5, new(0, 0, -0.25f),
            Thing(Garden.SnowSister),
            Moving(3, Swing(9), mesh =>
            {
                mesh.Put(Vector3.Zero, () => mesh.Box(Vector3.Zero, new(0.06f, 0.74f, 0.06f), Palette.Wood, 0.02f), roll: 52);
                foreach (int twig in (int[])[-1, 1]) mesh.Put(new(-0.5f, 0.4f, 0), () =>
                    mesh.Box(Vector3.Zero, new(0.035f, 0.2f, 0.035f), Palette.Wood, 0.01f), roll: 52 + twig * 34);
                mesh.Put(new(-0.56f, 0.44f, 0), () => mesh.Ball(Vector3.Zero, 0.11f, Scarlet, 1.2f, 8), roll: 52);
            }, new(-0.36f, 1.32f, 0.05f)),
            Nun(new(0.98f, 0, 0.5f), -46, Motions.Find("EmotionHappy")),
            Nun(new(-0.98f, 0, 0.1f), 50, Motions.Find("Talk3"))),
        new("WarmHouse", 3, new(1.45f, 0, -1.6f),
        [
            Thing(Cottage, yaw: 12),
            .. Enumerable.Range(0, 3).Select(i =>
                Moving(4.2f, Puff(i / 3f), mesh => mesh.Ball(Vector3.Zero, 0.12f + 0.035f * i, 0xEEF2F6, 0.9f, 9), new(0.52f, 1.9f, -0.2f))),
        ]),
        new("FirstTimeOnIce", 4, new(-1.62f, 0, 1.12f),
            Thing(mesh =>
            {
                mesh.Lathe(Vector3.Zero, [(1.12f, 0.01f), (1.08f, 0.09f), (0.98f, 0.07f), (0.96f, 0.05f)], Snow, 20);
                mesh.Lathe(new(0, 0.04f, 0), [(0.99f, 0), (0, 0.01f)], Ice, 20);
                foreach (var (x, z, size) in ((float, float, float)[])[(0.3f, 0.3f, 0.26f), (-0.4f, -0.2f, 0.18f)])
                    mesh.Lathe(new(x, 0.055f, z), [(size, 0), (0, 0.004f)], 0xDDF4FB, 10);
                for (int i = 0; i < 6; i++) // what is left of earlier attempts
                    mesh.Put(new(0.5f * MathF.Sin(i * 2.1f), 0.058f, 0.5f * MathF.Cos(i * 1.7f)), () =>
                        mesh.Box(Vector3.Zero, new(0.42f, 0.004f, 0.02f), 0x8FC9E0, 0.001f), yaw: 50 * i);
            }),
            Wrapped(new(0, 0.06f, 0), 0, 3, Motions.Skating) with
            {
                Seconds = 7,
                Way = share => (new(0.55f * MathF.Sin(share * MathF.Tau), 0, 0.34f * MathF.Sin(2 * share * MathF.Tau)),
                    new(0, 50 * MathF.Cos(share * MathF.Tau), 0)),
            }) { Above = 38 },
        new("DownWeGo", 3, new(-1.85f, 0, -1.1f),
            Thing(Slope),
            Moving(2.6f, Slide, mesh =>
            {
                foreach (int side in (int[])[-1, 1])
                {
                    mesh.Box(new(side * 0.15f, 0, 0), new(0.05f, 0.06f, 0.86f), Scarlet, 0.02f);
                    mesh.Put(new(side * 0.15f, 0.04f, 0.42f), () => mesh.Box(Vector3.Zero, new(0.05f, 0.2f, 0.05f), Scarlet, 0.02f), pitch: -20);
                }
                mesh.Box(new(0, 0.07f, -0.04f), new(0.42f, 0.06f, 0.72f), Palette.LightWood, 0.02f);
            }),
            Nun(default, 0, Motions.Sledging) with { Size = 0.78f, Seconds = 2.6f, Way = share => Behind(Slide(share), 0.06f, -0.02f) },
            Wrapped(default, 0, 1, Motions.Sledging) with { Size = 0.62f, Seconds = 2.6f, Way = share => Behind(Slide(share), 0.06f, 0.3f) }) { Above = 34 },
        new("Angel", 2, new(0.25f, 0, 2.15f),
            Thing(mesh =>
            {
                foreach (int side in (int[])[-1, 1])
                    for (int i = 0; i < 4; i++)
                        mesh.Put(new(side * 0.14f, 0.024f, -0.12f), () =>
                            mesh.Put(new(side * 0.38f, 0, 0), () => mesh.Lathe(Vector3.Zero, [(1, 0), (0, 0.004f)], 0xBCD0E6, 14),
                            size: new(0.4f, 1, 0.13f)), yaw: side * (30 - 22 * i));
                mesh.Put(new(0, 0.025f, 0.32f), () => mesh.Lathe(Vector3.Zero, [(0.36f, 0), (0, 0.004f)], 0xBCD0E6, 14), size: new(1, 1, 1.2f));
                mesh.Lathe(new(0, 0.026f, -0.75f), [(0.24f, 0), (0.17f, 0.004f)], Yolk, 18); // somebody has added a halo
            }),
            Nun(new(0, -0.37f, 0.18f), 0, Motions.SnowAngel)) { Above = 62 },
        new("FortCanteen", 2, new(1.95f, 0, 0.85f),
            Thing(Fort, yaw: 16),
            Wrapped(new(0.1f, 0, -0.3f), -50, 7, Motions.Throwing),
            Moving(1.6f, Snowball, mesh => mesh.Ball(Vector3.Zero, 0.085f, Snow, 1, 9)),
            Wrapped(new(-0.52f, 0, 1.02f), 150, 4, Motions.Find("Terrified1"), OnHead(mesh =>
            {
                mesh.Ball(new(0, 0.62f, 0), 0.27f, Snow, 0.6f, 10);
                mesh.Ball(new(0.12f, 0.72f, 0.05f), 0.12f, Snow, 0.8f, 8);
            })) with { Size = 0.85f }),
        new("TreeOfLights", 4, new(-0.35f, 0, -2.15f),
            Thing(mesh =>
            {
                mesh.Fir(Vector3.Zero, 1.32f, 0x3F8A5B, Snow);
                mesh.FairyLights(1.32f);
            }),
            Moving(6, share => (default, new(0, 360 * share, 0)), mesh => mesh.Star(Vector3.Zero, 0.24f, new Colour(0xFF, 0xCF, 0x4A).Shining),
                new(0, 3.26f, 0))),
        new("Cocoa", 1, new(-0.95f, 0, 2.5f),
        [
            Thing(Kettle),
            Moving(1.4f, Bob(0.03f), mesh => mesh.Put(Vector3.Zero, () => Furniture.Mouse(mesh), size: new(0.85f)), new(0.5f, 0.03f, 0.05f)),
            .. Enumerable.Range(0, 3).Select(i => Moving(2.4f, share => (new(0.05f * MathF.Sin((share + i) * 6), 0.5f * ((share + i / 3f) % 1), 0), default),
                mesh => mesh.Ball(Vector3.Zero, 0.05f + 0.012f * i, 0xFFFFFF, 1, 7), new(0, 0.62f, 0))),
        ]));

    // It is thrown half-way through the motion, and is under the snow before and afterwards.
    private static (Vector3, Vector3) Snowball(float share)
    {
        float flight = 2.1f * share - 1;
        if (flight is <= 0 or >= 1) return (new(0, -0.2f, 0), default);
        return (new(0.1f - 2.3f * flight, 0.95f + 2.6f * flight * (1 - flight), 0.1f + 0.5f * flight), default);
    }

    private static Func<float, (Vector3, Vector3)> Puff(float begin) => share =>
    {
        float t = (share + begin) % 1;
        return (new(0.2f * t + 0.05f * MathF.Sin(9 * t), 1.1f * t, 0), new(0, 90 * t, 0));
    };

    // From the top of the hill to its foot, and on foot back up behind it.
    private static (Vector3, Vector3) Slide(float share)
    {
        share = (share + 0.36f) % 1; // so that its picture shows them on the way
        float t = share < 0.6f ? share / 0.6f * (share / 0.6f) : 1 - (share - 0.6f) / 0.4f;
        return (new(0, 1.13f - 1.06f * t + 0.05f * MathF.Sin(t * 9), -0.32f + 1.55f * t), new(36 * MathF.Sin(MathF.PI * Math.Clamp(t * 1.1f, 0, 1)), 0, 0));
    }

    private static (Vector3, Vector3) Behind((Vector3 At, Vector3 Turn) sledge, float up, float back) =>
        (sledge.At + Vector3.Transform(new(0, up, -back), Quaternion.CreateFromAxisAngle(Vector3.UnitX, sledge.Turn.X * MathF.PI / 180)), sledge.Turn);

    private static void Cottage(MeshBuilder mesh)
    {
        mesh.Box(Vector3.Zero, new(1.7f, 1, 1.1f), 0xF3DDB8, 0.04f);
        foreach (float x in (float[])[-0.82f, 0.82f]) mesh.Box(new(x, 0, 0.52f), new(0.12f, 1, 0.12f), 0x8C5A38, 0.02f);
        mesh.Box(new(0, 0.9f, 0.54f), new(1.74f, 0.1f, 0.08f), 0x8C5A38, 0.02f);
        mesh.Put(new(0, 0.98f, 0), () =>
        {
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Put(new(0, 0.32f, side * 0.36f), () => mesh.Box(new(0, -0.05f, 0), new(2, 0.1f, 0.98f), 0xB5553C, 0.03f), pitch: side * 42);
                mesh.Put(new(0, 0.4f, side * 0.37f), () => mesh.Box(new(0, -0.05f, 0), new(2.04f, 0.17f, 0.98f), Snow, 0.08f), pitch: side * 42);
            }
            mesh.Box(new(0, 0.58f, 0), new(2.02f, 0.2f, 0.3f), Snow, 0.09f);
            foreach (int side in (int[])[-1, 1]) mesh.Put(new(side * 0.8f, 0, 0), () =>
                mesh.Lathe(Vector3.Zero, [(0.78f, 0), (0, 0.62f)], 0xF3DDB8, 4, smooth: false), size: new(0.12f, 1, 0.9f), yaw: 0);
        });
        for (int i = 0; i < 9; i++) mesh.Lathe(new(0.22f * i - 0.88f, 0.72f + 0.06f * (i % 3), 0.76f), [(0, 0), (0.035f, 0.2f)], 0xDDF1FA, 6); // icicles
        foreach (float x in (float[])[-0.5f, 0.5f])
        {
            mesh.Box(new(x, 0.34f, 0.55f), new(0.38f, 0.42f, 0.05f), 0x8C5A38, 0.02f);
            mesh.Box(new(x, 0.38f, 0.575f), new(0.29f, 0.33f, 0.04f), Window, 0.01f);
            mesh.Box(new(x, 0.38f, 0.6f), new(0.03f, 0.33f, 0.03f), 0x8C5A38, 0.005f);
            mesh.Box(new(x, 0.53f, 0.6f), new(0.29f, 0.03f, 0.03f), 0x8C5A38, 0.005f);
            mesh.Box(new(x, 0.3f, 0.6f), new(0.44f, 0.07f, 0.14f), Snow, 0.03f);
        }
        mesh.Box(new(0, 0, 0.56f), new(0.36f, 0.66f, 0.05f), Scarlet, 0.03f);
        mesh.Put(new(0, 0.44f, 0.6f), () => mesh.Lathe(Vector3.Zero, [(0.06f, -0.03f), (0.13f, 0), (0.06f, 0.03f)], 0x3F8A5B, 12), pitch: 90);
        mesh.Ball(new(0, 0.35f, 0.64f), 0.045f, Yolk, 1, 7);
        mesh.Box(new(0, 0, 0.78f), new(0.56f, 0.08f, 0.34f), Palette.Stone, 0.02f);
        mesh.Box(new(0.52f, 1.2f, -0.2f), new(0.26f, 0.62f, 0.26f), 0xA8583F, 0.03f);
        mesh.Box(new(0.52f, 1.78f, -0.2f), new(0.34f, 0.1f, 0.34f), Snow, 0.04f);
    }

    private static void Slope(MeshBuilder mesh)
    {
        mesh.Put(new(0, 0, -0.5f), () => mesh.Ball(Vector3.Zero, 0.86f, Snow, 1.28f, 18), size: new(1, 1, 0.9f));
        mesh.Put(new(0, 0.5f, 0.24f), () => mesh.Ball(Vector3.Zero, 0.46f, 0xEDF4FB, 0.52f, 16), pitch: 37, size: new(1, 1, 2.35f)); // the run
        foreach (int side in (int[])[-1, 1]) mesh.Put(new(side * 0.15f, 0.62f, 0.34f), () =>
            mesh.Box(new(0, 0.07f, 0), new(0.045f, 0.02f, 1.3f), 0xC3D6EA, 0.005f), pitch: 37);
        mesh.Put(new(-0.62f, 0.5f, 0.04f), () => mesh.Fir(Vector3.Zero, 0.42f, 0x3F8A5B, Snow));
        mesh.Put(new(0.52f, 0.94f, -0.55f), () =>
        {
            mesh.Box(Vector3.Zero, new(0.05f, 0.6f, 0.05f), Palette.Wood, 0.01f);
            mesh.Box(new(0.14f, 0.36f, 0), new(0.34f, 0.22f, 0.04f), Yolk, 0.02f);
        }, roll: -5);
    }

    private static void Fort(MeshBuilder mesh)
    {
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 5 - row % 2; i++)
            {
                float angle = (i + 0.5f * (row % 2) - 2) * 24;
                mesh.Put(new(0, 0.2f * row, -0.5f), () => mesh.Box(new(0, 0, 0.95f), new(0.38f, 0.21f, 0.24f), (i + row) % 2 == 0 ? Snow : 0xE3EEF8, 0.05f),
                    yaw: angle);
            }
        mesh.Put(new(0.46f, 0.44f, 0.26f), () =>
        {
            mesh.Box(Vector3.Zero, new(0.04f, 0.72f, 0.04f), Palette.Wood, 0.01f);
            mesh.Box(new(-0.17f, 0.46f, 0), new(0.34f, 0.25f, 0.03f), Scarlet, 0.015f);
            mesh.Lathe(new(-0.17f, 0.53f, 0.03f), [(0.06f, 0), (0.08f, 0.06f)], Ivory, 8); // a soup bowl for a coat of arms
        });
        for (int i = 0; i < 6; i++) mesh.Ball(new(-0.42f + 0.11f * (i % 3), 0.08f + 0.12f * (i / 3), -0.1f + 0.05f * (i % 2)), 0.085f, Snow, 1, 8);
    }

    private static void Kettle(MeshBuilder mesh)
    {
        for (int i = 0; i < 6; i++) mesh.Put(Vector3.Zero, () => mesh.Ball(new(0, 0.05f, 0.25f), 0.085f, 0x9AA3AE, 0.8f, 7), yaw: 60 * i);
        for (int i = 0; i < 4; i++)
            mesh.Lathe(new(0.07f * MathF.Sin(i * 1.6f), 0.03f, 0.07f * MathF.Cos(i * 1.6f)), [(0.07f, 0), (0.05f, 0.1f), (0, 0.22f)],
                i % 2 == 0 ? new Colour(0xFF, 0x9C, 0x2E).Shining : new Colour(0xFF, 0xD2, 0x4A).Shining, 7);
        for (int i = 0; i < 3; i++) mesh.Put(new(0, 0.92f, 0), () =>
            mesh.Put(Vector3.Zero, () => mesh.Box(new(0, -1, 0), new(0.045f, 1, 0.045f), Palette.Wood, 0.01f), pitch: -24), yaw: 120 * i + 60);
        mesh.Lathe(new(0, 0.28f, 0), [(0, 0), (0.2f, 0.02f), (0.25f, 0.14f), (0.2f, 0.28f), (0.23f, 0.31f), (0.19f, 0.3f)], 0x59606E, 16);
        mesh.Lathe(new(0, 0.56f, 0), [(0.2f, 0), (0, 0.015f)], 0x7A4528, 14);
        foreach (int side in (int[])[-1, 1]) mesh.Ball(new(side * 0.07f, 0.575f, 0.04f), 0.04f, Snow, 0.7f, 6); // marshmallows
    }
}
