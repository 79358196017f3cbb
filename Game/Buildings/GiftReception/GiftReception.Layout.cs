namespace Game;

// Where everything stands. The line comes in at the door, turns along the back wall and ends before the nun, who has the gifts beside her.
public sealed partial class GiftReception
{
    private const float Width = 9, Depth = 7;
    private const int Doorstep = 13;

    private static readonly Vector3 Head = new(2, 0, 1.4f);

    // From the head on; the last ones stand before the door.
    private static readonly Vector3[] Line =
    [
        Head, new(1.3f, 0, 1.4f), new(0.6f, 0, 1.4f), new(-0.1f, 0, 1.4f), new(-0.8f, 0, 1.4f), new(-1.5f, 0, 1.3f), new(-1.9f, 0, 0.7f),
        new(-1.9f, 0, 0), new(-1.7f, 0, -0.7f), new(-1.4f, 0, -1.35f), new(-1.2f, 0, -2), new(-1.1f, 0, -2.7f), new(-1.1f, 0, -3.4f), new(-1.1f, 0, -4.1f),
        new(-1.1f, 0, -4.8f), new(-1.1f, 0, -5.5f), new(-1.1f, 0, -6.2f), new(-1.1f, 0, -6.9f), new(-1.1f, 0, -7.6f), new(-1.1f, 0, -8.3f),
    ];

    private readonly CQueue queue;
    private readonly LinePath wayOut;
    private readonly Node nunPoint, directorPlace;

    public GiftReception() : base(BuildUnitId.GiftReception)
    {
        Entrance = new Entrance { Point = new(-1.1f, 0, -4.9f), Point2 = new(-1.1f, 0, -4.9f), PointMax = new(-1.9f, 0, -4.9f) };
        Children =
        [
            Buildings.Room(Width, Depth, floor: 0xF3E6C8, wall: 0xFBF3E2, trim: Palette.Gold, doors: [-0.85f, 0.85f]),
            queue = new CQueue(Line.Select(place => new Node { At = place })),
            wayOut = new LinePath(new(1.35f, 0, 0.6f), new(0.8f, 0, -1), new(0.8f, 0, -3.9f)), // between the line and the nun
            nunPoint = new Node { At = Head - new Vector3(0, 0, 1.5f) },
            directorPlace = new Node { At = new(1, 0, 0.4f) }, // beside the nun: where the ember world plays its scene
            new Scenery(Furniture.GiftTable) { At = Head + new Vector3(1.45f, 0, -1.2f), Yaw = -90 },
            new Scenery(Furniture.GiftRug) { At = Head },
            .. Enumerable.Range(-1, 2).Select(i => new Scenery(Furniture.GiftShelf) { At = new(-Width / 2 + 0.3f, 0, 2.7f * i + 1.7f), Yaw = -90 }.Node),
            .. Enumerable.Range(-1, 3).Select(i => new Scenery(Furniture.HangingWings) { At = new(i * 2.25f, 1.3f, Depth / 2 - 0.12f) }.Node),
            new Scenery(Furniture.GiftSign) { At = new(3.1f, -0.1f, -4.4f) },
            new BuildingTag(BuildUnitId.GiftReception) { cameraList = [new(1, orthoSize: 10)] },
        ];
    }

    public override IReadOnlyList<LayoutNeed> Needs => [new Line(queue, 12), new Way(wayOut)];
}
