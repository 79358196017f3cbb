namespace Game;

/// <summary>Soldiers try their new swords on him. He sways, loses some straw and stands as before.</summary>
public sealed class StrawKnight() : Dare(new Node("Hero") { At = new(0, 0, 0.92f), Yaw = 180 }, "Fencing", rounds: 6)
{
    private const float Sways = 17, SwaySpeed = 11, Settles = 3.4f, ChestHeight = 0.85f;

    private static readonly Spray Straw = new(new Shape(static mesh => mesh.Box(default, new(0.02f, 0.02f, 0.16f), Palette.Straw, 0.004f)), Count: 9,
        Seconds: 0.9f)
    {
        Speed = new(0, 1.6f, 0), Spread = 1.5f, Gravity = 5, Radius = 0.16f,
    };

    private readonly Model knight = new(Furniture.StrawKnight);
    private double struck = double.MinValue;
    private float last;

    public override bool NeedsSword => true;
    protected override EmojiType Verdict => EmojiType.Flexed;

    protected override void OnCreate()
    {
        base.OnCreate();
        Node.Add([new Scenery(Furniture.StrawKnightFoot), knight]);
    }

    protected override void OnUpdate()
    {
        double now = Stage.Clock.World.Now;
        if (last < Motions.FencingHits && Share >= Motions.FencingHits)
        {
            struck = now;
            Stage.Drawables.Particles.Emit(Straw, Position + ChestHeight * Vector3.UnitY);
        }
        last = Share;
        float since = (float)Math.Min(now - struck, 100);
        knight.Node.Turn = Quaternion.CreateFromAxisAngle(Vector3.UnitX,
            -float.DegreesToRadians(Sways * MathF.Exp(-Settles * since) * MathF.Sin(SwaySpeed * since)));
    }
}
