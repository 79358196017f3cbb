namespace Game;

// Two rows of fields on either side of a lane, behind them the barn, the crates with the wheat, a well and the scarecrow.
public sealed partial class Farm
{
    private const float LookHere = 180;
    private const int Levels = 5, Fields = 8, Workers = 4, MostWheat = 60, WheatInCrate = 4;

    internal static readonly Vector3 BarnPlace = new(-6.4f, 0, 4.1f);

    private static readonly float[] Columns = [-2.7f, 2.7f, -6.2f, 6.2f], Rows = [-1.3f, -4.1f];
    private static readonly Vector3[] HenPlaces =
        [new(5.6f, 0, 0.3f), new(5, 0, 0.7f), new(2.2f, 0, 1.4f), new(8.3f, 0, 0.2f), new(1.6f, 0, 0.7f), new(5.5f, 0, 2.9f)];
    private static readonly Vector3[] LampPlaces = [new(-4.45f, 0, -1.3f), new(4.45f, 0, -1.3f), new(2.7f, 0, 5.85f)]; // between fields, and at the fence
    private static readonly Vector3 CratePlace = new(-1.5f, 0, 3.9f);

    public Farm() : base(BuildUnitId.Farm)
    {
        models = Steps(Enumerable.Range(1, Levels), Yard);
        Ground = new Scenery(Furniture.WildSite);
        Children =
        [
            storing = new WorkerLine(new CQueue(places: 4) { At = new(-0.6f, 0, 3), arrivalDistance = 0.3f }),
            taking = new WorkerLine(new CQueue(places: 8) { At = new(3, 0, 4.7f), Yaw = -90 }),
            .. ForSale,
            new BuildingTag(BuildUnitId.Farm, size: new(Furniture.YardWidth, 0.1f, Furniture.YardDepth))
            {
                cameraList = [new(1, orthoSize: 20, Offset: new(8, 0, -8))],
                LevelUpUICamera = new(1, orthoSize: 20),
            },
        ];
    }

    public override bool IsOpenAir => true;

    /// <summary>Farmers water a field as soon as they have sown it.</summary>
    public bool IsSeedAndWaterTogether { get; init; }

    /// <summary>Whether the family even stays until the wheat is ripe.</summary>
    public bool TogetherAll { get; init; }

    internal static Vector3 FieldAt(int field) => new(Columns[field / 2], 0, Rows[field % 2]);

    private static Seat Homes(float x) =>
        new([.. Enumerable.Range(0, Workers).Select(i => new Node("Home") { At = new(x + 0.85f * i, 0, 1.1f), Yaw = LookHere })]);

    // Five crates in a row, four sheaves in each.
    private static Vector3 CrateAt(int crate) => CratePlace + new Vector3(crate % 5 * 0.84f, 0, crate / 5 * 0.84f);

    private static Node SheafNode(int i) =>
        new Model(Furniture.StoredSheaf) { At = CrateAt(i / WheatInCrate) + new Vector3(i % 2 * 0.3f - 0.15f, 0, i / 2 % 2 * 0.3f - 0.15f), Yaw = 50 * i };

    private static Node Yard(int step) => new($"Level {step}")
    {
        Children =
        [
            new Scenery(Furniture.FarmGrounds[step - 1]),
            new Scenery(Furniture.Barns[step - 1]) { At = BarnPlace },
            new Scenery(Furniture.Wells[step - 1]) { At = new(3.9f, 0, 1.9f) },
            .. LampPlaces.Select(at => new Scenery(Theme.Now.Lamp) { At = at }),
            .. step >= 3 ? [new Windmill { At = new(-3.1f, 0, 5.3f) }] : Array.Empty<Node>(),
            .. Enumerable.Range(0, 1 + step).Select(hen => new Hen(mood: 0.37f * hen) { At = HenPlaces[hen] }),
            new Seat(Enumerable.Range(0, MostWheat / WheatInCrate).Select(crate => new Scenery(Furniture.Crate) { At = CrateAt(crate) }))
            {
                Furnishes = BuildUnitId.FarmWarehouse,
            },
        ],
    };
}
