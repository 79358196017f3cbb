namespace Game;

// What the medical room earns.
public sealed partial class GameManager
{
    private const float DoctorsWay = 12, PatientsPerCart = 2.2f;

    public Currency MedicalIncome() => Estimate(BuildingType.MedicalRoom, Pay(BuildUnitId.MedicalRoomIncome) * Cures(), StarRelationData.MedicalRoomRatio);

    /// <summary>As many as fall ill, are fetched in time and find a doctor and a bed.</summary>
    private static float Cures()
    {
        if (!IsOpen(BuildingType.MedicalRoom)) return 0;
        float ill = 60 / G.dc.gsd.sceneBase.patientDelay, fetched = PatientsPerCart * Effect(BuildUnitId.MedicalRoomHandcart);
        float treated = PerMinute(BuildUnitId.MedicalRoomTime, DoctorsWay)
            * MathF.Min(Effect(BuildUnitId.MedicalRoomDoctor), Effect(BuildUnitId.MedicalRoomBedNumber));
        return MathF.Min(ill, MathF.Min(fetched, treated));
    }
}
