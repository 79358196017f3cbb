namespace Game;

// The stage at the back, sofas before it, the bar and the box of the noble guests on the left.
public sealed partial class LiveHouse
{
    private const float Width = 14, Depth = 9, StagePlace = 1.75f, StageLine = Depth / 2 - Furniture.StageDepth / 2 - 0.08f, SitsOnEdge = 0.14f;

    private static readonly Colour[]
        Floors = [0xC2B8D6, 0xB5A9D4, 0xA799D0, 0x998ACC, 0x8B7BC8],
        Walls = [0xD9D2E4, 0xDDD3EA, 0xE4D8F0, 0xEBDFF5, 0xF3E8FA];

    /// <summary>In the order in which they are bought. Guests on them look at the stage.</summary>
    private static readonly (Vector3 At, float Yaw)[] SofaPlaces =
    [
        (new(StagePlace, 0, -0.2f), 0), (new(StagePlace - 3.9f, 0, -0.25f), 5), (new(StagePlace + 3.9f, 0, -0.25f), -5),
        (new(StagePlace, 0, -2.45f), 0), (new(StagePlace - 3.9f, 0, -2.5f), 5), (new(StagePlace + 3.9f, 0, -2.5f), -5),
    ];

    private static readonly Vector3 GuestBox = new(-5.05f, 0, 2.75f), Bar = new(-5.92f, 0, -1.9f);

    /// <summary>The thrones in the box, seen from its middle by one who looks at the stage.</summary>
    private static readonly Vector3[] GuestPlaces = [.. Furniture.ThronePlaces];

    /// <summary>Where singer, guitars, drums, organ and saxophone stand.</summary>
    private static readonly Vector3[] StagePlaces =
    [
        OnStage(0, -0.75f), OnStage(-1.6f, -0.45f), OnStage(1.6f, -0.45f), OnStage(0, 0.6f) + new Vector3(0, Furniture.DrumRiser, 0), OnStage(2.7f, 0.25f),
        OnStage(-2.9f, -0.1f),
    ];

    private static Vector3 OnStage(float x, float z) => new(StagePlace + x, Furniture.StageHeight, StageLine + z);

    private Node Hall(int level) => new($"Level {level}")
    {
        Children =
        [
            Buildings.Room(Width, Depth, Floors[level - 1], Walls[level - 1], Palette.Velvet, In, Out),
            new Scenery(Furniture.Stages[level - 1]) { At = new(StagePlace, 0, StageLine) },
            new Scenery(Furniture.Drums) { At = StagePlaces[3] - new Vector3(0, 0, 0.5f) },
            new Scenery(Furniture.Microphone) { At = StagePlaces[0] - new Vector3(0.1f, 0, 0.42f), Yaw = 180 },
            .. new[] { -1, 1 }.Select(side =>
                new BellTower(Furniture.BellTowers[level - 1], () => IsPlaying)
                {
                    At = new(StagePlace + side * 3.75f, Furniture.StageHeight, StageLine + 0.55f),
                }.Node),
            new Scenery(Furniture.DanceFloors[level - 1]) { At = new(StagePlace, 0, 0.95f) },
            .. SofaPlaces.Select((sofa, i) =>
                new Seat(new Scenery(Furniture.Sofas[level - 1]) { At = sofa.At, Yaw = sofa.Yaw })
                {
                    Furnishes = BuildUnitId.LiveHouseSeatingNumber1 + i,
                }.Node),
            .. level < 3 ? [] : new Node[]
            {
                new StarRays(Furniture.StageStarSize(level), () => IsPlaying)
                {
                    At = Furniture.StageStar(level) + new Vector3(StagePlace, 0, StageLine + 0.12f),
                },
            },
            new Spotlights(level, width: 5.4f, () => IsPlaying) { At = new(StagePlace, 4, StageLine + 0.7f) },
            BuildingFacts.Of(BuildUnitId.BrewingHouse).IsIn(Theme.Now)
                ? new Seat(LiveBar(level)) { Furnishes = BuildUnitId.LiveHouseWineIncome }
                : new Scenery(Furniture.WarmCorners[level - 1]) { At = Bar },
            new Scenery(Furniture.GuestBoxes[level - 1]) { At = GuestBox, Yaw = 90 },
            new Scenery(Furniture.VipCarpet) { At = new(1.75f, 0, -6.1f) },
        ],
    };

    private static Node LiveBar(int level) => new()
    {
        At = Bar,
        Children =
        [
            new Scenery(Furniture.LiveBars[level - 1]),
            .. Enumerable.Range(0, 3).Select(i => new Scenery(Furniture.BarStool) { At = new(0.92f, 0, 1.1f * i - 1.1f) }.Node),
        ],
    };

    private bool IsPlaying => liveHouseType == LiveHouseType.Run;
}
