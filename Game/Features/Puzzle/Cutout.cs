namespace Game;

/// <summary>Turns things into cardboard: a pale print on a white board, standing upright and looking ahead.</summary>
public static class Cutout
{
    private const float Thickness = 0.05f, Edge = 0.05f;

    private static readonly Colour Dark = 0x9C9184, Light = 0xDDD3C2, White = 0xFBF7EE;

    /// <summary>What is printed on the board. It is so flat that its own shadows would only stain it.</summary>
    public static Shape Print(Still thing) => new(mesh =>
    {
        float middle = Middle(thing).Z;
        Flatten(mesh, thing, (at, _) => at with { Z = middle + Thickness * (at.Z - middle) }, colour => Colour.Lerp(Dark, Light, colour.Grey.R / 255f));
    });

    /// <summary>The board, in a wooden foot. What belongs into the air is held up by a stick.</summary>
    public static Shape Board(Still thing, float high) => new(mesh =>
    {
        var foot = Middle(thing) with { Y = -high };
        Flatten(mesh, thing, (at, way) => new(at.X + Edge * way.X, MathF.Max(-high, at.Y + Edge * way.Y), foot.Z - 0.12f + Thickness * (at.Z - foot.Z)), _ =>
            White);
        mesh.Box(foot - new Vector3(0, 0, 0.04f), new(0.5f, 0.07f, 0.26f), Palette.Wood, 0.02f);
        if (high > 0) mesh.Box(foot - new Vector3(0, 0, 0.06f), new(0.06f, high, 0.06f), Palette.LightWood, 0.01f);
    });

    private static Vector3 Middle(Still thing)
    {
        var (low, high) = thing.Measure();
        return (low + high) / 2;
    }

    private static void Flatten(MeshBuilder mesh, Still thing, Func<Vector3, Vector3, Vector3> press, Func<Colour, Colour> print)
    {
        foreach (var (shape, place) in thing.Parts)
        {
            var from = shape.Mesh;
            for (int i = 0; i < from.Positions.Count; i++)
            {
                var way = Vector3.Normalize(Vector3.TransformNormal(from.Normals[i], place));
                if (float.IsNaN(way.X)) way = Vector3.UnitZ; // a triangle so thin that it looks nowhere
                mesh.Positions.Add(press(Vector3.Transform(from.Positions[i], place), way));
                mesh.Normals.Add(way.Z < 0 ? -Vector3.UnitZ : Vector3.UnitZ);
                mesh.Colours.Add(print(from.Colours[i]) with { A = 255 });
            }
        }
    }
}
