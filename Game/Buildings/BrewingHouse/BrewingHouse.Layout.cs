namespace Game;

// Where everything stands. Brewers and carriers come in by the door in the middle; beer is put into the rack on the left, wheat stands on the right.
public sealed partial class BrewingHouse
{
    private const int Levels = 5, Workers = 6;

    /// <summary>From before the vessels up the steps between them, and behind them along the wall.</summary>
    internal static readonly Vector3[] WayToGangway =
    [
        new(0, 0, 0.35f), new(0, 0, 1.75f), new(0, Furniture.GangwayHeight / 2, 2.16f), new(0, Furniture.GangwayHeight, 2.5f),
        new(0, Furniture.GangwayHeight, 3.3f),
    ];

    private static readonly Vector3 WheatPlace = new(4.16f, 0, -2.2f), RackPlace = new(-4.42f, 0, StockLine);

    private readonly WorkerLine storing, taking;
    private readonly Node wheatWarehousePoint;
    private readonly Seat wheatWarehouseSeat = new([.. Enumerable.Range(0, StockSize).Select(SackAt)]),
        beerWarehouseSeat = new([.. Enumerable.Range(0, StockSize).Select(CaskAt)]);

    public BrewingHouse() : base(BuildUnitId.BrewingHouse)
    {
        models = Steps(Enumerable.Range(1, Levels), Hall);
        Children =
        [
            storing = new WorkerLine(new CQueue(places: 6, distance: 0.7f) { At = new(-3.4f, 0, -1.45f), Yaw = -90 }),
            taking = new WorkerLine(new CQueue(places: 6, distance: 0.7f) { At = new(-3.4f, 0, -2.85f), Yaw = -90 }),
            wheatWarehousePoint = new Node("Wheat") { At = new(3.1f, 0, -2.2f), Yaw = 90 },
            .. ForSale,
            new BuildingTag(BuildUnitId.BrewingHouse, size: new(Width, Buildings.WallHeight, Depth))
            {
                cameraList = [new(1, orthoSize: 13, Offset: new(4, 0, -4))],
            },
        ];
    }

    private static Seat Vessel(Shape vessel, int index) =>
        new(new Scenery(vessel) { At = VesselPlaces[index] }) { Furnishes = BuildUnitId.BrewingHouseIncome1 + index };

    private static Node SackAt(int i) => new Model(Furniture.GrainSack)
    {
        At = WheatPlace + new Vector3(0.34f - i % 2 * 0.68f, 0, i / 2 * 0.66f - 1.05f), Yaw = 20 * i,
    };

    private static Node CaskAt(int i) => new Model(Furniture.BeerCask)
    {
        At = RackPlace + new Vector3(0, 0.08f + i / 4 * 0.74f, 1.11f - i % 4 * 0.74f), Yaw = 90,
    };

    // Where brewers or carriers stand while they have nothing to do, out of the way of all others.
    private static Seat Homes(Vector3 first) =>
        new([.. Enumerable.Range(0, Workers).Select(i => new Node("Home") { At = first + new Vector3(i % 3 * 0.75f, 0, i / 3 * 0.75f), Yaw = 180 })]);
}
