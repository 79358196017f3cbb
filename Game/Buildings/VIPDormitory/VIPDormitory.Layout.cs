namespace Game;

// Where people stand and walk. The desk for those who come is on the left, the one with the gifts on the right; the rooms are behind.
public sealed partial class VIPDormitory
{
    private const int Levels = 5, MostPairs = 15;
    private const float BarHeight = 2;

    // Where the camera looks so that house and carriages are to be seen above the sheet with the units.
    private static readonly Vector3 OverSheet = new(8, 0, -7);

    // From the desk on: the second is the next to lead, the others wait by the wall.
    private static readonly Vector3[] NunPlaces =
        [Desk + new Vector3(0, 0, 0.75f), new(-5.15f, 0, -1.35f),
            .. Enumerable.Range(0, MostPairs - 2).Select(i => new Vector3(-5.85f - WaitColumn(i) * 0.64f, 0, -1.55f - i / 3 * 0.68f))];

    private readonly CQueue carriageQueue, carriageWaitingQueue, doorQueue, dormitoryQueue, giftQuene, vipWaitingQueue, nuns;
    private readonly QueueSeat carriageReception;

    /// <summary>The ways of carriages.</summary>
    private readonly LinePath arrival, toCarpet, takeOff, departure, turningBack, turningAway;

    /// <summary>The ways of people.</summary>
    private readonly LinePath carpet, doorstep, roundDesk, wayOut, wayIn, toGifts, wayHome;

    private readonly Node behindDesk, beforeDesk, corridor, turningPoint;
    private readonly VIPRoomSeat[] rooms;
    private Bar doorIntoProgress = null!, giftProgress = null!;

    public VIPDormitory() : base(BuildUnitId.VIPDormitory)
    {
        Entrance = new Entrance { Point1 = new(0.4f, 0, -7.8f) };
        models = Steps(Enumerable.Range(1, Levels), Hall);
        rooms = [.. Enumerable.Range(0, Rooms).Select(_ => GuestRoom())];
        var stop = new Node("Reception") { At = CarriageStop };
        carriageReception = new QueueSeat(stop);
        Children =
        [
            stop,
            arrival = new LinePath(new(-75, 18, -16), new(-34, 4, -12), new(-21, 0, -10), new(-12, 0, -10)),
            carriageQueue = new CQueue(Enumerable.Range(0, 4).Select(i => new Node { At = new(5.5f - 4.4f * i, 0, -10), Yaw = 90 })),
            toCarpet = new LinePath(new(7.6f, 0, -9.9f), new(9.5f, 0, -8.9f), new(Drive, 0, -7), CarriageStop),
            takeOff = new LinePath(new(Drive, 0, -0.5f), new(Drive, 2.4f, 4.5f), new(Drive, 5, 8.5f)), // past the round tower
            turningBack = new LinePath(new(7.6f, 0.4f, -9.9f), new(9.9f, 2, -8.4f), new(Drive + 0.8f, 4.2f, -4), new(Drive + 1, 9, 20), new(Drive + 3, 24, 80)),
            turningAway = new LinePath(new(Drive, 0, -0.5f), new(Drive + 0.5f, 4, 10), new(Drive, 9, 24), new(Drive, 24, 80)),
            turningPoint = new Node { At = new(Landing, 8, 36) },
            carriageWaitingQueue = new CQueue(Enumerable.Range(0, 8)
                .Select(i => new Node { At = new(Landing, i < 4 ? 0 : 1.6f * i - 4, PickUp + 4.6f * i), Yaw = 180 })),
            departure = new LinePath(new(Landing - 0.2f, 0, -6.6f), new(Landing - 1.6f, 0, -7.9f), new(-21, 0, -8), new(-32, 3.5f, -7), new(-75, 18, -4)),

            carpet = new LinePath(new(8.4f, 0, -4.6f), new(7.4f, 0, -5.7f), new(3.4f, 0, -5.7f)),
            doorstep = new LinePath(new(-0.4f, 0, -3.9f), new(-0.2f, 0, -5.7f)),
            doorQueue = new CQueue(DoorQueue),
            nuns = new CQueue(NunPlaces.Select(place => new Node { At = place, Yaw = 180 })) { backToFront = false },
            behindDesk = new Node { At = new(-5.2f, 0, -1.35f) },
            roundDesk = new LinePath(new(-5.2f, 0, -1.35f), new(-5.2f, 0, -2.95f)),
            beforeDesk = new Node { At = new(-4.35f, 0, -3.1f) },
            wayOut = new LinePath(new(-4.2f, 0, -3.85f), new(-1.1f, 0, -3.85f), new(-1.1f, 0, -7.6f)),
            wayIn = new LinePath(new(0.1f, 0, -7.5f), new(-0.1f, 0, -5), new(0, 0, -3.7f)),
            dormitoryQueue = new CQueue(RoomQueue) { backToFront = false },
            corridor = new Node { At = new(0, 0, -0.95f) },
            toGifts = new LinePath(new(6.2f, 0, -0.95f), new(6.7f, 0, -1.3f)),
            giftQuene = new CQueue(GiftQueue),
            wayHome = new LinePath(new(4.4f, 0, -3.9f), new(-0.9f, 0, -3.95f), new(-1, 0, -5.7f)),
            vipWaitingQueue = new CQueue(places: 8, distance: 0.75f) { At = new(Landing + 2.2f, 0, -5.7f), Yaw = -90 },

            .. ForSale,
            new BuildingTag(BuildUnitId.VIPDormitory, size: new(Width, Buildings.WallHeight, Depth))
            {
                cameraList = [new(1, orthoSize: 17, Offset: OverSheet)],
            },
        ];
    }

