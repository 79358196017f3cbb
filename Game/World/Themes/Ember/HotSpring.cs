namespace Game;

/// <summary>A warm pool with bathers, who have a towel on their heads.</summary>
public sealed class HotSpring : Component
{
    private const float Long = 7, Deep = 3.9f, BobSeconds = 3;

    private static readonly Shape
        Basin = new(mesh =>
        {
            mesh.Placement = Matrix4x4.CreateScale(Long, 1, Deep);
            mesh.Lathe(new(0, 0.03f, 0), [(1, 0.02f), (0.8f, 0.022f)], 0xA8F0DF, 32);
            mesh.Lathe(new(0, 0.03f, 0), [(0.8f, 0.022f), (0.45f, 0.024f)], 0x6EDCCB, 32);
            mesh.Lathe(new(0, 0.03f, 0), [(0.45f, 0.024f), (0, 0.024f)], 0x4FC7BC, 32);
            mesh.Placement = Matrix4x4.Identity;
            for (int i = 0; i < 32; i++)
            {
                float round = i * MathF.Tau / 32;
                var at = new Vector3(1.05f * Long * MathF.Cos(round), -0.1f, 1.09f * Deep * MathF.Sin(round));
                mesh.Lathe(at, [(0.78f, 0), (0.7f, 0.3f + 0.12f * (i % 3)), (0.45f, 0.48f + 0.12f * (i % 3)), (0, 0.5f + 0.12f * (i % 3))],
                    i % 2 == 0 ? Garden.Basalt : Garden.Rock.Lighter(1.15f), 6, smooth: false);
            }
            Garden.Pipe(mesh, new(-6.2f, 1.3f, 4.3f), 2.4f, 0.2f, pitch: -90);
            mesh.Lathe(new(-6.2f, 0, 4.2f), [(0.2f, 0), (0.2f, 1.35f)], Garden.Brass, 10);
            mesh.Ball(new(-6.2f, 1.3f, 4.2f), 0.29f, Garden.Brass, 1, 10);
            mesh.Lathe(new(-6.2f, 0.05f, 1.9f), [(0.26f, 0), (0.16f, 1.25f)], 0xC8F7EC, 8);
        }),
        Towel = new(mesh =>
        {
            mesh.Box(new(0, 0.58f, -0.04f), new(0.42f, 0.1f, 0.34f), Colour.White, 0.04f);
            mesh.Box(new(0, 0.66f, -0.04f), new(0.36f, 0.07f, 0.3f), 0xF08A9B, 0.03f);
        }),
        Duck = new(mesh =>
        {
            mesh.Duck();
            foreach (int side in (int[])[-1, 1]) mesh.Lathe(new(side * 0.08f, 0.46f, 0.1f), [(0.035f, 0), (0, 0.11f)], 0xD9483B, 6); // horns
        });

    private readonly Node[] bathers;

    public HotSpring() => Children =
    [
        new Scenery(Basin),
        .. bathers =
        [
            Bather(0, new(-3.4f, 0, 1.6f), 160), Bather(2, new(-2.2f, 0, 2), 175), Bather(5, new(1.6f, 0, 1.9f), 170), Bather(1, new(3.8f, 0, 0.6f), 215),
            new Model(Duck) { At = new(0.2f, 0, -0.9f), Yaw = 130 }, new Model(Duck) { At = new(1.2f, 0, -1.5f), Yaw = 110, Node = { Scale = 0.6f } },
        ],
    ];

    protected override void OnUpdate()
    {
        float now = (float)(Stage.Clock.World.Now / BobSeconds % 1) * MathF.Tau;
        for (int i = 0; i < bathers.Length; i++)
            bathers[i].At = bathers[i].At with { Y = (i < 4 ? -0.52f : 0.02f) + 0.04f * MathF.Sin(now + i) };
    }

    private static Node Bather(int turn, Vector3 at, float yaw)
    {
        var head = Bodies.Find(CharacterType.Civilian, turn, family: 0).Head;
        var body = new Figure(Motions.Find("Idle")) { At = at, Yaw = yaw, Limbs = Bodies.Dress(head, Clothes.Bare) };
        body.Bone(Bodies.Head).Add(new Model(Towel));
        return body;
    }
}
