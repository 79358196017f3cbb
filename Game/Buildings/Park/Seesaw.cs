namespace Game;

/// <summary>A plank over a log. Two people sit at its ends and look at each other. Without two it rests on one end.</summary>
public sealed class Seesaw : Component
{
    private const float RoundSeconds = 2.6f, Tilt = 13, DegreesPerSecond = 45;

    private readonly Node plank;
    private float tilt = Tilt;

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
        bool isRidden = Seats.All(seat => seat.FindAll<Character>().Any());
        float wanted = isRidden ? Tilt * MathF.Sin((float)(Stage.Clock.World.Now / RoundSeconds % 1) * MathF.Tau) : Tilt, most = DegreesPerSecond * Delta;
        tilt += Math.Clamp(wanted - tilt, -most, most);
        plank.Turn = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, float.DegreesToRadians(tilt));
    }
}
