namespace Game;

/// <summary>A plank over a log. Whoever sits at the end of it looks at the other.</summary>
public sealed class Seesaw : Component
{
    private const float RoundSeconds = 2.6f, Tilt = 13;

    private readonly Node plank;

    public Seesaw() => Children =
    [
        new Scenery(Furniture.SeesawFoot),
        plank = new Node
        {
            At = new(0, 0.5f, 0),
            Children =
            [
                new Model(Furniture.SeesawPlank),
                .. Seats = [new Node { At = new(-1.36f, -0.2f, 0), Yaw = 90 }, new Node { At = new(1.36f, -0.2f, 0), Yaw = -90 }],
            ],
        },
    ];

    public IReadOnlyList<Node> Seats { get; }

    protected override void OnUpdate()
    {
        float wave = MathF.Sin((float)(Stage.Clock.World.Now / RoundSeconds % 1) * MathF.Tau);
        plank.Turn = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, float.DegreesToRadians(Tilt * wave));
    }
}
