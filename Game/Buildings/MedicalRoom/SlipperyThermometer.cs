namespace Game;

/// <summary>A thermometer that its doctor never quite catches. It leaps from one of his hands to the other in time with him.</summary>
public sealed class SlipperyThermometer(Figure doctor) : Component
{
    private const float HandApart = 0.26f, HandHeight = 0.8f, Reach = 0.5f, Leap = 1.45f, Size = 1.35f;

    private static readonly Shape Thermometer = new(static mesh =>
    {
        mesh.Lathe(new(0, -0.22f, 0), [(0, 0), (0.07f, 0.03f), (0.07f, 0.1f), (0.045f, 0.14f), (0.045f, 0.46f), (0, 0.49f)], Colour.White, 10);
        mesh.Ball(new(0, -0.16f, 0), 0.075f, Palette.Red, 1, 9);
        mesh.Box(new(0, -0.12f, 0.035f), new(0.035f, 0.26f, 0.03f), Palette.Red, 0.01f);
    });

    private readonly Model model = new(Thermometer) { Node = { Scale = Size } };

    protected override void OnCreate() => Node.Add(model);

    protected override void OnUpdate()
    {
        float share = 1 - doctor.Left / doctor.Motion.Seconds, half = 2 * share % 1;
        float side = MathF.Cos(half * MathF.PI) * (share < 0.5f ? 1 : -1);
        model.At = new(HandApart * side, HandHeight + Leap * MathF.Sin(half * MathF.PI), Reach);
        model.Node.Turn = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, share * 2 * MathF.Tau);
    }
}
