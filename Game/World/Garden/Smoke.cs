namespace Game;

/// <summary>Somebody has a fire burning: small clouds rise from a chimney, one after the other.</summary>
public sealed class Smoke : Component
{
    private const float PuffSeconds = 1.1f;

    private static readonly Spray Cloud = new(new Shape(static mesh =>
    {
        foreach (var (x, y, radius) in ((float, float, float)[])[(0, 0, 0.2f), (0.17f, -0.03f, 0.14f), (-0.16f, -0.02f, 0.15f), (0.04f, 0.1f, 0.14f)])
            mesh.Ball(new(x, y, 0), radius, Palette.Cream, 0.9f, 9);
    }), Count: 1, Seconds: 3.2f) { Speed = new(0.25f, 0.95f, 0.1f), Spread = 0.12f, FirstSize = 0.45f, LastSize = 1.35f };

    /// <summary>So that not all chimneys puff at once.</summary>
    public float Mood { get; init; }

    protected override void OnStart() => Delay(Mood * PuffSeconds, () => Every(PuffSeconds, () => Stage.Drawables.Particles.Emit(Cloud, Position)));
}
