namespace Game;

// What the brewing house earns.
public sealed partial class GameManager
{
    public Currency BreweryIncome() =>
        Estimate(BuildingType.BrewingHouse, Rooms(UnitType.BrewingHouseIncome, 6).Pay,
            PerMinute(BuildUnitId.BrewingHouseTime, G.dc.gsd.sceneBase.BrewingTime), Effect(BuildUnitId.BrewingHouseWinemaker), StarRelationData.BreweryRatio);
}
