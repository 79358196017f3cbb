namespace Game;

// Where everything stands. The door is in the middle of the front; an aisle leads from it between two rows of desks, which the nuns stand behind.
public sealed partial class Reception
{
    /// <summary>As many lines can form.</summary>
    public const int Lines = 2 * DesksInZone;

    // The family behind the one at the desk waits half a minute as a matter of course.
    private const float AnnoyedAfter = 75, ShiversAfter = 12;

    private const int LinePlaces = 10, DesksInZone = 4, WaitPlaces = 6;
    private const float
        Width = 17, Depth = 12, DeskLine = 2.7f, FirstDesk = 1.45f, DeskDistance = 1.74f, BesideDesk = 0.45f, LineStart = 1.2f, LineDistance = 0.66f,
        NunLine = 3.5f, NunDistance = 0.75f,
        Corridor = -5.3f, AisleLane = 0.33f, BackDoor = 2.83f, Door = -1.25f;

    // From the aisle outwards, first on the left and then on the right, as they are bought.
    private static readonly Vector3[] DeskPlaces =
        [.. Enumerable.Range(0, Lines).Select(i => new Vector3(SideOf(i / DesksInZone) * (FirstDesk + i % DesksInZone * DeskDistance), 0, DeskLine))];

    private readonly ReceptionZone[] zones;
    private readonly List<Node> startPoints, lineUpPoints;
    private readonly Node turningPoint, outPoint, bedtimePoint;

    /// <summary>Down the aisle, between the ropes.</summary>
    private readonly LinePath[] waysOut;

    /// <summary>
    /// Families come from the <paramref name="edge"/> of the world, along a <paramref name="street"/> before the door: so far away along X and Z.
    /// </summary>
    public Reception(float edge = -24, float street = -11) : base(BuildUnitId.Reception)
    {
        Entrance = new Entrance { Point = new(0, 0, 4.8f) }; // for nuns who come back to work
        models = Steps(Enumerable.Range(1, 5), Furnish);
        Children =
        [
            Buildings.OpenHall(Width, Depth, floor: 0xCFE0D4, wall: 0xF0E2CA, trim: Palette.Teal, doors: [-0.85f, 0.85f]),
            .. zones = [Zone(0), Zone(1)],
            .. startPoints = [.. Enumerable.Range(0, 3).Select(lane => new Node { At = new(edge, 0, street - 0.5f - 0.6f * lane) })],
            .. lineUpPoints = [.. zones.Select(zone => new Node { At = new(-0.3f + 0.3f * SideOf(zone.id), 0, Corridor), Yaw = 90 })],
            turningPoint = new Node { At = new(edge + 4, 0, street), Yaw = 90 },
            .. waysOut = [.. zones.Select(zone => Aisle(AisleLane * SideOf(zone.id)))],
            outPoint = new Node { At = new(1.2f, 0, -7.4f) },
            bedtimePoint = new Node { At = new(3, 0, street), Yaw = 90 },
            .. ForSale,
            new BuildingTag(BuildUnitId.Reception, size: new(Width, Buildings.WallHeight, Depth))
            {
                cameraList = [new(1, orthoSize: 15, Offset: new(4, 0, -4))],
            },
        ];
    }

    public override IReadOnlyList<LayoutNeed> Needs =>
    [
        .. zones.SelectMany(zone => zone.Desks).Select(desk => new Line(desk.CivilianQueues, 10)),
        .. zones.SelectMany(zone => zone.Desks).Select(desk => new Line(desk.NunQueues, 2)),
        new Points(startPoints, 3),
    ];

    /// <summary>From the end of the lines out of the door, seen from the middle of the house.</summary>
    public static Vector3[] Doorway => [new(Door, 0, Corridor), new(Door, 0, -Depth / 2 - 3)];

    /// <summary>Where one comes out of a line without crossing another or the ropes along the aisle.</summary>
    public static Vector3 BesideLine(int line) => new(DeskPlaces[line].X + SideOf(line / DesksInZone) * BesideDesk, 0, Corridor);

    public Vector3 CreatePos => zones[0].CreatePos.Position;

    private static int SideOf(int zone) => zone == 0 ? -1 : 1;

    private static LinePath Aisle(float lane) => new(new(lane, 0, LineStart + 0.7f), new(lane, 0, -4.6f));

    private static Seat Desks(Shape desk) =>
        new(DeskPlaces.Select(place => new Scenery(desk) { At = place })) { Furnishes = BuildUnitId.ReceptionLimit };

    private ReceptionZone Zone(int id)
    {
        int side = SideOf(id);
        return new ReceptionZone(this, id,
            [.. DeskPlaces.Skip(id * DesksInZone).Take(DesksInZone).Select(place => Desk(place.X, towardsAisle: -side))],
            [.. Enumerable.Range(0, WaitPlaces)
                .Select(i => new NunWaitRegionData { At = new(side * (2.4f + 1.02f * i), 0, 5.2f), Yaw = i % 2 == 0 ? side * 90 : -side * 90 })],
            new Node { At = new(side * BackDoor, 0, Depth / 2 - 0.5f), Yaw = 180 });
    }

    // A place looks towards the end of its line, where further ones are added; a nun looks at her desk.
    private ReceptionSeat Desk(float x, int towardsAisle) => new(this,
        new CQueue(Enumerable.Range(0, LinePlaces).Select(i => new Node { At = new(x, 0, LineStart - i * LineDistance), Yaw = 180 }))
        {
            NeedEmoji = true,
            EmojiDatas = [.. Theme.Now.IsFreezing ? [new(ShiversAfter, EmojiGroupType.Cold)] : (CQueueEmojiData[])[], new(AnnoyedAfter, EmojiGroupType.Angry)],
        },
        new CQueue(Enumerable.Range(0, 2).Select(i => new Node { At = new(x, 0, NunLine + i * NunDistance), Yaw = 180 })))
    {
        R = towardsAisle * Vector3.UnitX,
    };
}
