namespace Game;

/// <summary>A swing under an arch of roses. There is only one, so two take turns.</summary>
public sealed class NobleSwing : Component
{
    private const float SwingSeconds = 2.6f, Height = 2.1f, Reach = 24;

    private readonly Node rope;

    public NobleSwing() => Children =
    [
        new Scenery(Furniture.RoseArch),
        rope = new Node { At = new(0, Height, 0), Children = [new Model(Furniture.RoseSwing), Seat = new Node { At = new(0, -Height + 0.12f, 0) }] },
    ];

    public Node Seat { get; }

    protected override void OnUpdate()
    {
        bool isRidden = Seat.FindAll<Character>().Any();
        float wave = isRidden ? MathF.Sin((float)(Stage.Clock.World.Now / SwingSeconds % 1) * MathF.Tau) : 0;
        rope.Turn = Quaternion.CreateFromAxisAngle(Vector3.UnitX, float.DegreesToRadians(Reach * wave));
    }
}
