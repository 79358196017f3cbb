namespace Game;

/// <summary>Beams of light that wander over the stage while somebody plays there.</summary>
public sealed class Spotlights : Component
{
    private const float SwaySeconds = 5, Sway = 16, Reach = 4.4f;

    private static readonly Shape[] Beams = [.. ((Colour[])[0xFFF3BE, 0xFF9CCB, 0x9FDCF7, 0xD9B8FF]).Select(colour => new Shape(mesh =>
        mesh.Lathe(new(0, -Reach, 0), [(0.62f, 0), (0.07f, Reach)], colour.Shining, 18)))];

    private readonly Func<bool> isOn;
    private readonly Model[] beams;

    public Spotlights(int count, float width, Func<bool> isOn)
    {
        this.isOn = isOn;
        beams = [.. Enumerable.Range(0, count).Select(i =>
            new Model(Beams[i % Beams.Length]) { At = new((i + 0.5f) * width / count - width / 2, 0, 0), Opacity = 0.2f })];
        Children = [.. beams];
    }

    protected override void OnUpdate()
    {
        foreach (var beam in beams) beam.Node.Active = isOn();
        float now = (float)(Stage.Clock.World.Now / SwaySeconds % 1) * MathF.Tau;
        for (int i = 0; i < beams.Length; i++)
            beams[i].Node.Turn = Quaternion.CreateFromYawPitchRoll(0, float.DegreesToRadians(22), float.DegreesToRadians(Sway * MathF.Sin(now + 1.9f * i)));
    }
}
