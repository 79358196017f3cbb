namespace Game;

// What the brewing house earns.
public sealed partial class GameManager
{
    private const float ToTheVessel = 16;

    private static float VesselRate => PerMinute(BuildUnitId.BrewingHouseTime, G.dc.gsd.sceneBase.BrewingTime + ToTheVessel);
    private static float WheatForBatches => Harvests() * Farm.SheavesPerField / BrewingHouse.WheatPerBatch;

    public Currency BreweryIncome() => Estimate(BuildingType.BrewingHouse,
        Fill(Pays(UnitType.BrewingHouseIncome).OrderDescending(), VesselRate, WheatForBatches), StarRelationData.BreweryRatio);

    private static float Beers() => !IsOpen(BuildingType.BrewingHouse) ? 0 : G.dc.gd.baseData.CanteenAddWine
        * MathF.Min(VesselRate * MathF.Min(Pays(UnitType.BrewingHouseIncome).Length, Effect(BuildUnitId.BrewingHouseWinemaker)), WheatForBatches);
}
