namespace Tables.Upgrades;

/// <summary>A building and its units. It grows once the <see cref="Gates"/> among them have reached their caps.</summary>
public sealed record BuildingPlan(int Id, int[] Gates, UnitPlan[] Units)
{
    private static readonly (int Price, int Stars)[] Levels = [(20, 1), (50, 4), (100, 9), (200, 14), (0, 14)];

    /// <summary>Who adds to what it earns: 1 the directors of civilians, 2 those of VIPs.</summary>
    public int Directors { get; init; } = 1;

    /// <summary>What opens it: money, a star level and time. Without a price it is open from the start.</summary>
    public (int Price, int Stars, int Seconds) Unlock { get; init; } = (0, 1, 0);

    public BuildModleData Row => new()
    {
        BuildingId = Id,
        LanguageId = $"Building_{Id}",
        UnlockDesId = $"Building_{Id}_Des",
        IconName = $"{(BuildingType)Id}",
        UnlockStarNumber = Unlock.Stars,
        UnlockCostValue = $"{Unlock.Price}",
        UnlockNeedTime = Unlock.Seconds,
        AdSkipTime = Unlock.Seconds > 0 ? 180 : 0,
        MaxAdNumber = Unlock.Seconds > 0 ? 2 : 0,
        MuchTimeOneDiamod = Unlock.Seconds > 0 ? 60 : 0,
        IncomeDirector = Directors,
        AllUnitIdList = [.. Units.Select(unit => unit.Id)],
        buildUpgradeDatas = [.. Levels.Take(Units.Length > 0 ? Levels.Length : 1).Index()
            .Select(level => Level(level.Index, level.Item.Price, level.Item.Stars))],
    };

    private BuildUpgradeData Level(int index, int price, int stars) => new()
    {
        level = index + 1,
        UpgradeCostValue = $"{price}",
        UnlockStarNumber = stars,
        UpgradeNeed = index < Levels.Length - 1 ? [.. Units.Where(unit => Gates.Contains(unit.Id)).Select(unit => $"{unit.Id},{unit.Caps[index]}")] : [],
    };
}
