namespace Game;

// The decoration before the arsenal.
public static partial class Furniture
{
    private const float BannerDistance = 0.62f;

    private static readonly Colour[] BannerCloths = [Palette.Ember, Palette.Teal, Palette.Plum, Palette.Red, Palette.Ember];

    /// <summary>Every step adds something: standards, a drum, a cannon, shields, and in the end a sleeping dragon.</summary>
    public static readonly Shape[] WarBanners = [.. Enumerable.Range(1, 10).Select(WarBanner)];

    private static Shape WarBanner(int step) => new(mesh =>
    {
        int banners = step switch { <= 3 => step, <= 5 => 3, 6 => 4, _ => 5 };
        Colour stone = step >= 7 ? Palette.Marble : Palette.Stone, trim = step >= 5 ? Palette.Gold : Palette.LightWood;
        float width = BannerDistance * banners, end = width / 2 + 0.05f;
        mesh.Box(new(0, -0.1f, 0), new(width + 0.5f, 0.22f, 0.7f), stone, 0.04f);
        for (int i = 0; i < banners; i++)
            Standard(mesh, BannerDistance * i - (width - BannerDistance) / 2, 2.1f + 0.16f * Math.Min(i, banners - 1 - i), trim, BannerCloths[i]);
        if (step >= 4) mesh.Put(new(0.75f, 0, -0.85f), () => WarDrum(mesh));
        if (step >= 5)
            foreach (int side in (int[])[-1, 1]) mesh.Ball(new(side * end, 0.3f, -0.1f), 0.2f, Palette.Gold, 1, 12);
        if (step >= 8) mesh.Put(new(-0.6f, 0, -1), () => RetiredCannon(mesh), yaw: 215);
        if (step >= 9)
            for (int i = 0; i < banners; i++)
                mesh.Put(new(BannerDistance * i - (width - BannerDistance) / 2, 0.34f, -0.36f), () => RoundShield(mesh, BannerCloths[^(i + 1)]), pitch: 12);
        if (step == 10) mesh.Put(new(2.15f, 0, -0.75f), () => SleepingDragon(mesh), yaw: 150);
    });

    private static void Standard(MeshBuilder mesh, float x, float height, Colour trim, Colour cloth)
    {
        mesh.Lathe(new(x, 0.1f, 0), [(0.05f, 0), (0.04f, height), (0, height)], Palette.Wood, 8);
        mesh.Ball(new(x, 0.14f + height, 0), 0.085f, trim, 1, 8);
        mesh.Box(new(x, height - 0.06f, -0.05f), new(0.52f, 0.05f, 0.05f), trim, 0.015f);
        mesh.Box(new(x, height - 1.02f, -0.06f), new(0.46f, 0.96f, 0.035f), cloth, 0.01f);
        foreach (int side in (int[])[-1, 1]) mesh.Box(new(x + 0.15f * side, height - 1.2f, -0.06f), new(0.16f, 0.22f, 0.035f), cloth, 0.01f);
        mesh.Star(new(x, height - 0.5f, -0.09f), 0.15f, Palette.Sun);
    }

    private static void WarDrum(MeshBuilder mesh)
    {
        mesh.Lathe(Vector3.Zero, [(0.3f, 0), (0.33f, 0.24f), (0.3f, 0.48f)], Palette.Red, 16);
        foreach (float height in (float[])[0, 0.42f])
            mesh.Lathe(new(0, height, 0), [(0.31f, 0), (0.34f, 0.02f), (0.34f, 0.07f), (0.3f, 0.08f)], Palette.Gold, 16);
        mesh.Lathe(new(0, 0.47f, 0), [(0.3f, 0), (0, 0.02f)], Palette.Linen, 16);
        foreach (int side in (int[])[-1, 1])
            mesh.Put(new(0.07f * side, 0.51f, 0.06f), () =>
            {
                mesh.Lathe(Vector3.Zero, [(0.02f, 0), (0.02f, 0.42f)], Palette.Wood, 6);
                mesh.Ball(new(0, 0.43f, 0), 0.05f, Palette.Linen, 1, 7);
            }, pitch: -84, yaw: 26 * side);
    }

