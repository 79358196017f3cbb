namespace Game;

/// <summary>A relic that lies in the grass. It hops now and then and a ring of light runs out from under it, so that it is found.</summary>
public sealed class LostThing : Component
{
    private const float RoundSeconds = 2.6f, Small = 0.62f;

    private static readonly Shape Ring = new(mesh =>
        mesh.Lathe(Vector3.Zero, [(0.5f, 0), (0.6f, 0.012f), (0.56f, 0.02f)], new Colour(0xFF, 0xE9, 0x9A).Shining, 26));

    private readonly Model thing, ring;

    public LostThing(Relic relic)
    {
        Children = [thing = new Model(relic.Shape), ring = new Model(Ring)];
        thing.Node.Scale = Small;
    }

    protected override void OnUpdate()
    {
        float share = (float)(Stage.Clock.World.Now / RoundSeconds % 1), hop = MathF.Max(0, MathF.Sin(share * 3 * MathF.PI)) * (share < 0.34f ? 1 : 0);
        thing.At = new(0, 0.3f * hop, 0);
        thing.Node.Turn = Quaternion.CreateFromYawPitchRoll(0, 0, 0.2f * MathF.Sin(share * 12) * hop);
        (ring.Node.Scale, ring.Opacity) = (0.6f + 0.7f * share, 0.8f * (1 - share));
    }
}
