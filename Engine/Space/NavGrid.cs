using System.Numerics;

namespace Engine;

/// <summary>Square cells that are free or not, and the search over them. All free cells can be reached from one another.</summary>
internal sealed class NavGrid
{
    public const float Side = 0.25f;

    private const float Margin = 1, Farthest = 500, ShortestLane = 4, Ramp = 1.2f;
    private const int Straight = 10, Diagonal = 14;

    private static readonly (int X, int Z, int Cost)[] Steps =
        [(1, 0, Straight), (-1, 0, Straight), (0, 1, Straight), (0, -1, Straight), (1, 1, Diagonal), (1, -1, Diagonal), (-1, 1, Diagonal), (-1, -1, Diagonal)];

    private readonly Vector2 corner;
    private readonly int width, depth;
    private readonly bool[] free;
    private readonly int[] cost, from;
    private readonly PriorityQueue<int, int> open = new();

    public NavGrid(IReadOnlyList<Scenery> scenery)
    {
        // What panels film stands far off, and the ground must not reach there.
        var outlines = scenery.Where(piece => !piece.IsOutOfReach && piece.Position.Length() < Farthest).Select(piece => piece.Outline)
            .Where(outline => outline.High.X > outline.Low.X).ToArray();
        if (outlines.Length > 0)
        {
            var low = outlines.Aggregate(outlines[0].Low, (low, outline) => Vector2.Min(low, outline.Low)) - new Vector2(Margin);
            corner = new Vector2(MathF.Floor(low.X / Side), MathF.Floor(low.Y / Side)) * Side;
            var size = (outlines.Aggregate(outlines[0].High, (high, outline) => Vector2.Max(high, outline.High)) + new Vector2(Margin) - corner) / Side;
            (width, depth) = ((int)size.X + 1, (int)size.Y + 1);
        }
        free = new bool[width * depth];
        cost = new int[free.Length];
        from = new int[free.Length];
        Array.Fill(free, true);
        int firstX = (int)MathF.Round(corner.X / Side), firstZ = (int)MathF.Round(corner.Y / Side);
        foreach (var outline in outlines)
            foreach (var (x, z) in outline.Blocked) free[Cell(x - firstX, z - firstZ)] = false;
        CloseBorder();
        KeepLargestPart();
    }

    public int CellAt(Vector3 point) => Cell((int)((point.X - corner.X) / Side), (int)((point.Z - corner.Y) / Side));

    /// <summary>Whether the grid reaches a point. Beyond the scenery nothing stands in the way.</summary>
    public bool Covers(Vector3 point) => point.X >= corner.X + Side && point.Z >= corner.Y + Side
        && point.X < corner.X + (width - 1) * Side && point.Z < corner.Y + (depth - 1) * Side; // its border is closed

    /// <summary>The point itself where it is free, else the middle of the closest free cell.</summary>
    public Vector3? Nearest(Vector3 point)
    {
        if (free.Length == 0) return null;
        int x = Math.Clamp((int)((point.X - corner.X) / Side), 0, width - 1), z = Math.Clamp((int)((point.Z - corner.Y) / Side), 0, depth - 1);
        if (IsFree(x, z)) return point with { Y = 0 };
        Vector3? best = null;
        for (int ring = 1, last = Math.Max(width, depth); ring < last; ring++)
        {
            for (int i = -ring; i <= ring; i++)
                foreach (var (cx, cz) in (ReadOnlySpan<(int, int)>)[(x + i, z - ring), (x + i, z + ring), (x - ring, z + i), (x + ring, z + i)])
                    if (IsFree(cx, cz) && (best is null || Vector3.Distance(Middle(cx, cz), point) < Vector3.Distance(best.Value, point)))
                        best = Middle(cx, cz);
            if (best is not null) last = Math.Min(last, (int)(ring * 1.42f) + 2); // a corner of this ring may be farther than the next one's side
        }
        return best;
    }

    /// <summary>The way from one free point to another.</summary>
    public Vector3[] Path(Vector3 start, Vector3 end)
    {
        int goal = CellAt(end), begin = CellAt(start);
        if (IsClear(begin, goal)) return [end];
        Search(begin, goal);
        var turns = new List<int> { goal };
        for (int cell = goal, heading = 0; cell != begin; cell = from[cell])
        {
            int step = from[cell] - cell;
            if (step != heading && cell != goal) turns.Add(cell);
            heading = step;
        }
        turns.Add(begin);

        var corners = new List<Vector3>();
        for (int at = turns.Count - 1; at > 0;)
        {
            int next = 0;
            while (next < at - 1 && !IsClear(turns[at], turns[next])) next++;
            at = next;
            corners.Add(at == 0 ? end : Middle(turns[at] % width, turns[at] / width));
        }
        return [.. corners];
    }

