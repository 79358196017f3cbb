namespace Game;

/// <summary>Clouds that lie round a place in the sky and sway a little.</summary>
public sealed class Clouds : Component
{
    private const float SwaySeconds = 14;

    private readonly Model[] clouds;

    /// <summary>Along the four edges of a square, <paramref name="reach"/> from its middle.</summary>
    public Clouds(float reach, Colour colour)
    {
        var shapes = Enumerable.Range(0, 3).Select(kind => Cloud(colour, kind)).ToArray();
        int count = (int)(8 * reach / 5);
        Children = [.. clouds = [.. Enumerable.Range(0, count).Select(i => new Model(shapes[i % 3]) { At = Edge(reach, 4f * i / count, i), Yaw = 70 * i })]];
    }

    /// <summary>A few balls, the large ones in the middle.</summary>
    public static Shape Cloud(Colour colour, int kind = 0) => new(mesh =>
    {
        foreach (var (x, y, size) in ((float, float, float)[])[(0, 0, 1.1f), (1.1f, -0.1f, 0.8f), (-1.2f, -0.15f, 0.75f), (0.4f, 0.35f, 0.8f)])
            mesh.Ball(new(x, y, 0.2f * x * (1 + kind)), size * (1 + 0.25f * kind), colour, 0.6f, 18);
    });

    protected override void OnUpdate()
    {
        float now = (float)(Stage.Clock.World.Now / SwaySeconds) * MathF.Tau;
        for (int i = 0; i < clouds.Length; i++) clouds[i].At = clouds[i].At with { Y = Depth(i) + 0.25f * MathF.Sin(now + i) };
    }

    private static float Depth(int i) => -0.9f - i * 7 % 4 * 0.45f;

    /// <summary>A point of the edge: from 0 to 4 once round.</summary>
    private static Vector3 Edge(float reach, float at, int i)
    {
        float along = (at % 1 * 2 - 1) * reach, outwards = reach + 0.4f + i * 5 % 3 * 0.8f;
        return (int)at switch
        {
            0 => new(along, Depth(i), -outwards),
            1 => new(outwards, Depth(i), along),
            2 => new(-along, Depth(i), outwards),
            _ => new(-outwards, Depth(i), -along),
        };
    }
}
