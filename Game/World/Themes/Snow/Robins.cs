namespace Game;

/// <summary>Red-breasted birds that hop over the snow.</summary>
public sealed class Robins : Component
{
    private const float HopSeconds = 1.1f;

    private static readonly Shape Robin = new(mesh =>
    {
        mesh.Ball(new(0, 0.18f, 0), 0.17f, 0x8A6247, 0.95f, 9);
        mesh.Ball(new(0, 0.19f, 0.05f), 0.145f, 0xE2603A, 0.95f, 9);
        mesh.Ball(new(0, 0.36f, 0.05f), 0.11f, 0x8A6247, 1, 9);
        mesh.Box(new(0, 0.34f, 0.16f), new(0.03f, 0.03f, 0.07f), Palette.Ink, 0.01f);
        mesh.Box(new(0, 0.2f, -0.22f), new(0.08f, 0.04f, 0.18f), 0x6F4D38, 0.01f);
    });

    private readonly (Model Model, Vector3 Home)[] robins;

    public Robins(IEnumerable<Vector3> meadows)
    {
        robins = [.. meadows.Select(home => (new Model(Robin), home))];
        Children = [.. robins.Select(robin => robin.Model)];
    }

    protected override void OnUpdate()
    {
        for (int i = 0; i < robins.Length; i++)
        {
            double hops = Stage.Clock.World.Now / HopSeconds + 0.3 * i;
            float jump = Math.Clamp(((float)(hops % 1) - 0.7f) / 0.3f, 0, 1);
            Vector3 from = Place((long)hops + 7 * i), to = Place((long)hops + 7 * i + 1);
            robins[i].Model.At = robins[i].Home + Vector3.Lerp(from, to, jump) + new Vector3(0, 0.3f * MathF.Sin(jump * MathF.PI), 0);
            if (jump > 0) robins[i].Model.Node.Face(to - from);
        }
    }

    private static Vector3 Place(long hop) => new(0.8f * MathF.Sin(hop * 2.4f), 0, 0.8f * MathF.Cos(hop * 2.4f));
}
