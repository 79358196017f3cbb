namespace Game;

// What stands on the farm, richer from level to level.
public static partial class Furniture
{
    public const float YardWidth = 18.4f, YardDepth = 12.4f;

    private const int FarmLevels = 5, ScarecrowSteps = 10;
    private const float Gate = 1.3f;

    public static readonly Shape[]
        FarmGrounds = [.. Enumerable.Range(1, FarmLevels).Select(FarmGround)],
        Barns = [.. Enumerable.Range(1, FarmLevels).Select(BarnOf)],
        Wells = [.. Enumerable.Range(1, FarmLevels).Select(Well)],
        Scarecrows = [.. Enumerable.Range(1, ScarecrowSteps).Select(Scarecrow)];

    public static readonly Shape
        Crate = new(mesh =>
        {
            mesh.Box(new(0, -0.02f, 0), new(0.76f, 0.08f, 0.76f), Palette.Wood, 0.02f);
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Box(new(side * 0.36f, 0, 0), new(0.07f, 0.34f, 0.78f), Palette.LightWood, 0.02f);
                mesh.Box(new(0, 0, side * 0.36f), new(0.78f, 0.34f, 0.07f), Palette.LightWood, 0.02f);
            }
        }),
        WildSite = new(mesh =>
        {
            mesh.Box(new(0, -0.15f, 0), new(YardWidth, 0.08f, YardDepth), Palette.DarkGrass, 0.04f);
            Tufts(mesh, 70, YardWidth - 1, YardDepth - 1, 7);
            for (int i = 0; i < 7; i++) mesh.Ball(new(-7.5f + i * 2.6f, 0, i * 5 % 4 * 2.6f - 4), 0.24f + i % 3 * 0.08f, Palette.Stone, 0.7f, 8);
            foreach (int side in (int[])[-1, 1])
            {
                for (int i = 0; i <= 4; i++) Peg(mesh, new((i / 2f - 1) * YardWidth / 2, -0.1f, side * YardDepth / 2), 0.8f);
                Peg(mesh, new(side * YardWidth / 2, -0.1f, 0), 0.8f);
                mesh.Box(new(0, 0.5f, side * YardDepth / 2), new(YardWidth, 0.035f, 0.035f), Palette.Red, 0.01f);
                mesh.Box(new(side * YardWidth / 2, 0.5f, 0), new(0.035f, 0.035f, YardDepth), Palette.Red, 0.01f);
            }
        });

    /// <summary>Trodden earth within a fence, with a gate to the street and one to the side.</summary>
    private static Shape FarmGround(int level) => new(mesh =>
    {
        float x = YardWidth / 2, z = YardDepth / 2;
        var rail = level >= 2 ? Palette.Pillow : Palette.LightWood;
        var post = level switch { 1 => Palette.Wood, < 5 => Palette.Pillow, _ => Palette.Gold };
        mesh.Box(new(0, -0.16f, 0), new(YardWidth + 0.3f, 0.13f, YardDepth + 0.3f), Palette.Earth, 0.05f);
        var random = new Random(4);
        for (int i = 0; i < 60; i++)
            mesh.Box(new((random.NextSingle() - 0.5f) * 17.4f, -0.045f, (random.NextSingle() - 0.5f) * 11.4f),
                new(0.3f + 0.7f * random.NextSingle(), 0.025f, 0.25f + 0.4f * random.NextSingle()), Palette.Earth.Lighter(i % 2 == 0 ? 0.95f : 1.05f), 0.01f);
        Fence(new(-x, z), new(x, z));
        Fence(new(-x, -z), new(-x, z));
        Fence(new(-x, -z), new(-Gate, -z));
        Fence(new(Gate, -z), new(x, -z));
        Fence(new(x, -z), new(x, 3.7f));
        Fence(new(x, 5.7f), new(x, z));
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Box(new(side * Gate, -0.05f, -z), new(0.24f, level >= 4 ? 2.3f : 1.1f, 0.24f), post, 0.04f);
            if (level >= 4) mesh.Ball(new(side * Gate, 2.38f, -z), 0.17f, Palette.LampGlass, 1, 8);
        }
        if (level >= 4) mesh.Box(new(0, 2, -z), new(2 * Gate + 0.4f, 0.3f, 0.14f), Palette.Barn, 0.05f);
        if (level < 2) return;
        for (int i = 0; i < 12 * level; i++)
        {
            float at = (i + 0.5f) / (12 * level) * (YardWidth - 0.6f) - x + 0.3f;
            if (MathF.Abs(at) > Gate + 0.3f) Flower(new(at, -0.05f, -z + 0.35f + i % 2 * 0.16f), i);
        }

        void Fence(Vector2 from, Vector2 to)
        {
            var (way, middle) = (to - from, (from + to) / 2);
            int parts = (int)MathF.Ceiling(way.Length() / 1.6f);
            for (int i = 0; i <= parts; i++)
            {
                var at = from + way * i / parts;
                mesh.Box(new(at.X, -0.05f, at.Y), new(0.14f, 0.72f, 0.14f), post, 0.03f);
            }
            foreach (float height in (float[])[0.2f, 0.45f])
                mesh.Box(new(middle.X, height, middle.Y), new(MathF.Max(way.X, 0.07f), 0.11f, MathF.Max(way.Y, 0.07f)), rail, 0.02f);
        }

        void Flower(Vector3 foot, int kind)
        {
            mesh.Box(foot, new(0.03f, 0.22f, 0.03f), Palette.Green, 0.005f);
            mesh.Ball(foot + new Vector3(0, 0.25f, 0), 0.1f, kind % 3 == 0 ? Palette.Red : kind % 3 == 1 ? Palette.Gold : Colour.White, 1, 6);
        }
    });

    private static Shape BarnOf(int level) => new(mesh =>
    {
        const float Long = 4.2f, Deep = 3, Wall = 1.7f;
        float side = Deep / MathF.Sqrt(2);
        var trim = level >= 5 ? Palette.Gold : Palette.Pillow;
        mesh.Box(new(0, -0.06f, 0), new(Long + 0.2f, 0.3f, Deep + 0.2f), Palette.Stone, 0.05f);
        mesh.Box(Vector3.Zero, new(Long, Wall, Deep), Palette.Barn, 0.04f);
        for (int i = -3; i <= 3; i++) mesh.Box(new(i * 0.6f, 0.2f, -Deep / 2), new(0.05f, Wall - 0.25f, 0.05f), Palette.Barn.Lighter(0.86f), 0.01f);
        mesh.Box(new(-0.4f, 0, -Deep / 2 - 0.04f), new(1.6f, 1.4f, 0.08f), trim, 0.03f);
        mesh.Box(new(-0.4f, 0, -Deep / 2 - 0.07f), new(1.4f, 1.3f, 0.08f), Palette.Barn.Lighter(0.8f), 0.02f);
        if (level >= 2) foreach (float x in (float[])[-1.65f, 1.2f]) Window(new(x, 0.75f, -Deep / 2));

        // The gables and the roof are a beam that lies on its edge.
        mesh.Placement = Matrix4x4.CreateRotationX(MathF.PI / 4) * Matrix4x4.CreateTranslation(0, Wall, 0);
        mesh.Box(new(0, -side / 2, 0), new(Long, side, side), Palette.Barn, 0.02f);
        var roof = level >= 3 ? (Colour)0x7A5240 : 0xD3AE66;
        mesh.Box(new(0, side / 2, -0.08f), new(Long + 0.4f, 0.13f, side + 0.36f), roof, 0.04f);
        mesh.Box(new(0, -side / 2 - 0.18f, -side / 2 - 0.07f), new(Long + 0.4f, side + 0.42f, 0.13f), roof, 0.04f);
        mesh.Placement = Matrix4x4.Identity;

        mesh.Box(new(Long / 2, Wall + 0.15f, 0), new(0.08f, 0.7f, 0.7f), trim, 0.03f);
        mesh.Box(new(Long / 2 + 0.03f, Wall + 0.23f, 0), new(0.08f, 0.54f, 0.54f), Palette.Wood, 0.02f);
        for (int i = 0; i < 1 + level; i++) Bale(new(2.75f, i / 3 * 0.5f, -0.9f + i % 3 * 0.85f));
        if (level < 4) return;
        mesh.Lathe(new(0, Wall + Deep / 2, 0), [(0.05f, 0), (0.03f, 0.8f), (0, 0.8f)], Palette.Iron, 6);
        mesh.Box(new(0, Wall + Deep / 2 + 0.62f, 0), new(0.7f, 0.05f, 0.05f), Palette.Iron, 0.01f);
        mesh.Ball(new(0, Wall + Deep / 2 + 0.95f, 0), 0.17f, Palette.Gold, 0.9f, 8);
        mesh.Ball(new(0.17f, Wall + Deep / 2 + 1.1f, 0), 0.1f, Palette.Gold, 1, 8);
        mesh.Box(new(-0.2f, Wall + Deep / 2 + 0.92f, 0), new(0.2f, 0.26f, 0.05f), Palette.Gold, 0.03f);

        void Window(Vector3 foot)
        {
            mesh.Box(foot, new(0.56f, 0.6f, 0.1f), trim, 0.03f);
            mesh.Box(foot + new Vector3(0, 0.07f, -0.03f), new(0.42f, 0.46f, 0.08f), Palette.Pane, 0.02f);
        }

        void Bale(Vector3 foot)
        {
            mesh.Box(foot, new(0.7f, 0.48f, 0.78f), Palette.Straw, 0.08f);
            mesh.Box(foot + new Vector3(0, -0.01f, 0), new(0.72f, 0.51f, 0.07f), Palette.Wood, 0.02f);
        }
    });

    private static Shape Well(int level) => new(mesh =>
    {
        mesh.Lathe(Vector3.Zero, [(0.72f, 0), (0.72f, 0.6f), (0.56f, 0.62f), (0.54f, 0.3f), (0, 0.3f)], Palette.Stone, 14, smooth: false);
        mesh.Lathe(new(0, 0.36f, 0), [(0.54f, 0), (0, 0.02f)], 0x5FB0D8, 14);
        foreach (int side in (int[])[-1, 1]) mesh.Box(new(side * 0.62f, 0.4f, 0), new(0.12f, 1.3f, 0.12f), Palette.Wood, 0.02f);
        mesh.Box(new(0, 1.2f, 0), new(1.3f, 0.09f, 0.09f), Palette.LightWood, 0.02f);
        mesh.Box(new(0.1f, 0.85f, 0), new(0.02f, 0.4f, 0.02f), Palette.Cloth, 0.005f);
        mesh.Lathe(new(0.1f, 0.64f, 0), [(0.1f, 0), (0.14f, 0.22f), (0, 0.2f)], Palette.LightWood, 8);
        mesh.Lathe(new(0, 1.62f, 0), [(1, 0), (0, 0.62f)], level >= 3 ? Palette.Barn : (Colour)0xD3AE66, 4, smooth: false);
        if (level >= 5) mesh.Ball(new(0, 2.28f, 0), 0.12f, Palette.Gold, 1, 8);
    });

    /// <summary>The scarecrow, with a better coat, pumpkins and friends for every step.</summary>
    private static Shape Scarecrow(int step) => new(mesh =>
    {
        var coat = step switch { < 4 => 0x6F8FB8, < 8 => 0xC9573F, _ => 0x7E5AA6 };
        mesh.Lathe(new(0, -0.05f, 0), [(0.75f, 0), (0.6f, 0.14f), (0, 0.16f)], Palette.Soil, 10);
        mesh.Box(Vector3.Zero, new(0.12f, 1.3f, 0.12f), Palette.Wood, 0.02f);
        mesh.Box(new(0, 1.02f, 0), new(1.9f, 0.1f, 0.1f), Palette.Wood, 0.02f);
        mesh.Lathe(new(0, 0.5f, 0), [(0.34f, 0), (0.26f, 0.35f), (0.2f, 0.66f), (0, 0.7f)], coat, 10);
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Box(new(side * 0.5f, 0.94f, 0), new(0.66f, 0.24f, 0.24f), coat, 0.07f);
            mesh.Ball(new(side * 0.92f, 1.06f, 0), 0.13f, Palette.Straw, 1, 7);
            mesh.Ball(new(side * 0.1f, 1.52f, -0.24f), 0.045f, Palette.Ink, 1.2f, 6);
        }
        mesh.Ball(new(0, 1.46f, 0), 0.28f, 0xEBCB8E, 0.95f, 12);
        mesh.Box(new(0, 1.37f, -0.26f), new(0.18f, 0.035f, 0.04f), Palette.Red, 0.01f);
        mesh.Lathe(new(0, 1.62f, 0), [(0.46f, 0), (0.24f, 0.05f), (0.17f, 0.34f), (0, 0.36f)], step >= 10 ? Palette.Gold : Palette.Wood, 12);
        mesh.Lathe(new(0, 1.66f, 0), [(0.25f, 0), (0.235f, 0.08f)], Palette.Red, 12);
        for (int i = 0; i < step - 1; i++)
        {
            float angle = 0.7f * i - 2.9f, size = 0.17f + 0.03f * (i % 3);
            var at = new Vector3(1.05f * MathF.Sin(angle), size * 0.8f, 1.05f * MathF.Cos(angle));
            mesh.Ball(at, size, i % 2 == 0 ? 0xE88A35 : 0xF0A84A, 0.8f, 9);
            mesh.Box(at + new Vector3(0, size * 0.7f, 0), new(0.05f, 0.1f, 0.05f), Palette.Green, 0.01f);
        }
        if (step < 5) return;
        mesh.Ball(new(0.92f, 1.25f, 0), 0.1f, 0x4F6FA8, 0.9f, 8);
        mesh.Ball(new(0.92f, 1.36f, -0.07f), 0.065f, 0x4F6FA8, 1, 8);
        mesh.Box(new(0.92f, 1.34f, -0.16f), new(0.03f, 0.03f, 0.07f), Palette.Gold, 0.01f);
    });
}
