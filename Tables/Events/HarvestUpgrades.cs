using Tables.Upgrades;

namespace Tables.Events;

/// <summary>Everything that can be bought at the fair. All houses in which something is made grow by one pattern, and so do all cottages.</summary>
public sealed class HarvestUpgrades : Table
{
    // A building lets its units grow by this many levels, then wants to be enlarged. Each time it makes twice as much afterwards.
    public const int Levels = 8, UnitLevels = 25, TimeLevels = 10;

    private const double Makes = 10, MorePrice = 1.13, Multiple = 2, LongestBatch = 6, ShortestBatch = 3;
    private const double EnlargingPrice = 12, TimePrice = 2, LevelsForTime = (double)UnitLevels / TimeLevels;
    private const int LevelForTheNext = 3, FirstBeds = 2, Beds = 8, MovingSeconds = 10, AdSeconds = 300, Ads = 3, DiamondSeconds = 60;
    private const double MoreBedPrice = 1.5;

    private static readonly int[] EnlargingSeconds = [20, 60, 180, 600, 1200, 1800, 2700];

    // From which level on there is room for one more, and how far the director must have come for the later ones.
    private static readonly (int Level, int Places, int Director)[] Places = [(1, 2, 1), (10, 3, 1), (35, 4, 2), (60, 5, 4), (85, 6, 6)];

    public override string Name => $"ActivityData/{Harvest.World}/SceneUpgradeData";

    protected override object Make() => new EventSceneUpgradeData
    {
        buildModleData = [.. Harvest.Products.Select(MakeBuilding), .. Harvest.Dormitories.Select(MakeBuilding)],
        unitData =
        [
            .. Harvest.Products.Select(product => Unit(product.Makes) with { UnitUpgradeLimitId = product.Makes, UnitBonusId = 1 }),
            .. Harvest.Products.Select(product => Unit(product.Time) with { UnitUpgradeLimitId = product.Time }),
            .. Harvest.Dormitories.Select(house => Unit(house.Beds)),
        ],
        buildSeatData = [.. Harvest.Products.Select(product => new EventBuildSeatData
        {
            Id = product.Building,
            SeatDatas = [.. Places.Select(row => new EventBuildSeatLimitData { Unitlevel = row.Level, number = row.Places, Directorlevel = row.Director })],
        })],
        upgradeChargeData =
        [
            .. Harvest.Products.Select(product =>
                Curve(product.Makes, UpgradeChargeType.Income, Levels * UnitLevels, level => $"{Makes * level}", level => PriceOf(product, level))),
            .. Harvest.Products.Select(product =>
                Curve(product.Time, UpgradeChargeType.Time, Levels * TimeLevels, SecondsAt,
                    level => TimePrice * PriceOf(product, 1 + LevelsForTime * (level - 1)))),
            .. Harvest.Dormitories.Select(house =>
                Curve(house.Beds, UpgradeChargeType.Count, Beds - FirstBeds + 1, level => $"{FirstBeds + level - 1}",
                    level => house.Bed * Math.Pow(MoreBedPrice, level - 1))),
        ],
        unitBonus = [new() { Id = 1, datas = [.. Enlargings.Select(level => new EventUnitBonusData { level = level * UnitLevels, Bonus = (float)Multiple })] }],
        unitUpgradeLimit =
        [
            .. Harvest.Products.Select(product => Stops(product.Makes, UnitLevels)), .. Harvest.Products.Select(product => Stops(product.Time, TimeLevels)),
        ],
        unitTypeDatas = [.. Units.Select(unit => new EventUnitTypeData { Id = unit, UnitIconId = unit })],
        iconDatas =
        [
            .. Harvest.Products.Select(product => Looks(product.Makes, $"{product.Type}", $"Unit_{product.Makes}")),
            .. Harvest.Products.Select(product => Looks(product.Time, "Clock", "HarvestTools_1", "HarvestTools_2", "HarvestTools_3", "HarvestTools_4")),
            .. Harvest.Dormitories.Select(house => Looks(house.Beds, "Bed", "HarvestBeds")),
        ],
    };

