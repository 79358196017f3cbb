namespace Game;

/// <summary>Noble guests read here. Each pair has a giant book for itself, while its nun waits before the cover, and pays when it has finished.</summary>
public sealed partial class Library : GuestRoomHouse
{
    protected override CQueue WaitingLine => queue;
    protected override int FirstRoom => BuildUnitId.LibraryRoom1;
    protected override string Channel => "LibraryIncome";
    protected override EmojiType Complaint => EmojiType.Angry;

    /// <summary>A nun brings her guests.</summary>
    public override void InBuilding(Character character)
    {
        character.NunTakeLantern(false);
        Queue(character, queue);
    }

    public override void BuildUpGrade(int buildLevel)
    {
        base.BuildUpGrade(buildLevel);
        foreach (var mask in Node.FindAll<BuildUnlockMask>()) mask.UpdateCondition();
    }

    // In every book a little of what it tells of has come out from the beginning.
    public override void UnitUpGrade(int id, int unitLevel)
    {
        if (id == BuildUnitId.LibraryCoinDecoration && !CoinVault.IsOpenCross) return;
        base.UnitUpGrade(id, unitLevel);
        if (id == BuildUnitId.LibraryDecorationIncome && unitLevel == 0) UnitEvolve(id, 0);
    }

    public override void UnitEvolve(int id, int value) => base.UnitEvolve(id, id == BuildUnitId.LibraryDecorationIncome ? value + 1 : value);

    public override void UpdateBuildingTime() => StayTime = UpgradeManager.Instance.GetUnitTime(BuildUnitId.LibraryDecorationTime, false, false);

    protected override void OnStart() => Run(GiveRooms());

    protected override Vector3[] WayTo(VIPRoomSeat room, Character nun) => [doorway.Position with { Z = queue.GetFirstPos().Position.Z }, doorway.Position];

    protected override void Served(VIPRoomSeat room) =>
        GameSceneManager.Instance.dropCtrl?.IsShowItem_Library([dropPoints[OpenRooms.IndexOf(room)]], BuildUnitId.Library, isExclusiveToNoble: true);

    protected override async Routine LeaveRooms(Character nun)
    {
        nun.NunTakeLantern(true);
        await nun.LineMoveWithCList(IsInside(nun) ? [nun.Position with { X = doorway.Position.X }, .. outpath.GetPath()] : [outpath.GetEndPoint().Position]);
        OutBuilding(nun);
    }

    private bool IsInside(Character nun) => nun.Position.Z > doorway.Position.Z;
}
