namespace Game;

// What noble guests pay in their own house, and how many come.
public sealed partial class GameManager
{
    private const float Tour = 460, ToTheRoom = 40;

    /// <summary>Groups of guests who come in a minute. Each has a nun to itself until it leaves.</summary>
    public float Income_VIPNumber() =>
        PerMinute(BuildUnitId.VIPDecorationTime, Tour) * Effect(BuildUnitId.VIPNunNumber) * StarRelationData.VipNumberRatio;

    public Currency VIPDormitoryReceptionincome(float visitors) =>
        Estimate(BuildingType.VIPDormitory, Pay(BuildUnitId.VIPNunIncome) * visitors, StarRelationData.VIPDormitoryReceptionRatio);

    public Currency VIPDormitoryRoomincome(float visitors) => Estimate(BuildingType.VIPDormitory,
        Fill(FromTheFinest(UnitType.VIPDormitoryNumber), PerMinute(BuildUnitId.VIPDecorationTime, ToTheRoom), visitors), StarRelationData.VIPDormitoryRatio);
}
