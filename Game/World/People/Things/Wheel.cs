namespace Game;

/// <summary>Turns as far as whatever it carries goes. Its axle lies along X.</summary>
public sealed class Wheel(Shape shape, float radius) : Component
{
    private readonly Model model = new(shape);
    private Vector3 ground;
    private float turned;

    /// <summary>How large the shape is shown.</summary>
    public float Scale { init => model.Node.Scale = value; }

    protected override void OnCreate() => Node.Add(model);
    protected override void OnStart() => ground = Position;

    protected override void OnUpdate()
    {
        float way = Vector3.Dot(Position - ground, Node.Forward);
        ground = Position;
        if (way == 0) return;
        turned = (turned + way / radius) % MathF.Tau;
        model.Node.Turn = Quaternion.CreateFromAxisAngle(Vector3.UnitX, turned);
    }
}
