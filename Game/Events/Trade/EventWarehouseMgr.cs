namespace Game;

/// <summary>The warehouses of an event and the carts that call at them. The scene says where they stand and drive.</summary>
public sealed class EventWarehouseMgr : SingleInstance<EventWarehouseMgr>
{
    private const float BarHeight = 3;

    private EventWarehouseData table = new();
    private Ladder<EventCarUpgradeData>? carts;
    private int sent;

    /// <summary>The way in, which all carts share.</summary>
    public LinePath InPath { get; init => field = Place(value); } = new();

    /// <summary>Where a cart waits for a free warehouse.</summary>
    public Vector3 WaitPos { get; init; }

    /// <summary>From where a cart is loaded until it is out of sight, one for each warehouse.</summary>
    public IReadOnlyList<LinePath> OutPaths { get; init => field = [.. value.Select(Place)]; } = [];

    public IReadOnlyList<EventWarehouse> warehouses { get; private set; } = [];

    /// <summary>How often the player has bought a cart.</summary>
    public int CarLevel => carts?.Level ?? 0;

    public int CarNumber => carts?.Row.Number ?? 0;

    public override void Init()
    {
        table = DataManager.ReadObject<EventWarehouseData>($"ActivityData/{GameManager.Instance.WorldId}/WarehouseData");
        warehouses = [.. table.upgradeDatas.Select(row => new EventWarehouse(row))];
        carts = new(ActivitySave.Active_Car, table.CarDatas, level => level.UpgradeCost)
        {
            Discount = nameof(SkillType.UpgradeCost),
            Raised = level => Tell(new CartsRaised(level)),
        };
        if (OutPaths.Count > 0) Run(SendOut());
    }

    public EventWarehouse? GetWarehouse(int id) => warehouses.FirstOrDefault(warehouse => warehouse.Id == id);

    /// <summary>Buys the next cart.</summary>
    public bool BuyCar() => carts!.Buy("ActivityBuyCar");

    /// <summary>Every cart that the player has or buys sets out, each a little after the one before.</summary>
    private async Routine SendOut()
    {
        while (true)
        {
            await Until(() => sent < CarNumber);
            sent++;
            var cart = new HarvestCart();
            _ = Run(Drive(Node.Add(new Car(CarType.Car, cart, HarvestCart.Size) { speed = table.CarSpeed }), cart));
            await Seconds(table.CarInitTime);
        }
    }

    private async Routine Drive(Car car, HarvestCart cart)
    {
        while (true)
        {
            var way = InPath.GetPath();
            car.Position = way[0];
            car.Node.Face(way[1] - way[0]);
            (car.Active, cart.Load) = (true, null);
            await car.Move(way);
            if (FindFree() < 0) await car.Move(WaitPos);
            int free;
            while ((free = FindFree()) < 0) await Until(() => FindFree() >= 0); // another cart may have been quicker
            await Load(car, cart, warehouses[free], OutPaths[free].GetPath());
            car.Active = false;
            await Seconds(table.CarRefeshTime);
        }
    }

    private async Routine Load(Car car, HarvestCart cart, EventWarehouse warehouse, Vector3[] way)
    {
        warehouse.IsWork = true;
        try
        {
            await car.Move(way[0]);
            await Until(() => warehouse.HasGoods);
            var bar = warehouse.Bar ??= SceneCanvas.Instance.GetBar();
            bar.Position = way[0] + BarHeight * Vector3.UnitY;
            await bar.SetBar(0, 1, table.CarProgressBarTime);
            warehouse.Sell(bar.Position);
            cart.Load = Array.Find(Goods.All, goods => goods.Type == warehouse.type);
        }
        finally
        {
            warehouse.IsWork = false;
        }
        await car.Move(way);
    }

    /// <summary>The first warehouse that a cart can call at, or -1.</summary>
    private int FindFree()
    {
        for (int i = 0; i < Math.Min(warehouses.Count, OutPaths.Count); i++)
            if (warehouses[i].IsFree) return i;
        return -1;
    }

    private LinePath Place(LinePath path)
    {
        Node.Add(path);
        return path;
    }
}
