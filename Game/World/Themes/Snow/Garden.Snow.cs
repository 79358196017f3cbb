namespace Game;

// Everything under deep snow.
public static partial class Garden
{
    public static readonly Colour Snow = 0xF4F8FF, SnowShade = 0xE3ECF8;

    private static readonly Colour FirGreen = 0x3F7F68, Berry = 0xD9483B;

    /// <summary>Firs with a load on every branch, from a sapling to an old one.</summary>
    public static readonly Shape[] Firs = [.. Enumerable.Range(0, 3).Select(kind => Fir(kind, isNear: true))];

    /// <summary>Firs for a whole wood, of few triangles.</summary>
    private static readonly Shape[] FarFirs = [.. Enumerable.Range(0, 3).Select(kind => Fir(kind, isNear: false))];

    public static readonly Shape
        SnowyBush = new(mesh =>
        {
            foreach (var (x, z, size) in ((float, float, float)[])[(0, 0, 0.46f), (0.46f, 0.1f, 0.34f), (-0.42f, 0.14f, 0.32f)])
            {
                mesh.Ball(new(x, 0.5f * size, z), size, FirGreen, 0.85f, 9);
                mesh.Ball(new(x, 0.72f * size, z), 0.94f * size, Snow, 0.75f, 9);
                for (int i = 0; i < 5; i++) mesh.Bud(new(x + size * MathF.Sin(i * 1.3f), 0.45f * size, z + size * MathF.Cos(i * 1.3f)), 0.07f, Berry);
            }
        }),
        Drift = new(mesh =>
        {
            mesh.Ball(new(0, -0.08f, 0), 0.95f, Snow, 0.3f, 12);
            mesh.Ball(new(0.8f, -0.1f, 0.35f), 0.62f, Snow, 0.34f, 10);
            mesh.Ball(new(-0.7f, -0.1f, -0.2f), 0.5f, Snow, 0.34f, 10);
            for (int i = 0; i < 5; i++) // snowdrops
            {
                var at = new Vector3(0.5f * i - 1.1f, 0, -0.75f - i % 2 * 0.18f);
                mesh.Lathe(at, [(0.03f, 0), (0.015f, 0.26f)], 0x5DA24F, 3);
                mesh.Bud(at + new Vector3(0.02f, 0.28f, -0.02f), 0.08f, Colour.White);
            }
        }),
        SnowyLamp = new(mesh =>
        {
            mesh.Ball(Vector3.Zero, 0.42f, Snow, 0.4f, 10);
            mesh.Lathe(Vector3.Zero, [(0.16f, 0), (0.065f, 0.15f), (0.065f, 2), (0, 2)], Palette.Iron, 8);
            Wreath(mesh, new(0, 1.5f, -0.07f), 0.2f);
            mesh.Box(new(0, 1.95f, 0), new(0.42f, 0.07f, 0.42f), Palette.Iron, 0.02f);
            mesh.Box(new(0, 2.02f, 0), new(0.36f, 0.46f, 0.36f), Palette.LampGlass, 0.05f);
            mesh.Lathe(new(0, 2.46f, 0), [(0.36f, 0), (0, 0.22f)], Palette.Iron, 4, smooth: false);
            mesh.Ball(new(0, 2.56f, 0), 0.33f, Snow, 0.55f, 10);
        }),
        SnowyFence = new(mesh =>
        {
            foreach (float height in (float[])[0.22f, 0.54f])
            {
                mesh.Box(new(0, height, 0), new(3.9f, 0.13f, 0.1f), Palette.LightWood, 0.03f);
                mesh.Box(new(0, height + 0.12f, 0), new(3.9f, 0.09f, 0.15f), Snow, 0.04f);
            }
            foreach (float x in (float[])[0, 1.94f])
            {
                mesh.Box(new(x, -0.05f, 0), new(0.22f, 0.86f, 0.22f), Palette.Wood, 0.04f);
                mesh.Ball(new(x, 0.84f, 0), 0.19f, Snow, 0.7f, 9);
            }
        }),
        SnowyGate = new(mesh =>
        {
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Ball(new(0, 0, side * 2.6f), 0.95f, Snow, 0.4f, 12);
                mesh.Box(new(0, 0, side * 2.6f), new(0.46f, 3.7f, 0.46f), Palette.Wood, 0.06f);
                mesh.Box(new(0, 2.75f, side * 2.05f), new(0.2f, 0.2f, 1.2f), Palette.LightWood, 0.04f);
                Hang(mesh, new(0, 2.72f, side * 1.6f));
                mesh.Ball(new(0, 3.74f, side * 2.6f), 0.36f, Snow, 0.6f, 10);
            }
            mesh.Box(new(0, 3.36f, 0), new(0.36f, 0.34f, 6.2f), Palette.Wood, 0.06f);
            mesh.Box(new(0, 3.66f, 0), new(0.52f, 0.2f, 6.3f), Snow, 0.09f);
            for (int i = 0; i <= 18; i++) // a garland of fir
            {
                var at = new Vector3(0.2f, 3.3f - 0.4f * MathF.Abs(MathF.Sin(i * MathF.PI / 6)), i * 0.28f - 2.52f);
                mesh.Ball(at, 0.17f, FirGreen, 1, 7);
                if (i % 3 == 0) mesh.Ball(at + new Vector3(0.12f, -0.08f, 0), 0.11f, i % 2 == 0 ? Berry : Palette.Gold, 1, 8);
            }
            mesh.Box(new(0, 3.8f, 0), new(0.14f, 1, 0.16f), Palette.Gold, 0.03f);
            mesh.Box(new(0, 4.36f, 0), new(0.14f, 0.16f, 0.6f), Palette.Gold, 0.03f);
        }),
        SnowySignpost = new(mesh =>
        {
            mesh.Ball(Vector3.Zero, 0.45f, Snow, 0.4f, 10);
            mesh.Box(Vector3.Zero, new(0.2f, 1.85f, 0.2f), Palette.Wood, 0.04f);
            mesh.Ball(new(0, 1.88f, 0), 0.19f, Snow, 0.6f, 8);
        }),
        SnowNun = new(mesh => mesh.Put(Vector3.Zero, () => SnowSister(mesh), size: new(1.2f))),
        // With a candle.
        SnowyGrave = new(mesh =>
        {
            mesh.Ball(new(0, -0.02f, 0.5f), 0.5f, Snow, 0.3f, 10);
            mesh.Box(Vector3.Zero, new(0.72f, 0.62f, 0.2f), 0x9AA4B8, 0.04f);
            mesh.Ball(new(0, 0.62f, 0), 0.35f, 0x9AA4B8, 0.8f, 12);
            mesh.Box(new(0, 0.36f, 0.1f), new(0.07f, 0.36f, 0.05f), 0x76809A, 0.01f);
            mesh.Box(new(0, 0.54f, 0.1f), new(0.24f, 0.07f, 0.05f), 0x76809A, 0.01f);
            mesh.Ball(new(0, 0.78f, 0), 0.33f, Snow, 0.55f, 10);
            mesh.Lathe(new(0.26f, 0.06f, 0.5f), [(0.07f, 0), (0.07f, 0.16f), (0, 0.16f)], Berry, 8);
            mesh.Ball(new(0.26f, 0.3f, 0.5f), 0.065f, Palette.Flame, 1.5f, 8);
        }),
        Chimney = new(mesh =>
        {
            mesh.Box(Vector3.Zero, new(0.95f, 3.5f, 0.8f), 0xA9604C, 0.05f);
            for (int i = 0; i < 14; i++) mesh.Box(new(i % 2 * 0.36f - 0.2f, 0.3f + i * 0.22f, -0.4f), new(0.3f, 0.14f, 0.04f), 0xBF7359, 0.02f);
            mesh.Box(new(0, 3.4f, 0), new(1.15f, 0.2f, 1), 0x8C4B3C, 0.04f);
            mesh.Box(new(0, 3.57f, 0), new(1.18f, 0.16f, 1.04f), Snow, 0.07f);
            mesh.Lathe(new(0, 3.62f, 0), [(0.24f, 0), (0.24f, 0.36f), (0.18f, 0.36f), (0.18f, 0.2f)], 0x6E4438, 10);
        });

    /// <summary>A snowman who looks like one of the nuns.</summary>
    public static void SnowSister(MeshBuilder mesh)
    {
        mesh.Ball(new(0, 0.5f, 0), 0.68f, Snow, 0.88f, 18);
        mesh.Ball(new(0, 1.2f, 0), 0.48f, Snow, 0.9f, 16);
        mesh.Ball(new(0, 1.76f, 0.02f), 0.36f, Snow, 0.95f, 16);
        mesh.Lathe(new(0, 1.5f, -0.08f), [(0.36f, -0.14f), (0.44f, 0.08f), (0.45f, 0.28f), (0.35f, 0.5f), (0.17f, 0.61f), (0, 0.63f)], Palette.Navy, 18,
            share: 0.999f);
        mesh.Put(new(0, 1.76f, 0.19f), () =>
            mesh.Lathe(Vector3.Zero, [(0.37f, 0), (0.385f, 0.04f), (0.365f, 0.09f), (0.28f, 0.11f), (0, 0.115f)], 0xFFFDF6, 22), pitch: 80);
        mesh.Ball(new(0, 1.75f, 0.1f), 0.36f, Snow, 0.94f, 16);
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Ball(new(side * 0.13f, 1.81f, 0.425f), 0.05f, 0x3A3440, 1, 8);
            mesh.Ball(new(side * 0.2f, 1.68f, 0.385f), 0.05f, 0xF2B3B0, 0.7f, 7);
        }
        mesh.Put(new(0, 1.74f, 0.44f), () => mesh.Lathe(Vector3.Zero, [(0.055f, 0), (0, 0.3f)], 0xF2822E, 8), pitch: 84);
        mesh.Lathe(new(0, 1.44f, 0.01f), [(0.34f, 0), (0.4f, 0.04f), (0.4f, 0.1f), (0.32f, 0.14f)], Berry, 18);
        mesh.Put(new(0.16f, 1.1f, 0.4f), () => mesh.Box(Vector3.Zero, new(0.17f, 0.42f, 0.06f), Berry, 0.02f), pitch: 8, roll: 6);
        for (int i = 0; i < 3; i++) mesh.Box(new(0.14f + 0.05f * i, 1.06f, 0.42f), new(0.03f, 0.07f, 0.05f), Palette.Gold, 0.008f);
        mesh.Put(new(0, 0.62f, 0.66f), () => // a cross
        {
            mesh.Box(new(0, -0.16f, 0), new(0.05f, 0.36f, 0.04f), Palette.Gold, 0.015f);
            mesh.Box(new(0, 0.03f, 0), new(0.24f, 0.05f, 0.04f), Palette.Gold, 0.015f);
        }, pitch: -8);
        mesh.Put(new(0.44f, 1.24f, 0.04f), () => mesh.Box(Vector3.Zero, new(0.06f, 0.62f, 0.06f), Palette.Wood, 0.02f), roll: -108);
        mesh.Put(new(1, 0.62f, 0.12f), () => // a broom
        {
            mesh.Box(Vector3.Zero, new(0.05f, 1.1f, 0.05f), Palette.LightWood, 0.015f);
            mesh.Lathe(new(0, 0.95f, 0), [(0.04f, 0), (0.17f, 0.42f), (0, 0.44f)], 0xE9C25A, 8);
            mesh.Lathe(new(0, 1, 0), [(0.07f, 0), (0.085f, 0.06f)], Berry, 8);
        }, roll: 4);
    }

    private static Shape Fir(int kind, bool isNear) => new(mesh =>
    {
        int layers = 3 + kind / 2, loads = 9;
        mesh.Lathe(new(0, -0.1f, 0), [(0.85f, 0), (0.6f, 0.15f), (0, 0.22f)], SnowShade, 9);
        mesh.Lathe(Vector3.Zero, [(0.22f, 0), (0.14f, 1)], Palette.Wood, 7);
        for (int i = 0; i < layers; i++)
        {
            float wide = 1.12f - i * 0.72f / layers, foot = 0.62f + 0.56f * i;
            mesh.Lathe(new(0, foot, 0), [(0, 0), (wide, 0.05f), (0.5f * wide, 0.62f)], i % 2 == 0 ? FirGreen : FirGreen.Lighter(1.12f), 9, smooth: false);
            mesh.Lathe(new(0, foot, 0), [(0.72f * wide, 0.24f), (0.86f * wide, 0.28f), (0.54f * wide, 0.7f), (0, 1.17f)], Snow, isNear ? 14 : 9);
            for (int load = 0; load < loads && isNear; load++) // it hangs over in lobes
            {
                float angle = (load + 0.5f * i) * MathF.Tau / loads, size = (0.25f + 0.05f * (load * 2 % 3)) * wide;
                mesh.Lathe(OnRing(angle, 0.7f * wide, foot + 0.2f),
                    [(0, 0), (0.85f * size, 0.04f), (size, 0.3f * size), (0.6f * size, 0.75f * size), (0, 0.95f * size)], Snow, 9);
            }
        }
    });

    private static void Wreath(MeshBuilder mesh, Vector3 middle, float radius)
    {
        for (int i = 0; i < 10; i++)
        {
            float angle = i * MathF.Tau / 10;
            mesh.Ball(middle + new Vector3(radius * MathF.Cos(angle), radius * MathF.Sin(angle), 0), 0.075f, FirGreen, 1, 6);
        }
        foreach (int side in (int[])[-1, 1]) mesh.Ball(middle + new Vector3(side * 0.08f, -radius, -0.07f), 0.075f, Berry, 0.8f, 6);
    }

    /// <summary>A lantern below <paramref name="hook"/>.</summary>
    private static void Hang(MeshBuilder mesh, Vector3 hook)
    {
        mesh.Box(hook - new Vector3(0, 0.2f, 0), new(0.04f, 0.2f, 0.04f), Palette.Iron, 0.01f);
        mesh.Lathe(hook - new Vector3(0, 0.3f, 0), [(0.27f, 0), (0, 0.14f)], Palette.Iron, 8);
        mesh.Lathe(hook - new Vector3(0, 0.66f, 0), [(0.13f, 0), (0.2f, 0.16f), (0.17f, 0.37f)], Palette.LampGlass, 10);
        mesh.Lathe(hook - new Vector3(0, 0.72f, 0), [(0, 0), (0.16f, 0.02f), (0.14f, 0.08f)], Palette.Iron, 8);
    }
}
