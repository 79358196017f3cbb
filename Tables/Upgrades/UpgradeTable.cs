namespace Tables.Upgrades;

/// <summary>Everything that can be bought in a home world, from a list of its buildings.</summary>
/// <param name="firstStar">The star level at which one can come here.</param>
/// <param name="coins">What the levels 2, 3 ... of a building cost.</param>
public abstract class UpgradeTable(int world, int firstStar, int[] coins) : Table
{
    public override string Name => $"GameData/UpgradeData/SceneUpgradeData{world}";

    public int World => world;

    /// <inheritdoc cref="UpgradeTable"/>
    public int[] Coins => coins;

    /// <summary>The list. Other tables follow from it, too.</summary>
    public abstract BuildingPlan[] Buildings { get; }

    /// <summary>By how much the price of a better pay grows from level to level. A hundredth more, and the world earns a third after two hours.</summary>
    public virtual double PayPrices => 1.62;

    public bool Has(int building) => Array.Exists(Buildings, plan => plan.Id == building);

    protected override object Make()
    {
        var buildings = Buildings;
        var stars = new StarRoom(firstStar, buildings);
        var units = buildings.SelectMany(building => building.Units).Select(unit => unit with { PayPrices = PayPrices }).ToArray();
        return new SceneUpgradeData
        {
            buildModleData = [.. buildings.Select(building => building.MakeRow(coins, stars))],
            unitData = [.. units.Select(unit => unit.Row)],
            unitTypeDatas = [.. units.Select(unit => unit.Texts).DistinctBy(texts => texts.UnitTypeId)],
            upgradeChargeData = [.. units.Select(unit => unit.Levels)],
            unitEvolveLimits = [.. units.Select(unit => unit.Evolution).OfType<UnitEvolveLimit>()],
            unitUpgradeLimit = [.. units.Select(unit => unit.Limits).OfType<UnitUpgradeLimit>()],
            buildingUnlockTimes = [.. buildings.Where(building => building.Opening.Seconds > 0).Select(building => building.Id)],
        };
    }
}
