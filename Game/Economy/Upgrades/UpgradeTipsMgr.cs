namespace Game;

/// <summary>Points at the place in the world that the next level of the chosen unit will fill.</summary>
public sealed class UpgradeTipsMgr : SingleInstance<UpgradeTipsMgr>
{
    private const float Height = 1.9f, Bob = 0.18f, BobSeconds = 0.9f;

    private static readonly Shape Arrow = new(mesh =>
    {
        mesh.Lathe(Vector3.Zero, [(0, 0), (0.4f, 0.5f), (0.17f, 0.5f), (0.17f, 1), (0, 1)], 0xA6F25C, 12);
        mesh.Lathe(new(0, 0.46f, 0), [(0.42f, 0), (0.42f, 0.08f), (0.16f, 0.08f)], Colour.White, 12);
    });

    private readonly Model arrow;
    private int shownId;
    private Vector3 place;

    public UpgradeTipsMgr() => Children = [arrow = new Model(Arrow) { Active = false }];

    /// <summary>Called by the building that knows the place.</summary>
    public void ShowNextUpgradeTip(int Id, Vector3 position, Vector3 rotation = default)
    {
        (shownId, place) = (Id, position);
        arrow.Active = true;
        if (rotation != default) arrow.Yaw = rotation.Y;
    }

    /// <summary>Shows it again where it was, if it was about that unit.</summary>
    public void ShowTipAfterUpgard(int Id) => arrow.Active |= Id == shownId;

    public void HideAll() => arrow.Active = false;

    protected override void OnUpdate()
    {
        float phase = (float)(Stage.Clock.World.Now % BobSeconds / BobSeconds);
        arrow.Position = place + (Height + Bob * MathF.Sin(phase * MathF.Tau)) * Vector3.UnitY;
    }
}
