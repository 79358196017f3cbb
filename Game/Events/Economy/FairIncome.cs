namespace Game;

/// <summary>
/// What an event is likely to bring in a minute. Rewards that are measured in minutes count with it; what really came in says <see cref="Takings"/>.
/// </summary>
public static class FairIncome
{
    private static readonly Currency OfUnknown = new(100);

    private static ActivityData Fair => G.dc.gsd.activityData;
    private static EventWarehouseMgr Trade => EventWarehouseMgr.Instance;
    private static IEnumerable<EventBuildingStagingData> Works => EventUpgradeMgr.Instance.BuildingDic.Values.Where(building => !building.IsDormitory);
    private static IEnumerable<EventBuildingStagingData> BusyWorks => Works.Where(IsBusy);

    /// <summary>Money that the event earns in a minute.</summary>
    public static Currency GetMoney()
    {
        var income = GetSales().Aggregate(new Currency(), (all, sale) => all + sale.Income);
        return AtLeast(income, Fair.IncomeBaseline);
    }

    /// <summary>What its directors learn in a minute.</summary>
    public static Currency GetExperience()
    {
        var learnt = BusyWorks.Aggregate(new Currency(), (all, building) => all + building.GetAllExpNumber() * (60 / building.GetCreateTime()));
        return AtLeast(learnt * Fair.DailyRoutineCoefficient, Fair.ExpBaseline);
    }

    /// <summary>How much of anything comes in during a minute.</summary>
    public static Currency Get(ResourcesType type)
    {
        if (type == ResourcesType.ActivityDirectorExp) return GetExperience();
        if (type == ResourcesType.Money) return GetMoney();
        if (Works.FirstOrDefault(building => building.CreateType == type && IsBusy(building)) is { } maker) return GetMade(maker);
        var least = Fair.BaselineDic.GetValueOrDefault(type, OfUnknown);
        return least > new Currency() ? least : OfUnknown;
    }

    /// <summary>What is made in a minute, night and day.</summary>
    public static IReadOnlyList<(ResourcesType Type, Currency Made)> GetGoods() =>
        [.. BusyWorks.Select(building => (building.CreateType, GetMade(building) * Fair.DailyRoutineCoefficient))];

    /// <summary>What all works that are open make in a minute, night and day, and how much of it the carts can take away.</summary>
    public static IReadOnlyList<(ResourcesType Type, Currency Made, Currency Sold)> GetProduce() =>
        [.. Works.Where(building => building.IsUnlock)
            .Select(building => (building.CreateType, GetMade(building) * Fair.DailyRoutineCoefficient, GetLoads(building.CreateType)))];

    /// <summary>
    /// What is made by day of each kind of goods, how much of it is used for others, and how much of the rest the carts take away, or would with more of them.
    /// </summary>
    public static IReadOnlyList<(ResourcesType Type, bool IsUnlock, Currency Made, Currency Used, Currency Sold)> GetFlows(int moreCarts = 0)
    {
        var made = Works.ToDictionary(static building => building.CreateType, static building => IsBusy(building) ? GetMade(building) : new Currency());
        var used = new Dictionary<ResourcesType, Currency>();
        foreach (var building in BusyWorks.Where(static building => building.Needs.Count > 0))
        {
            foreach (var (goods, share) in building.Needs) used[goods.Type] = made[building.CreateType] * share;
            made[building.CreateType] *= building.Needs.Min(need => GetSupply(need.Goods.Type, made[need.Goods.Type], used[need.Goods.Type]));
        }
        var sold = Trade.ShareOut(type => made.GetValueOrDefault(type, new Currency()) - used.GetValueOrDefault(type, new Currency()), moreCarts);
        return [.. Works.Select(building => (building.CreateType, building.IsUnlock, made[building.CreateType],
            used.GetValueOrDefault(building.CreateType, new Currency()), sold.GetValueOrDefault(building.CreateType, new Currency())))];
    }

    /// <summary>What the carts pay for it.</summary>
    public static Currency GetSold(int moreCarts = 0) =>
        GetFlows(moreCarts).Aggregate(new Currency(), static (all, flow) => all + Trade.GetWarehouse(flow.Type)!.Price * flow.Sold);

    /// <summary>Whether one more cart sells more for its price than larger loads from a barn that is full.</summary>
    public static bool IsCartWorthMoreThan(EventWarehouse barn)
    {
        if (Trade.CarIsMax || barn.IsMax) return !Trade.CarIsMax;
        var byCart = Currency.GetDistanceValue(GetSold(moreCarts: 1), GetSold());
        float more = Currency.GetRatio(barn.NextVehicleLoad, barn.NowVehicleLoad, accuracy: 2) - 1;
        var byLoads = barn.Price * GetFlows().First(flow => flow.Type == barn.type).Sold * more;
        return Currency.GetRatio(byCart, byLoads, accuracy: 2)
            > Currency.GetRatio(Trade.GetCarUpgradeCost(), barn.Cost.GetResourcesCurrency(), accuracy: 2);
    }

    /// <summary>What each kind of goods adds to the income.</summary>
    public static IReadOnlyList<(ResourcesType Type, Currency Income)> GetSales() =>
    [
        .. from made in GetGoods()
        let warehouse = Trade.GetWarehouse(made.Type)
        where warehouse is { IsUnlock: true, IsSell: true }
        select (made.Type, GetIncome(made.Made, warehouse)),
    ];

    /// <summary>The share of what is needed in a minute that a house gets. While the barn holds enough for that long, it gets all.</summary>
    private static float GetSupply(ResourcesType type, Currency made, Currency needed) =>
        made >= needed || G.dc.HasEnoughItems($"{type}", needed) ? 1 : Currency.GetRatio(made, needed, accuracy: 2);

    /// <summary>The income from goods that carts take away. They take whole loads; where less is made than that, what is made counts.</summary>
    private static Currency GetIncome(Currency made, EventWarehouse warehouse)
    {
        float throughput = Trade.GetCarCoefficient(), places = Trade.GetSellNumber();
        if (throughput == 0) return new();
        var load = warehouse.NowVehicleLoad;
        bool hasLoad = G.dc.HasEnoughItems($"{warehouse.type}", load);
        if (hasLoad && made > load * (places * Fair.IncomeCoefficient_N)) return warehouse.Price * load * throughput * Fair.IncomeCoefficient_C;
        float shared = throughput * places * (hasLoad ? Fair.IncomeCoefficient_C : Fair.IncomeCoefficient_D);
        return warehouse.Price * made * MathF.Min(1, 1 / Fair.IncomeCoefficient_N / shared); // never more than is made
    }

    private static Currency GetLoads(ResourcesType type) =>
        Trade.GetWarehouse(type) is { } warehouse ? warehouse.NowVehicleLoad * Trade.GetCarCoefficient() : new();
    private static Currency GetMade(EventBuildingStagingData building) => building.GetAllCreateNumber() * (60 / building.GetCreateTime());
    private static bool IsBusy(EventBuildingStagingData building) => building is { IsUnlock: true, NowPeopleNumber: > 0 };
    private static Currency AtLeast(Currency amount, string baseline)
    {
        var least = new Currency(baseline, "/");
        return amount >= least ? amount : least;
    }
}
