namespace Game;

/// <summary>Two wooden doors between the columns of the gate by which families come. They are closed until a new player has them opened.</summary>
public sealed class GateDoors : Component
{
    private const float HalfWidth = 2.3f, OpenDegrees = 100, OpenSeconds = 1.6f;

    private static readonly Shape Door = new(mesh =>
    {
        for (int plank = 0; plank < 4; plank++)
            mesh.Box(new(0, 0.15f, 0.3f + 0.55f * plank), new(0.12f, 2.5f + 0.12f * plank, 0.52f), plank % 2 == 0 ? Palette.Wood : Palette.LightWood, 0.03f);
        foreach (float height in (float[])[0.6f, 2]) mesh.Box(new(0, height, 1.12f), new(0.2f, 0.16f, 2.1f), Palette.Iron, 0.03f);
        mesh.Ball(new(-0.16f, 1.35f, 1.95f), 0.12f, Palette.Gold, 1, 8);
    });

    private readonly Model left, right;

    public GateDoors() => Children =
    [
        left = new Model(Door) { At = new(0, 0, -HalfWidth) },
        right = new Model(Door) { At = new(0, 0, HalfWidth), Yaw = 180 },
    ];

    public Wait Open()
    {
        AudioManager.Instance.PlaySfx(Sounds.Unlock);
        return this.Tween(OpenSeconds, Turn, Ease.OutBack);
    }

    protected override void OnStart() => Turn(NoviceGuidance.Instance.isFinishGuide ? 1 : 0);

    private void Turn(float share) => (left.Yaw, right.Yaw) = (-OpenDegrees * share, 180 + OpenDegrees * share);
}
