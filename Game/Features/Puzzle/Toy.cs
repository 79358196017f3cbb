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
        if (Way is not null) place.Attach(new Clockwork(toy, Seconds, Way));
        return place;
    }
}

/// <summary>Moves something the same way over and over, as a music box does.</summary>
public sealed class Clockwork : Component
{
    private readonly Node moved;
    private readonly float seconds;
    private readonly Func<float, (Vector3 Shift, Vector3 Turn)> way;
    private float time;

    public Clockwork(Node moved, float seconds, Func<float, (Vector3 Shift, Vector3 Turn)> way)
    {
        (this.moved, this.seconds, this.way) = (moved, seconds, way);
        Move();
    }

    protected override void OnUpdate()
    {
        time = (time + Delta) % seconds;
        Move();
    }

    private void Move()
    {
        var (shift, turn) = way(time / seconds);
        turn *= MathF.PI / 180;
        (moved.At, moved.Turn) = (shift, Quaternion.CreateFromYawPitchRoll(turn.Y, turn.X, turn.Z));
    }
}
