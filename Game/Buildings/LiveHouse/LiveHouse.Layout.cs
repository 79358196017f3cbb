namespace Game;

// Where people wait, sit and leave. One comes in by the left door and goes out by the right one.
public sealed partial class LiveHouse
{
    private const int Levels = 5;
    private const float In = -0.2f, Out = 3.7f, SeatApart = 0.56f, OnSofa = 0.04f;

    // Where the camera looks so that the house is to be seen above the sheet with the units.
    private static readonly Vector3 OverSheet = new(7, 0, -7);

    private readonly Band band;
    private readonly LiveHouseSeat nobleSeats;
    private readonly ExitLine civilianExit, vipExit;
    private readonly BeerSupply supply;
    private readonly Sign nextShowSign;

    public LiveHouse() : base(BuildUnitId.LiveHouse, BuildUnitId.LiveHouseShowTime)
    {
        Entrance = new Entrance { Point = new(14, 0, -8.2f), Point1 = new(1.75f, 0, -7.7f) };
        models = Steps(Enumerable.Range(1, Levels), Hall);
        Children =
        [
            CivilianQueues = new CQueue(ToAndFro(24, perRow: 12, new(In, 0, -5.4f), -0.8f)) { backToFront = false, NeedEmoji = true },
            VIPQueues = new CQueue(ToAndFro(9, perRow: 3, new(1, 0, -5.4f), 0.75f)) { backToFront = false }, // on a carpet between the doors
            BeforeLine = new Node { At = new(-1.5f, 0, -7.7f) },
            WaitPos = new Node { At = new(6.4f, 0, 0.7f), Yaw = -90 }, // between the sofas and the stage
            BarPos = new Node { At = new(-3, 3.7f, Depth / 2) },
            nobleSeats = new LiveHouseSeat(GuestPlaces) { At = GuestBox, Yaw = 90, IsVIP = true, Steps = Furniture.DaisSteps, Pour = () => supply!.Pour() },
            civilianExit = WayOut(places: 12, head: 13.6f, z: -5.4f),
            vipExit = WayOut(places: 9, head: 11.2f, z: -6.4f),
            supply = new BeerSupply("beer_LiveHouse",
                new CQueue(Enumerable.Range(0, 4).Select(i => new Node { At = new(-5.4f + 0.8f * i, 0, -4.05f), Yaw = -90 })))
            {
                Units = [BuildUnitId.LiveHouseWineIncome, BuildUnitId.LiveHouseWineTransporter], Shown = ([beer], Furniture.LowBeer, Furniture.HighBeer),
                Capacity = () => G.dc.gd.baseData.LiveHouseBeerMaxCapacity, Load = () => G.dc.gd.baseData.LiveHouseAddWine,
            },
            band = new Band(() => curLevelModel?.FindAll<BellTower>() ?? [], [Guitarist(0), Guitarist(1)], Singer, Drummer),
            nextShowSign = NextShowSign,
            .. ForSale,
            new BuildingTag(BuildUnitId.LiveHouse, size: new(Width, Buildings.WallHeight, Depth)) { cameraList = [new(1, orthoSize: 15, Offset: OverSheet)] },
        ];
    }

    public override IReadOnlyList<LayoutNeed> Needs =>
    [
        new Line(CivilianQueues, 8), new Line(VIPQueues, 8), new Line(civilianExit.Line, 9), new Line(vipExit.Line, 9), new Line(supply.Unloading, 3),
        new Way(civilianExit.Way), new Way(vipExit.Way), RoomForNuns,
    ];

    protected override CQueue CivilianQueues { get; }
    protected override CQueue VIPQueues { get; }
    protected override Node BeforeLine { get; }
    protected override Node WaitPos { get; }
    protected override Node BarPos { get; }

    private static IEnumerable<Node> Row(int places, float head, float z) =>
        Enumerable.Range(0, places).Select(i => new Node { At = new(head - 0.8f * i, 0, z), Yaw = 90 });

    private ExitLine WayOut(int places, float head, float z) =>
        new(this, new CQueue(Row(places, head, z)), new LinePath(new(head + 0.9f, 0, z - 0.2f), new(head + 1.4f, 0, -7.7f)));

    private Sign NextShowSign => new()
    {
        At = new(In, 1.5f, -Depth / 2), Active = false,
        Children =
        [
            new Image(Skins.Sand)
            {
                OwnSize = new(330, 80),
                Children =
                [
                    new Image(Icons.Clock) { Place = Left(12, 58, 58) },
                    new Text(() => Texts.NextShow(GameTimeManager.GetTimeWithMinute((float)(nextShow - Stage.Clock.World.Now))), Styles.Heading)
                    {
                        Place = Fill(74, 0, 12, 4), Align = Align.Centre,
                    },
                ],
            },
        ],
    };

    private Musician Singer => new(Notables.Band[0], "Sing", () => liveHouseType) { At = StagePlaces[0], Yaw = 180 };
    private Musician Drummer => new(Notables.Band[3], "Drums", () => liveHouseType) { At = StagePlaces[3], Yaw = 180, Break = "Sit" };

    private Guitarist Guitarist(int i)
    {
        var (side, edge) = (2 * i - 1, StageLine - Furniture.StageDepth / 2);
        var player = new Musician(Notables.Band[1 + i], "Guitar", () => liveHouseType, Furniture.Guitars[i]) { Break = "Sit" };
        return new(player, Place: StagePlaces[1 + i], Edge: new(StagePlace + 3 * side, Furniture.StageHeight, edge + 0.35f),
            Rest: new(StagePlace + 3 * side, SitsOnEdge, edge + 0.1f), BesideTower: new(StagePlace + 3 * side, Furniture.StageHeight, StageLine + 0.4f));
    }
}