    /// <summary>Whether every cell on the straight line is free.</summary>
    public bool IsClear(Vector3 a, Vector3 b) => Covers(a) && Covers(b) && IsClear(CellAt(a), CellAt(b));

    /// <summary>Moves the long parts of a way to the right, as far as nothing stands there.</summary>
    public Vector3[] KeepRight(Vector3 start, Vector3[] corners, float aside)
    {
        var way = new List<Vector3> { start };
        foreach (var (from, to) in corners.Prepend(start).Zip(corners))
        {
            float length = Vector3.Distance(from, to);
            if (length > ShortestLane)
            {
                var along = (to - from) / length;
                foreach (float room in (ReadOnlySpan<float>)[aside, aside / 2])
                {
                    var right = room * new Vector3(along.Z, 0, -along.X);
                    Vector3 begin = Middle(from + Ramp * along + right), end = Middle(to - Ramp * along + right);
                    if (!IsClear(from, begin) || !IsClear(begin, end) || !IsClear(end, to)) continue;
                    if (way.Count > 2 && IsClear(way[^2], begin)) way.RemoveAt(way.Count - 1); // round the corner at once
                    way.Add(begin);
                    way.Add(end);
                    break;
                }
            }
            way.Add(to);
        }
        return [.. way.Skip(1)];
    }

    private void Search(int begin, int goal)
    {
        Array.Fill(cost, int.MaxValue);
        open.Clear();
        open.Enqueue(begin, 0);
        cost[begin] = 0;
        while (open.TryDequeue(out int cell, out _) && cell != goal)
            foreach (var (dx, dz, price) in Steps)
            {
                int next = cell + dx + dz * width, sum = cost[cell] + price;
                if (!free[next] || sum >= cost[next]) continue;
                if (price == Diagonal && !(free[cell + dx] && free[cell + dz * width])) continue; // nobody cuts a corner
                (cost[next], from[next]) = (sum, cell);
                open.Enqueue(next, sum + 5 * Estimate(next, goal) / 4); // a little greedy: hardly longer, and found in half the time
            }
    }

    private int Estimate(int cell, int goal)
    {
        int x = Math.Abs(cell % width - goal % width), z = Math.Abs(cell / width - goal / width);
        return Straight * Math.Max(x, z) + (Diagonal - Straight) * Math.Min(x, z);
    }

    private bool IsClear(int a, int b)
    {
        int x = a % width, z = a / width, dx = Math.Abs(b % width - x), dz = Math.Abs(b / width - z);
        int toX = Math.Sign(b % width - x), toZ = Math.Sign(b / width - z), error = dx - dz;
        for (int i = dx + dz; i >= 0; i--)
        {
            if (!IsFree(x, z)) return false;
            if (error > 0) (x, error) = (x + toX, error - 2 * dz);
            else (z, error) = (z + toZ, error + 2 * dx);
        }
        return true;
    }

    /// <summary>Blocks the cells at the edge, so that no search ever leaves the grid.</summary>
    private void CloseBorder()
    {
        for (int i = 0; i < free.Length; i++)
            if (i % width == 0 || i % width == width - 1 || i < width || i >= free.Length - width) free[i] = false;
    }

    /// <summary>Blocks what is walled in, the inside of a table too: only the largest part is ground.</summary>
    private void KeepLargestPart()
    {
        var (parts, edge) = (new int[free.Length], new int[free.Length]);
        var (largest, size, part) = (0, 0, 0);
        int[] ways = [1, -1, width, -width]; // the border is closed, so none leads out of the grid
        for (int i = 0; i < free.Length; i++)
        {
            if (!free[i] || parts[i] != 0) continue;
            int count = 1;
            (edge[0], parts[i]) = (i, ++part);
            for (int done = 0; done < count; done++)
                foreach (int way in ways)
                {
                    int next = edge[done] + way;
                    if (!free[next] || parts[next] != 0) continue;
                    (edge[count++], parts[next]) = (next, part);
                }
            if (count > size) (largest, size) = (part, count);
        }
        for (int i = 0; i < free.Length; i++) free[i] &= parts[i] == largest;
    }

    private int Cell(int x, int z) => z * width + x;
    private bool IsFree(int x, int z) => x >= 0 && x < width && z >= 0 && z < depth && free[Cell(x, z)];
    private Vector3 Middle(Vector3 point) => Middle((int)((point.X - corner.X) / Side), (int)((point.Z - corner.Y) / Side));
    private Vector3 Middle(int x, int z) => new(corner.X + (x + 0.5f) * Side, 0, corner.Y + (z + 0.5f) * Side);
}