    /// <summary>A cannon with flowers in its barrel.</summary>
    private static void RetiredCannon(MeshBuilder mesh)
    {
        foreach (int side in (int[])[-1, 1])
            mesh.Put(new(0.27f * side, 0.27f, 0), () => mesh.Lathe(new(0, -0.04f, 0), [(0, 0), (0.27f, 0), (0.27f, 0.08f), (0, 0.08f)], Palette.Wood, 14),
                roll: 90);
        mesh.Box(new(0, 0.2f, -0.2f), new(0.34f, 0.12f, 0.7f), Palette.LightWood, 0.03f);
        mesh.Put(new(0, 0.42f, -0.3f), () =>
        {
            mesh.Ball(new(0, -0.02f, 0), 0.17f, Palette.Iron, 1, 12);
            mesh.Lathe(Vector3.Zero, [(0.17f, 0), (0.14f, 0.7f), (0.18f, 0.76f), (0.18f, 0.84f), (0.11f, 0.84f), (0.1f, 0.7f)], Palette.Iron, 14);
            for (int i = 0; i < 5; i++)
                mesh.Flower(new(0.07f * MathF.Cos(1.3f * i), 0.74f, 0.07f * MathF.Sin(1.3f * i)), i % 2 == 0 ? Palette.Rose : Palette.Sun);
        }, pitch: 62);
    }

    private static void RoundShield(MeshBuilder mesh, Colour colour) => mesh.Put(Vector3.Zero, () =>
    {
        mesh.Lathe(Vector3.Zero, [(0, 0), (0.27f, 0), (0.28f, 0.03f), (0.2f, 0.07f), (0, 0.09f)], colour, 16);
        mesh.Lathe(Vector3.Zero, [(0.25f, 0), (0.3f, 0.01f), (0.28f, 0.06f), (0.23f, 0.06f)], Palette.Gold, 16);
        mesh.Ball(new(0, 0.09f, 0), 0.07f, Palette.Gold, 0.8f, 9);
    }, pitch: -90);

    /// <summary>As large as a dog.</summary>
    private static void SleepingDragon(MeshBuilder mesh)
    {
        const int Scales = 0x5FAE6B;
        for (int i = 0; i < 15; i++) // curled up, from the shoulders to the tip of the tail
        {
            float angle = 0.36f * i, far = 0.42f - 0.008f * i, thick = 0.27f - 0.0145f * i;
            var at = new Vector3(far * MathF.Sin(angle), 0.8f * thick, far * MathF.Cos(angle));
            mesh.Ball(at, thick, Scales, 0.95f, 10);
            if (i % 2 == 1) mesh.Lathe(at + new Vector3(0, 0.75f * thick, 0), [(0.3f * thick, 0), (0, 0.7f * thick)], Palette.Ember, 5, smooth: false);
        }
        mesh.Put(new(-0.3f, 0.2f, 0.5f), () =>
        {
            mesh.Ball(Vector3.Zero, 0.23f, Scales, 0.85f, 12);
            mesh.Ball(new(0, -0.05f, 0.22f), 0.14f, Scales, 0.75f, 10);
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Box(new(0.12f * side, 0.05f, 0.17f), new(0.1f, 0.025f, 0.05f), Palette.Ink, 0.01f); // closed eyes
                mesh.Ball(new(0.05f * side, 0.01f, 0.35f), 0.022f, Palette.Ink, 1, 6);
                mesh.Put(new(0.11f * side, 0.15f, -0.04f), () => mesh.Lathe(Vector3.Zero, [(0.05f, 0), (0, 0.18f)], Palette.Linen, 7), pitch: -30,
                    roll: -14 * side);
            }
        }, yaw: -30);
        foreach (int side in (int[])[-1, 1])
            mesh.Put(new(0.3f + 0.07f * side, 0.36f, 0.22f - 0.1f * side),
                () => mesh.Lathe(Vector3.Zero, [(0.2f, 0), (0.17f, 0.2f), (0, 0.5f)], Palette.Ember, 10),
                pitch: -38, roll: -30 * side, yaw: 110, size: new(0.22f, 1, 1));
    }
}
