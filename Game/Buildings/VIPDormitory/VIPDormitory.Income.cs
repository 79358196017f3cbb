namespace Game;

// What noble guests pay in their own house, and how many come.
public sealed partial class GameManager
{
    /// <summary>VIPs who come in a minute.</summary>
    public float Income_VIPNumber() =>
        MathF.Min(Effect(BuildUnitId.VIPNunNumber), PerMinute(BuildUnitId.VIPDecorationTime)) * StarRelationData.VipNumberRatio;

    public Currency VIPDormitoryReceptionincome(float visitors) =>
        Estimate(BuildingType.VIPDormitory, Pay(BuildUnitId.VIPNunIncome), visitors, StarRelationData.VIPDormitoryReceptionRatio);

    public Currency VIPDormitoryRoomincome(float visitors) =>
        GuestRooms(BuildingType.VIPDormitory, UnitType.VIPDormitoryNumber, BuildUnitId.VIPDecorationTime, visitors, StarRelationData.VIPDormitoryRatio);
}
