namespace Game;

/// <summary>What the courier comes in: half tricycle, half bird, with a basket for the wheat.</summary>
public sealed class CourierPlane : Component
{
    private const float RoundSeconds = 0.7f, FlapSeconds = 1.5f, Size = 1.22f;

    private static readonly Colour Paint = 0x3F7D6B;

    private static readonly Shape
        Hull = new(static mesh =>
        {
            mesh.Placement = Matrix4x4.CreateRotationX(MathF.PI / 2) * Matrix4x4.CreateScale(1, 0.9f, 1) * Matrix4x4.CreateTranslation(0, 0.72f, -1.1f);
            mesh.Lathe(Vector3.Zero, [(0, 0), (0.14f, 0.05f), (0.34f, 0.7f), (0.44f, 1.3f), (0.4f, 1.95f), (0.26f, 2.15f), (0, 2.2f)], Paint, 18);
            mesh.Lathe(new(0, 1.9f, 0), [(0.4f, 0), (0.43f, 0.05f), (0.4f, 0.1f)], Palette.Gold, 18);
            mesh.Placement = Matrix4x4.Identity;
            mesh.Lathe(new(0, 0.92f, 0.22f), [(0.36f, 0), (0.38f, 0.18f), (0.32f, 0.2f), (0.3f, 0.06f), (0, 0.04f)], Palette.Wood, 16); // where he sits
            mesh.Box(new(0, 1.04f, 0.64f), new(0.5f, 0.3f, 0.05f), 0xBFE3EE, 0.05f);
            mesh.Lathe(new(0, 0.86f, -0.62f), [(0.3f, 0), (0.4f, 0.36f), (0.35f, 0.36f), (0, 0.26f)], Palette.LightWood, 14);
            mesh.Box(new(0, 0.9f, -1.2f), new(0.08f, 0.62f, 0.42f), Palette.Gold, 0.04f); // the tail
            mesh.Box(new(0, 0.86f, -1.18f), new(1.1f, 0.07f, 0.4f), Palette.Cloth, 0.03f);
            foreach (var (x, z, radius) in ((float, float, float)[])[(-0.42f, 0.42f, 0.26f), (0.42f, 0.42f, 0.26f), (0, -0.95f, 0.17f)])
            {
                mesh.Placement = Matrix4x4.CreateRotationZ(MathF.PI / 2) * Matrix4x4.CreateTranslation(x, radius, z);
                mesh.Lathe(new(0, -0.05f, 0), [(0, 0), (radius, 0), (radius, 0.1f), (0, 0.1f)], Palette.Soot, 14);
                mesh.Lathe(new(0, -0.065f, 0), [(0, 0), (0.5f * radius, 0), (0.5f * radius, 0.13f), (0, 0.13f)], Palette.Gold, 10);
                mesh.Placement = Matrix4x4.Identity;
                mesh.Box(new(x, radius, z), new(0.05f, 0.4f, 0.06f), Palette.Wood, 0.01f);
            }
        }),
        Sheaves = new(static mesh =>
        {
            for (int i = 0; i < 5; i++) Props.Sheaf(mesh, new(0.17f * MathF.Cos(1.26f * i), 1.3f, 0.17f * MathF.Sin(1.26f * i) - 0.62f));
        }),
        Propeller = new(static mesh =>
        {
            mesh.Ball(Vector3.Zero, 0.13f, Palette.Gold, 1, 10);
            for (int i = 0; i < 3; i++)
            {
                mesh.Placement = Matrix4x4.CreateRotationZ(i * MathF.Tau / 3);
                mesh.Box(new(0, 0.06f, 0), new(0.17f, 0.62f, 0.05f), Palette.LightWood, 0.04f);
            }
        });

    private readonly Model left = new(Wing(-1)) { At = new(-0.32f, 0.98f, 0.16f) }, right = new(Wing(1)) { At = new(0.32f, 0.98f, 0.16f) },
        propeller = new(Propeller) { At = new(0, 0.72f, 1.16f) }, sheaves = new(Sheaves) { Active = false };

    public CourierPlane() => Children = [new Node { Scale = Size, Children = [new Model(Hull), left, right, propeller, sheaves] }, SeatPos];

    /// <summary>Where the courier sits.</summary>
    public Node SeatPos { get; } = new("SeatPos") { At = Size * new Vector3(0, 0.66f, 0.2f) };

    /// <summary>Whether the basket is full of wheat.</summary>
    public bool IsLoaded { set => sheaves.Active = value; }

    protected override void OnUpdate()
    {
        double now = Stage.Clock.World.Now;
        float flap = 0.3f + 0.16f * MathF.Sin((float)(now / FlapSeconds % 1) * MathF.Tau);
        right.Node.Turn = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, flap);
        left.Node.Turn = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -flap);
        propeller.Node.Turn = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, (float)(now / RoundSeconds % 1) * MathF.Tau);
    }

    /// <summary>Cloth over a frame, with feathers at its rear edge.</summary>
    private static Shape Wing(int side) => new(mesh =>
    {
        mesh.Box(new(side * 0.62f, 0, 0), new(1.24f, 0.08f, 0.72f), Palette.Cloth, 0.03f);
        mesh.Box(new(side * 1.42f, 0, 0.06f), new(0.44f, 0.08f, 0.58f), Paint.Lighter(1.15f), 0.03f);
        mesh.Box(new(side * 0.82f, 0.01f, 0.34f), new(1.66f, 0.1f, 0.1f), Palette.Gold, 0.03f);
        for (int i = 0; i < 7; i++)
            mesh.Ball(new(side * (0.16f + 0.235f * i), 0.04f, -0.34f + 0.02f * MathF.Max(0, i - 3)), 0.15f,
                i % 2 == 0 ? Palette.Cloth.Lighter(0.94f) : Paint.Lighter(1.15f), 0.28f, 9);
    });
}
