namespace Game;

// How many carts there are, and what they are good for.
public sealed partial class EventWarehouseMgr
{
    private const float MostThroughput = 2, CallsOfACart = 0.5f;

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
        if (isFirst && OutPaths.Count > 0) SendCart(GuidancePos);
        return true;
    }

    /// <summary>How much of what a warehouse has the carts can take away, as the estimates reckon.</summary>
    public float GetCarCoefficient()
    {
        if (CarNumber == 0) return 0;
        float driving = (InPath.GetAllLenght() + OutPaths[warehouses[0].Id].GetAllLenght()) / table.CarSpeed;
        float trips = 60 / (table.CarGoToFristTime + driving + table.CarProgressBarTime + table.CarRefeshTime);
        return GetSellNumber() is var places and > 0 ? MathF.Min(MostThroughput, CarNumber / (float)places * MathF.Min(CallsOfACart * CarNumber, trips)) : MostThroughput;
    }
}
