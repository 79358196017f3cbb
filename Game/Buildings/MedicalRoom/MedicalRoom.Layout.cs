namespace Game;

// Where people and carts wait and go.
public sealed partial class MedicalRoom
{
    private const int Levels = 5;
    private const float FootOfMat = 0.8f, RoadSide = -8.1f, FarthestStop = 3.4f;

    // Where the camera looks so that the house is to be seen above the sheet with the units.
    private static readonly Vector3 OverSheet = new(5, 0, -6);

    // Doctors by the wall behind. Those in the second row go out between those in the first.
    private static readonly Vector3[] DoctorPlaces = [new(2, 0, 2.35f), new(4.1f, 0, 2.35f), new(-0.1f, 0, 2.35f), new(-2.2f, 0, 2.35f), new(2.55f, 0, 3.2f),
        new(0.45f, 0, 3.2f)];

    private readonly PatientSeat[] patientPoints = [.. WaitingPlaces.Select(mat => new PatientSeat { At = mat - new Vector3(0, 0, FootOfMat), Yaw = 180 })];

    /// <summary>The road along the mats, held by the cart that is there. It turns in to the door at that point.</summary>
    private readonly QueueSeat roadside = new(new Node { At = new(2.4f, 0, RoadSide) });

    /// <summary>Where carts with a patient wait for a bed, from the door to the beds.</summary>
    private readonly QueueSeat[] handcartInRoom = [.. ((float[])[-3.9f, -0.6f]).Select(z => new QueueSeat(new Node { At = new(0, 0, z) }))];

    /// <summary>The road behind the beds, held by the cart that is there.</summary>
    private readonly QueueSeat corridor = new(new Node());

    /// <summary>The ways of patients, over the street to the roadside, and of carts, over the wall.</summary>
    private readonly LinePath wayHere, ramp;

    /// <summary>The line in which the cured wait until there is room for them in the canteen.</summary>
    private readonly CQueue outQueue;

    private readonly CoinVault vault = new(BuildUnitId.MedicalRoomCoinDecoration, G.MedicalCoin, ButtonTips.TipsType.MedicalVaultTips);

    public MedicalRoom() : base(BuildUnitId.MedicalRoom)
    {
        Entrance = new Entrance { Point2 = new(0, 0, RoadSide) };
        models = Steps(Enumerable.Range(1, Levels), Hall);
        Children =
        [
            .. patientPoints,
            roadside.seat, .. handcartInRoom.Select(place => place.seat),
            wayHere = new LinePath(new(15, 0, -9.6f), new(7, 0, -9.2f)),
            ramp = new LinePath(new(4.1f, 0, CartRoad), new(Ramp.X, 0.42f, CartRoad), new(7.1f, 0, CartRoad)),
            outQueue = new CQueue(Enumerable.Range(0, 8).Select(i => new Node { At = new(-11.4f + 0.75f * i, 0, -7.1f), Yaw = -90 })),
            .. ForSale,
            new BuildingTag(BuildUnitId.MedicalRoom, size: new(Width, Buildings.WallHeight, Depth)) { cameraList = [new(1, orthoSize: 14, Offset: OverSheet)] },
        ];
    }

    public override IReadOnlyList<LayoutNeed> Needs =>
        [new Line(outQueue, 6), new Points(patientPoints, 6), new Points(handcartInRoom, 2), new Way(wayHere), new Way(ramp)];
}
