namespace Game;

/// <summary>Shows in the world what the next level of the chosen unit will bring: an arrow over its place, and the thing itself in green.</summary>
public sealed class UpgradeTipsMgr : SingleInstance<UpgradeTipsMgr>
{
    private const float Height = 2.3f, Bob = 0.18f, BobSeconds = 0.9f, Faint = 0.7f, CoverHeight = 0.95f;

    private static readonly Colour Green = new(0x8F, 0xE0, 0x5A, 190);

    private static readonly Shape Arrow = new(mesh =>
    {
        mesh.Lathe(Vector3.Zero, [(0, 0), (0.42f, 0.85f), (0.17f, 0.85f), (0.17f, 1.45f), (0, 1.45f)], 0xA6F25C, 14);
    });

    private readonly Model arrow;
    private readonly Node preview;
    private Vector3 place;

    public UpgradeTipsMgr() => Children = [arrow = new Model(Arrow) { Active = false }, preview = new Node("Preview")];

    /// <summary>Points at where the next level of a unit will be seen. The building calls it that knows the place.</summary>
    public void ShowNextUpgradeTip(Vector3 position, Vector3 rotation = default)
    {
        place = position;
        arrow.Active = true;
        if (rotation != default) arrow.Yaw = rotation.Y;
    }

    /// <summary>Shows in green something that is not there yet, where it will stand, or above what still covers its place.</summary>
    public void ShowGreenModel(Node thing, bool isCovered = false)
    {
        foreach (var (shape, place) in Still.Of(thing).Parts)
        {
            Matrix4x4.Decompose(place * thing.World, out var size, out var turn, out var at);
            if (isCovered) at.Y += CoverHeight;
            preview.Add(new Node { At = at, Turn = turn, Scale = size.X, Components = [new Model(shape) { Tint = Green, Opacity = Faint }] });
        }
    }

    /// <summary>The camera has come back to a unit: shows what its next level will bring, if there is one.</summary>
    public void ShowTipAfterUpgard(int id)
    {
        HideAll();
        BuildManager.Instance.GetBuild(id)?.CreateGreenMode(id);
    }

    public void HideAll()
    {
        arrow.Active = false;
        preview.Clear();
    }

    protected override void OnUpdate()
    {
        float phase = (float)(Stage.Clock.World.Now % BobSeconds / BobSeconds);
        arrow.Position = place + (Height + Bob * MathF.Sin(phase * MathF.Tau)) * Vector3.UnitY;
    }
}
