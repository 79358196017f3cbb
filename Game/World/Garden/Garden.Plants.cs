namespace Game;

// What grows in a garden, and what stands in it.
public static partial class Garden
{
    /// <summary>Round trees in flower.</summary>
    public static readonly Shape[] BlossomTrees = [BlossomTree(0xFFFFFF), BlossomTree(0xFBC3D0), BlossomTree(0xFFE9A8)];

    private static readonly (Vector3 Middle, float Radius)[] Crown =
        [(new(0, 1.9f, 0), 0.95f), (new(0.6f, 1.6f, 0.3f), 0.65f), (new(-0.55f, 1.65f, -0.25f), 0.7f), (new(0.1f, 2.5f, -0.1f), 0.6f)];

    public static readonly Shape
        Bush = new(mesh =>
        {
            foreach (var (x, z, size) in ((float, float, float)[])[(0, 0, 0.42f), (0.4f, 0.1f, 0.32f), (-0.36f, 0.14f, 0.3f)])
                mesh.Ball(new(x, 0.6f * size, z), size, x == 0 ? 0x6FB45A : Palette.Green, 0.85f, 9);
        }),
        FlowerBed = new(mesh =>
        {
            var random = new Random(5);
            for (int i = 0; i < 12; i++)
            {
                var at = new Vector3(random.NextSingle() * 2 - 1, 0, random.NextSingle() - 0.5f);
                mesh.Flower(at, Petals[i % 3]);
            }
        }),
        Gate = new(mesh =>
        {
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Box(new(0, 0, side * 2.6f), new(0.9f, 0.3f, 0.9f), Palette.Marble, 0.05f);
                mesh.Lathe(new(0, 0.28f, side * 2.6f), [(0.34f, 0), (0.28f, 0.2f), (0.26f, 2.9f), (0.36f, 3.1f), (0, 3.1f)], Palette.Marble, 14);
                mesh.Lathe(new(0, 3.36f, side * 2.6f), [(0.42f, 0), (0.42f, 0.12f), (0, 0.12f)], Palette.Gold, 14);
            }
            for (int i = 0; i <= 26; i++) // a garland
            {
                float angle = MathF.PI * i / 26;
                var at = new Vector3(0, 3.5f + 1.5f * MathF.Sin(angle), 2.6f * MathF.Cos(angle));
                mesh.Ball(at, 0.24f, i % 2 == 0 ? Palette.Green : 0x6FB45A, 1, 7);
                mesh.Bud(at + new Vector3(0.2f, 0.08f, 0), 0.11f, Petals[i % 3]);
                mesh.Bud(at + new Vector3(-0.05f, 0.2f, 0), 0.1f, Petals[(i + 1) % 3]);
            }
            mesh.Box(new(0, 5.15f, 0), new(0.14f, 1.1f, 0.16f), Palette.Gold, 0.03f);
            mesh.Box(new(0, 5.7f, 0), new(0.14f, 0.16f, 0.7f), Palette.Gold, 0.03f);
        });

    private static Shape BlossomTree(Colour blossoms) => new(mesh =>
    {
        mesh.Lathe(Vector3.Zero, [(0.2f, 0), (0.12f, 1.3f)], Palette.Wood, 8);
        var random = new Random(blossoms.B);
        foreach (var (middle, radius) in Crown)
        {
            mesh.Ball(middle, radius, middle.Y > 1.8f ? 0x8CCB74 : 0x79BC66, 0.9f, 9);
            for (int i = 0; i < 11; i++)
            {
                float turn = random.NextSingle() * MathF.Tau, rise = random.NextSingle() * 1.4f - 0.2f;
                var way = new Vector3(MathF.Cos(turn) * MathF.Cos(rise), 0.9f * MathF.Sin(rise), MathF.Sin(turn) * MathF.Cos(rise));
                mesh.Bud(middle + 0.97f * radius * way, 0.06f + 0.05f * random.NextSingle(), blossoms);
            }
        }
    });
}
