namespace Game;

/// <summary>
/// The ill come to the roadside and fall down there. Carts bring them into the house, doctors operate on them, which pays, and the cured go on to the canteen.
/// </summary>
public sealed partial class MedicalRoom : BuildSceneBase, IBeforeCanteen, IPatients
{
    private const float FirstPatient = 3;

    /// <summary>Seconds that an operation takes.</summary>
    public float OperationTime { get; private set; } = 10;

    // People hear of it as soon as it can be built, and some come too early.
    private bool IsKnown => unlock || StarLevelManager.Instance.curStarLevel >= UpgradeManager.Instance.GetBuildUnlockStar(unitId);

    public override void UpdateBuildingTime()
    {
        OperationTime = UpgradeManager.Instance.GetUnitTime(BuildUnitId.MedicalRoomTime, false, false);
        UpdateCarSpeedRatio();
    }

    public override void UnitUpGrade(int id, int unitLevel)
    {
        if (id != BuildUnitId.MedicalRoomCoinDecoration || CoinVault.IsOpenCross) base.UnitUpGrade(id, unitLevel);
    }

    /// <summary>There is room in the canteen for the first of the cured.</summary>
    public void CanteenIsOK()
    {
        var cured = outQueue.Dequeue()!.Find<Character>()!;
        Canteen.Here?.GoList.Add(cured);
        OutBuilding(cured);
    }

    protected override void OnStart()
    {
        Run(BringPatients());
        Every(1, () =>
        {
            foreach (var mat in patientPoints) mat.Call(Missing);
        });
        Every(0.1f, () =>
        {
            if (outQueue.IsArrive()) Canteen.Here?.FullIntoWaitList(outQueue.GetQueueLast()!.Find<Character>()!, BuildingType.MedicalRoom);
        });
    }

    private async Routine BringPatients()
    {
        await Until(() => NoviceGuidance.Instance.isFinishGuide);
        await Seconds(FirstPatient);
        while (true)
        {
            if (IsKnown && FreeMat is { } mat)
            {
                var patient = CreatePatient(wayHere.GetFirstPoint().Position);
                _ = Run(mat.EnterPatient(patient, [.. wayHere.GetPath(), mat.Position with { Z = wayHere.GetEndPoint().Position.Z }]));
            }
            await Seconds(G.dc.gsd.sceneBase.patientDelay);
        }
    }

    private static Character CreatePatient(Vector3 at)
    {
        var patient = CharacterManager.Instance.CreateCharacter(at, CharacterType.patient);
        patient.Frost = Theme.Now.FrostOfTheIll;
        return patient;
    }

    /// <summary>A mat on which nobody lies or is expected.</summary>
    private PatientSeat? FreeMat => patientPoints.Where(mat => mat.seatState == SeatState.Idle).OrderBy(_ => Stage.Random.Next()).FirstOrDefault();
}
