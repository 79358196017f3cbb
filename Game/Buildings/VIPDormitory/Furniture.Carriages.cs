namespace Game;

// Carriages like open shells, and the clouds on which they are moored.
public static partial class Furniture
{
    public static readonly (Colour Cloth, Colour Shell)[] CarriageColours =
        [(0xE8709A, 0xF9D3DE), (0x3FA0C8, 0xD3ECF7), (0x8E6BC8, 0xE3D8F5), (0xF0A03C, 0xFCE6BE)];

    public static readonly Shape[] Carriages = [.. CarriageColours.Select(colour => CarriageOf(colour.Cloth, colour.Shell))];

    /// <summary>Of radius 1, for the axle along X.</summary>
    public static readonly Shape CarriageWheel = new(mesh => mesh.Put(Vector3.Zero, () =>
    {
        mesh.Lathe(Vector3.Zero, [(0.8f, -0.1f), (1, -0.12f), (1, 0.12f), (0.8f, 0.1f), (0.8f, -0.1f)], Palette.Gold, 20);
        mesh.Lathe(Vector3.Zero, [(0.2f, -0.16f), (0.2f, 0.16f), (0, 0.2f)], Palette.Red, 10);
        mesh.Lathe(Vector3.Zero, [(0, -0.2f), (0.2f, -0.16f)], Palette.Red, 10);
        for (int i = 0; i < 4; i++) mesh.Put(Vector3.Zero, () => mesh.Box(new(0, -0.05f, 0), new(1.7f, 0.1f, 0.11f), 0xFFF1CE, 0.03f), yaw: 45 * i);
    }, roll: 90));

    /// <summary>What a carriage has on either side where there is snow.</summary>
    public static readonly Shape SleighRunner = new(mesh =>
    {
        mesh.Box(new(0, 0.02f, 0.02f), new(0.1f, 0.07f, 2.5f), Palette.Gold, 0.02f);
        for (int i = 0; i < 9; i++) // it curls up ahead
        {
            float round = i * 0.42f;
            mesh.Ball(new(0, 0.055f + 0.26f * (1 - MathF.Cos(round)), 1.27f + 0.26f * MathF.Sin(round)), 0.062f, Palette.Gold, 1, 7);
        }
        foreach (var (z, height) in ((float, float)[])[(-0.62f, 0.5f), (0.72f, 0.36f)])
            mesh.Box(new(0, 0.05f, z), new(0.07f, height, 0.12f), Palette.Red, 0.02f);
    });

    /// <summary>A cloud in the sky beyond the edge of the ground; the carriage stands on it and looks away.</summary>
    public static readonly Shape CloudBerth = new(mesh =>
    {
        for (int i = 0; i < 12; i++)
        {
            float angle = i * MathF.Tau / 12;
            mesh.Ball(new(1.25f * MathF.Sin(angle), -0.5f - i * 5 % 3 * 0.05f, 1.9f * MathF.Cos(angle) + 0.7f), 0.66f + i * 7 % 3 * 0.09f,
                Colour.White, 0.72f, 12);
        }
        mesh.Put(new(0, -0.3f, 0.7f), () => mesh.Ball(Vector3.Zero, 1.5f, Colour.White, 0.2f, 18), size: new(1, 1, 1.5f));
        mesh.Lathe(new(1.35f, -0.1f, -0.75f), [(0.16f, 0), (0.09f, 0.08f), (0.08f, 0.6f), (0.15f, 0.68f), (0, 0.74f)], Palette.Gold, 10);
        mesh.Ball(new(1.35f, 0.74f, -0.75f), 0.14f, Palette.LampGlass, 1, 10);
    });

    private static Shape CarriageOf(Colour cloth, Colour shell) => new(mesh =>
    {
        mesh.Put(Vector3.Zero, () =>
        {
            mesh.Lathe(Vector3.Zero, [(0, 0.36f), (0.4f, 0.38f), (0.72f, 0.56f), (0.84f, 0.86f), (0.88f, 0.98f), (0.78f, 0.98f), (0.74f, 0.72f)], shell, 22);
            mesh.Lathe(Vector3.Zero, [(0.76f, 0.7f), (0, 0.7f)], cloth.Lighter(0.8f), 22);
            mesh.Lathe(Vector3.Zero, [(0.86f, 0.95f), (0.92f, 0.98f), (0.9f, 1.04f), (0.78f, 1.04f), (0.77f, 0.98f)], Palette.Gold, 22);
            for (int i = 0; i < 12; i++) // ribs
                mesh.Put(Vector3.Zero, () => mesh.Put(new(0, 0.74f, 0.8f), () => mesh.Ball(Vector3.Zero, 0.1f, shell.Lighter(0.93f), 2.1f, 7), pitch: 20),
                    yaw: 30 * i);
        }, size: new(0.86f, 1, 1.12f));
        mesh.Box(new(0, 0.64f, -0.36f), new(1.24f, 0.2f, 0.66f), cloth, 0.08f);
        for (int i = -2; i <= 2; i++) // a fan behind the seats
            mesh.Put(new(0.06f * i, 0.9f, -0.86f), () =>
            {
                mesh.Put(new(0, 0.3f, 0), () => mesh.Ball(Vector3.Zero, 0.5f, i % 2 == 0 ? shell : cloth, 1, 12), size: new(0.36f, 1, 0.22f));
                mesh.Ball(new(0, 0.82f, 0), 0.07f, Palette.Gold, 1, 8);
            }, roll: -21 * i, pitch: -12);
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Put(new(side * 0.4f, 0.62f, 1.55f), () => mesh.Box(new(0, -0.03f, 0), new(0.07f, 0.07f, 1.5f), Palette.Gold, 0.02f), pitch: -4);
            mesh.Box(new(side * 0.7f, 0.98f, 0.62f), new(0.06f, 0.24f, 0.06f), Palette.Gold, 0.01f);
            mesh.Box(new(side * 0.7f, 1.2f, 0.62f), new(0.18f, 0.22f, 0.18f), Palette.LampGlass, 0.04f);
            mesh.Lathe(new(side * 0.7f, 1.42f, 0.62f), [(0.14f, 0), (0, 0.11f)], Palette.Gold, 8);
        }
        foreach (float z in (float[])[-0.62f, 0.72f]) mesh.Box(new(0, z < 0 ? 0.5f : 0.36f, z), new(1.5f, 0.08f, 0.08f), Palette.Gold, 0.02f);
    });
}
