namespace Game;

/// <summary>The first three of a race on their steps, with what they came on.</summary>
public sealed class RacePodium : Component
{
    private const float Apart = 1.46f;

    private static readonly (float X, float Height, Colour Metal)[] Steps = [(0, 0.96f, 0xFFC93C), (Apart, 0.66f, 0xD3DEE7), (-Apart, 0.42f, 0xE09A5C)];

    public RacePodium(Race race) => Children =
    [
        new Model(new Shape(mesh =>
        {
            foreach (var (x, height, metal) in Steps)
            {
                mesh.Box(new(x, 0, 0), new(1.42f, height, 1.3f), 0xFFF6E2, 0.05f);
                mesh.Box(new(x, height - 0.12f, 0), new(1.46f, 0.14f, 1.34f), metal, 0.04f);
                mesh.Put(new(x, 0.5f * height - 0.06f, 0.66f), () => mesh.Star(Vector3.Zero, 0.17f, metal));
            }
        })),
        .. Enumerable.Range(0, race.Racers.Count).Where(racer => race.PlaceOf(racer) <= Steps.Length).Select(racer =>
        {
            var (x, height, _) = Steps[race.PlaceOf(racer) - 1];
            return (Node)new Racer(Mounts.All[racer], racer) { At = new(x, height, 0), Yaw = 26, Speed = 0.5f };
        }),
    ];
}
