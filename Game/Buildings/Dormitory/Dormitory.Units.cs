namespace Game;

// What can be bought in the dormitory: where it works and what one sees of it, its number and its icon.

public sealed partial class Dormitory
{
    private BuildUnit[] ForSale =>
    [
        new(BuildUnitId.DormitoryBedNumber)
        {
            Places = new Seat(Enumerable.Range(0, Beds).Select(bed => new DormitorySeat(this, bed) { At = BedAt(bed), Yaw = FeetAhead })),
            Covered = PlaceInRooms(Furniture.ClosedRoom),
            Opened = place => dormitorySeats.Add(place.Find<DormitorySeat>()!),
        },
        new(BuildUnitId.DormitoryRestoreTime) { evolveModels = Steps(Furniture.Beds, beds => PlaceBeds(beds)) },
        new(BuildUnitId.DormitoryIncomeDecoration)
        {
            At = RoomAt(0), EvolveParent = Node, evolveModels = Steps(Furniture.NightLamps, shape => PlaceInRooms(shape)),
            Camera = new(1, orthoSize: 10, Offset: new(4, 0, -4)),
        },
    ];
}

public static partial class BuildUnitId
{
    public const int
        DormitoryBedNumber = 140101, DormitoryRestoreTime = 140201, DormitoryIncomeDecoration = 140301;
}

public static partial class Icons
{
    public static readonly Icon
        DormitoryBedNumber = new(BedShape),
        DormitoryRestoreTime = new(Moon + TimeMark),
        DormitoryIncomeDecoration = new($"<path d='M20 6h24l10 24H10z' fill='#ffd35a' {Pen}/><path d='M32 31v22' stroke='#5a2f1c' stroke-width='9'/><path d='M32 31v22' stroke='#c98b52' stroke-width='3.5'/><path d='M18 52h28v7H18z' fill='#c98b52' {Pen}/><path d='M23 12l-5 12' stroke='#fff3b8' stroke-width='4.5' stroke-linecap='round'/>{MoneyMark}");
}
