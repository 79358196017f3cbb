namespace Game;

// An island of rock in a sea of fire, with cracks through which it can be seen.
public static partial class Garden
{
    private static readonly Colour Molten = new Colour(0xDC, 0x48, 0x1C).Glimmering;

    private const float Sea = 60, SeaLevel = -5.2f, Plate = 5;

    public static Scenery EmberRock(Area area) => new(mesh =>
    {
        var random = new Random(3);
        mesh.Box(area.Middle with { Y = Ground - 1 }, new(area.Width, 1, area.Depth), Rock, 0.3f);
        mesh.Box(area.Middle with { Y = Ground - 6 }, new(area.Width - 1, 5.2f, area.Depth - 1), DarkRock, 0.5f);
        for (int i = 0; i < area.Width * area.Depth / 11; i++)
        {
            var at = area.Somewhere(random, Ground - 0.01f);
            mesh.Lathe(at, [(0.5f + 1.1f * random.NextSingle(), 0), (0, 0.03f)], i % 2 == 0 ? Rock.Lighter(1.12f) : Rock.Lighter(0.88f), 6, smooth: false);
        }
    });

    /// <summary>Cracks through which one sees how warm it is below, where <paramref name="isFree"/> says that nobody walks.</summary>
    public static IEnumerable<Node> EmberCracks(Area area, Func<Vector3, bool> isFree)
    {
        var random = new Random(12);
        for (float x = area.Left + 4; x < area.Right - 3; x += 5.5f)
            for (float z = area.Near + 4; z < area.Far - 3; z += 5.5f)
            {
                var at = new Vector3(x + 2 * random.NextSingle(), Ground, z + 2 * random.NextSingle());
                if (random.NextSingle() < 0.6f && isFree(at))
                    yield return new Scenery(Cracks[random.Next(Cracks.Length)]) { At = at, Yaw = 360 * random.NextSingle() };
            }
    }

    private static readonly Shape[] Cracks = [.. Enumerable.Range(0, 4).Select(kind => new Shape(mesh =>
    {
        var random = new Random(kind);
        Run(mesh, random, new(0, 0, -1.9f), way: 0.2f, parts: 9, wide: 0.3f);
        Run(mesh, random, new(0.1f, 0, -0.5f), way: 1.1f, parts: 4, wide: 0.17f);
        Run(mesh, random, new(0, 0, 0.3f), way: -1, parts: 5, wide: 0.2f);
    }))];

    /// <summary>A crack that winds on from a point, thin at its ends and brightest in its middle.</summary>
    private static void Run(MeshBuilder mesh, Random random, Vector3 at, float way, int parts, float wide)
    {
        const float Step = 0.46f;
        for (int part = 0; part <= parts; part++)
        {
            float width = wide * MathF.Sin(MathF.PI * (part + 0.7f) / (parts + 1.4f));
            mesh.Placement = Matrix4x4.CreateRotationY(way) * Matrix4x4.CreateTranslation(at);
            Layer(width + 0.2f, -0.04f, DarkRock.Lighter(0.8f));
            Layer(width, -0.025f, DeepLava);
            if (width > 0.14f) Layer(0.45f * width, -0.01f, Lava);
            at += Step * new Vector3(MathF.Sin(way), 0, MathF.Cos(way));
            way += (random.NextSingle() - 0.5f) * 1.3f;
        }
        mesh.Placement = Matrix4x4.Identity;

        void Layer(float width, float height, Colour colour)
        {
            mesh.Box(new(0, height, Step / 2), new(width, 0.06f, Step), colour, 0.001f);
            mesh.Lathe(new(0, height, 0), [(width / 2, 0.06f), (0, 0.06f)], colour, 8);
        }
    }

    /// <summary>The columns in which such rock breaks off.</summary>
    public static Scenery Cliffs(Area area) => new(mesh =>
    {
        const float Wide = 1.15f;
        var random = new Random(9);
        for (float x = area.Left; x < area.Right; x += 1.7f)
            foreach (float z in (float[])[area.Near, area.Far]) Column(new(x, 0, z));
        for (float z = area.Near; z < area.Far; z += 1.7f)
            foreach (float x in (float[])[area.Left, area.Right]) Column(new(x, 0, z));

        void Column(Vector3 at)
        {
            float top = Ground - 0.1f - 1.6f * random.NextSingle();
            var foot = new Vector3(at.X + random.NextSingle() * 0.6f - 0.3f, SeaLevel, at.Z + random.NextSingle() * 0.6f - 0.3f);
            mesh.Lathe(foot, [(Wide, 0), (Wide, top - SeaLevel - 0.08f), (Wide - 0.1f, top - SeaLevel)],
                random.NextSingle() < 0.5f ? Rock : Basalt, 6, smooth: false);
            mesh.Lathe(foot, [(Wide - 0.1f, top - SeaLevel), (0, top - SeaLevel)], Basalt.Lighter(1.15f), 6, smooth: false);
        }
    });

