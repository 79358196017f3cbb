namespace Game;

/// <summary>Where a band plays to families and guests.</summary>
public partial class LiveHouse
{
    private const float Width = 14, Depth = 9, StagePlace = 1.75f, StageLine = Depth / 2 - Furniture.StageDepth / 2 - 0.08f;

    private static readonly Colour[]
        Floors = [0xC2B8D6, 0xB5A9D4, 0xA799D0, 0x998ACC, 0x8B7BC8],
        Walls = [0xD9D2E4, 0xDDD3EA, 0xE4D8F0, 0xEBDFF5, 0xF3E8FA];

    /// <summary>In the order in which they are bought. Who sits there looks at the stage.</summary>
    public static readonly (Vector3 At, float Yaw)[] SofaPlaces =
    [
        (new(StagePlace, 0, -0.2f), 0), (new(StagePlace - 3.9f, 0, -0.25f), 5), (new(StagePlace + 3.9f, 0, -0.25f), -5),
        (new(StagePlace, 0, -2.45f), 0), (new(StagePlace - 3.9f, 0, -2.5f), 5), (new(StagePlace + 3.9f, 0, -2.5f), -5),
    ];

    /// <summary>Beside the stage, for guests.</summary>
    public static readonly Vector3 GuestBox = new(-5.7f, 0, 2.75f), Bar = new(-5.92f, 0, -1.9f);

    /// <summary>The thrones in the box.</summary>
    public static readonly Vector3[] GuestPlaces = [GuestBox + new Vector3(-0.5f, 0.3f, -0.75f), GuestBox + new Vector3(-0.5f, 0.3f, 0.75f)];

    /// <summary>Where singer, guitars, drums, organ and saxophone stand.</summary>
    public static readonly Vector3[] StagePlaces =
    [
        OnStage(0, -0.75f), OnStage(-1.6f, -0.45f), OnStage(1.6f, -0.45f), OnStage(0, 0.6f) + new Vector3(0, Furniture.DrumRiser, 0), OnStage(2.7f, 0.25f),
        OnStage(-2.9f, -0.1f),
    ];

    private static Vector3 OnStage(float x, float z) => new(StagePlace + x, Furniture.StageHeight, StageLine + z);

    public static Node Hall(int level) => new($"Level {level}")
    {
        Children =
        [
            Buildings.Room(Width, Depth, Floors[level - 1], Walls[level - 1], Palette.Velvet, -0.2f, 3.7f),
            new Scenery(Furniture.Stages[level - 1]) { At = new(StagePlace, 0, StageLine) },
            new Scenery(Furniture.Drums) { At = StagePlaces[3] - new Vector3(0, 0, 0.5f) },
            .. new[] { -1, 1 }.Select(side =>
                new Scenery(Furniture.BellTowers[level - 1]) { At = new(StagePlace + side * 3.75f, Furniture.StageHeight, StageLine + 0.55f) }.Node),
            new Scenery(Furniture.DanceFloors[level - 1]) { At = new(StagePlace, 0, 0.95f) },
            .. SofaPlaces.Select(sofa => new Scenery(Furniture.Sofas[level - 1]) { At = sofa.At, Yaw = sofa.Yaw }.Node),
            .. level >= 3 ? [new Spotlights(level - 1, width: 5.4f) { At = new(StagePlace, 4, StageLine + 0.7f) }] : Array.Empty<Node>(),
            new Scenery(Furniture.LiveBars[level - 1]) { At = Bar },
            new Model(Furniture.Beer) { At = Bar + Furniture.HighBeer, Node = { Scale = 0.64f } },
            .. Enumerable.Range(0, 3).Select(i => new Scenery(Furniture.BarStool) { At = Bar + new Vector3(0.92f, 0, 1.1f * i - 1.1f) }.Node),
            new Scenery(Furniture.GuestBoxes[level - 1]) { At = GuestBox },
            .. GuestPlaces.Select(place => new Scenery(Furniture.GuestThrones[level - 1]) { At = place, Yaw = 90 }.Node),
        ],
    };
}
