namespace Game;

// What the player buys here: beds, a deeper sleep and night lamps. There is a room for every two beds.
public sealed partial class Dormitory
{
    private Seat BedPlaces => GetUnit(BuildUnitId.DormitoryBedNumber)!.Seat!;
    private Seat? RoomSeat => curLevelModel?.Find<Seat>();
    private Seat? BedSeat => GetUnit(BuildUnitId.DormitoryRestoreTime)!.curEvolveModel?.Find<Seat>();
    private Seat? LampSeat => GetUnit(BuildUnitId.DormitoryIncomeDecoration)!.curEvolveModel?.Find<Seat>();

    private int RoomCount => (dormitorySeats.Count + 1) / 2;

    public override void UnitUpGrade(int id, int unitLevel)
    {
        base.UnitUpGrade(id, unitLevel);
        switch (id)
        {
            case BuildUnitId.DormitoryBedNumber: CreateDormitorySeats((int)UpgradeManager.Instance.GetUnitValue(id, unitLevel)); break;
            case BuildUnitId.DormitoryRestoreTime: UpdateBuildingTime(); break;
            case BuildUnitId.DormitoryIncomeDecoration when unitLevel > 0: UnitEvolve(id, unitLevel); break;
        }
    }

    public override void BuildUpGrade(int buildLevel)
    {
        base.BuildUpGrade(buildLevel);
        DormitoryEvolve(buildLevel);
    }

    /// <summary>Shows the beds of a building level.</summary>
    public void DormitoryEvolve(int value) => base.UnitEvolve(BuildUnitId.DormitoryRestoreTime, value);

    // The beds follow the building, whatever step their own unit is at.
    public override void UnitEvolve(int id, int value) => base.UnitEvolve(id, id == BuildUnitId.DormitoryRestoreTime ? level : value);

    public override void UpdateBuildingTime() => SleepTime = UpgradeManager.Instance.GetUnitTime(BuildUnitId.DormitoryRestoreTime, false, false);

    public override void CreateGreenMode(int id)
    {
        if (id == BuildUnitId.DormitoryIncomeDecoration && UpgradeManager.Instance.GetUnitLevel(id) <= 0)
            UpgradeTipsMgr.Instance.ShowNextUpgradeTip(id, Vector3.Transform(RoomAt(0), Node.World));
        if (id == BuildUnitId.DormitoryBedNumber && dormitorySeats.Count < BedPlaces.gameObjects.Count)
            UpgradeTipsMgr.Instance.ShowNextUpgradeTip(id, BedPlaces.gameObjects[dormitorySeats.Count].Position);
    }

    private void CreateDormitorySeats(int number)
    {
        while (dormitorySeats.Count < number) dormitorySeats.Add(BedPlaces.gameObjects[dormitorySeats.Count].Find<DormitorySeat>()!);
        for (int i = 0; i < LockList.Length; i++) LockList[i].Active = i >= RoomCount;
        Show(RoomSeat, RoomCount);
        Show(BedSeat, dormitorySeats.Count);
        Show(LampSeat, RoomCount);
    }

    private void Show(Seat? things, int count)
    {
        foreach (var thing in things?.gameObjects.Take(count).Where(thing => !thing.Active) ?? []) LevelUpFx(thing);
    }
}
