using System.Runtime.CompilerServices;

namespace Game;

/// <summary>Shapes in other colours. A face is told by its colour and by which way it looks; each shape is painted once.</summary>
public sealed class Repaint(Func<Colour, Vector3, Vector3, Colour> paint)
{
    /// <summary>Nothing but a light behind every window.</summary>
    public static readonly Repaint LitWindows = new(static (colour, _, _) => Lit(colour));

    private readonly ConditionalWeakTable<Shape, Shape> painted = [];

    /// <summary>Picks the shapes that keep their colours, since they already look as they should.</summary>
    public Predicate<MeshBuilder> Except { get; init; } = _ => false;

    /// <summary>The blue glass of a window turns warm, everything else stays.</summary>
    public static Colour Lit(Colour colour) => colour is { A: 0, R: > 0x90 and < 0xB8, B: > 0xE0 } ? new Colour(0xFF, 0xC8, 0x66).Shining : colour;

    public Shape Of(Shape shape) => painted.GetValue(shape, Paint);

    private Shape Paint(Shape shape) => Except(shape.Mesh) ? shape : new(mesh =>
    {
        var own = shape.Mesh;
        mesh.Positions.AddRange(own.Positions);
        mesh.Normals.AddRange(own.Normals);
        mesh.Colours.AddRange(own.Colours.Select((colour, i) => paint(colour, own.Normals[i], own.Positions[i])));
    });
}
