namespace Game;

/// <summary>What the rest of the game has to know of the medical room.</summary>
public sealed class MedicalRoomFacts() : BuildingFacts(BuildUnitId.MedicalRoom, nameof(Icons.MedicalRoom))
{
    private const float DoctorsWay = 12, PatientsPerCart = 2.2f;

    /// <summary>Patients who are cured in a minute: as many as fall ill, are fetched in time and find a doctor and a bed.</summary>
    public static float Cures
    {
        get
        {
            float ill = 60 / G.dc.gsd.sceneBase.patientDelay, fetched = PatientsPerCart * Effect(BuildUnitId.MedicalRoomHandcart);
            float treated = PerMinute(BuildUnitId.MedicalRoomTime, DoctorsWay)
                * MathF.Min(Effect(BuildUnitId.MedicalRoomDoctor), Effect(BuildUnitId.MedicalRoomBedNumber));
            return MathF.Min(ill, MathF.Min(fetched, treated));
        }
    }

    public override int[] Gates => [BuildUnitId.MedicalRoomBedNumber, BuildUnitId.MedicalRoomIncome];

    /// <summary>The ill lie and carts drive before it, and beside it they are parked.</summary>
    public override Site Site => new(new(37, 0, 9), 11, 9, Furniture.SickBeds[0], () => new MedicalRoom())
    {
        Yards = [new(-12.5f, 12, -8, -4.5f), new(5.5f, 12, -4.5f, 6.5f)],
    };

    public override Vector3? Damage => new(4.4f, 0, -3.5f);
    public override (CharacterType, int)[] Tours => [(CharacterType.patient, 1)];

    protected override Currency Minute => Pay(BuildUnitId.MedicalRoomIncome) * Cures * Ratios.MedicalRoomRatio;
}
