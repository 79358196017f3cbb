namespace Game;

// Beds, each room with blankets of its own colour. A sleeper's feet are ahead.
public static partial class Furniture
{
    private const float Mattress = 0.4f;

    private static readonly Colour[] BlanketColours = [0x7FA3D6, 0xE3A0AE, 0x8FBF9C, 0xE8C46A, 0xA994CF, 0xE59A6B];

    /// <summary>By level, then by room.</summary>
    public static readonly Shape[][] Beds =
        [.. Enumerable.Range(1, DormitoryLevels).Select(level => BlanketColours.Select(blanket => Bed(level, blanket)).ToArray())];

    /// <summary>The blanket over somebody, by room.</summary>
    public static readonly Shape[] Covers = [.. BlanketColours.Select(Cover)];

    /// <summary>What keeps the light of the lamps out of her eyes.</summary>
    public static readonly Shape SleepMask = new(mesh => mesh.Put(new(0, 0.75f, 0.75f), () =>
        mesh.Lathe(new(0, 1.13f, 0.11f), [(0.33f, 0), (0.375f, 0.03f), (0.375f, 0.15f), (0.33f, 0.18f)], Palette.Dusk, 10, share: 0.4f), pitch: -90));

    private static Shape Cover(Colour blanket) => new(mesh =>
    {
        // It lies over the sleeper like half a barrel.
        mesh.Placement = Matrix4x4.CreateRotationX(MathF.PI / 2) * Matrix4x4.CreateScale(1, 1.42f, 1) * Matrix4x4.CreateTranslation(0, Mattress, -0.34f);
        mesh.Lathe(Vector3.Zero, [(0, 0), (0.5f, 0), (0.55f, 0.04f), (0.55f, 0.2f), (0.52f, 0.23f)], Palette.Pillow, 20);
        mesh.Lathe(new(0, 0.2f, 0), [(0.535f, 0), (0.53f, 0.75f), (0.5f, 1.02f), (0.4f, 1.16f), (0.2f, 1.2f), (0, 1.2f)], blanket, 20);
    });

    private static Shape Bed(int level, Colour blanket) => new(mesh =>
    {
        var frame = level switch { 1 => Palette.Wood, 2 => Palette.LightWood, _ => Palette.Pillow };
        var knob = level >= 4 ? Palette.Gold : frame;
        float head = 0.8f + 0.08f * level;
        mesh.Box(new(0, 0.12f, 0), new(1.1f, 0.2f, 2.1f), frame, 0.04f);
        mesh.Box(new(0, 0.28f, 0), new(1, 0.14f, 2), Palette.Pillow, 0.05f);
        mesh.Box(new(0, Mattress, -0.74f), new(0.72f, 0.1f, 0.42f), Colour.White, 0.05f);
        mesh.Box(new(0, 0.3f, 0.34f), new(1.06f, 0.15f, 1.36f), blanket, 0.06f);
        mesh.Box(new(0, 0.31f, -0.3f), new(1.07f, 0.16f, 0.16f), Palette.Pillow, 0.04f);
        mesh.Box(new(0, 0, -1.06f), new(1.14f, head, 0.1f), frame, 0.05f);
        mesh.Box(new(0, 0, 1.06f), new(1.14f, 0.5f, 0.08f), frame, 0.04f);
        if (level >= 2) mesh.Ball(new(0, head, -1.06f), 0.3f, frame, 0.6f, 12);
        if (level >= 3)
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Box(new(side * 0.56f, 0, -1.06f), new(0.13f, head + 0.08f, 0.13f), frame, 0.03f);
                mesh.Ball(new(side * 0.56f, head + 0.14f, -1.06f), 0.09f, knob, 1, 8);
                mesh.Ball(new(side * 0.56f, 0.55f, 1.06f), 0.08f, knob, 1, 8);
            }
        if (level < 5) return;
        foreach (int side in (int[])[-1, 1])
            for (int i = 0; i < 3; i++) mesh.Ball(new(side * (0.2f + 0.2f * i), head + 0.2f - 0.07f * i, -1.08f), 0.19f - 0.03f * i, Colour.White, 0.9f, 10);
        mesh.Ball(new(0, head + 0.1f, -0.98f), 0.1f, Palette.Gold, 1, 8);
    });
}
