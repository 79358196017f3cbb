namespace Tables.Upgrades;

/// <summary>
/// A unit as a curve: what it brings at a level, and a price that grows by the same factor from level to level.
/// <see cref="Caps"/> are the levels at which it waits for its building to grow.
/// </summary>
public sealed record UnitPlan(int Id, UpgradeChargeType Charge, int LastLevel, Func<int, double> Value, double Price, double Growth, int[] Caps)
{
    private const int Digits = 3, EvolutionPrice = 2;

    private static readonly int[] Evolutions = [10, 25, 45, 70];

    private int Type => Id / 100;
    private int Building => Id / 10_000;
    private bool Evolves => Charge == UpgradeChargeType.Income;

    /// <summary>What it costs to have it at all; nothing makes it free.</summary>
    public double Unlock { get; init; }

    /// <summary>The building level at which it comes into view.</summary>
    public int ShownAt { get; init; }

    public UnitData Row => new()
    {
        UnitId = Id,
        UnitTypeId = Type,
        UnitUpgradeDataId = Id,
        UnitUpgradeLimitId = Caps.Length > 0 ? Id : 0,
        UnitEvolveLimitId = Evolves ? Id : 0,
        UnitShowNeedPre = ShownAt > 0 ? UnitUIShowNeed.BuildLevel : UnitUIShowNeed.None,
        UnitShowNeedId = ShownAt > 0 ? Building : 0,
        UnitShowNeedValue = ShownAt,
        UnlockCostValue = Amount(Unlock),
    };

    public UnitTypeData Texts => new() { UnitTypeId = Type, Icon = $"{(UnitType)Type}", Name_LanguageId = $"Unit_{Type}", Des_LanguageId = $"Unit_{Type}_Des" };

    /// <summary>The row of a level has the price of the next one.</summary>
    public UpgradeChargeData Levels => new()
    {
        UnitUpgradeDataId = Id,
        UnitUpgradeType = Charge,
        chargeData = [.. Enumerable.Range(0, LastLevel + 1)
            .Select(level => new ChargeData { level = level, value = ValueAt(level), UpgradeCostValue = level < LastLevel ? Amount(PriceAt(level)) : "0" })],
    };

    public UnitUpgradeLimit Limits => new()
    {
        Id = Id,
        LimitDatas =
        [
            .. Caps.Index().Where(cap => cap.Item < LastLevel).Select(cap => new UnitUpgrdeLimitData
                { level = cap.Item, UpgradeLimit = UpgradeLimitNeed.BuildLevel, UpgradeLimitId = Building, UpgradeLimitValue = cap.Index + 2 }),
        ],
    };

    /// <summary>Every evolution doubles what the unit earns and shows its next looks.</summary>
    public UnitEvolveLimit? Evolution => !Evolves ? null : new()
    {
        UnitEvolveLimitId = Id,
        unitEvolveDatas =
        [
            .. Evolutions.Index().Select(evolution => new UnitEvolveData
            {
                level = evolution.Item,
                ChangemodelIndex = evolution.Index + 1,
                EvolveCostValue = Amount(EvolutionPrice * PriceAt(evolution.Item)),
                EvolveReward = [new ResourcesData { ResourcesType = ResourcesType.EvolveMultiple, ResourcesValue = 2 }],
            }),
        ],
    };

    private double PriceAt(int level) => Price * Math.Pow(Growth, level);

    // Before it is bought there is none of it; a time is known all the same.
    private string ValueAt(int level)
    {
        if (Charge == UpgradeChargeType.Income) return Amount(level == 0 ? 0 : Value(level));
        return level == 0 && Charge != UpgradeChargeType.Time ? "0" : $"{Value(Math.Max(level, 1)):0.##}";
    }

    /// <summary>Three digits and then zeros, with a unit where the number would grow long: a text that is read exactly.</summary>
    private static string Amount(double amount)
    {
        if (amount >= 1000)
        {
            double zeros = Math.Pow(10, Math.Floor(Math.Log10(amount)) + 1 - Digits);
            amount = Math.Round(amount / zeros) * zeros;
        }
        int unit = 1;
        for (; amount >= 1_000_000; unit++) amount /= 1000;
        return $"{Math.Round(amount)}{(unit > 1 ? "/" + Currency.unit[unit] : "")}";
    }
}
