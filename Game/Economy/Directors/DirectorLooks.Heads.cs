namespace Game;

// Hats, what lives on them, and what is worn before the eyes. Drawn from the neck, as all heads are.
public static partial class DirectorLooks
{
    private static readonly Colour Straw = 0xF0C65E, Feathers = 0xFFFDF6, Comb = 0xE2483C;

    private static readonly Shape
        Cornette = new(mesh =>
        {
            mesh.Ball(new(0, 0.5f, -0.02f), 0.27f, Colour.White, 0.7f);
            foreach (int side in (int[])[-1, 1])
                foreach (var (x, y, wide, deep, lift) in ((float, float, float, float, float)[])
                    [(0.2f, 0.6f, 0.38f, 0.62f, 10), (0.47f, 0.71f, 0.3f, 0.54f, 36), (0.65f, 0.91f, 0.28f, 0.42f, 62), (0.72f, 1.1f, 0.18f, 0.28f, 80)])
                    mesh.Put(new(side * x, y, -0.02f), () => mesh.Box(Vector3.Zero, new(wide, 0.08f, deep), Colour.White, 0.035f), roll: side * lift);
        }),
        Dove = new(mesh =>
        {
            mesh.Ball(new(0, 0.1f, 0), 0.12f, 0xF7E6EC, 0.85f, 9);
            mesh.Ball(new(0, 0.22f, 0.08f), 0.075f, 0xF7E6EC, 1, 9);
            mesh.Box(new(0, 0.2f, 0.16f), new(0.03f, 0.03f, 0.06f), Palette.Gold, 0.01f);
            mesh.Box(new(0, 0.1f, -0.16f), new(0.1f, 0.03f, 0.16f), 0xE2C6D2, 0.01f);
            foreach (int side in (int[])[-1, 1]) mesh.Ball(new(side * 0.05f, 0.235f, 0.13f), 0.017f, Palette.Ink, 1, 5);
        }),
        Owl = new(mesh => mesh.Put(Vector3.Zero, () => Furniture.Owl(mesh, level: 3), size: new(0.46f))),
        Hen = new(mesh =>
        {
            mesh.Lathe(new(0, -0.03f, 0), [(0.27f, 0), (0.33f, 0.05f), (0.27f, 0.11f), (0.18f, 0.06f)], 0xC98B3A, 12, smooth: false); // her nest
            mesh.Ball(new(0, 0.19f, -0.02f), 0.22f, Feathers, 0.85f, 12);
            mesh.Ball(new(0, 0.4f, 0.15f), 0.125f, Feathers, 1.1f, 10);
            mesh.Put(new(0, 0.26f, -0.22f), () => mesh.Lathe(Vector3.Zero, [(0.1f, 0), (0.07f, 0.16f), (0, 0.22f)], Feathers, 7), pitch: -34);
            mesh.Box(new(0, 0.37f, 0.28f), new(0.05f, 0.045f, 0.08f), Palette.Gold, 0.015f);
            mesh.Ball(new(0, 0.31f, 0.26f), 0.035f, Comb, 1.3f, 6);
            for (int i = 0; i < 3; i++) mesh.Ball(new(0, 0.54f - 0.01f * i, 0.2f - 0.07f * i), 0.05f, Comb, 1.1f, 7);
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Ball(new(side * 0.095f, 0.43f, 0.22f), 0.024f, Palette.Ink, 1.2f, 6);
                mesh.Ball(new(side * 0.19f, 0.2f, -0.04f), 0.11f, Feathers.Lighter(0.94f), 0.8f, 8);
            }
        }),
        Propeller = new(mesh =>
        {
            mesh.Ball(Vector3.Zero, 0.05f, Palette.Gold, 1, 8);
            foreach (int side in (int[])[-1, 1])
                mesh.Put(new(side * 0.19f, 0, 0), () => mesh.Ball(Vector3.Zero, 0.17f, side > 0 ? Comb : 0x3B8FD0, 0.3f, 9), pitch: side * 34,
                    size: new(1, 1, 0.55f));
        });

    private static Shape Rat => Furniture.Stowaway;

    private static void BellCap(MeshBuilder mesh, Colour hair) => mesh.Put(new(0, 0.02f, -0.03f), () =>
    {
        mesh.Lathe(new(0, 0.42f, 0), [(0.36f, 0), (0.41f, 0.03f), (0.41f, 0.08f), (0.34f, 0.1f)], 0x2C5B4E, 20);
        mesh.Lathe(new(0, 0.51f, 0), [(0.37f, 0), (0.36f, 0.08f), (0.3f, 0.2f), (0.18f, 0.29f), (0, 0.32f)], 0xFFC93C, 20);
        mesh.Lathe(new(0, 0.8f, 0), [(0.05f, 0), (0.05f, 0.07f), (0.1f, 0.09f), (0.1f, 0.13f), (0, 0.16f)], 0xFFE9A8, 12);
    }, pitch: -10);

    private static void Toque(MeshBuilder mesh, Colour hair)
    {
        mesh.Lathe(new(0, 0.46f, -0.04f), [(0.31f, 0), (0.31f, 0.2f), (0.27f, 0.5f)], Colour.White, 18);
        mesh.Lathe(new(0, 0.47f, -0.04f), [(0.325f, 0), (0.325f, 0.09f)], Palette.Red, 18);
        for (int i = 0; i < 8; i++)
            mesh.Put(new(0, 0.98f, -0.04f), () => mesh.Ball(new(0, 0, 0.25f), 0.17f, Colour.White.Lighter(i % 2 == 0 ? 1 : 0.95f), 0.9f, 9), yaw: 45 * i);
    }

    private static void Spangle(MeshBuilder mesh, Colour hair) =>
        mesh.Put(new(0.22f, 0.56f, 0.2f), () => mesh.Star(Vector3.Zero, 0.15f, 0xFFC93C), yaw: 30, pitch: -20);

    /// <summary>A mask with closed eyes painted on it.</summary>
    private static void SleepMask(MeshBuilder mesh, Colour hair)
    {
        mesh.Lathe(new(0, 0.19f, 0.005f), [(0.325f, 0), (0.35f, 0.03f), (0.35f, 0.15f), (0.325f, 0.18f)], 0x35406B, 18);
        foreach (int side in (int[])[-1, 1])
            for (int i = -2; i <= 2; i++)
                mesh.Put(Vector3.Zero, () => mesh.Ball(new(0, 0.262f + 0.012f * i * i, 0.35f), 0.018f, Palette.Cloth, 1, 5), yaw: side * 22 + 5 * i);
    }

    /// <summary>A cap that goes over the shoulder down to the sheep, which leads him by it.</summary>
    private static void EndlessCap(MeshBuilder mesh, Colour hair)
    {
        mesh.Lathe(new(0, 0.42f, -0.03f), [(0.345f, 0), (0.39f, 0.04f), (0.39f, 0.1f), (0.34f, 0.14f)], Colour.White, 18);
        mesh.Lathe(new(0, 0.54f, -0.03f), [(0.345f, 0), (0.3f, 0.12f), (0.22f, 0.24f), (0, 0.3f)], 0x4F78B8, 16);
        const int Beads = 24;
        for (int i = 0; i <= Beads; i++)
        {
            float t = i / (float)Beads;
            var at = Bend(new(0.02f, 0.74f, -0.03f), new(0.34f, 1.32f, -0.02f), new(1.02f, 1.02f, 0.05f), new(0.8f, -0.3f, 0.42f), t);
            mesh.Ball(at, 0.2f - 0.13f * t, i / 3 % 2 == 0 ? 0x4F78B8 : 0xF4F7FB, 1, 9);
        }
        mesh.Ball(new(0.8f, -0.4f, 0.44f), 0.11f, 0xFFD65C, 1, 9);
    }

    private static Vector3 Bend(Vector3 a, Vector3 b, Vector3 c, Vector3 d, float t)
    {
        float s = 1 - t;
        return s * s * s * a + 3 * s * s * t * b + 3 * s * t * t * c + t * t * t * d;
    }

    private static void RoundGlasses(MeshBuilder mesh, Colour hair)
    {
        foreach (int side in (int[])[-1, 1])
            mesh.Put(new(side * 0.135f, 0.275f, 0.325f), () => mesh.Hoop(Vector3.Zero, 0.1f, 0.018f, 0x6E4423), pitch: 90, yaw: side * 16);
        mesh.Box(new(0, 0.275f, 0.345f), new(0.08f, 0.022f, 0.02f), 0x6E4423, 0.005f);
    }

    private static void GreatMirror(MeshBuilder mesh, Colour hair)
    {
        mesh.Lathe(new(0, 0.43f, -0.03f), [(0.335f, 0), (0.345f, 0.03f), (0.31f, 0.09f)], 0x5A5F6E, 18);
        mesh.Put(new(0.04f, 0.62f, 0.24f), () =>
        {
            mesh.Lathe(Vector3.Zero, [(0, 0), (0.25f, 0), (0.27f, 0.03f), (0.25f, 0.06f), (0.21f, 0.04f)], 0xB4BFCC, 20);
            mesh.Lathe(new(0, 0.035f, 0), [(0.22f, 0), (0, 0.02f)], 0xDDF3FB, 20);
            mesh.Lathe(new(0.05f, 0.05f, -0.05f), [(0.07f, 0), (0, 0.012f)], Colour.White, 10);
        }, pitch: 58, roll: 8);
    }

    private static void GreatCrown(MeshBuilder mesh, Colour hair) => mesh.Put(new(0.03f, 0.5f, -0.04f), () =>
    {
        mesh.Ball(new(0, 0.2f, 0), 0.33f, 0xC2334A, 0.8f, 14);
        mesh.Lathe(Vector3.Zero, [(0.36f, 0), (0.39f, 0.02f), (0.42f, 0.2f), (0.38f, 0.2f)], 0xFFC93C, 20);
        for (int i = 0; i < 8; i++)
            mesh.Put(Vector3.Zero, () =>
            {
                mesh.Put(new(0, 0.18f, 0.4f), () => mesh.Lathe(Vector3.Zero, [(0.14f, 0), (0, 0.26f)], 0xFFC93C, 4, smooth: false), size: new(1, 1, 0.35f),
                    pitch: 12);
                mesh.Ball(new(0, 0.46f, 0.455f), 0.05f, i % 2 == 0 ? 0x4CC3EE : 0xE2574C, 1, 8);
                mesh.Ball(new(0, 0.1f, 0.4f), 0.04f, i % 2 == 0 ? 0xE2574C : 0x4CC3EE, 1, 7);
            }, yaw: 45 * i);
    }, roll: -9, pitch: -8);

    private static void BookTower(MeshBuilder mesh, Colour hair)
    {
        (Colour Cover, float Yaw, float X, float Wide)[] books = [(0x3F7D6B, 12, 0, 0.56f), (0xC23B3B, -16, 0.04f, 0.5f), (0x44689E, 22, -0.03f, 0.46f)];
        for (int i = 0; i < books.Length; i++)
        {
            var (cover, yaw, x, wide) = books[i];
            mesh.Put(new(x, 0.6f + 0.135f * i, -0.03f), () =>
            {
                mesh.Box(Vector3.Zero, new(wide, 0.125f, 0.4f), cover, 0.025f);
                mesh.Box(new(0.02f, 0.025f, 0.02f), new(wide, 0.075f, 0.4f), Palette.Cream, 0.01f);
            }, yaw: yaw);
        }
    }

    private static void WheelHat(MeshBuilder mesh, Colour hair) => mesh.Put(new(0, 0.42f, -0.02f), () =>
    {
        mesh.Lathe(Vector3.Zero, [(0, -0.01f), (0.64f, -0.03f), (0.67f, 0), (0.64f, 0.03f), (0.32f, 0.07f)], Straw, 22);
        mesh.Lathe(new(0, 0.05f, 0), [(0.34f, 0), (0.33f, 0.1f)], Palette.Red, 18);
        mesh.Lathe(new(0, 0.14f, 0), [(0.325f, 0), (0.29f, 0.13f), (0, 0.17f)], Straw, 18);
    }, pitch: -22);

    private static void FoamBeard(MeshBuilder mesh, Colour hair)
    {
        foreach (var (x, y, z, size) in ((float, float, float, float)[])
            [(0, 0.06f, 0.24f, 0.15f), (0.13f, 0.1f, 0.24f, 0.11f), (-0.13f, 0.1f, 0.24f, 0.11f), (0.07f, 0.15f, 0.3f, 0.07f), (-0.07f, 0.15f, 0.3f, 0.07f),
                (0.02f, -0.05f, 0.24f, 0.1f)])
            mesh.Ball(new(x, y, z), size, 0xFFFBF0, 0.9f, 9);
    }

    private static void HopWreath(MeshBuilder mesh, Colour hair)
    {
        for (int i = 0; i < 14; i++)
            mesh.Put(new(0, 0.42f + 0.03f * (i % 2), -0.04f), () => mesh.Ball(new(0, 0, 0.33f), 0.085f, i % 2 == 0 ? 0x8DB255 : 0xB6D36F, 1.15f, 7),
                yaw: 360f / 14 * i);
    }

    private static void GreatHelm(MeshBuilder mesh, Colour hair)
    {
        mesh.Lathe(new(0, 0.34f, -0.04f), [(0.38f, 0), (0.4f, 0.04f), (0.37f, 0.2f), (0.26f, 0.34f), (0, 0.4f)], 0xC3CDD8, 18);
        mesh.Put(new(0, 0.47f, -0.02f), () => // the visor, up
        {
            mesh.Lathe(Vector3.Zero, [(0.4f, 0), (0.46f, 0.03f), (0.44f, 0.2f), (0.32f, 0.3f)], 0x9AA7B6, 12, share: 0.56f);
            foreach (int slit in (int[])[-2, -1, 1, 2]) mesh.Put(new(0, 0.09f, 0), () =>
                mesh.Box(new(0, 0, 0.445f), new(0.1f, 0.05f, 0.03f), Palette.Ink, 0.01f), yaw: slit * 19);
        }, pitch: -30);
        for (int i = 0; i < 9; i++)
        {
            float t = i / 8f;
            mesh.Ball(Bend(new(0, 0.74f, 0.06f), new(0, 1.25f, 0.1f), new(0, 1.2f, -0.5f), new(0, 0.5f, -0.62f), t), 0.11f + 0.05f * MathF.Sin(MathF.PI * t),
                i % 2 == 0 ? 0xE2483C : 0xC23B3B, 1, 9);
        }
    }

    private static void Beanie(MeshBuilder mesh, Colour hair)
    {
        Colour[] wedges = [0xFFC93C, 0xE2483C, 0x3B8FD0, 0x6FC24A];
        for (int i = 0; i < 8; i++)
            mesh.Put(new(0, 0.5f, -0.04f), () =>
                mesh.Lathe(Vector3.Zero, [(0.32f, 0), (0.3f, 0.1f), (0.2f, 0.2f), (0, 0.25f)], wedges[i % 4], 3, share: 0.126f), yaw: 45 * i);
        mesh.Lathe(new(0, 0.72f, -0.04f), [(0.02f, 0), (0.02f, 0.1f)], Palette.Gold, 6);
    }
}
