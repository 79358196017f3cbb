namespace Game;

// What the church earns.
public sealed partial class GameManager
{
    private const int PewSeats = 3;

    public Currency ChurchesIncome(float visitors) =>
        Estimate(BuildingType.Churches, Pay(BuildUnitId.ChurchesIncome), PerMinute(BuildUnitId.ChurchesTime),
            MathF.Min(visitors, PewSeats * Effect(BuildUnitId.ChurchesSeatingNumber)), StarRelationData.ChurchesRatio);
}
