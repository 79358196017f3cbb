using System.Numerics;

namespace Engine;

/// <summary>
/// The ground people find their way over. Scenery that reaches between knee and head stands in the way by itself:
/// nobody marks obstacles, and what one sees is what people walk round. Where there is none, every way is straight.
/// </summary>
public sealed class NavMesh(Drawables drawables)
{
    private const int KnownPaths = 4096;

    private readonly Dictionary<(int Cell, Vector3 To, float Aside), Vector3[]> known = [];
    private NavGrid grid = new([]);
    private int version;

    /// <summary>The point of the ground that is closest to <paramref name="point"/>, or null when none is that near.</summary>
    public Vector3? Nearest(Vector3 point, float radius)
    {
        Bake();
        if (!grid.Covers(point)) return point;
        return grid.Nearest(point) is { } near && Flat(near, point) <= radius ? near : null;
    }

    /// <summary>Whether nothing stands on the straight line from one point of the ground to another.</summary>
    public bool IsClear(Vector3 from, Vector3 to)
    {
        Bake();
        return grid.IsClear(from, to);
    }

    /// <summary>
    /// The corners of the way from one point to another, the last of which is where it ends: the point itself,
    /// or the closest ground when something stands there. The same way is found only once, so do not change it.
    /// Where there is room it keeps <paramref name="aside"/> to the right, so that people who meet pass each other.
    /// </summary>
    public Vector3[] Path(Vector3 from, Vector3 to, float aside = 0)
    {
        Bake();
        if (grid.Nearest(from) is not { } start || grid.Nearest(to) is not { } end) return [to];
        bool isOnGround = Flat(start, from) == 0; // unless he sat or lay
        int cell = grid.CellAt(start);
        var key = (isOnGround ? cell : ~cell, to, aside);
        if (known.TryGetValue(key, out var path)) return path;
        if (known.Count >= KnownPaths) known.Clear();
        path = grid.Path(start, end);
        if (aside > 0) path = grid.KeepRight(start, path, aside);
        if (!isOnGround) path = [start, .. path];
        if (!grid.Covers(to)) path = [.. path, to];
        return known[key] = path;
    }

    private void Bake()
    {
        if (version == drawables.SceneryVersion) return;
        version = drawables.SceneryVersion;
        known.Clear();
        grid = new NavGrid(drawables.Scenery);
    }

    private static float Flat(Vector3 a, Vector3 b) => new Vector2(a.X - b.X, a.Z - b.Z).Length();
}
