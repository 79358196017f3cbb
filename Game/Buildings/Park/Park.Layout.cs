namespace Game;

// Families queue on the left of the gate, noble guests on the right. One leaves in two lines through the middle.
public sealed partial class Park
{
    private const int Levels = 5;

    // Where the camera looks so that the park is to be seen above the sheet with the units.
    private static readonly Vector3 OverSheet = new(7, 0, -7);

    private static IEnumerable<Node> FamilyLine => ToAndFro(24, perRow: 9, new(-1.7f, 0, Gate - 0.9f), -0.8f);

    private readonly ExitLine civilianExit, vipExit;
    private readonly Node[] dropPlaces;
    private readonly Node lasting, wayIn;

    public Park() : base(BuildUnitId.Park, BuildUnitId.ParkTime)
    {
        Entrance = new Entrance { Point = new(-4.8f, 0, -8), Point1 = new(4, 0, -8) };
        models = Steps(Enumerable.Range(1, Levels), Hall);
        onCloud = [.. ((float[])[-0.55f, 0.55f]).Select(OnBouncyCloud)];
        var (family, noble) = (FamilyRides, NobleRides);
        Children =
        [
            CivilianQueues = new CQueue(FamilyLine) { backToFront = false, NeedEmoji = true },
            VIPQueues = new CQueue(Enumerable.Range(0, 9).Select(i => new Node { At = new(2 + 0.75f * i, 0, Gate - 0.9f), Yaw = -90 })) { backToFront = false },
            BeforeLine = new Node { At = new(-4.8f, 0, -7.8f) },
            WaitPos = new Node { At = new(1.75f, 0, -1.25f), Yaw = 90 },
            wayIn = new Node { At = new(0, 0, Gate + 0.8f) },
            BarPos = new Node { At = new(0, 3.2f, Gate) },
            civilianExit = new ExitLine(this, Leaving(-0.5f), new LinePath(new(-0.45f, 0, Gate - 0.4f), new(-0.3f, 0, -7.9f))),
            vipExit = new ExitLine(this, Leaving(0.5f), new LinePath(new(0.45f, 0, Gate - 0.4f), new(0.4f, 0, -7.9f))),
            swings,
            .. onCloud,
            lasting = new Node { Children = [Things(family, BuildUnitId.ParkCivilianSeatNumber), Things(noble, BuildUnitId.ParkVIPSeatNumber)] },
            .. dropPlaces = [.. ((Vector3[])[new(-1.9f, 0, -1.4f), new(0, 0, 1), new(3.9f, 0, -1.5f)]).Select(place => new Node { At = place })],
            .. ForSale(family, noble),
            new BuildingTag(BuildUnitId.Park, size: new(Furniture.ParkWidth, 0.6f, Furniture.ParkDepth))
            {
                cameraList = [new(1, orthoSize: 15, Offset: OverSheet)],
            },
        ];
    }

    public override IReadOnlyList<LayoutNeed> Needs =>
    [
        new Line(CivilianQueues, 24), new Line(VIPQueues, 6), new Line(civilianExit.Line, 8), new Line(vipExit.Line, 8), new Way(civilianExit.Way),
        new Way(vipExit.Way), new Points(dropPlaces, 1),
        RoomForNuns,
    ];

    protected override CQueue CivilianQueues { get; }
    protected override CQueue VIPQueues { get; }
    protected override Node BeforeLine { get; }
    protected override Node WaitPos { get; }
    protected override Node BarPos { get; }
    protected override IEnumerable<Node> Lasting => [lasting];

    private static CQueue Leaving(float x) => new(Enumerable.Range(0, 9).Select(i => new Node { At = new(x, 0, Gate + 0.7f + 0.65f * i), Yaw = 180 }));

    private static Seat Things((Node Thing, ParkSeat[] Seats)[] rides, int unit)
    {
        var things = new Seat([.. rides.Select(ride => ride.Thing)]) { Furnishes = unit };
        things.Show(0);
        return things;
    }
}
