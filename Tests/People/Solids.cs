using System.Numerics;
using Engine;

namespace Tests;

/// <summary>Whatever stands in a world between knee and chest, to the tenth of a unit, so that one can see who walks through it.</summary>
internal sealed class Solids
{
    private const float Cell = 0.1f, Knee = 0.3f, Chest = 1.1f;

    private readonly Dictionary<(int, int), Scenery> cells = [];

    public Solids(Stage stage)
    {
        foreach (var thing in stage.Drawables.Scenery)
        {
            var points = thing.Shape.Mesh.Positions;
            for (int i = 0; i < points.Count; i += 3)
            {
                Vector3 a = Vector3.Transform(points[i], thing.Node.World), b = Vector3.Transform(points[i + 1], thing.Node.World),
                c = Vector3.Transform(points[i + 2], thing.Node.World);
                int lines = (int)(Vector3.Distance(b, c) / Cell * 2) + 1;
                for (int line = 0; line <= lines; line++) Mark(thing, a, Vector3.Lerp(b, c, (float)line / lines));
            }
        }
    }

    /// <summary>What somebody touches who stands there and is so wide to either side.</summary>
    public Scenery? Near(Vector3 point, float shoulder)
    {
        foreach (float x in (ReadOnlySpan<float>)[0, -shoulder, shoulder])
            foreach (float z in (ReadOnlySpan<float>)[0, -shoulder, shoulder])
                if (cells.GetValueOrDefault(CellOf(point + new Vector3(x, 0, z))) is { } thing) return thing;
        return null;
    }

    private static (int, int) CellOf(Vector3 point) => ((int)MathF.Floor(point.X / Cell), (int)MathF.Floor(point.Z / Cell));

    private void Mark(Scenery thing, Vector3 from, Vector3 to)
    {
        int steps = (int)(Vector3.Distance(from, to) / Cell * 2) + 1;
        for (int i = 0; i <= steps; i++)
            if (Vector3.Lerp(from, to, (float)i / steps) is { Y: > Knee and < Chest } point) cells[CellOf(point)] = thing;
    }
}
