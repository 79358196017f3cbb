namespace Tables.Upgrades;

/// <summary>Everything that can be bought in a home world, from a list of its buildings.</summary>
public abstract class UpgradeTable(int world) : Table
{
    private static readonly int[] FiveSteps = [4, 8, 12, 16, 20];

    public override string Name => $"GameData/UpgradeData/SceneUpgradeData{world}";

    protected abstract BuildingPlan[] Buildings { get; }

    protected override object Make()
    {
        var units = Buildings.SelectMany(building => building.Units).ToArray();
        return new SceneUpgradeData
        {
            buildModleData = [.. Buildings.Select(building => building.Row)],
            unitData = [.. units.Select(unit => unit.Row)],
            unitTypeDatas = [.. units.Select(unit => unit.Texts).DistinctBy(texts => texts.UnitTypeId)],
            upgradeChargeData = [.. units.Select(unit => unit.Levels)],
            unitEvolveLimits = [.. units.Select(unit => unit.Evolution).OfType<UnitEvolveLimit>()],
            unitUpgradeLimit = [.. units.Where(unit => unit.Caps.Length > 0).Select(unit => unit.Limits)],
            buildingUnlockTimes = [.. Buildings.Where(building => building.Unlock.Seconds > 0).Select(building => building.Id)],
        };
    }

    /// <summary>What somebody pays for one service: the same more with every level.</summary>
    protected static UnitPlan Income(int id, double each, double price) =>
        new(id, UpgradeChargeType.Income, 100, level => each * level, price, 1.19, [15, 30, 50, 75, 100]);

    /// <summary>Seconds that something takes, fewer with every level.</summary>
    protected static UnitPlan Time(int id, double first, double less, double price) =>
        new(id, UpgradeChargeType.Time, 20, level => first - less * (level - 1), price, 1.7, FiveSteps);

    /// <summary>People or places, one more with every level.</summary>
    protected static UnitPlan Count(int id, int first, double price, double growth, params int[] caps) =>
        new(id, UpgradeChargeType.Count, caps[^1], level => first + level - 1, price, growth, caps);

    /// <summary>Something beautiful, which adds a share to all that is earned anywhere.</summary>
    protected static UnitPlan Decoration(int id, double price, int shownAt) =>
        new(id, UpgradeChargeType.IncomeDecoration, 10, level => 500 * level, price, 3, []) { Unlock = price, ShownAt = shownAt };
}
