namespace Game;

public sealed partial class World2
{
    private static readonly Vector3 FarmScaffold = new(-6.4f, 0, 1.9f);

    private static Node[] DormitoryAndFarm =>
    [
        new Dormitory { At = DormitorySite },
        new Farm { At = FarmSite },
        new UnlockFxMgr { DataList = [new UnlockingFx(BuildUnitId.Farm) { At = FarmSite + FarmScaffold, Children = [new FarmWorks { At = -FarmScaffold }] }] },
    ];
}