    private static IEnumerable<int> Enlargings => Enumerable.Range(1, Levels - 1);

    private static IEnumerable<int> Units => Harvest.Products.Select(product => product.Makes).Concat(Harvest.Products.Select(product => product.Time))
        .Concat(Harvest.Dormitories.Select(house => house.Beds));

    private static EventBuildModleData MakeBuilding(Product product) => MakeBuilding(product.Building, product.Opening, product.Seconds) with
    {
        IconName = $"{product.Type}",
        MainUnitId = product.Makes,
        SeatLimitId = product.Building,
        ShowUnlockId = Harvest.Products.TakeWhile(other => other != product).LastOrDefault(product).Makes,
        ShowUnlockValue = LevelForTheNext,
        AllUnitIdList = [product.Makes, product.Time],
        buildUpgradeDatas =
        [
            .. Enlargings.Select(level => new EventBuildUpgradeData
            {
                level = level,
                NeedCost = UnitPlan.Amount(EnlargingPrice * PriceOf(product, level * UnitLevels)),
                UpgradeTime = EnlargingSeconds[level - 1],
                NeedMainUnitIdLevel = level * UnitLevels,
            }),
            new() { level = Levels },
        ],
    };

    private static EventBuildModleData MakeBuilding(Dormitory house) => MakeBuilding(house.Building, house.Opening, house.Opening > 0 ? MovingSeconds : 0) with
    {
        IconName = "E_Dormitory",
        MainUnitId = house.Beds,
        ShowUnlockId = house.After,
        AllUnitIdList = [house.Beds],
        buildUpgradeDatas = [new() { level = 1 }],
    };

    private static EventBuildModleData MakeBuilding(int id, double price, int seconds) => new()
    {
        BuildingId = id,
        LanguageId = $"Building_{id}",
        UnlockCostValue = UnitPlan.Amount(price),
        UnlockNeedTime = seconds,
        AdSkipTime = AdSeconds,
        MaxAdNumber = Ads,
        MuchTimeOneDiamod = DiamondSeconds,
        ShowUnlockValue = 1,
    };

    private static EventUnitData Unit(int id) => new() { Id = id, UnitTypeId = id, UnitUpgradeDataId = id };

    private static double PriceOf(Product product, double level) => product.Step * Math.Pow(MorePrice, level - 1);

    private static string SecondsAt(int level) =>
        $"{LongestBatch * Math.Pow(ShortestBatch / LongestBatch, (level - 1) / (Levels * TimeLevels - 1.0)):0.##}";

    private static EventUpgradeChargeData Curve(int unit, UpgradeChargeType type, int levels, Func<int, string> value, Func<int, double> price) => new()
    {
        Id = unit,
        UnitUpgradeType = type,
        chargeData = [.. Enumerable.Range(1, levels).Select(level => new ChargeData
            { level = level, value = value(level), UpgradeCostValue = level < levels ? UnitPlan.Amount(price(level)) : "0" })],
    };

    private static UnitUpgradeLimit Stops(int unit, int every) => new()
    {
        Id = unit,
        LimitDatas = [.. Enlargings.Select(level => new UnitUpgrdeLimitData
            { level = level * every, UpgradeLimit = UpgradeLimitNeed.BuildLevel, UpgradeLimitId = unit / 10_000, UpgradeLimitValue = level + 1 })],
    };

    /// <summary>Several looks follow one another at equal distances.</summary>
    private static EventUnitIconData Looks(int unit, string icon, params string[] names) => new()
    {
        Id = unit,
        IconNameDatas = [.. names.Select((name, i) => new EventUnitIconLvData
            { level = 1 + i * Levels * TimeLevels / names.Length, Name = name, IconName = icon })],
    };
}
