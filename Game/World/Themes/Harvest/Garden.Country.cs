namespace Game;

// Fields up to the horizon.
public static partial class Garden
{
    private const float FieldLong = 15, FieldShort = 11, Lane = 1.8f, Country = 52;

    private static readonly (Colour Colour, float Height)[] Crops =
        [(0xEDC552, 0.36f), (0xA9BF55, 0.16f), (0xE2AE45, 0.34f), (0xA87B4C, 0.1f), (0x8FB056, 0.28f), (0xF0D070, 0.35f)];

    public static IEnumerable<Node> Countryside(Area area, Area street)
    {
        yield return new Scenery(mesh =>
        {
            var random = new Random(3);
            mesh.Box(area.Middle with { Y = Ground - 1 }, new(320, 1, 320), 0xB5C266, 0.1f);
            for (int i = 0; i < area.Width * area.Depth / 14; i++)
            {
                var at = area.Somewhere(random, Ground - 0.01f);
                mesh.Tile(at, 0.5f + random.NextSingle(), 0.014f + 0.001f * (i % 7), // of different heights, since some overlap
                    i % 2 == 0 ? 0xA8B65C : 0xC2CC74);
            }
        }) { IsOutOfReach = true };
        int field = 0;
        for (float x = area.Left - Country; x < area.Right + Country; x += FieldLong + Lane)
            for (float z = area.Near - Country; z < area.Far + Country; z += FieldShort + Lane, field++)
            {
                var plot = new Area(x, x + FieldLong, z, z + FieldShort);
                plot = Beside(Beside(plot, area), street);
                if (plot.Width < 3 || plot.Depth < 3) continue;
                var (crop, height) = Crops[field * 5 % 7 % Crops.Length];
                yield return Rows(plot, crop, height);
                if (field % 2 == 0)
                    yield return new Scenery(AppleTree)
                    {
                        IsOutOfReach = true,
                        At = new(plot.Right + 0.9f, Ground, plot.Far + 0.9f),
                        Yaw = 40 * field,
                        Node = { Scale = 1.3f },
                    };
                if (field % 7 == 3 && plot.Width > 10 && plot.Depth > 8)
                    yield return new Scenery(Furniture.Barns[field % 3 + 1]) { IsOutOfReach = true, At = new(plot.Middle.X, Ground, plot.Middle.Z) };
            }
    }

    /// <summary>What is left of a field when <paramref name="taken"/> cuts into it.</summary>
    private static Area Beside(Area plot, Area taken)
    {
        if (plot.Right <= taken.Left || plot.Left >= taken.Right || plot.Far <= taken.Near || plot.Near >= taken.Far) return plot;
        if (plot.Near < taken.Near - 3) return plot with { Far = taken.Near - 1 };
        if (plot.Far > taken.Far + 3) return plot with { Near = taken.Far + 1 };
        return plot.Left < taken.Left ? plot with { Right = taken.Left - 1 } : plot with { Left = taken.Right + 1 };
    }

    public static Scenery Rows(Area plot, Colour crop, float height) => new(mesh =>
    {
        mesh.Box(plot.Middle with { Y = Ground }, new(plot.Width, 0.06f, plot.Depth), crop.Lighter(0.78f), 0.02f);
        for (float z = plot.Near + 0.45f; z < plot.Far; z += 0.9f)
            mesh.Box(new(plot.Middle.X, Ground, z), new(plot.Width - 0.4f, height, 0.62f), crop.Lighter((int)(z * 1.1f) % 2 == 0 ? 1 : 1.06f), 0.14f);
    }) { IsOutOfReach = true };

    public static void PlanksOnWalls(MeshBuilder mesh, RoomPlan room)
    {
        var (x, z, trim, windows) = room;
        const float Top = Buildings.WallHeight;
        for (float at = -x + 0.5f; at < x; at += 0.5f)
            if (!windows.Any(window => MathF.Abs(window - at) < 0.6f)) mesh.Box(new(at, 0.45f, z - 0.045f), new(0.05f, Top - 0.7f, 0.03f), 0x9A6238, 0.01f);
        for (float at = -z + 0.5f; at < z; at += 0.5f) mesh.Box(new(-x + 0.045f, 0.45f, at), new(0.03f, Top - 0.7f, 0.05f), 0x9A6238, 0.01f);
        for (int i = 0; i < 2 * x / 0.62f; i++)
            Flag(mesh, new(-x + 0.31f + 0.62f * i, Top - 0.18f - 0.1f * MathF.Abs(MathF.Sin(i * 0.52f)), z - 0.22f), 90,
                i % 2 == 0 ? trim.Lighter(1.2f) : 0xF6EAD0);
        Lanterns(mesh, windows, z);
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Box(new(side * x, -0.06f, -z - 0.1f), new(0.34f, 0.9f, 0.34f), Palette.Wood, 0.05f);
            mesh.Ball(new(side * x, 1, -z - 0.1f), 0.24f, Pumpkin, 0.82f, 10);
        }
    }
}
