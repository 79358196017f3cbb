namespace Game;

// What the reception earns, and how many it lets in: all other houses reckon with them.
public sealed partial class GameManager
{
    private const float FamiliesPerNight = 2.6f, ToBed = 6;

    /// <summary>Families who come in a minute. As many are let in as nuns are awake to guide them.</summary>
    public float Income_CivilianNumber() =>
        MathF.Min(PerMinute(BuildUnitId.ReceptionTime) * MathF.Max(Effect(BuildUnitId.ReceptionNumsNumber), 3) * StarRelationData.CivilianNumberRatio,
            FamiliesPerNight * PerMinute(BuildUnitId.DormitoryRestoreTime, ToBed) * Effect(BuildUnitId.DormitoryBedNumber));

    public Currency ReceptionIncome(float visitors) =>
        Estimate(BuildingType.Reception, Pay(BuildUnitId.ReceptionIncome) * visitors, StarRelationData.ReceptionRatio);
}
