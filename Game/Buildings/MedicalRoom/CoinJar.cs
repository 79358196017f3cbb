namespace Game;

/// <summary>What the cured leave behind: a jar as tall as a child that fills with coins. <paramref name="fill"/> says how full it is, from 0 to 1.</summary>
public sealed class CoinJar(Func<float> fill) : Component
{
    private const int Layers = 6;

    private static readonly Shape
        Stand = new(static mesh =>
        {
            mesh.Box(Vector3.Zero, new(1.1f, 0.2f, 1.1f), Palette.Rose, 0.05f);
            mesh.Lathe(new(0, 0.2f, 0), [(0.5f, 0), (0.46f, 0.06f), (0, 0.06f)], Palette.Gold, 18);
            mesh.Lathe(new(0, 1.36f, 0), [(0.34f, 0), (0.36f, 0.1f), (0.1f, 0.16f), (0, 0.16f)], Palette.Gold, 18);
            mesh.Ball(new(0, 1.6f, 0), 0.11f, Palette.Rose, 1, 10);
        }),
        Glass = new(static mesh => mesh.Lathe(new(0, 0.26f, 0), [(0.4f, 0), (0.47f, 0.1f), (0.47f, 0.72f), (0.32f, 0.98f), (0.32f, 1.1f)], 0xD8F1F7, 20)),
        Layer = new(static mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0.43f, 0), (0.43f, 0.1f), (0, 0.12f)], Palette.Gold.Lighter(0.9f), 14);
            for (int i = 0; i < 9; i++)
            {
                float angle = 2.4f * i, far = 0.12f * MathF.Sqrt(i);
                mesh.Put(new(far * MathF.Cos(angle), 0.1f, far * MathF.Sin(angle)), () => mesh.Coin(Vector3.Zero, i % 2 == 0 ? Palette.Gold : Palette.Sun),
                    pitch: 28.6f * MathF.Sin(7 * i));
            }
        });

    private readonly Model[] layers = [.. Enumerable.Range(0, Layers).Select(i => new Model(Layer) { At = new(0, 0.28f + 0.12f * i, 0), Yaw = 60 * i })];

    protected override void OnCreate() => Node.Add([new Scenery(Stand), .. layers, new Model(Glass) { Opacity = 0.4f }]);

    protected override void OnUpdate()
    {
        for (int i = 0; i < Layers; i++) layers[i].Active = i < fill() * Layers;
    }
}
