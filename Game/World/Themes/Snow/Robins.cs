namespace Game;

/// <summary>Red-breasted birds on the snow.</summary>
public sealed class Robins(IEnumerable<Vector3> meadows) : Birds(Robin, meadows, hopSeconds: 1.1f, height: 0.3f)
{
    private static readonly Shape Robin = new(mesh =>
    {
        mesh.Ball(new(0, 0.18f, 0), 0.17f, 0x8A6247, 0.95f, 9);
        mesh.Ball(new(0, 0.19f, 0.05f), 0.145f, 0xE2603A, 0.95f, 9);
        mesh.Ball(new(0, 0.36f, 0.05f), 0.11f, 0x8A6247, 1, 9);
        mesh.Box(new(0, 0.34f, 0.16f), new(0.03f, 0.03f, 0.07f), Palette.Ink, 0.01f);
        mesh.Box(new(0, 0.2f, -0.22f), new(0.08f, 0.04f, 0.18f), 0x6F4D38, 0.01f);
    });
}
