namespace Engine;

/// <summary>A shape that stands still for most of its life. What stands close together is merged into one mesh.</summary>
public sealed class Scenery(Shape shape) : Visible
{
    private Shape? guise;

    public Scenery(Action<MeshBuilder> build) : this(new Shape(build)) { }

    public Shape Shape => guise ?? shape;

    /// <summary>Whether it looks the same in every world.</summary>
    public bool IsItself { get; init; }

    /// <summary>Nobody ever walks there, so no ways are looked for over it. That saves a lot of time where one sees far.</summary>
    public bool IsOutOfReach { get; set; }

    internal Outline Outline => field ??= new Outline(Shape.Mesh, Node.World);

    protected override void OnEnable()
    {
        guise = IsItself ? null : Stage.Drawables.Guise?.Invoke(Node, shape);
        Stage.Drawables.Change(scenery => scenery.Add(this));
        Stage.Drawables.Expect?.Invoke(Shape);
    }

    protected override void OnDisable() => Stage.Drawables.Change(scenery => scenery.Remove(this));
}
