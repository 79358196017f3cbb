namespace Game;

/// <summary>A world with the house in it. Everything stands where it stands in all of them; the <see cref="Theme"/> says what it looks like.</summary>
public sealed partial class HomeWorld : Component
{
    private static readonly Vector3 FarmScaffold = new(-6.4f, 0, 1.9f);

    public HomeWorld() => Children =
    [
        new CameraManager(),
        new ShotManager(),
        new GameSceneManager { dropCtrl = new DropCtrl() },
        new EffectManager(),
        new PoolManager(),
        new GrassPurses(),
        new RatingPrompt(),
        Ways,
        new Reception(edge: Island.Left - ReceptionSite.X, street: FirstStreet - ReceptionSite.Z) { At = ReceptionSite },
        new GiftReception { At = GiftSite },
        new Churches { At = ChurchSite },
        new Canteen { At = CanteenSite },
        new Dormitory { At = DormitorySite },
        .. HasFarm ? [new Farm { At = FarmSite }] : Array.Empty<Node>(),
        new UnlockFxMgr
        {
            DataList =
            [
                new UnlockingFx(BuildUnitId.Farm) { At = FarmSite + FarmScaffold, Children = [new FarmWorks { At = -FarmScaffold }] },
                .. BuildingFacts.Here.Where(building => building.Site is not null)
                    .Select(building => new UnlockingFx(building.Id) { At = building.Site!.Middle }),
            ],
        },
        .. Grounds,
    ];
}
