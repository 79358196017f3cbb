namespace Game;

// Soldiers queue out of the door, walk along the racks from left to right and leave by the same door.
public sealed partial class Arsenal
{
    private const int Levels = 5, ShelfPlaces = 8;
    private const float PlaceDistance = 0.8f, ShopDistance = 0.95f;

    /// <summary>How far behind a rack smiths stand to fill it.</summary>
    internal const float BehindRack = 0.75f;

    private readonly WeaponWarehouse[] shelves = [.. RackPlaces.Select((at, i) => new WeaponWarehouse(i) { At = at })];
    private readonly CQueue ShopQueue;
    private readonly LinePath OutPath;
    private readonly Node InitPoint;

    public Arsenal() : base(BuildUnitId.Arsenal)
    {
        Entrance = new Entrance { Point = new(-0.5f, 0, -9.5f) };
        models = Steps(Enumerable.Range(1, Levels), Hall);
        Children =
        [
            ShopQueue = new CQueue(places: 6, PlaceDistance) { At = new(-0.45f, 0, -3.3f), NeedEmoji = true },
            OutPath = new LinePath(new(0.55f, 0, -3), new(0.55f, 0, -5.6f)),
            InitPoint = new Node("Arrivals") { At = new(0.6f, 0, -9.5f) },
            .. ForSale,
            new BuildingTag(BuildUnitId.Arsenal, size: new(Width, Buildings.WallHeight, Depth)) { cameraList = [new(1, orthoSize: 13, Offset: new(5.5f, 0, -5.5f))] },
        ];
    }

    private Seat Station(int unit, int weapon, int smith) => new(new ArsenalSeatData(shelves[weapon], unit, smith) { At = AnvilPlaces[weapon] });

    private static Seat Covered(int weapon) => new(new Scenery(Furniture.CoveredForge) { At = AnvilPlaces[weapon] with { Z = HearthLine } });
}
