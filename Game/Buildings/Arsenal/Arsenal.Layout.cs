namespace Game;

// Soldiers queue out of the door, walk along the racks from left to right and leave by the same door.
public sealed partial class Arsenal
{
    private const int Levels = 5;
    private const float PlaceDistance = 0.8f, BehindRack = 0.75f;

    private readonly int weapons;
    private readonly WeaponWarehouse[] shelves;
    private readonly CQueue shopQueue;
    private readonly LinePath outPath;
    private readonly Node initPoint;
    private readonly Node[] dropPoints;

    /// <summary>The house grows with the number of <paramref name="weapons"/> that can be made in it.</summary>
    public Arsenal(int weapons = FirstWeapons) : base(BuildUnitId.Arsenal)
    {
        this.weapons = weapons;
        shelves = [.. Enumerable.Range(0, weapons).Select(weapon => new WeaponWarehouse(weapon) { At = RackAt(weapon) })];
        Entrance = new Entrance { Point = new(-0.5f, 0, -9.5f) };
        models = Steps(Enumerable.Range(1, Levels), Hall);
        Children =
        [
            shopQueue = new CQueue(places: 6, PlaceDistance) { At = new(-0.45f, 0, -3.3f), NeedEmoji = true },
            outPath = new LinePath(new(0.55f, 0, -2.3f), new(0.55f, 0, -5.6f)),
            initPoint = new Node("Arrivals") { At = new(1.5f, 0, -11.4f), Yaw = 90 },
            .. dropPoints = [new Node { At = new(-2.3f, 0, -3.1f) }, new Node { At = new(Width / 2 - 1, 0, -1.2f) }],
            .. ForSale,
            new BuildingTag(BuildUnitId.Arsenal, size: new(Width, Buildings.WallHeight, Depth))
            {
                cameraList = [new(1, orthoSize: 3 + Width, Offset: new(5.5f, 0, -5.5f))],
            },
        ];
    }

    private Seat Station(int unit, int weapon, int smith)
    {
        var behindRack = RackAt(weapon) - AnvilAt(weapon) + BehindRack * Vector3.UnitZ;
        return new(new ArsenalSeatData(shelves[weapon], unit, smith, behindRack) { At = AnvilAt(weapon) });
    }

    private Seat Covered(int weapon) => new(new Scenery(Furniture.CoveredForge) { At = AnvilAt(weapon) with { Z = HearthLine } });
}
