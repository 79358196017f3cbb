namespace Game;

/// <summary>A small mill whose sails go round.</summary>
public sealed class Windmill : Component
{
    private const float RoundSeconds = 9;

    private static readonly Shape
        Tower = new(mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0.72f, 0), (0.66f, 0.3f), (0.5f, 2.5f)], Palette.Pillow, 14);
            mesh.Lathe(new(0, 2.5f, 0), [(0.62f, 0), (0.55f, 0.16f), (0, 0.85f)], Palette.Barn, 14);
            mesh.Box(new(0, 0, -0.66f), new(0.5f, 0.9f, 0.1f), Palette.Wood, 0.04f);
            mesh.Box(new(0, 1.45f, -0.56f), new(0.3f, 0.36f, 0.08f), Palette.Pane, 0.03f);
        }),
        Sails = new(mesh =>
        {
            mesh.Ball(Vector3.Zero, 0.12f, Palette.Gold, 1, 8);
            for (int i = 0; i < 4; i++)
            {
                mesh.Placement = Matrix4x4.CreateRotationZ(i * MathF.PI / 2);
                mesh.Box(new(0, 0.05f, 0), new(0.07f, 1.5f, 0.06f), Palette.Wood, 0.02f);
                mesh.Box(new(0.17f, 0.4f, 0.02f), new(0.32f, 1.1f, 0.03f), Palette.Cloth, 0.01f);
            }
        });

    private readonly Model sails;

    public Windmill() => Children = [new Scenery(Tower), sails = new Model(Sails) { At = new(0, 2.35f, -0.72f) }];

    protected override void OnUpdate() =>
        sails.Node.Turn = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, (float)(Stage.Clock.World.Now / RoundSeconds % 1) * MathF.Tau);
}
