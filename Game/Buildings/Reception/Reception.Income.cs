namespace Game;

// What the reception earns, and the number of those it lets in, by which the others reckon.
public sealed partial class GameManager
{
    /// <summary>Civilians who come in a minute.</summary>
    public float Income_CivilianNumber() =>
        PerMinute(BuildUnitId.ReceptionTime) * MathF.Max(Effect(BuildUnitId.ReceptionNumsNumber), 3) * StarRelationData.CivilianNumberRatio;

    public Currency ReceptionIncome(float visitors) =>
        Estimate(BuildingType.Reception, Pay(BuildUnitId.ReceptionIncome), visitors, StarRelationData.ReceptionRatio);
}
