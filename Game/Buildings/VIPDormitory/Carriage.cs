namespace Game;

/// <summary>A carriage for two with the pony before it.</summary>
public sealed class Carriage : Component
{
    private const float Axle = 0.78f, Airborne = 0.2f, LongWait = 12;

    private static readonly (float Z, float Radius)[] Wheels = [(-0.62f, 0.54f), (0.72f, 0.4f)];

    private static readonly Limb[][] Ponies = [.. Furniture.CarriageColours.Select(colour => WingedPony.Limbs(colour.Cloth))];

    private Vector3 last;
    private double since;

    public Carriage(int kind = 0)
    {
        int colour = kind % Furniture.Carriages.Length;
        Children =
        [
            new Model(Furniture.Carriages[colour]),
            .. RunsOn(-Axle), .. RunsOn(Axle),
            Pony = new Figure(WingedPony.Idle) { At = new(0, 0, 2.15f), Limbs = Ponies[colour] },
            BusSeat = new Seat(new Node { At = new(-0.34f, 0.42f, -0.34f) }, new Node { At = new(0.34f, 0.42f, -0.34f) }),
        ];
    }

    public Figure Pony { get; }

    /// <summary>Where the guests sit.</summary>
    public Seat BusSeat { get; }

    // It flies as soon as it leaves the ground, and treads the air where it has to wait there. On a cloud it nods off in the end.
    protected override void OnUpdate()
    {
        bool isMoving = Position != last;
        last = Position;
        double now = Stage.Clock.World.Now;
        if (isMoving) since = now;
        var motion = last.Y > Airborne ? WingedPony.Fly : isMoving ? WingedPony.Walk : now - since > LongWait ? WingedPony.Doze : WingedPony.Idle;
        if (Pony.Asked != motion) Pony.Play(motion);
    }

    private static IEnumerable<Node> RunsOn(float x) => Theme.Now.HasSleighs
        ? [new Model(Furniture.SleighRunner) { At = new(x, 0, 0) }]
        : Wheels.Select(wheel => new Wheel(Furniture.CarriageWheel, wheel.Radius) { At = new(x, wheel.Radius, wheel.Z), Scale = wheel.Radius }.Node);
}
