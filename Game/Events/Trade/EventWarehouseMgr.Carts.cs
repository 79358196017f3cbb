namespace Game;

// How many carts there are, and what they are good for.
public sealed partial class EventWarehouseMgr
{
    private const float MostThroughput = 2, CallsOfACart = 0.5f, MostCalls = 4.5f;

    private Ladder<EventCarUpgradeData>? carts;

    /// <summary>How often the player has bought a cart.</summary>
    public int CarLevel => carts?.Level ?? 0;

    public int CarNumber => carts?.Row.Number ?? 0;
    public int MaxCarNumber => table.CarDatas is [.., var last] ? last.Number : 0;
    public bool CarIsMax => carts is { IsComplete: true };

    /// <summary>The player has the money for one more.</summary>
    public bool IsEnough => carts is { CanBuy: true };

    public Currency GetCarUpgradeCost() => carts?.Price.GetResourcesCurrency() ?? new();

    /// <summary>Buys the next cart. The first one does not let a newcomer wait: it is nearly there.</summary>
    public bool BuyCar()
    {
        bool isFirst = CarLevel == 0;
        if (carts is null || !carts.Buy("ActivityBuyCar")) return false;
        if (isFirst && OutPaths.GetPathCount() > 0) SendCart(GuidancePos);
        return true;
    }

    /// <summary>How often a cart comes round in a minute.</summary>
    private float Rounds => 60 / (table.CarGoToFristTime + table.CarProgressBarTime + table.CarRefeshTime
        + (InPath.GetAllLenght() + OutPaths.GetAllLenght(warehouses[0].Id)) / table.CarSpeed);

    /// <summary>How much of what a warehouse has the carts can take away, as the estimates reckon.</summary>
    public float GetCarCoefficient()
    {
        if (CarNumber == 0) return 0;
        return GetSellNumber() is var places and > 0 ? MathF.Min(MostThroughput, CarNumber / (float)places * MathF.Min(CallsOfACart * CarNumber, Rounds))
            : MostThroughput;
    }

    /// <summary>
    /// What the carts really take away in a minute, or would with more of them, if so much <paramref name="comes"/> in there. They go where they are filled,
    /// in turn, and so what one warehouse does not need is left for the others.
    /// </summary>
    public Dictionary<ResourcesType, Currency> ShareOut(Func<ResourcesType, Currency> comes, int moreCarts = 0)
    {
        var sold = new Dictionary<ResourcesType, Currency>();
        float rounds = CarNumber + moreCarts == 0 ? 0 : (CarNumber + moreCarts) * Rounds;
        var open = warehouses.Where(static warehouse => warehouse is { IsUnlock: true, IsSell: true })
            .Select(warehouse => (Warehouse: warehouse, Calls: Currency.GetRatio(comes(warehouse.type), warehouse.NowVehicleLoad, accuracy: 2)))
            .OrderBy(static place => place.Calls).ToArray();
        for (int i = 0; i < open.Length; i++)
        {
            var (warehouse, wanted) = open[i];
            float calls = MathF.Min(MathF.Min(wanted, MostCalls), rounds / (open.Length - i));
            rounds -= calls;
            sold[warehouse.type] = calls == wanted ? comes(warehouse.type) : warehouse.NowVehicleLoad * calls;
        }
        return sold;
    }
}
