namespace Tables.Upgrades;

/// <summary>
/// What somebody pays for one service: ten levels for each level of the building, from the one at which it appears. Then an evolution multiplies it.
/// </summary>
public sealed record PayPlan(int Id, Pay Pay, int From)
    : UnitPlan(Id, UpgradeChargeType.Income, [.. Enumerable.Range(1, BuildingPlan.Levels).Select(level => LevelsAtOnce * Math.Max(level - From + 1, 0))])
{
    private const int LevelsAtOnce = 10, Multiple = 4, EvolutionPrice = 3;
    private const double MorePay = 1.25;

    public override UnitEvolveLimit? Evolution => Evolutions.Length == 0 ? null : new() { UnitEvolveLimitId = Id, unitEvolveDatas = Evolutions };

    protected override double Unlock => Pay.ToHave;

    private UnitEvolveData[] Evolutions =>
    [
        .. Caps[..^1].Where(cap => cap > 0).Index().Select(evolution => new UnitEvolveData
        {
            level = evolution.Item,
            ChangemodelIndex = evolution.Index + 1,
            EvolveCostValue = Amount(EvolutionPrice * PriceAt(evolution.Item)),
            EvolveReward = [new ResourcesData { ResourcesType = ResourcesType.EvolveMultiple, ResourcesValue = Multiple }],
        }),
    ];

    protected override double PriceAt(int level) => Pay.Price * Math.Pow(PayPrices, level);
    protected override string ValueAt(int level) => Amount(level == 0 ? 0 : Pay.First * Math.Pow(MorePay, level - 1));
}
