namespace Game;

/// <summary>Somebody in a race, on whatever he could find. It looks ahead along +Z and is about a unit high.</summary>
public sealed class Racer : Component
{
    private const float PersonSize = 0.56f;
    private const int Puffs = 4;

    private static readonly Shape Dust = new(mesh => mesh.Ball(Vector3.Zero, 0.15f, 0xF7E8C8, 0.9f, 9));

    private readonly Mount mount;
    private readonly Node body;
    private readonly Node[] wheels, dust;
    private readonly float mood;
    private float time;

    public Racer(Mount mount, float mood)
    {
        (this.mount, this.mood) = (mount, mood);
        wheels = [.. mount.Wheels.Select(at => (Node)new Model(mount.Wheel!) { At = at })];
        body = new Node();
        if (mount.Body is { } shape) body.Add(new Model(shape));
        if (mount.Rider is { } who) body.Add(new Node { At = mount.Saddle, Scale = PersonSize, Children = [mount.Seat(who)] });
        dust = [.. Enumerable.Range(0, Puffs).Select(_ => (Node)new Model(Dust) { Active = false })];
        Children = [body, .. wheels, .. dust];
    }

    /// <summary>From 0, standing, to 1 and a little beyond.</summary>
    public float Speed { get; set; } = 1;

    protected override void OnUpdate()
    {
        time += Delta * (0.2f + Speed);
        float beat = time * mount.Beat + mood;
        body.At = new(0, mount.Hop * MathF.Abs(MathF.Sin(beat)) * MathF.Min(Speed, 1), 0);
        body.Turn = Quaternion.CreateFromYawPitchRoll(0, mount.Rock * MathF.Sin(2 * beat) * MathF.Min(Speed, 1), 0);
        for (int i = 0; i < dust.Length; i++)
        {
            float share = (1.3f * time + i / (float)Puffs) % 1;
            (dust[i].Active, dust[i].Scale) = (Speed > 0.6f, 1.1f * Ease.Bump(share));
            dust[i].At = new(0.14f * MathF.Sin(5 * i + mood), 0.08f + 0.2f * share, -0.55f - 0.75f * share);
        }
        foreach (var wheel in wheels) wheel.Turn = Quaternion.CreateFromAxisAngle(Vector3.UnitX, (time * 7 + mood) % MathF.Tau);
    }
}

/// <summary>What somebody rides, and how.</summary>
/// <param name="Body">A barrel has none: it is all wheel.</param>
/// <param name="Saddle">Where he sits, stands or lies.</param>
public sealed record Mount(Shape? Body, Vector3 Saddle)
{
    public CharacterType? Rider { get; init; }

    /// <summary>Which of the people of that kind rides.</summary>
    public int Look { get; init; }

    public Motion Motion { get; init; } = Motions.Cheering;
    public Shape? Wheel { get; init; }
    public Vector3[] Wheels { get; init; } = [];
    public float Beat { get; init; } = 5;
    public float Hop { get; init; }
    public float Rock { get; init; }

    internal Node Seat(CharacterType who) => new Figure(Motion) { Limbs = Bodies.Find(who, Look, Look).Dress(Outfit.Everyday) };
}
