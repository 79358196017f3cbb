namespace Tables.Upgrades;

/// <summary>A building and its units. It grows once its gates among them have reached their caps.</summary>
public sealed record BuildingPlan(int Id, Growth Growth, UnitPlan[] Units)
{
    /// <summary>How many levels a building has.</summary>
    public const int Levels = 5;

    private const int AdSeconds = 180, Ads = 2, DiamondSeconds = 60;

    private readonly BuildingFacts facts = BuildingFacts.Of(Id);

    /// <summary>What opens it: money, a star level and time. Without a price it is open from the start.</summary>
    public (double Price, int Stars, int Seconds) Opening { get; init; }

    public UnitPlan[] Units { get; } = [.. Units.Select(unit => unit with { Steps = Growth.Steps })];

    /// <summary>The units that have to be at their caps before it can grow.</summary>
    public UnitPlan[] WaitsFor => [.. Units.Where(unit => facts.Gates.Contains(unit.Id))];

    /// <summary>How often something can be bought here before a minute.</summary>
    public int CountPurchases(int minute)
    {
        int level = Growth.Minutes.Count(reached => reached < minute);
        return level == 0 ? 0 : Units.Sum(unit => unit.CountPurchases(level));
    }

    public BuildModleData MakeRow(int[] coins, StarRoom stars) => new()
    {
        BuildingId = Id,
        LanguageId = $"Building_{Id}",
        UnlockDesId = $"Building_{Id}_Des",
        IconName = facts.Name,
        UnlockStarNumber = stars.Limit(Math.Max(Opening.Stars, 1), Growth.Minutes[0]),
        UnlockCostValue = UnitPlan.Amount(Opening.Price),
        UnlockNeedTime = Opening.Seconds,
        AdSkipTime = Opening.Seconds > 0 ? AdSeconds : 0,
        MaxAdNumber = Opening.Seconds > 0 ? Ads : 0,
        MuchTimeOneDiamod = Opening.Seconds > 0 ? DiamondSeconds : 0,
        IncomeDirector = (int)facts.Payer + 1,
        AllUnitIdList = [.. Units.Select(unit => unit.Id)],
        buildUpgradeDatas =
        [
            .. Growth.Stars.Index().Select(step => new BuildUpgradeData
            {
                level = step.Index + 1,
                UpgradeCostValue = $"{coins[step.Index]}",
                UnlockStarNumber = stars.Limit(step.Item, Growth.Minutes[step.Index + 1]),
                UpgradeNeed = [.. WaitsFor.Select(unit => $"{unit.Id},{unit.Caps[step.Index]}")],
            }),
            new BuildUpgradeData { level = Growth.Stars.Length + 1 },
        ],
    };
}

/// <summary>
/// How a building is meant to grow: the star levels that its levels 2 to 5 ask for, what a step costs at each level, and after how many minutes in
/// its world a careful player reaches it.
/// </summary>
public sealed record Growth(int[] Stars, double[] Steps, int[] Minutes)
{
    public static readonly Growth None = new([], [], [0]);
}
