using System.Numerics;

namespace Engine;

/// <summary>What is to be seen in the world right now.</summary>
public sealed class Drawables
{
    private readonly List<Scenery> scenery = [];

    public List<Model> Models { get; } = [];
    public List<Figure> Figures { get; } = [];
    public List<Sign> Signs { get; } = [];

    /// <summary>The world is behind something, and no sign looks out from there.</summary>
    public bool HidesSigns { get; set; }

    /// <summary>What lies over a part of the world while the rest stays in view. Signs fade near it.</summary>
    public Widget? Cover { get; set; }

    public Particles Particles { get; } = new();
    public Light Light { get; } = new();
    public IReadOnlyList<Scenery> Scenery => scenery;

    /// <summary>What all of it is made of.</summary>
    public IEnumerable<Shape> Shapes => scenery.Select(piece => piece.Shape)
        .Concat(Models.Select(model => model.Shape))
        .Concat(Figures.SelectMany(figure => figure.Limbs).Select(limb => limb.Shape).OfType<Shape>());

    /// <summary>What still things look like in this world, if they look unlike themselves.</summary>
    public Func<Node, Shape, Shape>? Guise { get; set; }

    /// <summary>Learns of each piece of scenery as soon as it is there, and can get ready to draw it.</summary>
    public Action<Shape>? Expect { get; set; }

    /// <summary>Grows whenever a piece of scenery comes or goes.</summary>
    public int SceneryVersion { get; private set; }

    /// <summary>
    /// How clearly one sees a sign that reaches from one pixel to another. Near the cover it fades, so that nothing of it looks out from behind.
    /// </summary>
    public float Clearness(Vector2 low, Vector2 high)
    {
        const float Tag = 34, Fading = 20; // a card's tag sticks out above it
        if (Cover is not { IsSeen: true } || !Matrix3x2.Invert(Cover.ToScreen, out var toCover)) return 1;
        var gap = Vector2.Max(-Vector2.Transform(high, toCover), Vector2.Transform(low, toCover) - Cover.Size - Tag * Vector2.UnitY);
        return Math.Clamp(MathF.Max(gap.X, gap.Y) / Fading, 0, 1);
    }

    internal void Change(Action<List<Scenery>> change)
    {
        change(scenery);
        SceneryVersion++;
    }
}
