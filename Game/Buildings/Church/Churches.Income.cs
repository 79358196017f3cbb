namespace Game;

// What the church earns.
public sealed partial class GameManager
{
    private const float ToThePew = 10.5f;

    public Currency ChurchesIncome(float visitors)
    {
        float families = MathF.Min(visitors, PerMinute(BuildUnitId.ChurchesTime, ToThePew) * Effect(BuildUnitId.ChurchesSeatingNumber));
        return Estimate(BuildingType.Churches, Pay(BuildUnitId.ChurchesIncome) * (FamilySize * families), StarRelationData.ChurchesRatio);
    }
}
