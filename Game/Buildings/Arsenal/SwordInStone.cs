namespace Game;

/// <summary>A sword in a stone. It gives way a little, and slips back.</summary>
public sealed class SwordInStone() : Dare(new Node("Hero") { At = new(0, 0.1f, 0.62f), Yaw = 180 }, "Tugging", rounds: 3)
{
    private const float Gives = 0.09f, Trembles = 1.5f;

    private readonly Model sword = new(Furniture.StuckSword);

    protected override EmojiType Verdict => EmojiType.Symbols;

    protected override void OnCreate()
    {
        base.OnCreate();
        Node.Add([new Scenery(Furniture.SwordStone), sword]);
    }

    protected override void OnUpdate()
    {
        float strain = Motions.Strain(Share);
        sword.At = new(0, Gives * strain, 0);
        sword.Node.Turn = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, float.DegreesToRadians(Trembles * strain * MathF.Sin(60 * Share)));
    }
}
