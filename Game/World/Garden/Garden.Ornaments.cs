namespace Game;

// White stone and pale gold between the lawns.
public static partial class Garden
{
    public static readonly Shape
        Hedge = new(mesh =>
        {
            mesh.Box(Vector3.Zero, new(2, 0.62f, 0.52f), 0x6FB45A, 0.14f);
            for (int i = 0; i < 6; i++)
                mesh.Ball(new(0.32f * i - 0.8f, 0.6f, i % 2 * 0.24f - 0.12f), 0.075f, i % 3 == 0 ? Palette.Gold : Colour.White, 1, 5);
        }),
        Bench = new(mesh =>
        {
            foreach (int side in (int[])[-1, 1]) mesh.Box(new(side * 0.62f, 0, 0), new(0.2f, 0.34f, 0.5f), Palette.Marble, 0.03f);
            mesh.Box(new(0, 0.34f, 0), new(1.7f, 0.09f, 0.56f), Palette.LightWood, 0.03f);
            mesh.Box(new(0, 0.52f, -0.27f), new(1.7f, 0.3f, 0.08f), Palette.LightWood, 0.03f);
            foreach (int side in (int[])[-1, 1]) mesh.Box(new(side * 0.62f, 0.4f, -0.27f), new(0.1f, 0.3f, 0.1f), Palette.Marble, 0.02f);
        }),
        Angel = new(mesh =>
        {
            mesh.Box(Vector3.Zero, new(1, 0.2f, 1), Palette.Marble, 0.04f);
            mesh.Box(new(0, 0.18f, 0), new(0.72f, 0.62f, 0.72f), Palette.Marble, 0.05f);
            mesh.Box(new(0, 0.78f, 0), new(0.86f, 0.1f, 0.86f), Palette.Gold, 0.03f);
            mesh.Lathe(new(0, 0.88f, 0), [(0.32f, 0), (0.2f, 0.6f), (0.12f, 0.86f), (0, 0.88f)], Palette.Marble, 10);
            mesh.Ball(new(0, 1.94f, 0), 0.22f, Palette.Marble, 1, 10);
            mesh.Lathe(new(0, 2.24f, 0), [(0.2f, 0), (0.25f, 0.03f), (0.2f, 0.06f)], Palette.Gold, 12);
            foreach (int side in (int[])[-1, 1])
                for (int feather = 0; feather < 3; feather++)
                    mesh.Box(new(side * (0.26f + 0.15f * feather), 1.12f + 0.13f * feather, -0.16f), new(0.16f, 0.72f - 0.1f * feather, 0.07f),
                        Palette.Marble, 0.03f);
        }),
        Basin = new(mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(1.58f, 0), (1.52f, 0.48f), (1.36f, 0.5f), (1.34f, 0.34f)], Palette.Marble, 20);
            mesh.Lathe(new(0, 0.36f, 0), [(1.36f, 0), (0, 0.02f)], Palette.Water, 20);
            mesh.Lathe(Vector3.Zero, [(0.34f, 0.3f), (0.16f, 0.7f), (0.18f, 1.06f), (0.74f, 1.26f), (0.78f, 1.34f), (0.66f, 1.34f)], Palette.Marble, 16);
            mesh.Lathe(new(0, 1.3f, 0), [(0.68f, 0), (0, 0.02f)], Palette.Water, 16);
            mesh.Lathe(new(0, 1.3f, 0), [(0.12f, 0), (0.08f, 0.36f), (0, 0.38f)], Palette.Gold, 10);
            mesh.Ball(new(0, 1.74f, 0), 0.13f, Palette.Gold, 1, 10);
        }),
        Balustrade = new(mesh =>
        {
            mesh.Box(new(0, 0, 0), new(3.7f, 0.12f, 0.3f), Palette.Marble, 0.03f);
            mesh.Box(new(0, 0.56f, 0), new(3.7f, 0.12f, 0.26f), Palette.Marble, 0.03f);
            for (int i = 0; i < 6; i++) mesh.Lathe(new(0.6f * i - 1.5f, 0.1f, 0), [(0.07f, 0), (0.11f, 0.16f), (0.05f, 0.46f)], Palette.Marble, 5);
            mesh.Box(new(1.94f, 0, 0), new(0.42f, 0.84f, 0.42f), Palette.Marble, 0.05f);
            mesh.Ball(new(1.94f, 0.98f, 0), 0.17f, Palette.Gold, 1, 8);
        });

    /// <summary>The landmark of the whole ground.</summary>
    public static readonly Shape BellTower = new(mesh =>
    {
        mesh.Box(Vector3.Zero, new(2.5f, 0.5f, 2.5f), Palette.Marble, 0.08f);
        mesh.Box(new(0, 0.4f, 0), new(2.1f, 5.1f, 2.1f), 0xEADFE8, 0.1f);
        foreach (float y in (float[])[2.9f, 5.4f]) mesh.Box(new(0, y, 0), new(2.4f, 0.2f, 2.4f), Palette.Violet, 0.05f);
        foreach (float y in (float[])[1.2f, 3.6f])
        {
            mesh.Box(new(0, y, -1.05f), new(0.7f, 1.3f, 0.1f), Palette.LightWood, 0.04f);
            mesh.Box(new(0, y + 0.08f, -1.1f), new(0.5f, 1.14f, 0.08f), Palette.Pane, 0.02f);
            mesh.Box(new(1.05f, y, 0), new(0.1f, 1.3f, 0.7f), Palette.LightWood, 0.04f);
            mesh.Box(new(1.1f, y + 0.08f, 0), new(0.08f, 1.14f, 0.5f), Palette.Pane, 0.02f);
        }
        foreach (int i in (int[])[-1, 1])
            foreach (int j in (int[])[-1, 1]) mesh.Box(new(i * 0.88f, 5.6f, j * 0.88f), new(0.34f, 1.5f, 0.34f), Palette.Marble, 0.05f);
        mesh.Lathe(new(0, 5.8f, 0), [(0.62f, 0), (0.56f, 0.12f), (0.4f, 0.6f), (0.3f, 0.86f), (0, 0.95f)], Palette.Gold, 14);
        mesh.Box(new(0, 7.1f, 0), new(2.5f, 0.2f, 2.5f), Palette.Violet, 0.05f);
        mesh.Put(new(0, 7.3f, 0),
            () => mesh.Lathe(Vector3.Zero, [(1.86f, 0), (0.95f, 1), (0, 2.7f)], Palette.Violet.Lighter(1.12f), 4, smooth: false), yaw: 45);
        mesh.Box(new(0, 9.9f, 0), new(0.14f, 1, 0.14f), Palette.Gold, 0.03f);
        mesh.Box(new(0, 10.4f, 0), new(0.6f, 0.14f, 0.14f), Palette.Gold, 0.03f);
    });

    private const float PlazaRadius = 2.75f;

    /// <summary>Where somebody sits on the bench at the far side of a round place, looking back to its middle.</summary>
    public static readonly Vector3 OnBench = new(-0.3f, Ground, PlazaRadius - 0.5f);

    /// <summary>A round place with something fine in its middle, hedges round it and two benches. Their backs are where nobody looks from.</summary>
    public static Node Plaza(Vector3 middle, params Node[] centre) => new()
    {
        At = middle with { Y = Ground },
        Children =
        [
            new Scenery(Pavement),
            .. centre,
            .. Enumerable.Range(0, 8).Where(i => i % 2 == 1).Select(i => new Scenery(Hedge) { At = Round(i * 45, PlazaRadius), Yaw = i * 45 }.Node),
            new Scenery(Bench) { At = Round(0, PlazaRadius - 0.5f), Yaw = 180 },
            new Scenery(Bench) { At = Round(-90, PlazaRadius - 0.5f), Yaw = 90 },
        ],
    };

    private static readonly Shape Pavement = new(mesh =>
    {
        mesh.Lathe(new(0, -0.02f, 0), [(PlazaRadius, 0), (PlazaRadius, 0.06f), (PlazaRadius - 0.14f, 0.06f)], 0xF0D48A, 28);
        mesh.Lathe(new(0, -0.02f, 0), [(PlazaRadius - 0.14f, 0.05f), (1.9f, 0.05f)], 0xF1E8D6, 28);
        mesh.Lathe(new(0, -0.02f, 0), [(1.9f, 0.05f), (0, 0.05f)], 0xE6DAC2, 28);
    });

    /// <summary>A point of a ring that lies at that height.</summary>
    private static Vector3 OnRing(float angle, float radius, float height) => new(radius * MathF.Cos(angle), height, radius * MathF.Sin(angle));

    /// <summary>A point so far from the middle; 0 degrees is ahead, 90 to the right.</summary>
    private static Vector3 Round(float degrees, float distance) =>
        distance * new Vector3(MathF.Sin(degrees * MathF.PI / 180), 0, MathF.Cos(degrees * MathF.PI / 180));
}
