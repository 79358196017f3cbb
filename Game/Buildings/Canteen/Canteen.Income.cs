namespace Game;

// What the canteen earns.
public sealed partial class GameManager
{
    private const int TableSeats = 4;
    private const float BeersPerFamily = 1.4f;

    public Currency CanteenIncome(float visitors)
    {
        float meal = UpgradeManager.Instance.GetUnitTime(DirectorEffectType.CanteenEatTakeTime, BuildUnitId.Canteen, G.dc.gsd.sceneBase.CanteenEatTime);
        return Estimate(BuildingType.Canteen, Pay(BuildUnitId.CanteenCookIncome), 60 / meal,
                MathF.Min(visitors, TableSeats * Effect(BuildUnitId.CanteenSeatingNumber)), StarRelationData.CanteenRatio)
            + Estimate(BuildingType.BrewingHouse, Pay(BuildUnitId.CanteenWineIncome), visitors, BeersPerFamily);
    }
}
