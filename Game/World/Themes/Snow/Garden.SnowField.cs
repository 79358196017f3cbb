namespace Game;

// The white land, and what lies on roofless walls.
public static partial class Garden
{
    private const float Wood = 34, TreesApart = 4.6f;

    /// <summary>Snow as far as one sees, with hollows and swells.</summary>
    public static Scenery SnowField(Area area) => new(mesh =>
    {
        var random = new Random(3);
        mesh.Box(area.Middle with { Y = Ground - 1 }, new(320, 1, 320), 0xEAF1FC, 0.1f);
        for (int i = 0; i < area.Width * area.Depth / 22; i++)
        {
            var at = area.Somewhere(random, Ground - 0.012f);
            mesh.Lathe(at, [(0.7f + 1.3f * random.NextSingle(), 0), (0, 0.025f)], i % 2 == 0 ? 0xDFE9F8 : 0xF6FAFF, 10);
        }
    });

    /// <summary>The wood round the house, thicker and higher the farther one goes.</summary>
    public static IEnumerable<Node> Forest(Area area)
    {
        var random = new Random(11);
        int i = 0;
        for (float x = area.Left - Wood; x < area.Right + Wood; x += TreesApart)
            for (float z = area.Near - Wood; z < area.Far + Wood; z += TreesApart, i++)
            {
                var at = new Vector3(x + random.NextSingle() * 3, Ground, z + random.NextSingle() * 3);
                bool isOnRoad = MathF.Abs(at.Z + 1) < 3.4f || (at.X > 0 && MathF.Abs(at.Z + 26) < 3.4f);
                if (isOnRoad || area.Holds(at, 2.5f) || HomeWorld.Skyways.Any(way => way.Holds(at, 2)) || random.NextSingle() < 0.12f) continue;
                yield return new Scenery(FarFirs[i % 3]) { At = at, Yaw = 50 * i, Node = { Scale = 1.2f + 0.8f * random.NextSingle() } };
            }
        (float, float, float)[] ways = [(area.Left - Wood, area.Left, -1), (area.Right, area.Right + Wood, -1), (area.Right, area.Right + Wood, -26)];
        foreach (var (left, right, z) in ways)
            yield return new Scenery(mesh => mesh.Box(new((left + right) / 2, Ground - 0.06f, z), new(right - left, 0.07f, 4), 0xC9D2E4, 0.02f));
    }

    public static void SnowOnWalls(MeshBuilder mesh, RoomPlan room)
    {
        const float Top = Buildings.WallHeight - 0.02f;
        var (x, z, _, windows) = room;
        mesh.Box(new(-x - 0.1f, Top, 0), new(0.5f, 0.2f, 2 * z + 0.6f), Snow, 0.09f);
        mesh.Box(new(0, Top, z + 0.1f), new(2 * x + 0.6f, 0.2f, 0.5f), Snow, 0.09f);
        for (float at = -x + 0.6f; at < x; at += 1.7f) mesh.Ball(new(at, Top + 0.08f, z + 0.1f), 0.34f, Snow, 0.6f, 8);
        for (float at = -z + 0.4f; at < z; at += 1.9f) mesh.Ball(new(-x - 0.1f, Top + 0.08f, at), 0.34f, Snow, 0.6f, 8);
        mesh.Box(new(x + 0.1f, 0.38f, 0), new(0.3f, 0.11f, 2 * z + 0.36f), Snow, 0.05f);
        Lanterns(mesh, windows, z);
    }

    /// <summary>One over every window.</summary>
    private static void Lanterns(MeshBuilder mesh, float[] windows, float wall)
    {
        foreach (float window in windows)
        {
            mesh.Lathe(new(window, 1.9f, wall - 0.3f), [(0.04f, 0), (0.03f, 0.28f)], Palette.Iron, 6);
            mesh.Lathe(new(window, 1.64f, wall - 0.3f), [(0, 0), (0.11f, 0.03f), (0.13f, 0.2f), (0.05f, 0.28f), (0, 0.28f)], Palette.LampGlass, 8);
        }
    }

    /// <summary>A large fir with lights and a star.</summary>
    public static readonly Shape WishTree = new(mesh =>
    {
        const float Size = 1.75f;
        mesh.Fir(Vector3.Zero, Size, FirGreen, Snow);
        mesh.FairyLights(Size);
        mesh.Star(new(0, 4.3f, 0), 0.34f, Palette.LampGlass);
    });
}
