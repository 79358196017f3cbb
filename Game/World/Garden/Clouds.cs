namespace Game;

/// <summary>Clouds that lie round a place in the sky and sway a little, and others far below.</summary>
public sealed class Clouds : Component
{
    private const float SwaySeconds = 14, Distance = 2.2f, Reach = 32, Apart = 11;

    private readonly Model[] clouds;

    public Clouds(Area area, Colour colour)
    {
        var shapes = Enumerable.Range(0, 3).Select(kind => Cloud(colour, kind)).ToArray();
        Children =
        [
            .. clouds = [.. Round(area).Select((at, i) => new Model(shapes[i % 3]) { At = at, Yaw = 70 * i, Node = { Scale = 1.3f } })],
            .. Below(area).Select((at, i) => new Model(shapes[i % 3]) { At = at, Yaw = 70 * i, Node = { Scale = 1.1f + i % 4 * 0.35f } }),
        ];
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

    private static IEnumerable<Vector3> Round(Area area)
    {
        int i = 0;
        for (float x = area.Left; x < area.Right; x += Distance, i++)
            yield return new(x, Depth(i), i % 2 == 0 ? area.Near - Outwards(i) : area.Far + Outwards(i));
        for (float z = area.Near; z < area.Far; z += Distance, i++)
            yield return new(i % 2 == 0 ? area.Left - Outwards(i) : area.Right + Outwards(i), Depth(i), z);
    }

    private static IEnumerable<Vector3> Below(Area area)
    {
        var random = new Random(6);
        for (float x = area.Left - Reach; x < area.Right + Reach; x += Apart)
            for (float z = area.Near - Reach; z < area.Far + Reach; z += Apart)
            {
                var at = new Vector3(x + random.NextSingle() * Apart, -9 - 6 * random.NextSingle(), z + random.NextSingle() * Apart);
                if (!area.Holds(at, margin: 5)) yield return at;
            }
    }

    private static float Outwards(int i) => 0.4f + i * 5 % 3 * 0.8f;
}
