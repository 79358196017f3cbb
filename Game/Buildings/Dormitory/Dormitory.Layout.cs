namespace Game;

// Three rooms on either side of an aisle that leads to the door; two beds in each, their feet towards us.
public sealed partial class Dormitory
{
    private const float
        Width = Furniture.DormitoryWidth, Depth = Furniture.DormitoryDepth,
        RoomMiddle = 4.4f, BedSide = 1.1f, BedBack = 0.6f, FeetAhead = 180, DoorLine = -6.8f;
    private const int Levels = 5, Rooms = 6, Beds = 2 * Rooms;

    // Where the camera looks so that all of it is to be seen above the sheet with its units.
    private static readonly Vector3 Door = new(-5.6f, 0, -7.6f), OverSheet = new(7, 0, -7);

    private readonly CQueue cQueue;

    public Dormitory() : base(BuildUnitId.Dormitory)
    {
        Entrance = new Entrance { Point = Door, Point1 = Door };
        models = Steps(Enumerable.Range(1, Levels), Hall);
        Children =
        [
            cQueue = new CQueue(places: 6) { At = new(-0.7f, 0, DoorLine), Yaw = 90 },
            .. ForSale,
            new SeatSign(Icons.Bed, GetSeatNumber) { At = new(Width / 2, 1.4f, -Depth / 2) },
            new BuildingTag(BuildUnitId.Dormitory, size: new(Width, Buildings.WallHeight, Depth)) { cameraList = [new(1, orthoSize: 17, Offset: OverSheet)] },
        ];
    }

    public override IReadOnlyList<LayoutNeed> Needs => [new Line(cQueue, 6)];

    private static Vector3 RoomAt(int room) => new(room % 2 == 0 ? -RoomMiddle : RoomMiddle, 0, (1 - room / 2) * Furniture.BedroomDepth);

    private static Vector3 BedAt(int bed) => RoomAt(bed / 2) + new Vector3(bed % 2 == 0 ? -BedSide : BedSide, 0, BedBack);

    private static Node Hall(int step) => new($"Level {step}")
    {
        Children =
        [
            Buildings.Room(Width, Depth, Furniture.DormitoryFloors[step - 1], Furniture.DormitoryWalls[step - 1], Palette.Dusk),
            new Scenery(Furniture.DormitoryAisles[step - 1]),
            PlaceInRooms(Furniture.Bedrooms[step - 1]),
        ],
    };

    private static Seat PlaceInRooms(Shape shape) =>
        new(Enumerable.Range(0, Rooms).Select(room => new Scenery(shape) { At = RoomAt(room) })) { Furnishes = BuildUnitId.DormitoryBedNumber };

    private static Seat PlaceBeds(Shape[] beds) =>
        new(Enumerable.Range(0, Beds).Select(bed => new Scenery(beds[bed / 2]) { At = BedAt(bed), Yaw = FeetAhead }))
        {
            Furnishes = BuildUnitId.DormitoryBedNumber,
        };
}
