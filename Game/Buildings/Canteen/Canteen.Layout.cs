namespace Game;

// Where everything stands. The kitchen is along the back; people come in by the door on the left, past the tip box, and leave by the one on the right.
public sealed partial class Canteen
{
    private const float Width = 18, Depth = 13, InDoor = -5.6f, OutDoor = 2.6f, DoorLine = -7.6f, PlaceDistance = 0.8f, BeerPlace = -8.25f, StoveLine = 5.05f;
    private const int Levels = 5, MostMembers = 4;

    // In the order in which they are bought.
    private static readonly Vector3[] TablePlaces =
        [new(-2.6f, 0, -2.85f), new(1.4f, 0, -2.85f), new(-2.6f, 0, 0.85f), new(1.4f, 0, 0.85f), new(5.4f, 0, -2.85f), new(5.4f, 0, 0.85f)];
    private static readonly float[] StationPlaces = [-1.3f, 1.3f, -3.9f, 3.9f, -6.5f, 6.5f];

    // Where the camera looks so that the whole room is to be seen above the sheet with its units.
    private static readonly Vector3 OverSheet = new(7, 0, -7);

    private readonly Model[] mugs = [.. Enumerable.Range(0, 3).Select(_ => new Model(Furniture.Beer))];
    private readonly BeerSupply supply;
    private readonly Node boxPoint, gatherPoint, outPoint, nunOutPoint, boxContent;
    private readonly Node[] taps;
    private readonly Sign boxHint;

    public Canteen() : base(BuildUnitId.Canteen)
    {
        Entrance = new Entrance { Point = new(-13.4f, 0, -9), Point1 = new(InDoor, 0, -9), Point2 = new(-13.4f, 0, -9) };
        models = Steps(Enumerable.Range(1, Levels), Hall);
        Children =
        [
            CivilianQueues = new CQueue(places: 10, PlaceDistance) { At = new(InDoor, 0, DoorLine), Yaw = 90, NeedEmoji = true },
            boxPoint = new Node { At = new(InDoor, 0, -4.9f) },
            new Node
            {
                At = new(InDoor - 0.85f, 0, -4.9f),
                Children =
                [
                    new Scenery(Furniture.TipBox),
                    boxContent = new Node("Box") { Children = [.. Furniture.TippedCrosses.Select(crosses => new Model(crosses) { Active = false }.Node)] },
                    new Node { At = new(0, 0.95f, 0), Children = [MoneyModel = new TipMoney(this)] },
                    boxHint = new Sign { At = new(0.3f, 2.1f, 0), Active = false, Children = [new Image(Icons.Hand) { OwnSize = new(150, 150) }] },
                ],
            },
            .. taps = [.. Enumerable.Range(0, MostMembers).Select(i => new Node { At = new(BeerPlace + 0.95f, 0, i * 0.85f - 2.9f), Yaw = -90 })],
            supply = Supply,
            gatherPoint = new Node { At = new(OutDoor - 0.4f, 0, -8.7f), Yaw = -90 }, // clear of the pot beside the door
            outPoint = new Node { At = new(-1.4f, 0, -9.8f) },
            nunOutPoint = new Node { At = new(-13.6f, 0, -9.8f) },
            nobleTable = NobleTable(),
            .. ratHoles,
            .. ForSale,
            new SeatSign(Icons.Canteen, () => $"{tables.Sum(table => 4 - table.GetSurplusNumber())}/{4 * tables.Count}")
            {
                At = new(Width / 2, 1.4f, -Depth / 2),
            },
            new BuildingTag(BuildUnitId.Canteen, size: new(Width, Buildings.WallHeight, Depth)) { cameraList = [new(1, orthoSize: 18, Offset: OverSheet)] },
        ];
    }

    public override IReadOnlyList<LayoutNeed> Needs =>
    [
        new Line(CivilianQueues, 10), new Line(supply.Unloading, 3), new Points(taps, MostMembers),
        new OpenGround(GatherPlaces, reach: 0.3f),
    ];

    /// <summary>Where groups gather before they go on.</summary>
    private Vector3[] GatherPlaces => [.. Enumerable.Range(0, GatherRows * MostMembers).Select(i => GatherPlace(i / MostMembers, i % MostMembers))];

    /// <summary>Who waits for a table.</summary>
    public CQueue CivilianQueues { get; }

    /// <summary>The money on the full box.</summary>
    public TipMoney MoneyModel { get; }

    private static Seat Tables(Shape table) =>
        new(TablePlaces.Select(place => new Scenery(table) { At = place })) { Furnishes = BuildUnitId.CanteenSeatingNumber };

    private static Seat Kitchen(Shape stove) =>
        new(StationPlaces.Select(x => new Scenery(stove) { At = new(x, 0, 0) })) { Furnishes = BuildUnitId.CanteenCookNumber };
}
