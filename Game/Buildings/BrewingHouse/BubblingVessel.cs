namespace Game;

/// <summary>What goes on in a kettle: bubbles that rise and burst, and in the best moments more foam than it can hold.</summary>
public sealed class BubblingVessel : Component
{
    private const int Bubbles = 7;
    private const float BubbleSeconds = 1.6f, Surface = 0.9f;

    private static readonly Shape Bubble = new(static mesh => mesh.Ball(Vector3.Zero, 0.17f, Palette.Foam, 0.9f, 9));

    private static readonly Shape Overflow = new(static mesh =>
    {
        var random = new Random(3);
        for (int i = 0; i < 14; i++)
        {
            float angle = i * 2.4f, far = 0.115f * MathF.Sqrt(i);
            float size = 0.15f + 0.05f * random.NextSingle();
            mesh.Ball(new(far * MathF.Cos(angle), 1.04f - 0.7f * far * far, far * MathF.Sin(angle)), size, Palette.Foam, 0.9f, 9);
        }
        foreach (var (x, length, size) in ((float, float, float)[])[(0.2f, 0.42f, 0.12f), (-0.14f, 0.24f, 0.1f), (0.45f, 0.17f, 0.09f)])
        {
            // Down the front, over the fire.
            float z = -0.62f * MathF.Sqrt(1 - 2.2f * x * x) - 0.02f;
            mesh.Ball(new(x, 0.96f - length, z), size, Palette.Foam, (length + 0.08f) / size, 10);
            mesh.Ball(new(x, 0.98f - 2 * length, z - 0.02f), 1.35f * size, Palette.Foam, 1.1f, 10);
        }
    });

    private readonly Model[] bubbles = [.. Enumerable.Range(0, Bubbles).Select(_ => new Model(Bubble))];
    private readonly Model overflow = new(Overflow) { Active = false };

    public BubblingVessel() => Children = [overflow, .. bubbles];

    /// <summary>Whether it was left alone for too long.</summary>
    public bool IsBoilingOver { get; set; }

    protected override void OnUpdate()
    {
        double now = Stage.Clock.World.Now;
        overflow.Active = IsBoilingOver;
        overflow.Node.Scale = 1 + 0.02f * MathF.Sin((float)(now % BubbleSeconds / BubbleSeconds) * MathF.Tau);
        for (int i = 0; i < Bubbles; i++)
        {
            float share = (float)((now / BubbleSeconds + i * 0.37) % 1), angle = 2.4f * i, far = 0.1f + 0.035f * i;
            bubbles[i].At = new(far * MathF.Cos(angle), Surface - 0.1f + 0.14f * share, far * MathF.Sin(angle));
            bubbles[i].Node.Scale = MathF.Sin(share * MathF.PI);
        }
    }
}
