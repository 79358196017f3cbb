namespace Game;

/// <summary>
/// How the camera frames a building or a unit, more widely the more there is to see. With a size it is also what the player taps to reach it.
/// </summary>
public sealed class BuildingTag : Component, ITappable
{
    private const float UsualSize = 20, Thin = 0.1f;

    private readonly Vector3 size;

    /// <summary>The floor can be tapped and so can the two walls behind it, which are as high as <paramref name="size"/> says.</summary>
    public BuildingTag(int unitId, Vector3 size = default)
    {
        UnitId = TargetUnitId = unitId;
        this.size = size;
        if (size == default) return;
        Node.Attach(new Collider(size with { Y = Thin }));
        Node.Attach(new Collider(size with { X = Thin }, foot: new(-size.X / 2, 0, 0)));
        Node.Attach(new Collider(size with { Z = Thin }, foot: new(0, 0, size.Z / 2)));
    }

    public int UnitId { get; }

    /// <summary>Something closed stands there, which can be tapped from all sides.</summary>
    public Vector3 Solid { init => Node.Attach(new Collider(size = value)); }

    /// <summary>What it stands on, as far as it can be tapped.</summary>
    public Area Ground
    {
        get
        {
            var turned = Vector3.Abs(Vector3.Transform(size, Node.Turn));
            return Area.Around(Position, turned.X, turned.Z);
        }
    }

    /// <summary>Whose level and building decide, where that is not the tagged unit itself.</summary>
    public int TargetUnitId { get; init; }

    /// <summary>The building may have a framing of its own.</summary>
    public bool isUseCodePos { get; init; }

    /// <summary>Framings by level, rising.</summary>
    public IReadOnlyList<LevelCamera> cameraList { get; init; } = [];

    /// <summary>The cameras for when the panel has been closed.</summary>
    public IReadOnlyList<LevelCamera> CloseUICameraList { get; init; } = [];

    public LevelCamera? LevelUpUICamera { get; init; }

    /// <summary>The framing while the unit is not there yet.</summary>
    public LevelCamera? lockCamera { get; init; }

    private BuildSceneBase? Building => BuildManager.Instance.GetBuild(TargetUnitId);

    public int GetCameraLevel() => Building?.GetCameraLevel(TargetUnitId) ?? GameManager.Economy.GetLevel(TargetUnitId);

    public bool Tap()
    {
        if (GM.oneKeyUpgrade) GameManager.Economy.UpgradeBuildDebugMode(UnitId);
        else GameManager.Economy.Open(UnitId);
        return true;
    }

    /// <summary>Where the camera looks and how wide.</summary>
    public (Vector3 Pos, float Size) GetCameraPos(CameraPosType type) => type switch
    {
        CameraPosType.LevelUp => Frame(LevelUpUICamera),
        CameraPosType.Close => Frame(Choose(CloseUICameraList)),
        CameraPosType.Evovle => (CameraManager.Instance.Position, CameraManager.Instance.GetCameraSize()), // the view stays
        _ => GetNormalPos(),
    };

    private (Vector3 Pos, float Size) GetNormalPos()
    {
        if (lockCamera is not null && GameManager.Economy.GetLevel(UnitId) == 0) return Frame(lockCamera);
        var (pos, size) = Frame(Choose(cameraList));
        var own = Vector3.Zero;
        return isUseCodePos && Building is { } building && building.TryGetUnitCamerPos(TargetUnitId, ref own, ref size) ? (own, size) : (pos, size);
    }

    private LevelCamera? Choose(IReadOnlyList<LevelCamera> framings)
    {
        int level = GetCameraLevel();
        return framings.LastOrDefault(framing => framing.Level <= level) ?? framings.FirstOrDefault();
    }

    private (Vector3 Pos, float Size) Frame(LevelCamera? framing) => framing is null
        ? (Position, UsualSize)
        : ((framing.Pos ?? Node).Position + framing.Offset, framing.orthoSize);
}
