namespace Game;

// What one rides, swings and jumps on.
public static partial class Furniture
{
    public const float MastHeight = 3.5f, MastRadius = 1.3f;

    public static readonly Shape[]
        Masts = [.. Enumerable.Range(1, ParkLevels).Select(MastOf)],
        BouncyClouds = [.. Enumerable.Range(1, ParkLevels).Select(BouncyCloudOf)];

    public static readonly Shape
        // A cloud on two chains, drawn from where they hang.
        CloudSeat = new(mesh =>
        {
            foreach (int side in (int[])[-1, 1]) mesh.Box(new(0, -2.6f, side * 0.3f), new(0.03f, 2.6f, 0.03f), Palette.Gold, 0.005f);
            foreach (var (x, z, size) in ((float, float, float)[])[(0, 0, 0.34f), (0.24f, 0.12f, 0.24f), (-0.26f, 0.1f, 0.25f), (0.06f, -0.26f, 0.24f),
                (-0.1f, 0.28f, 0.22f)])
                mesh.Ball(new(x, -2.62f, z), size, Colour.White, 0.62f, 10);
        }),
        // Two sit side by side and look where the swan looks.
        SwanBoat = new(mesh =>
        {
            mesh.Put(new(0, 0.1f, 0),
                () => mesh.Lathe(Vector3.Zero, [(0, -0.3f), (0.5f, -0.16f), (0.72f, 0.14f), (0.74f, 0.32f), (0.62f, 0.32f), (0.56f, 0.12f), (0, 0.1f)],
                Colour.White, 20), size: new(1, 1, 1.35f));
            mesh.Put(new(0, 0.1f, 0), () => mesh.Lathe(Vector3.Zero, [(0.74f, 0.29f), (0.76f, 0.34f), (0.62f, 0.35f)], Palette.Gold, 20),
                size: new(1, 1, 1.35f));
            mesh.Box(new(0, 0.2f, -0.25f), new(1.1f, 0.2f, 0.5f), Palette.Coral, 0.07f);
            foreach (int side in (int[])[-1, 1])
                for (int i = 0; i < 4; i++)
                    mesh.Put(new(side * 0.76f, 0.34f + 0.04f * i, 0.3f - 0.16f * i),
                        () => mesh.Ball(new(0, 0, -0.3f), 0.34f - 0.03f * i, i % 2 == 0 ? Colour.White : 0xE4EEF7, 0.55f, 9), pitch: 24 + 6 * i,
                        size: new(0.4f, 1, 1.25f));
            for (int i = 0; i < 9; i++) // the neck
            {
                float t = i / 8f;
                mesh.Ball(new(0, 0.42f + 1.02f * t, 0.92f + 0.2f * MathF.Sin(t * MathF.PI * 1.5f)), 0.2f - 0.05f * t, Colour.White, 1, 10);
            }
            mesh.Ball(new(0, 1.56f, 0.84f), 0.22f, Colour.White, 0.95f, 12);
            mesh.Put(new(0, 1.52f, 1), () => mesh.Lathe(Vector3.Zero, [(0.09f, 0), (0.07f, 0.14f), (0, 0.24f)], 0xF58A3C, 9), pitch: 98);
            foreach (int side in (int[])[-1, 1]) mesh.Ball(new(side * 0.15f, 1.62f, 0.98f), 0.04f, Palette.Ink, 1.2f, 7);
            mesh.Lathe(new(0, 1.72f, 0.8f), [(0.11f, 0), (0.15f, 0.13f), (0.11f, 0.1f)], Palette.Gold, 8);
            for (int i = 0; i < 3; i++)
                mesh.Put(new(0, 0.36f, -0.92f), () => mesh.Ball(new(0, 0.24f, 0), 0.12f, Colour.White, 2, 8), roll: 30 * i - 30, pitch: -20);
        }),
        SeesawPlank = new(mesh =>
        {
            mesh.Box(new(0, 0, 0), new(3.3f, 0.09f, 0.44f), Palette.Coral, 0.03f);
            for (int i = -2; i <= 2; i++) mesh.Box(new(0.5f * i, 0, 0), new(0.22f, 0.1f, 0.45f), Palette.Cloth, 0.02f);
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Box(new(side * 0.98f, 0.08f, 0), new(0.06f, 0.4f, 0.06f), Palette.Gold, 0.01f);
                mesh.Box(new(side * 0.98f, 0.44f, 0), new(0.07f, 0.07f, 0.5f), Palette.Gold, 0.02f);
                mesh.Lathe(new(side * 1.36f, 0.08f, 0), [(0.24f, 0), (0.24f, 0.05f), (0, 0.08f)], Palette.Mint, 12);
            }
        }),
        // A swing hangs in it.
        RoseArch = new(mesh =>
        {
            foreach (int side in (int[])[-1, 1]) mesh.Lathe(new(side * 0.7f, 0, 0), [(0.13f, 0), (0.06f, 0.08f), (0.05f, 1.7f), (0, 1.7f)], Palette.Gold, 9);
            for (int i = 0; i <= 16; i++)
            {
                float angle = MathF.PI * i / 16;
                var at = new Vector3(0.7f * MathF.Cos(angle), 1.62f + 0.6f * MathF.Sin(angle), 0);
                mesh.Ball(at, 0.11f, 0x5FAE5A, 1, 8);
                mesh.Ball(at + new Vector3(0, 0.03f, i % 2 == 0 ? 0.09f : -0.09f), 0.08f, i % 3 == 0 ? Colour.White : Palette.Coral, 1, 8);
            }
        }),
        // Drawn from where it hangs.
        RoseSwing = new(mesh =>
        {
            foreach (int side in (int[])[-1, 1]) mesh.Box(new(side * 0.36f, -1.75f, 0), new(0.03f, 1.75f, 0.03f), Palette.Gold, 0.005f);
            mesh.Box(new(0, -1.78f, 0), new(0.84f, 0.08f, 0.46f), Palette.Velvet, 0.03f);
            mesh.Box(new(0, -1.8f, 0), new(0.9f, 0.04f, 0.52f), Palette.Gold, 0.01f);
        }),
        SeesawFoot = new(mesh => mesh.Put(new(0, 0.24f, 0), () =>
        {
            mesh.Lathe(Vector3.Zero, [(0.26f, -0.34f), (0.28f, 0), (0.26f, 0.34f), (0, 0.34f)], Palette.Wood, 14);
            mesh.Lathe(Vector3.Zero, [(0, -0.34f), (0.26f, -0.34f)], Palette.LightWood, 14);
        }, pitch: 90));

    /// <summary>What the cloud seats hang on: a pole at first, a whole circus tent in the end.</summary>
    private static Shape MastOf(int level) => new(mesh =>
    {
        const float Radius = MastRadius;
        mesh.Lathe(Vector3.Zero, [(0.62f, 0), (0.62f, 0.14f), (0.5f, 0.2f), (0.2f, 0.3f), (0.15f, MastHeight), (0, MastHeight)],
            level >= 2 ? Colour.White : Palette.LightWood, 16);
        for (int i = 0; i < (level >= 3 ? 10 : 0); i++)
            mesh.Ball(new(0.17f * MathF.Cos(i * 1.1f), 0.5f + 0.28f * i, 0.17f * MathF.Sin(i * 1.1f)), 0.06f, Palette.LampGlass, 1, 6);
        if (level < 3)
        {
            for (int i = 0; i < 3; i++)
                mesh.Put(new(0, MastHeight - 0.12f, 0), () => mesh.Box(Vector3.Zero, new(2 * Radius + 0.2f, 0.09f, 0.1f), Palette.Coral, 0.02f), yaw: 60 * i);
            mesh.Star(new(0, MastHeight + 0.4f, 0), 0.34f, Palette.Gold);
            return;
        }
        Canopy(mesh, new(0, MastHeight - 0.1f, 0), Radius + 0.22f, 0.7f + 0.1f * level, Palette.Coral);
        for (int i = 0; i < 4 * level; i++)
            mesh.Put(new(0, MastHeight - 0.2f, 0),
                () => mesh.Ball(new(0, 0, Radius + 0.22f), 0.085f, i % 2 == 0 ? Palette.LampGlass : Palette.Spotlight, 1, 7), yaw: 360f * i / (4 * level));
        float top = MastHeight + 0.6f + 0.1f * level;
        if (level >= 4)
        {
            mesh.Lathe(new(0, top - 0.2f, 0), [(0.46f, 0), (0.46f, 0.34f), (0.5f, 0.36f)], Colour.White, 14);
            Canopy(mesh, new(0, top + 0.14f, 0), 0.72f, 0.62f, Palette.Mint);
            top += 0.7f;
        }
        mesh.Star(new(0, top + 0.38f, 0), 0.3f + 0.06f * level, Palette.LampGlass);
    });

    /// <summary>A cloud that throws up whoever lies down on it.</summary>
    private static Shape BouncyCloudOf(int level) => new(mesh =>
    {
        if (level == 1)
        {
            mesh.Lathe(Vector3.Zero, [(1.16f, 0), (1.16f, 0.16f), (1.02f, 0.2f), (1, 0.14f)], Palette.Wood, 18);
            mesh.Lathe(new(0, 0.12f, 0), [(1.04f, 0), (0, 0.02f)], Palette.Sand, 18);
            mesh.Lathe(new(0.4f, 0.14f, 0.3f), [(0.26f, 0), (0.2f, 0.24f), (0, 0.24f)], 0xE6CF9A, 10);
            mesh.Lathe(new(-0.4f, 0.14f, -0.2f), [(0.13f, 0), (0.16f, 0.22f), (0.14f, 0.22f)], Palette.Coral, 10);
            return;
        }
        mesh.Lathe(Vector3.Zero, [(1.24f, 0), (1.24f, 0.1f), (1, 0.14f), (0, 0.14f)], level >= 4 ? Palette.Gold : Palette.Mint, 22);
        for (int i = 0; i < 11; i++)
            mesh.Put(Vector3.Zero,
                () => mesh.Ball(new(0, 0.3f, 0.86f), 0.36f + 0.05f * (i % 2), i % 3 == 0 && level >= 4 ? 0xFBE3EA : Colour.White, 0.7f, 10), yaw: 33 * i);
        mesh.Ball(new(0, 0.28f, 0), 0.9f, Colour.White, 0.3f, 16);
        for (int i = 0; i < 4 * level; i++)
            mesh.Put(Vector3.Zero, () => mesh.Ball(new(0, 0.1f, 1.26f), 0.06f, Palette.LampGlass, 1, 6), yaw: 90f * i / level);
    });
}
