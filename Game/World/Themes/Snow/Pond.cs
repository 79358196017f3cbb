namespace Game;

/// <summary>A frozen pond, on which nuns and a penguin skate.</summary>
public sealed class Pond : Component
{
    private const float Long = 8, Deep = 4.3f, RoundSeconds = 16, Apart = 0.062f;

    private static readonly Colour Ice = 0xB4E3F6;

    private static readonly Shape
        Surface = new(mesh =>
        {
            var random = new Random(2);
            mesh.Placement = Matrix4x4.CreateScale(Long, 1, Deep);
            mesh.Lathe(new(0, 0.02f, 0), [(1, 0), (0.97f, 0.02f), (0.93f, 0.02f)], 0xD6EEF8, 36);
            mesh.Lathe(new(0, 0.02f, 0), [(0.93f, 0.02f), (0.6f, 0.021f)], Ice, 36);
            mesh.Lathe(new(0, 0.02f, 0), [(0.6f, 0.021f), (0, 0.021f)], Ice.Lighter(0.95f), 36);
            mesh.Placement = Matrix4x4.Identity;
            for (int i = 0; i < 26; i++) // the traces of skates
            {
                float round = random.NextSingle() * MathF.Tau, way = 0.35f + 0.5f * random.NextSingle();
                mesh.Put(new(way * Long * MathF.Cos(round), 0.04f, way * Deep * MathF.Sin(round)),
                    () => mesh.Box(Vector3.Zero, new(0.05f, 0.006f, 0.8f + random.NextSingle()), 0xE6F6FC, 0.002f),
                    yaw: float.RadiansToDegrees(-round + 1.2f + 0.8f * random.NextSingle()));
            }
            for (int i = 0; i < 34; i++)
            {
                float round = i * MathF.Tau / 34;
                mesh.Ball(new(1.05f * Long * MathF.Cos(round), -0.12f, 1.08f * Deep * MathF.Sin(round)), 0.85f + 0.25f * (i % 3), Garden.Snow, 0.34f, 10);
            }
        }),
        Hole = new(mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0.62f, 0), (0.55f, 0.07f), (0.45f, 0.07f)], Garden.Snow, 14);
            mesh.Lathe(Vector3.Zero, [(0.46f, 0.03f), (0, 0.03f)], 0x3F7FA6, 14);
            mesh.Box(new(0.95f, 0, 0.2f), new(0.5f, 0.36f, 0.4f), Palette.LightWood, 0.03f);
            mesh.Lathe(new(0.4f, 0, 0.95f), [(0.17f, 0), (0.22f, 0.34f), (0, 0.3f)], Palette.Iron, 10);
            mesh.Ball(new(0.4f, 0.36f, 0.95f), 0.14f, 0xF08A35, 0.6f, 8);
        }),
        Penguin = new(mesh =>
        {
            mesh.Ball(new(0, 0.42f, 0), 0.3f, 0x2F3550, 1.3f, 14);
            mesh.Ball(new(0, 0.38f, 0.08f), 0.255f, Colour.White, 1.3f, 14);
            mesh.Ball(new(0, 0.9f, 0), 0.23f, 0x2F3550, 1, 14);
            mesh.Ball(new(0, 0.87f, 0.06f), 0.19f, Colour.White, 0.9f, 12);
            mesh.Box(new(0, 0.84f, 0.27f), new(0.09f, 0.06f, 0.14f), 0xF08A35, 0.02f);
            mesh.Lathe(new(0, 0.66f, 0), [(0.26f, 0), (0.28f, 0.05f), (0.24f, 0.11f)], 0xD9483B, 12);
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Ball(new(side * 0.08f, 0.93f, 0.23f), 0.03f, Palette.Ink, 1.2f, 6);
                mesh.Box(new(side * 0.36f, 0.34f, -0.02f), new(0.1f, 0.42f, 0.2f), 0x2F3550, 0.04f);
                mesh.Box(new(side * 0.13f, 0, 0.08f), new(0.16f, 0.06f, 0.3f), 0xF08A35, 0.02f);
            }
        });

    private readonly Node[] skaters;

    public Pond() => Children =
    [
        new Scenery(Surface),
        new Scenery(Hole) { At = new(-4.2f, 0.03f, 0.6f) },
        .. skaters = [Nun(), Nun(), new Model(Penguin), Nun()],
    ];

    protected override void OnUpdate()
    {
        double now = Stage.Clock.World.Now / RoundSeconds;
        for (int i = 0; i < skaters.Length; i++)
        {
            var (at, next) = (Way(now - i * Apart), Way(now - i * Apart + 0.004));
            skaters[i].At = at;
            skaters[i].Face(next - at);
        }
    }

    /// <summary>Once round the pond, with a swing in it.</summary>
    private static Vector3 Way(double share)
    {
        float round = (float)(share % 1) * MathF.Tau;
        return new(0.68f * Long * MathF.Cos(round), 0.05f, (0.55f + 0.1f * MathF.Sin(3 * round)) * Deep * MathF.Sin(round));
    }

    private static Node Nun() => new("Skater")
    {
        Components = [new Figure(Motions.Find("HappyWalk")) { Limbs = Bodies.Find(CharacterType.Nun, turn: 0, family: 0).Dress(Outfit.Everyday) }],
    };
}
