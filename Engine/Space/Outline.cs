using System.Numerics;

namespace Engine;

/// <summary>What a piece of scenery is to somebody walking: the ground it covers, and the edges between knee and head he would run into.</summary>
internal sealed class Outline
{
    private const float Knee = 0.25f, Head = 1.5f;

    public readonly List<(Vector2 A, Vector2 B)> Edges = [];

    public Outline(MeshBuilder mesh, Matrix4x4 place)
    {
        var points = mesh.Positions;
        for (int i = 0; i < points.Count; i++)
        {
            var (a, b) = (Vector3.Transform(points[i], place), Vector3.Transform(points[i % 3 == 2 ? i - 2 : i + 1], place));
            Low = Vector2.Min(Low, Flat(a));
            High = Vector2.Max(High, Flat(a));
            if (MathF.Max(a.Y, b.Y) > Knee && MathF.Min(a.Y, b.Y) < Head) Edges.Add((Flat(a), Flat(b)));
        }
    }

    public Vector2 Low { get; } = new(float.MaxValue);
    public Vector2 High { get; } = new(float.MinValue);

    private static Vector2 Flat(Vector3 point) => new(point.X, point.Z);
}
