namespace Game;

/// <summary>Butterflies over the flowers and doves on the grass, so that something small moves in every view.</summary>
public sealed class SmallLife : Component
{
    private const float FlutterSeconds = 0.35f, RoundSeconds = 11;

    private static readonly Shape[] Wings = [Butterfly(0xF08A9B), Butterfly(0xFFD65C), Butterfly(0x9FD6E8)];

    private static readonly Shape Dove = new(mesh =>
    {
        mesh.Ball(new(0, 0.16f, 0), 0.15f, Colour.White, 0.8f, 8);
        mesh.Ball(new(0, 0.31f, 0.12f), 0.085f, Colour.White, 1, 8);
        mesh.Box(new(0, 0.28f, 0.21f), new(0.03f, 0.03f, 0.07f), Palette.Gold, 0.01f);
        mesh.Box(new(0, 0.16f, -0.2f), new(0.12f, 0.04f, 0.18f), 0xE3E8EE, 0.01f);
        foreach (int side in (int[])[-1, 1]) mesh.Ball(new(side * 0.055f, 0.33f, 0.17f), 0.016f, Palette.Ink, 1, 4);
    });

    private readonly (Model Model, Vector3 Home)[] butterflies;

    public SmallLife(IEnumerable<Vector3> flowers, IEnumerable<Vector3> meadows)
    {
        butterflies = [.. flowers.Select((home, i) => (new Model(Wings[i % Wings.Length]), home))];
        Children = [.. butterflies.Select(animal => animal.Model), new Birds(Dove, meadows, hopSeconds: 1.3f, height: 0.25f)];
    }

    protected override void OnUpdate()
    {
        double now = Stage.Clock.World.Now;
        for (int i = 0; i < butterflies.Length; i++)
        {
            var (model, home) = butterflies[i];
            float round = (float)((now / RoundSeconds + 0.37 * i) % 1) * MathF.Tau, beat = (float)(now / FlutterSeconds % 1);
            model.At = home + new Vector3(1.6f * MathF.Sin(round), 0.9f + 0.35f * MathF.Sin(3 * round) + 0.06f * MathF.Sin(beat * MathF.Tau),
                0.9f * MathF.Sin(2 * round));
            model.Node.Turn = Quaternion.CreateFromYawPitchRoll(round + MathF.PI / 2, 0, 0.9f * MathF.Sin(beat * MathF.Tau));
        }
    }

    private static Shape Butterfly(Colour colour) => new(mesh =>
    {
        mesh.Box(Vector3.Zero, new(0.03f, 0.03f, 0.16f), Palette.Ink, 0.005f);
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Box(new(side * 0.09f, 0.01f, 0.05f), new(0.15f, 0.015f, 0.12f), colour, 0.005f);
            mesh.Box(new(side * 0.07f, 0.01f, -0.05f), new(0.11f, 0.015f, 0.09f), colour.Lighter(0.88f), 0.005f);
        }
    });
}
