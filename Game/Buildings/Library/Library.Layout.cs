namespace Game;

// Where people wait, read and leave. In the aisle nuns stand by the doors, and others pass between them.
public sealed partial class Library
{
    private const int Levels = 5;
    private const float DoorMiddle = -0.42f, NunAside = 0.62f;

    // Where something can be lost in a room.
    private static readonly Vector3 LostAt = new(-0.2f, 0.03f, -0.45f);

    // Where the camera looks so that the house is to be seen above the sheet with the units.
    private static readonly Vector3 OverSheet = new(6, 0, -6);

    private readonly CQueue queue;
    private readonly Node doorway;
    private readonly Node[] dropPoints;
    private readonly LinePath outpath;
    private readonly CoinVault vault = new(BuildUnitId.LibraryCoinDecoration, G.LibraryCoin, ButtonTips.TipsType.LibraryVaultTips);

    public Library() : base(BuildUnitId.Library)
    {
        Entrance = new Entrance { Point1 = new(-3.4f, 0, -6.6f) };
        models = Steps(Enumerable.Range(1, Levels), Hall);
        Children =
        [
            queue = new CQueue(Enumerable.Range(0, 9).Select(i => new Node { At = new(-0.9f - 0.85f * i, 0, -5.4f), Yaw = 90 })) { backToFront = false },
            doorway = new Node("Doorway") { At = new(0, 0, -4.7f) },
            .. dropPoints = [.. Enumerable.Range(0, Rooms).Select(room => new Node { At = RoomAt(room) + LostAt })],
            outpath = new LinePath(new(0.2f, 0, -4.9f), new(0.9f, 0, -6.8f)),
            .. ForSale,
            new BuildingTag(BuildUnitId.Library, size: new(Width, Buildings.WallHeight, Depth)) { cameraList = [new(1, orthoSize: 15, Offset: OverSheet)] },
        ];
    }

    public override IReadOnlyList<LayoutNeed> Needs => [new Line(queue, 9), new Way(outpath)];

    /// <summary>A reading room as seen from its middle, with the aisle on the one side or the other.</summary>
    private static VIPRoomSeat ReadingRoom(int room)
    {
        float toAisle = room < Rooms / 2 ? 1 : -1, aisle = toAisle * (Width - Furniture.ReadingRoomWidth) / 2;
        float meet = room % (Rooms / 2) == Rooms / 2 - 1 ? 0.75f : -0.75f; // in the aisle, clear of the vault at its one end and the wall at the other
        return new(
            new LinePath(new(aisle, 0, DoorMiddle), new(toAisle * 1.6f, 0, -0.55f)),
            new Node { At = new(aisle - toAisle * NunAside, 0, DoorMiddle), Yaw = 90 * toAisle },
            [new Node { At = new(aisle, 0, DoorMiddle + meet) }, new Node { At = new(aisle, 0, DoorMiddle + 2 * meet) }],
            [.. RoomActions.Select(action => new DoAction(action.PlayName, new Node { At = action.At, Yaw = action.Yaw },
                new LinePath(action.Beside, new(0, 0, -0.6f)))
            {
                actionLevel = action.Level, Holds = action.PlayName == "Read" ? PropName.Book : PropName.None,
                Sound = action.PlayName == "Read" ? Sounds.Page : null,
            })])
        {
            BarAt = new(0, 3.9f, 0),
            Door = new RoomDoor(Furniture.ReadingDoors[room], toAisle * OpenDoor, toAisle * ClosedDoor) { At = Hinge(toAisle) },
        };
    }

    private static Vector3 Hinge(float toAisle) => new(toAisle * Furniture.ReadingRoomWidth / 2, 0, Furniture.ReadingHinge);
}
