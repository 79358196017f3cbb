namespace Game;

/// <summary>What the rest of the game has to know of the reception.</summary>
public sealed class ReceptionFacts() : BuildingFacts(BuildUnitId.Reception, nameof(Icons.Reception))
{
    private const float FamiliesPerNight = 2.6f, ToBed = 6;

    /// <summary>How many families come in a minute, which all other houses reckon with. As many are let in as there are nuns awake to guide them.</summary>
    public static float Families =>
        MathF.Min(PerMinute(BuildUnitId.ReceptionTime) * MathF.Max(Effect(BuildUnitId.ReceptionNumsNumber), 3) * Ratios.CivilianNumberRatio,
            FamiliesPerNight * PerMinute(BuildUnitId.DormitoryRestoreTime, ToBed) * Effect(BuildUnitId.DormitoryBedNumber));

    public override int[] Gates => [BuildUnitId.ReceptionNumsNumber, BuildUnitId.ReceptionIncome];
    public override Vector3? Damage => new(5.8f, 0, -2.5f);
    public override (CharacterType, int)[] Tours => [(CharacterType.Civilian, 1)];

    public override int Crowd => G.dc.gd.baseData.OfflineReceptionWeight;

    protected override Currency Minute => Pay(BuildUnitId.ReceptionIncome) * Families * Ratios.ReceptionRatio;
}
