namespace Game;

/// <summary>A weapon on the anvil. It comes out of the fire as a hot bar, and cools as it takes shape.</summary>
public sealed class GlowingPiece : Component
{
    private const float StrokeSeconds = 1, Falls = 0.7f, Flicker = 0.12f, Least = 0.3f, Shaped = 0.7f;

    // Shells of light, each weaker than the one within.
    private static readonly Shape[] Shells =
        [.. ((float[])[0.18f, 0.25f, 0.32f, 0.4f, 0.49f, 0.6f]).Select(radius => new Shape(mesh => mesh.Ball(Vector3.Zero, radius, Palette.Coal, 0.75f, 16)))];

    private static readonly Spray Sparks = new(new Shape(static mesh => mesh.Ball(Vector3.Zero, 0.05f, Palette.Flame, 1, 4)), Count: 14, Seconds: 0.5f)
    {
        Speed = new(0, 2.8f, 0), Spread = 2.2f, Gravity = 8, LastSize = 0.3f,
    };

    private readonly Model bar = new(Carried.IronBar) { At = new(0, 0.06f, 0) }, weapon;
    private readonly Model[] light = [.. Shells.Select(shell => new Model(shell))];
    private readonly Node shape;
    private readonly float beat;
    private float last = 1;

    /// <summary>A piece that will be what <paramref name="lying"/> shows. <paramref name="beat"/> says when it is struck: two at an anvil take turns.</summary>
    public GlowingPiece(Model lying, float beat = 0)
    {
        (weapon, this.beat) = (lying, beat);
        Children = [bar, shape = new Node { Children = [weapon] }, .. light];
    }

    /// <summary>How far it is forged, from 0 to 1.</summary>
    public float Done { get; set; }

    /// <summary>How many seconds ago the hammer went up.</summary>
    public static float StrokeAt(float beat) => (float)((Stage.Current.Clock.World.Now + beat) % StrokeSeconds);

    protected override void OnUpdate()
    {
        float heat = 1 - Done, shaped = Math.Min(1, Done / Shaped), stroke = StrokeAt(beat), flicker = 1 + Flicker * MathF.Sin(stroke * MathF.Tau);
        weapon.Tint = bar.Tint = Colour.Lerp(Palette.Ember, Palette.HotIron, heat).Fade(MathF.Min(1, 1.5f * heat));
        (shape.Scale, bar.Node.Scale, bar.Active) = (float.Lerp(Least, 1, shaped), 1 - shaped, shaped < 1);
        foreach (var shell in light) (shell.Opacity, shell.Node.Scale) = (0.13f * heat, flicker);
        if (last < Falls && stroke >= Falls && Done < 1) Stage.Drawables.Particles.Emit(Sparks, Position);
        last = stroke;
    }
}
