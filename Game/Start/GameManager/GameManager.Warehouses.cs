namespace Game;

// The stocks of the house by name, for orders.
public sealed partial class GameManager
{
    private readonly Dictionary<string, Warehouse> WareHouseDic = [];

    /// <summary>The first stock under a name keeps it.</summary>
    public void AddWareHouse(string name, Warehouse warehouse) => WareHouseDic.TryAdd(name, warehouse);

    // A stock that nobody has made is empty and has no room.
    public float GetWareHouseMaxCapacity(string name) => WareHouseDic.GetValueOrDefault(name)?.MaxCapacity ?? 0;
    public float GetNowWareHouseCapacity(string name) => WareHouseDic.GetValueOrDefault(name)?.NowCapacity ?? 0;
}
