using System.Numerics;

namespace Engine;

/// <summary>What a piece of scenery is to somebody walking: the ground it covers, and the cells where he would run into it between knee and head.</summary>
internal sealed class Outline
{
    private const float Knee = 0.25f, Head = 1.5f, Shoulder = 0.8f;

    private (int, int, int, int) last;

    public Outline(MeshBuilder mesh, Matrix4x4 place)
    {
        var points = mesh.Positions;
        for (int i = 0; i < points.Count; i += 3)
        {
            Vector3 a = Vector3.Transform(points[i], place), b = Vector3.Transform(points[i + 1], place), c = Vector3.Transform(points[i + 2], place);
            Low = Vector2.Min(Low, Vector2.Min(Flat(a), Vector2.Min(Flat(b), Flat(c))));
            High = Vector2.Max(High, Vector2.Max(Flat(a), Vector2.Max(Flat(b), Flat(c))));
            if (MathF.Max(a.Y, MathF.Max(b.Y, c.Y)) <= Knee) continue;
            Block(a, b);
            Block(b, c);
            Block(c, a);
        }
    }

    public Vector2 Low { get; } = new(float.MaxValue);
    public Vector2 High { get; } = new(float.MinValue);

    /// <summary>Counted from the middle of the world.</summary>
    public HashSet<(int X, int Z)> Blocked { get; } = [];

    private static Vector2 Flat(Vector3 point) => new(point.X, point.Z);

    private static int Cell(float at) => (int)MathF.Floor(at);

    /// <summary>Blocks the cells a line crosses and those beside them, since people have shoulders.</summary>
    private void Block(Vector3 a, Vector3 b)
    {
        if (MathF.Max(a.Y, b.Y) <= Knee || MathF.Min(a.Y, b.Y) >= Head) return;
        int steps = (int)(Vector2.Distance(Flat(a), Flat(b)) / NavGrid.Side * 2) + 1;
        for (int i = 0; i <= steps; i++)
        {
            var at = Vector2.Lerp(Flat(a), Flat(b), (float)i / steps) / NavGrid.Side;
            var reach = (Left: Cell(at.X - Shoulder), Right: Cell(at.X + Shoulder), Near: Cell(at.Y - Shoulder), Far: Cell(at.Y + Shoulder));
            if (reach == last) continue; // most edges are shorter than a cell
            last = reach;
            for (int x = reach.Left; x <= reach.Right; x++)
                for (int z = reach.Near; z <= reach.Far; z++) Blocked.Add((x, z));
        }
    }
}