    public override IReadOnlyList<LayoutNeed> Needs =>
    [
        new Line(carriageQueue, 3), new Line(carriageWaitingQueue, 4), new Line(doorQueue, 4), new Line(dormitoryQueue, 9), new Line(giftQuene, 6),
        new Line(vipWaitingQueue, 6), new Line(nuns, MostPairs), new Way(arrival), new Way(departure), new Way(turningBack), new Way(turningAway),
    ];

    // From before the desk to the door, and out onto the carpet.
    private static IEnumerable<Node> DoorQueue =>
        Stand(new(-3.6f, 0, -3.1f), new(-2.7f, 0, -3.1f), new(-1.8f, 0, -3.1f), new(-0.9f, 0, -3.25f), new(-0.4f, 0, -4),
        new(-0.35f, 0, -4.9f), new(0, 0, -5.7f), new(0.9f, 0, -5.75f), new(1.8f, 0, -5.75f), new(2.7f, 0, -5.75f));

    private static IEnumerable<Node> RoomQueue =>
        Stand(new(1.9f, 0, -1.55f), new(1.9f, 0, -2.35f), new(1.9f, 0, -3.15f), new(1, 0, -3.15f), new(1, 0, -2.35f), new(1, 0, -1.55f),
        new(0.1f, 0, -1.55f), new(0.1f, 0, -2.35f), new(0.1f, 0, -3.15f));

    private static IEnumerable<Node> GiftQueue =>
        Stand(new(3.9f, 0, -3.1f), new(4.75f, 0, -3.1f), new(5.6f, 0, -3.1f), new(6.4f, 0, -2.9f), new(6.7f, 0, -2.1f), new(6.7f, 0, -1.3f));

    private static IEnumerable<Node> Stand(params Vector3[] places) => places.Select(place => new Node { At = place });

    // To and fro, so that nobody who moves up has far to go.
    private static int WaitColumn(int i) => i / 3 % 2 == 0 ? i % 3 : 2 - i % 3;

    /// <summary>A guest room as seen from its middle. Two things more can be done with every stage of a stay.</summary>
    private static VIPRoomSeat GuestRoom() => new(
        new LinePath(new(0, 0, -2.75f), new(0, 0, -1.6f)), new Node { At = new(-1.4f, 0, -1.88f), Yaw = 150 },
        [new Node { At = new(-0.7f, 0, -2.75f) }, new Node { At = new(0.7f, 0, -2.75f) }],
        [.. RoomActions.Select(action => new DoAction(action.PlayName, new Node { At = action.At, Yaw = action.Yaw }, new LinePath(action.Beside, Middle))
        {
            actionLevel = action.Level,
            Wears = action.PlayName is "TakeBath" or "Toss" ? Outfit.Bath : null,
            Holds = action.PlayName switch { "Read" => PropName.Book, "Barbell" => PropName.Barbell, _ => PropName.None },
            Sound = action.PlayName switch { "TakeBath" => Sounds.Splash, "Read" => Sounds.Page, _ => null },
            Shown = action.PlayName switch
            {
                "TakeBath" => new Node { At = action.At, Children = [new Model(Furniture.Foam)] },
                "Toss" => new Node { Yaw = action.Yaw, Children = [new Model(Furniture.GuestCover), new SleepSign { At = new(0, 1.2f, -0.7f) }] },
                _ => null,
            },
        })]) { BarAt = new(0, 3.3f, Furniture.GuestRoomDepth / 2) };

    /// <summary>A shape in each room that has been bought.</summary>
    private static Node InRooms(Shape shape) => new() { Children = [.. Enumerable.Range(0, Rooms).Select(room => InRoom(room, new Scenery(shape)))] };

    private static Node InRoom(int room, params Component[] things) =>
        new Seat(new Node { At = RoomAt(room), Children = [.. things.Select(thing => thing.Node)] }) { Furnishes = BuildUnitId.VIPDormitoryNumber1 + room };
}
