namespace Game;

// What the medical room earns.
public sealed partial class GameManager
{
    private const float DoctorsWay = 12, PatientsPerCart = 2.2f;

    public Currency MedicalIncome() => Estimate(BuildingType.MedicalRoom, Pay(BuildUnitId.MedicalRoomIncome) * Cures(), StarRelationData.MedicalRoomRatio);

    private static float Cures() => !IsOpen(BuildingType.MedicalRoom) ? 0 : MathF.Min(MathF.Min(60 / G.dc.gsd.sceneBase.patientDelay, PatientsPerCart * Effect(BuildUnitId.MedicalRoomHandcart)),
        PerMinute(BuildUnitId.MedicalRoomTime, DoctorsWay) * MathF.Min(Effect(BuildUnitId.MedicalRoomDoctor), Effect(BuildUnitId.MedicalRoomBedNumber)));
}
