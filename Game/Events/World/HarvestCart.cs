namespace Game;

/// <summary>
/// A small steam lorry that takes goods to town. It looks forward. The cow from the next farm has always wanted to drive.
/// </summary>
public sealed class HarvestCart : Component
{
    /// <summary>The room that it takes on the road.</summary>
    public static readonly Vector3 Size = new(1.9f, 2, 4.6f);

    private const float FrontWheel = 0.46f, BackWheel = 0.62f;

    private static readonly (float X, float Z, float Radius)[] Wheels =
        [(-0.78f, 1.5f, FrontWheel), (0.78f, 1.5f, FrontWheel), (-1, -1.1f, BackWheel), (1, -1.1f, BackWheel)];

    private static readonly Shape
        Engine = new(static mesh =>
        {
            mesh.Box(new(0, 0.5f, -0.1f), new(1.1f, 0.16f, 4.2f), Palette.Iron, 0.04f);
            mesh.Box(new(0, 0.64f, -1.15f), new(1.84f, 0.12f, 2.2f), Palette.LightWood, 0.03f);
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Box(new(side * 0.88f, 0.74f, -1.15f), new(0.07f, 0.2f, 2.2f), Palette.Red, 0.02f);
                for (int i = 0; i < 4; i++) mesh.Box(new(side * 0.88f, 0.7f, 0.66f * i - 2.14f), new(0.11f, 0.34f, 0.1f), Palette.Cloth, 0.02f);
            }
            mesh.Box(new(0, 0.74f, -2.22f), new(1.8f, 0.2f, 0.07f), Palette.Red, 0.02f);
            // The boiler, with brass rings and a lamp.
            mesh.Put(new(0, 1.06f, 0.72f), () =>
            {
                mesh.Lathe(Vector3.Zero, [(0, 0), (0.5f, 0), (0.5f, 1.3f), (0.42f, 1.42f), (0, 1.46f)], 0x3F7D6B, 18);
                foreach (float ring in (float[])[0.16f, 0.66f, 1.16f])
                    mesh.Lathe(new(0, ring, 0), [(0.5f, 0), (0.54f, 0.03f), (0.54f, 0.09f), (0.5f, 0.12f)], Palette.Gold, 18);
            }, pitch: 90);
            mesh.Lathe(new(0, 1.5f, 1.8f), [(0.15f, 0), (0.13f, 0.62f), (0.25f, 0.82f), (0.25f, 0.92f), (0.16f, 0.92f), (0.14f, 0.8f), (0, 0.8f)],
                Palette.Iron, 14);
            mesh.Lathe(new(0, 2.28f, 1.8f), [(0.24f, 0), (0.27f, 0.03f), (0.24f, 0.07f)], Palette.Gold, 14);
            mesh.Ball(new(0, 1.58f, 1.12f), 0.2f, Palette.Gold, 0.9f, 12);
            mesh.Put(new(0, 1.08f, 2.16f), () => mesh.Lathe(Vector3.Zero, [(0.17f, 0), (0.21f, 0.14f), (0.17f, 0.16f)], Palette.Gold, 14), pitch: 90);
            mesh.Put(new(0, 1.08f, 2.28f), () => mesh.Lathe(Vector3.Zero, [(0.17f, 0), (0.1f, 0.05f), (0, 0.06f)], Palette.LampGlass, 14), pitch: 90);
            // Where she sits, under a striped roof.
            mesh.Box(new(0, 0.64f, 0.34f), new(1.5f, 0.5f, 0.72f), Palette.Red, 0.1f);
            foreach (int x in (int[])[-1, 1])
                foreach (float z in (float[])[-0.06f, 0.72f]) mesh.Box(new(x * 0.74f, 1.1f, z), new(0.07f, 1.42f, 0.07f), Palette.Gold, 0.02f);
            for (int i = 0; i < 7; i++)
                mesh.Box(new(0.25f * i - 0.75f, 2.5f, 0.33f), new(0.26f, 0.09f, 1.3f), i % 2 == 0 ? Palette.Red : Palette.Cloth, 0.03f);
        }),
        Driver = new(static mesh =>
        {
            Colour spots = 0x7A4F38;
            mesh.Ball(new(0, 1.42f, 0.22f), 0.36f, Colour.White, 1.1f, 12);
            mesh.Ball(new(0.24f, 1.5f, 0.3f), 0.16f, spots, 1, 8);
            mesh.Box(new(0, 1.66f, 0.36f), new(0.46f, 0.42f, 0.42f), Colour.White, 0.14f);
            mesh.Box(new(0, 1.64f, 0.56f), new(0.42f, 0.23f, 0.18f), 0xF2B3A8, 0.08f);
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Ball(new(side * 0.15f, 1.96f, 0.57f), 0.04f, Palette.Ink, 1.3f, 6);
                mesh.Ball(new(side * 0.32f, 1.98f, 0.34f), 0.1f, spots, 0.6f, 7);
                mesh.Put(new(side * 0.3f, 1.36f, 0.42f), () => mesh.Lathe(Vector3.Zero, [(0.09f, 0), (0.07f, 0.34f), (0, 0.36f)], Colour.White, 7), pitch: 70);
            }
            mesh.Lathe(new(0, 2.05f, 0.34f), [(0, 0), (0.36f, 0), (0.35f, 0.04f), (0.2f, 0.06f), (0.17f, 0.2f), (0, 0.22f)], 0xF0CF7E, 12);
            mesh.Put(new(0, 1.32f, 0.78f), () => mesh.Lathe(Vector3.Zero, [(0.2f, -0.02f), (0.25f, 0), (0.2f, 0.03f)], Palette.Wood, 12), pitch: 62);
        }),
        Spokes = new(static mesh =>
        {
            // Of radius 1, with its axle along X.
            mesh.Placement = Matrix4x4.CreateRotationZ(MathF.PI / 2);
            mesh.Lathe(Vector3.Zero, [(0.8f, -0.13f), (1, -0.13f), (1, 0.13f), (0.8f, 0.13f), (0.8f, -0.13f)], Palette.Wood, 18);
            mesh.Lathe(Vector3.Zero, [(0, -0.2f), (0.2f, -0.2f), (0.2f, 0.2f), (0, 0.2f)], Palette.Gold, 10);
            for (int i = 0; i < 8; i++)
            {
                mesh.Placement = Matrix4x4.CreateRotationX(i * MathF.PI / 4);
                mesh.Box(new(0, 0.14f, 0), new(0.1f, 0.7f, 0.1f), Palette.Red, 0.02f);
            }
        });

    private readonly Node bed = new("Load") { At = new(0, 0.76f, -1.15f) };

    public HarvestCart() => Children =
    [
        new Model(Engine), new Model(Driver), bed,
        .. Wheels.Select(wheel => new Wheel(Spokes, wheel.Radius) { Scale = wheel.Radius, At = new(wheel.X, wheel.Radius, wheel.Z) }.Node),
        new Smoke { At = new(0, 2.5f, 1.8f) },
    ];

    /// <summary>What it carries, if anything.</summary>
    public Goods? Load
    {
        get;
        set
        {
            field = value;
            foreach (var last in bed.Children.ToArray()) last.Destroy();
            if (value is not null)
                bed.Add(new GoodsPile(value, (int)(1.72f / value.Room.X), (int)(2.36f / value.Room.Z), layers: value.Room.Y < 0.3f ? 4 : 2));
        }
    }
}
