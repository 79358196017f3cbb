using System.Numerics;

namespace Engine;

/// <summary>
/// An upright box that rays and triggers meet; it turns with its node, whose tag and layer it carries.
/// Hidden it is not there, so a collider with a node of its own can be switched alone.
/// </summary>
public class Collider(Vector3 size, Vector3 foot = default) : Component
{
    private Vector3 place;
    private float reach;

    /// <summary>Width, height and depth.</summary>
    public Vector3 Size { get; set; } = size;

    /// <summary>The middle of its underside, seen from its node.</summary>
    public Vector3 Foot { get; set; } = foot;

    private Vector3 Centre => Foot + new Vector3(0, Size.Y / 2, 0);

    protected override void OnEnable() => Stage.Space.Add(this);
    protected override void OnDisable() => Stage.Space.Remove(this);

    /// <summary>How far along the ray it is met, or null.</summary>
    internal float? Meet(Vector3 origin, Vector3 direction)
    {
        if (!Matrix4x4.Invert(Node.World, out var inverse)) return null;
        var from = Vector3.Transform(origin, inverse) - Centre;
        var way = Vector3.TransformNormal(direction, inverse);
        float enter = 0, leave = float.MaxValue;
        for (int axis = 0; axis < 3; axis++)
        {
            float half = Size[axis] / 2;
            if (MathF.Abs(way[axis]) < 1e-6f)
            {
                if (MathF.Abs(from[axis]) > half) return null;
                continue;
            }
            float a = (-half - from[axis]) / way[axis], b = (half - from[axis]) / way[axis];
            enter = MathF.Max(enter, MathF.Min(a, b));
            leave = MathF.Min(leave, MathF.Max(a, b));
        }
        return enter <= leave ? enter : null;
    }

    /// <summary>Notes for this step where it is, which is enough to rule out most of the others.</summary>
    internal void Locate() => (place, reach) = (Node.World.Translation, Size.X + Size.Z + MathF.Abs(Foot.X) + MathF.Abs(Foot.Z));

    /// <summary>Whether they may overlap.</summary>
    internal bool IsNear(Collider other)
    {
        float room = reach + other.reach;
        return MathF.Abs(place.X - other.place.X) <= room && MathF.Abs(place.Z - other.place.Z) <= room;
    }

    internal bool Overlaps(Collider other)
    {
        var (mine, theirs) = (Node.World, other.Node.World);
        var apart = Vector3.Transform(other.Centre, theirs) - Vector3.Transform(Centre, mine);
        if (MathF.Abs(apart.Y) > (Size.Y * mine.M22 + other.Size.Y * theirs.M22) / 2) return false;

        // Two upright boxes are apart when one of their four sides parts them.
        Span<Vector3> halves = [Side(mine, 0), Side(mine, 2), other.Side(theirs, 0), other.Side(theirs, 2)];
        foreach (var side in halves)
        {
            var normal = Vector3.Normalize(side);
            float room = 0;
            foreach (var half in halves) room += MathF.Abs(Vector3.Dot(half, normal));
            if (MathF.Abs(Vector3.Dot(apart, normal)) > room) return false;
        }
        return true;
    }

    private Vector3 Side(Matrix4x4 world, int axis) =>
        Vector3.TransformNormal(axis == 0 ? new(Size.X / 2, 0, 0) : new(0, 0, Size.Z / 2), world);
}
