namespace Game;

/// <summary>A boat for two that goes round its pond without haste.</summary>
public sealed class SwanBoat : Component
{
    private const float RoundSeconds = 44, Share = 0.58f;

    private readonly float start;

    /// <summary>It begins at a share of the round.</summary>
    public SwanBoat(float start)
    {
        this.start = start;
        Children = [new Model(Furniture.SwanBoat), .. Seats = [new Node { At = new(-0.3f, 0.06f, -0.2f) }, new Node { At = new(0.3f, 0.06f, -0.2f) }]];
    }

    public IReadOnlyList<Node> Seats { get; }

    protected override void OnUpdate()
    {
        double round = Stage.Clock.World.Now / RoundSeconds + start;
        float turn = (float)(round % 1) * MathF.Tau;
        At = Furniture.OnPond(turn, Share) + new Vector3(0, 0.06f + 0.02f * MathF.Sin(12 * turn), 0);
        Node.Face(Furniture.OnPond(turn + 0.1f, Share) - Furniture.OnPond(turn, Share));
    }
}
