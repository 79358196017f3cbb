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

    internal void Change(Action<List<Scenery>> change)
    {
        change(scenery);
        SceneryVersion++;
    }
}
