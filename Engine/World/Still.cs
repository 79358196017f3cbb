using System.Numerics;

namespace Engine;

/// <summary>What is to be seen of a thing at one moment: its shapes, each placed from the thing's own origin.</summary>
public sealed record Still(IReadOnlyList<(Shape Shape, Matrix4x4 Place)> Parts)
{
    public static Still Of(Shape shape) => new([(shape, Matrix4x4.Identity)]);

    /// <summary>Everything on that node, which may itself be hidden, and below it. Hidden things there are left out.</summary>
    public static Still Of(Node thing)
    {
        Matrix4x4.Invert(thing.World, out var home);
        var parts = new List<(Shape, Matrix4x4)>();
        Gather(thing);
        return new(parts);

        void Gather(Node node)
        {
            foreach (var component in node.Components)
            {
                if (component is Model model) parts.Add((model.Shape, node.World * home));
                if (component is Scenery scenery) parts.Add((scenery.Shape, node.World * home));
                if (component is Figure figure) parts.AddRange(Limbs(figure).Select(limb => (limb.Shape, limb.Place * home)));
            }
            foreach (var child in node.Children.Where(child => child.Active)) Gather(child);
        }
    }

    /// <summary>The lowest and the highest corner of the box that it fills.</summary>
    public (Vector3 Low, Vector3 High) Measure()
    {
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var (shape, place) in Parts)
            foreach (var point in shape.Mesh.Positions)
            {
                var at = Vector3.Transform(point, place);
                (low, high) = (Vector3.Min(low, at), Vector3.Max(high, at));
            }
        return (low, high);
    }

    private static IEnumerable<(Shape Shape, Matrix4x4 Place)> Limbs(Figure figure)
    {
        var places = new Matrix4x4[figure.Limbs.Length];
        figure.Place(places);
        for (int i = 0; i < places.Length; i++)
            if (figure.Limbs[i].Shape is { } shape) yield return (shape, places[i]);
    }
}
