namespace Game;

/// <summary>One part of a scene in the album: a thing or somebody, still or moved by clockwork.</summary>
public sealed record Toy(Vector3 At)
{
    public const float PersonSize = 0.6f;

    /// <summary>Degrees; at 0 it looks at the player.</summary>
    public float Yaw { get; init; }

    public float Size { get; init; } = 1;
    public Shape? Shape { get; init; }

    /// <summary>Somebody in place of a thing.</summary>
    public Func<Limb[]>? Body { get; init; }

    public Motion Moves { get; init; } = Motions.Idle;

    /// <summary>One round of the clockwork, and where it takes the toy at a share of that: so far from its place, turned by so many degrees.</summary>
    public float Seconds { get; init; } = 4;

    public Func<float, (Vector3 Shift, Vector3 Turn)>? Way { get; init; }

    public Node Build()
    {
        Component toy = Body is { } dress ? new Figure(Moves) { Limbs = dress() } : new Model(Shape!);
        toy.Node.Scale = Body is null ? Size : Size * PersonSize;
        var place = new Node { At = At, Yaw = Yaw, Children = [toy] };
        place.Attach(new Clockwork(toy, this));
        return place;
    }
}

/// <summary>Moves a toy the same way over and over, as a music box does while it is wound up.</summary>
public sealed class Clockwork : Component
{
    private const float Standstill = 100_000;

    private readonly Component moved;
    private readonly Toy toy;
    private float time;

    public Clockwork(Component moved, Toy toy)
    {
        (this.moved, this.toy) = (moved, toy);
        Move();
    }

    public bool IsWound
    {
        get;
        set
        {
            field = value;
            (moved as Figure)?.Play(value ? toy.Moves : toy.Moves with { Seconds = Standstill });
        }
    } = true;

    protected override void OnUpdate()
    {
        if (!IsWound) return;
        time = (time + Delta) % toy.Seconds;
        Move();
    }

    private void Move()
    {
        if (toy.Way is null) return;
        var (shift, turn) = toy.Way(time / toy.Seconds);
        turn *= MathF.PI / 180;
        (moved.Node.At, moved.Node.Turn) = (shift, Quaternion.CreateFromYawPitchRoll(turn.Y, turn.X, turn.Z));
    }
}