    /// <summary>The sea: bright between dark plates that have cooled.</summary>
    public static IEnumerable<Node> LavaSea(Area area)
    {
        var random = new Random(7);
        for (float x = area.Left - Sea; x < area.Right + Sea; x += 4 * Plate)
            for (float z = area.Near - Sea; z < area.Far + Sea; z += 4 * Plate)
            {
                var corner = new Vector3(x, SeaLevel, z);
                if (area.Holds(corner + new Vector3(2 * Plate, 0, 2 * Plate), -3 * Plate)) continue;
                yield return new Scenery(mesh =>
                {
                    mesh.Box(corner + new Vector3(2 * Plate, -0.3f, 2 * Plate), new(4 * Plate + 0.02f, 0.3f, 4 * Plate + 0.02f), Molten, 0.001f);
                    for (int i = 0; i < 16; i++)
                    {
                        var stray = new Vector3(random.NextSingle(), 0, random.NextSingle()) * 0.3f;
                        var at = corner + (new Vector3(i % 4 + 0.35f, -0.01f, i / 4 + 0.35f) + stray) * Plate;
                        float size = (0.47f + 0.17f * random.NextSingle()) * Plate;
                        mesh.Placement = Matrix4x4.CreateRotationY(random.NextSingle()) * Matrix4x4.CreateTranslation(at);
                        mesh.Lathe(Vector3.Zero, [(size + 0.3f, 0), (size, 0.1f)], 0x8E3636, 7, smooth: false);
                        mesh.Lathe(new(0, -0.1f * (i % 3), 0), [(size, 0.02f), (size - 0.15f, 0.26f), (0, 0.28f)], DarkRock.Lighter(1.06f + 0.1f * (i % 3)),
                            7, smooth: false);
                        mesh.Placement = Matrix4x4.Identity;
                    }
                });
            }
    }

    public static void BrassOnWalls(MeshBuilder mesh, RoomPlan room)
    {
        var (x, z, _, windows) = room;
        float top = Buildings.WallHeight + 0.13f;
        Pipe(mesh, new(-x - 0.1f, top, z + 0.1f), 2 * x + 0.3f, 0.13f, roll: -90);
        Pipe(mesh, new(-x - 0.1f, top, -z), 2 * z + 0.1f, 0.13f, pitch: 90);
        for (float at = -x + 1.4f; at < x; at += 2.6f) Pipe(mesh, new(at, top, z + 0.1f), 0.24f, 0.19f, roll: -90);
        for (float at = -z + 1.2f; at < z; at += 2.6f) Pipe(mesh, new(-x - 0.1f, top, at), 0.24f, 0.19f, pitch: 90);
        mesh.Ball(new(-x - 0.1f, top, z + 0.1f), 0.24f, Brass, 1, 10);
        for (int i = 0; i + 1 < windows.Length; i++)
        {
            float at = (windows[i] + windows[i + 1]) / 2;
            if (i % 2 == 0) // a pennant on every other pillar, a torch between them
            {
                mesh.Box(new(at, 2.2f, z - 0.14f), new(0.62f, 0.07f, 0.07f), Palette.Gold, 0.02f);
                mesh.Box(new(at, 1.2f, z - 0.12f), new(0.5f, 1.02f, 0.04f), Banner, 0.01f);
                mesh.Box(new(at, 1.3f, z - 0.135f), new(0.5f, 0.07f, 0.04f), Palette.Gold, 0.01f);
                mesh.Box(new(at, 1.52f, z - 0.14f), new(0.07f, 0.46f, 0.04f), Palette.Gold, 0.01f);
                mesh.Box(new(at, 1.76f, z - 0.14f), new(0.26f, 0.07f, 0.04f), Palette.Gold, 0.01f);
            }
            else
            {
                mesh.Lathe(new(at, 1.25f, z - 0.24f), [(0.03f, 0), (0.05f, 0.3f), (0.15f, 0.42f), (0.12f, 0.42f)], Brass, 8);
                Fire(mesh, new(at, 1.64f, z - 0.24f), 0.15f);
            }
        }
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Lathe(new(side * x + 0.1f, 0.36f, -z - 0.1f), [(0.08f, 0), (0.2f, 0.14f), (0.21f, 0.22f), (0.15f, 0.22f)], Brass, 10);
            Fire(mesh, new(side * x + 0.1f, 0.55f, -z - 0.1f), 0.18f);
        }
    }
}
