namespace Game;

// The stocks of the house by name, for whoever orders from them.
public sealed partial class GameManager
{
    private readonly Dictionary<string, Warehouse> WareHouseDic = [];

    /// <summary>The first stock under a name keeps it.</summary>
    public void AddWareHouse(string name, Warehouse warehouse)
    {
        if (WareHouseDic.TryAdd(name, warehouse)) Listen(warehouse.NumberChangeAction, () => PurchaseOrderMgr.Instance.StorehouseUpdate());
    }

    // A stock that nobody has made is empty and has no room.
    public float GetWareHouseMaxCapacity(string name) => WareHouseDic.GetValueOrDefault(name)?.MaxCapacity ?? 0;
    public float GetNowWareHouseCapacity(string name) => WareHouseDic.GetValueOrDefault(name)?.NowCapacity ?? 0;
}
