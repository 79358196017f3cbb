namespace Game;

/// <summary>
/// Takes a body along a route so that it turns smoothly in corners: its front, middle and back go the same way, half a length apart,
/// and the body lies between them.
/// </summary>
public sealed class CarRoute(Node model)
{
    private const float SamePoint = 0.01f;

    private readonly Point front = new(), middle = new(), back = new();
    private Vector3? frontEnd;

    public float length { get; init; } = 3;

    /// <summary>Whether the vehicle stands.</summary>
    public bool isArrive { get; private set; } = true;

    /// <summary>Whether the vehicle drives forward; otherwise its nose looks back along the way.</summary>
    public bool frontMove { get; private set; } = true;

    private float Half => length / 2;
    private float Sign => frontMove ? 1 : -1;

    /// <summary>Adds points behind those still to come. The middle ends on the last one.</summary>
    public void SetPath(ReadOnlySpan<Vector3> points, bool frontMove)
    {
        this.frontMove = frontMove;
        AddPath(points);
    }

    /// <summary>Forgets what is still to come, and stands.</summary>
    public void CleanPath()
    {
        foreach (var point in (Point[])[front, middle, back]) point.Way.Clear();
        (isArrive, frontEnd) = (true, null);
    }

    /// <summary>Goes on by so much. True when it has been at its end since the last time.</summary>
    public bool Move(float distance)
    {
        if (isArrive) return false;
        if (front.Way.Count + middle.Way.Count + back.Way.Count == 0)
        {
            CleanPath();
            return true;
        }
        front.Move(distance);
        back.Move(distance);
        middle.Move(distance);
        Place();
        return false;
    }

    private void AddPath(ReadOnlySpan<Vector3> points)
    {
        var first = points[0];
        if (isArrive)
        {
            ResetPath();
            if (Vector3.Distance(first, model.Position) < Half) first = front.At;
            else middle.Way.Add(front.At); // it closes up to where the front stands
        }
        else if (frontEnd is { } end) front.Way.Remove(end);
        isArrive = false;
        var last = first;
        Add(first);
        foreach (var next in points[1..])
        {
            if (Vector3.Distance(last, next) > SamePoint) Add(next);
            last = next;
        }
        var way = middle.Way;
        var ahead = Half * Direction(way.Count > 1 ? way[^2] : model.Position, way[^1]);
        frontEnd = way[^1] + ahead;
        front.Way.Add(way[^1] + ahead);
        back.Way.Clear();
        back.Way.AddRange(way);
        back.Shorten(Half);
        if (back.Way.Count > 1) return;
        back.Way.Clear();
        back.Way.Add(way[^1] - ahead);

        void Add(Vector3 point)
        {
            front.Way.Add(point);
            middle.Way.Add(point);
        }
    }

    private void ResetPath()
    {
        CleanPath();
        var (at, ahead) = (model.Position, Sign * Half * model.Forward);
        (front.At, middle.At, back.At) = (at + ahead, at, at - ahead);
    }

    private void Place()
    {
        var centre = (front.At + back.At) / 2;
        float share = MathF.Sqrt((middle.At - centre).Length() / length); // the sharper the corner, the more of it is cut
        model.Position = middle.At + (centre - middle.At) * share;
        if (front.At != back.At) model.Face(Sign * (front.At - back.At));
    }

    private static Vector3 Direction(Vector3 from, Vector3 to) => from == to ? Vector3.Zero : Vector3.Normalize(to - from);

    /// <summary>One of the three points that a vehicle is led by, and the way it still has to go.</summary>
    private sealed class Point
    {
        public Vector3 At { get; set; }
        public List<Vector3> Way { get; } = [];

        public void Move(float step)
        {
            int passed = 0;
            for (; passed < Way.Count; passed++)
            {
                float distance = Vector3.Distance(At, Way[passed]);
                if (distance > step)
                {
                    At += (Way[passed] - At) * (step / distance);
                    break;
                }
                At = Way[passed];
                step -= distance;
            }
            Way.RemoveRange(0, passed);
        }

        /// <summary>Lets the way end so much earlier, as far as it has corners.</summary>
        public void Shorten(float by)
        {
            while (Way.Count > 1)
            {
                float last = Vector3.Distance(Way[^2], Way[^1]);
                if (last > by)
                {
                    Way[^1] += (Way[^2] - Way[^1]) * (by / last);
                    return;
                }
                by -= last;
                Way.RemoveAt(Way.Count - 1);
            }
        }
    }
}
