namespace Game;

/// <summary>Rays that turn behind the star over the stage while somebody plays there, so that one sees it from everywhere.</summary>
public sealed class StarRays : Component
{
    private const int Rays = 10;
    private const float TurnSeconds = 9, PulseSeconds = 1.2f, Pulse = 0.08f;

    private static readonly Shape Wheel = new(mesh =>
    {
        for (int i = 0; i < Rays; i++)
        {
            var (length, tip) = i % 2 == 0 ? (1, 1.06f) : (0.7f, 0.76f);
            mesh.Put(Vector3.Zero, () => mesh.Lathe(new(0, 0.7f, 0), [(0.03f, 0), (0.13f, length), (0, tip)], Palette.Spotlight, 8), roll: 360f * i / Rays);
        }
    });

    private readonly Func<bool> isOn;
    private readonly Model wheel = new(Wheel) { Opacity = 0.55f };
    private readonly float size;

    public StarRays(float size, Func<bool> isOn)
    {
        (this.size, this.isOn) = (size, isOn);
        Children = [wheel];
    }

    protected override void OnUpdate()
    {
        wheel.Node.Active = isOn();
        double now = Stage.Clock.World.Now;
        wheel.Node.Scale = size * (1 + Pulse * MathF.Sin((float)(now / PulseSeconds % 1) * MathF.Tau));
        wheel.Node.Turn = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, (float)(now / TurnSeconds % 1) * MathF.Tau);
    }
}
