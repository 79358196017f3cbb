namespace Game;

/// <summary>What the rest of the game has to know of the brewing house.</summary>
public sealed class BrewingHouseFacts() : BuildingFacts(BuildUnitId.BrewingHouse, nameof(Icons.BrewingHouse))
{
    private const float ToTheVessel = 16;

    /// <summary>What there is to drink in a minute.</summary>
    public static float Beers => G.dc.gd.baseData.CanteenAddWine
        * MathF.Min(VesselRate * MathF.Min(Pays(UnitType.BrewingHouseIncome).Length, Effect(BuildUnitId.BrewingHouseWinemaker)), WheatForBatches);

    public override int[] Gates => [BuildUnitId.BrewingHouseWinemaker, BuildUnitId.BrewingHouseIncome1];
    public override Site Site => new(new(41, 0, -14), 10, 8, Furniture.BeerCask, () => new BrewingHouse());
    public override Vector3? Damage => new(3.8f, 0, -2.7f);

    /// <summary>Beer is made of what the farm grows.</summary>
    public override bool IsIn(Theme world) => !world.IsFreezing;

    protected override Currency Minute => Fill(FromTheFinest(UnitType.BrewingHouseIncome), VesselRate, WheatForBatches) * Ratios.BreweryRatio;

    private static float VesselRate => PerMinute(BuildUnitId.BrewingHouseTime, G.dc.gsd.sceneBase.BrewingTime + ToTheVessel);
    private static float WheatForBatches => FarmFacts.Harvests * Farm.SheavesPerField / BrewingHouse.WheatPerBatch;
}
