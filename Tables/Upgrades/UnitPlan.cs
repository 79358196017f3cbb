namespace Tables.Upgrades;

/// <summary>
/// A unit as a curve: what it brings and what it costs at each level. <see cref="Caps"/> are the levels it can reach at each level of its building;
/// where the first of them are 0 it comes into view later.
/// </summary>
public abstract record UnitPlan(int Id, UpgradeChargeType Charge, int[] Caps)
{
    private const int Digits = 3;

    private static readonly Dictionary<int, string> Names = typeof(BuildUnitId).GetFields().Where(unit => unit.IsLiteral)
        .DistinctBy(unit => (int)unit.GetRawConstantValue()!).ToDictionary(unit => (int)unit.GetRawConstantValue()!, unit => unit.Name);

    /// <summary>Icons are named like the units; several units of a type share one.</summary>
    public static string IconOf(int unit) => Names[unit].TrimEnd([.. "0123456789"]);

    private int Type => Id / 100;
    private int Number => Id % 100;
    private int Building => Id / 10_000;
    private int ShownAt => Array.FindIndex(Caps, cap => cap > 0) + 1;

    /// <summary>What a step costs at each level of its building.</summary>
    public double[] Steps { get; init; } = [];

    /// <inheritdoc cref="UpgradeTable.PayPrices"/>
    public double PayPrices { get; init; }

    /// <summary>Another building without which it is of no use; it comes into view with that one.</summary>
    public int Needs { get; init; }

    /// <summary>There are several of its kind, which have numbers and are opened in their order.</summary>
    public bool IsNumbered { get; init; }

    /// <summary>Others of its kind look different and are called otherwise.</summary>
    public bool HasOwnName { get; init; }

    /// <summary>What it costs to have it at all; nothing makes it free.</summary>
    protected virtual double Unlock => 0;

    private int LastLevel => Caps[^1];

    public UnitData Row
    {
        get
        {
            var (shownWith, shownAt) = Needs > 0 ? (Needs, 1) : ShownAt > 1 ? (Building, ShownAt) : (0, 0);
            return new()
            {
                UnitId = Id,
                UnitTypeId = Type,
                UnitUpgradeDataId = Id,
                UnitUpgradeLimitId = Limits is null ? 0 : Id,
                UnitEvolveLimitId = Evolution is null ? 0 : Id,
                UnitShowNeedPre = shownWith > 0 ? UnitUIShowNeed.BuildLevel : UnitUIShowNeed.None,
                UnitShowNeedId = shownWith,
                UnitShowNeedValue = shownAt,
                UnlockCostValue = Amount(Unlock),
                NeedNameNumber = IsNumbered,
                NeedIconNameNumber = HasOwnName,
            };
        }
    }

    public UnitTypeData Texts => new() { UnitTypeId = Type, Icon = IconOf(Id), Name_LanguageId = $"Unit_{Type}", Des_LanguageId = $"Unit_{Type}_Des" };

    /// <summary>The row of a level has the price of the next one.</summary>
    public UpgradeChargeData Levels => new()
    {
        UnitUpgradeDataId = Id,
        UnitUpgradeType = Charge,
        chargeData = [.. Enumerable.Range(0, LastLevel + 1)
            .Select(level => new ChargeData { level = level, value = ValueAt(level), UpgradeCostValue = level < LastLevel ? Amount(PriceAt(level)) : "0" })],
    };

    public UnitUpgradeLimit? Limits => FindLimits().ToArray() is { Length: > 0 } limits ? new() { Id = Id, LimitDatas = limits } : null;

    public virtual UnitEvolveLimit? Evolution => null;

    /// <summary>How often something can be bought of it until its building has more than that level.</summary>
    public int CountPurchases(int buildingLevel) => Math.Max(Caps[buildingLevel - 1] - (Unlock > 0 ? 0 : 1), 0);

    protected abstract double PriceAt(int level);
    protected abstract string ValueAt(int level);

    /// <summary>Three digits and then zeros, with a unit where the number would grow long: a text that is read exactly.</summary>
    public static string Amount(double amount)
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

    // The second of a kind waits for the first, and all of them for their building where its next level allows more.
    private IEnumerable<UnitUpgrdeLimitData> FindLimits()
    {
        if (IsNumbered && Number > 1) yield return Limit(0, UpgradeLimitNeed.UnitLevel, Id - 1, 1);
        for (int i = 0; i < Caps.Length - 1; i++)
            if (Caps[i] > 0 && Caps[i] < Caps[i + 1]) yield return Limit(Caps[i], UpgradeLimitNeed.BuildLevel, Building, i + 2);
    }

    private static UnitUpgrdeLimitData Limit(int level, UpgradeLimitNeed need, int id, int value) =>
        new() { level = level, UpgradeLimit = need, UpgradeLimitId = id, UpgradeLimitValue = value };
}
