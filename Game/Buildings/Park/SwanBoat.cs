namespace Game;

/// <summary>A boat for two. It waits at the shore and goes round its pond once in every show.</summary>
public sealed class SwanBoat : Component
{
    private const float Share = 0.64f, Shore = 1.14f, Ahead = 0.1f, RockSeconds = 3;
    private const float Offing = 8; // in the first eighth of a round it leaves its berth for its place on the pond, in the last one it comes back

    private readonly float berth, afloat;
    private readonly Func<float> round;

    /// <summary>
    /// It lies at the angle <paramref name="berth"/> of its pond, and goes round as if it had come from the angle <paramref name="afloat"/>.
    /// <paramref name="round"/> is how much of its way it has gone.
    /// </summary>
    public SwanBoat(float berth, float afloat, Func<float> round)
    {
        (this.berth, this.afloat, this.round) = (berth, afloat, round);
        Children = [new Model(Furniture.SwanBoat), .. Seats = [new Node { At = new(-0.3f, 0.06f, -0.2f) }, new Node { At = new(0.3f, 0.06f, -0.2f) }]];
    }

    public Node[] Seats { get; }

    /// <summary>Where one gets in, seen from the middle of the pond.</summary>
    public Vector3 Landing => Furniture.OnPond(berth, Shore);

    protected override void OnUpdate()
    {
        float gone = round(), turn = float.Lerp(berth, afloat, MathF.Min(1, Offing * MathF.Min(gone, 1 - gone))) + gone * MathF.Tau;
        float rock = (float)(Stage.Clock.World.Now / RockSeconds % 1) * MathF.Tau;
        At = Furniture.OnPond(turn, Share) + new Vector3(0, 0.06f + 0.02f * MathF.Sin(rock + berth), 0);
        Node.Face(Furniture.OnPond(turn + Ahead, Share) - Furniture.OnPond(turn, Share));
    }
}
