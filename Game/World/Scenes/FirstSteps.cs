namespace Game;

/// <summary>Points a newcomer to a building where he can buy something, while he has hardly begun and does not find it by himself.</summary>
public sealed class FirstSteps : Component
{
    private const float LookSeconds = 0.5f, Patience = 5, TapSeconds = 0.9f;
    private const int KnowsEnough = 2;

    // On the floor, where it hides nobody.
    private static readonly Vector3 Front = new(3, 1, -2.5f);

    private readonly Sign hand;
    private float waited;

    public FirstSteps() => Children = [hand = new Sign { Active = false, Children = [new Image(Icons.Hand) { OwnSize = new(130, 130) }] }];

    /// <summary>Where it points, if it does.</summary>
    public BuildSceneBase? Shown { get; private set; }

    protected override void OnStart() => Every(LookSeconds, Watch);

    protected override void OnUpdate()
    {
        if (Shown is null) return;
        float tap = MathF.Abs(MathF.Sin((float)(Stage.Clock.World.Now / TapSeconds % 1) * MathF.PI));
        hand.Position = Shown.Position + Front + 0.5f * tap * Vector3.UnitY;
    }

    private void Watch()
    {
        waited = StarLevelManager.Instance.curStarLevel < KnowsEnough && UpgradeManager.Instance.SelectBuildingId == -1 ? waited + LookSeconds : 0;
        Shown = waited > Patience && NoviceGuidance.Instance.isFinishGuide ? FindOffer() : null;
        hand.Active = Shown is not null;
    }

    /// <summary>Of the buildings with something that can be paid, the one closest to the middle of the view.</summary>
    private static BuildSceneBase? FindOffer() => UpgradeManager.Instance.BuildingDic.Values
        .Where(building => building.UnitList.Any(unit => unit is { uIStatusType: UIStatusType.None } && unit.GetNowCost() is not null))
        .Select(building => BuildManager.Instance.GetBuild(building.BuildingId))
        .Where(building => building is { unlock: true })
        .MinBy(building => Vector3.Distance(building!.Position, CameraManager.Instance.Position));
}
