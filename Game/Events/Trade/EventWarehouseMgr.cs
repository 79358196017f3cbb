namespace Game;

/// <summary>The warehouses of an event and the carts that call at them. The scene says where they stand and drive.</summary>
public sealed partial class EventWarehouseMgr : SingleInstance<EventWarehouseMgr>
{
    private EventWarehouseData table = new();

    public IReadOnlyList<EventWarehouse> warehouses { get; private set; } = [];

    /// <summary>The one that the player has chosen, which the camera shows.</summary>
    public int Wid { get; private set; }

    public override void Init()
    {
        table = DataManager.ReadObject<EventWarehouseData>($"ActivityData/{GameManager.Instance.WorldId}/WarehouseData");
        warehouses = [.. table.upgradeDatas.Select(row => new EventWarehouse(row))];
        Wid = warehouses[0].Id;
        Hear<WarehouseRaised>(news => ChoiceId(news.Warehouse));
        carts = new(ActivitySave.Active_Car, table.CarDatas, level => level.UpgradeCost)
        {
            Discount = nameof(SkillType.UpgradeCost),
            Raised = level => Tell(new CartsRaised(level)),
        };
        if (OutPaths.GetPathCount() == 0) return;
        turns.AddRange(warehouses);
        Run(SendOut());
    }

    public EventWarehouse? GetWarehouse(int id) => warehouses.FirstOrDefault(warehouse => warehouse.Id == id);

    public EventWarehouse? GetWarehouse(ResourcesType type)
    {
        for (int i = 0; i < warehouses.Count; i++)
            if (warehouses[i].type == type) return warehouses[i];
        return null;
    }

    /// <summary>How many warehouses are open and have their goods for sale.</summary>
    public int GetSellNumber() => warehouses.Count(warehouse => warehouse is { IsUnlock: true, IsSell: true });

    /// <summary>Chooses another warehouse and shows it.</summary>
    public void ChoiceId(int id)
    {
        if (id == Wid) return;
        Wid = id;
        GameManager.Instance.UpdateCamera(id, CameraPosType.Normal);
    }
}
