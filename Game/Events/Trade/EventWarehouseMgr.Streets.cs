namespace Game;

// How carts go round: in, to a warehouse that has room for them, and out with what they have loaded.
public sealed partial class EventWarehouseMgr
{
    private const float BarHeight = 3, CartSpace = 5.6f, Turn = 6, LookSeconds = 0.5f;

    private readonly List<Car> line = [];
    private readonly List<EventWarehouse> turns = []; // a warehouse that has been served goes to the end
    private int sent, arrivals;
    private double nextArrival;

    /// <summary>The way in, which all carts share. It ends at the first warehouse.</summary>
    public LinePath InPath { get; init => field = Place(value); } = new();

    /// <summary>Where the first cart waits for a free warehouse. The others stand behind it.</summary>
    public Vector3 WaitPos { get; init; }

    /// <summary>Where the first cart of a newcomer starts.</summary>
    public Vector3 GuidancePos { get; init; }

    /// <summary>For each warehouse the way from where a cart is loaded until it is out of sight.</summary>
    public PathManager OutPaths { get; init => field = Place(value); } = new();

    /// <summary>Every cart that the player has or buys sets out.</summary>
    private async Routine SendOut()
    {
        while (true)
        {
            await Until(() => sent < CarNumber);
            SendCart(InPath.GetFirstPoint().Position);
        }
    }

    private Car SendCart(Vector3 from)
    {
        sent++;
        var look = new HarvestCart();
        var car = Node.Add(new Car(CarType.Car, look, HarvestCart.Size) { speed = table.CarSpeed, Active = false });
        Run(GoRound(car, look, car.Node.Add(new CartSign()), from));
        return car;
    }

    private async Routine GoRound(Car car, HarvestCart look, CartSign sign, Vector3 from)
    {
        while (true)
        {
            await Until(() => Stage.Clock.World.Now >= nextArrival); // each comes a little after the one before
            nextArrival = Stage.Clock.World.Now + table.CarInitTime;
            car.carWeight = arrivals++; // and lets it go first
            var way = InPath.GetPath();
            way[0] = from;
            car.Position = from;
            car.Node.Face(way[1] - from);
            (car.Active, look.Load) = (true, null);
            var warehouse = await FindRoom(car, sign, way);
            var leaving = OutPaths.GetPath(warehouse.Id);
            if (await Load(car, sign, warehouse, leaving, way)) look.Load = Goods.Of(warehouse.type);
            await Leave(car, warehouse, leaving, way);
            car.Active = false;
            await Seconds(table.CarRefeshTime);
            from = InPath.GetFirstPoint().Position;
        }
    }

    /// <summary>Drives in until there is a warehouse for it, or others that wait for one. They go in the order in which they came.</summary>
    private async Routine<EventWarehouse> FindRoom(Car car, CartSign sign, Vector3[] way)
    {
        _ = car.Move(way);
        await Until(() => Along(way, car.Position - PlaceInLine(way, line.Count)) > -Turn);
        if (line.Count > 0 || FindFree() is null) await StandInLine(car, sign, way);
        var free = FindFree()!;
        free.IsWork = true;
        turns.Remove(free);
        turns.Add(free);
        return free;
    }

    private async Routine StandInLine(Car car, CartSign sign, Vector3[] way)
    {
        int place = -1;
        line.Add(car);
        while (line[0] != car || FindFree() is null)
        {
            int now = line.IndexOf(car);
            if (now != place)
            {
                place = now;
                if (place == 0) AudioManager.Instance.PlaySfx_ScreenInside(Sounds.CarHorn, car.Position);
                car.Route.CleanPath();
                _ = car.Move(PlaceInLine(way, place));
            }
            sign.Waits = GetSellNumber() == 0 ? Icons.ShutPadlock
                : turns.Find(static warehouse => warehouse.IsFree) is { } empty ? Icons.Of(empty.type)
                : Icons.Hourglass;
            await Seconds(LookSeconds);
        }
        line.Remove(car);
        sign.Waits = null;
        _ = car.Move(way[^1]); // out of the line, into the lane
    }

    /// <summary>Drives past the others to its warehouse, waits for something to sell, and loads it. False when there is something elsewhere sooner.</summary>
    private async Routine<bool> Load(Car car, CartSign sign, EventWarehouse warehouse, Vector3[] leaving, Vector3[] way)
    {
        var (place, passing) = (leaving[0], Along(way, leaving[0] - way[^1]) - Turn);
        await car.Move(way[^1] + MathF.Max(0, passing) * Ahead(way), place);
        warehouse.IsServed = true;
        while (!warehouse.HasGoods && FindFree() is null)
        {
            sign.Waits = Icons.Of(warehouse.type);
            await Seconds(LookSeconds);
        }
        sign.Waits = null;
        if (!warehouse.HasGoods) return false;
        var bar = warehouse.Bar ??= SceneCanvas.Instance.GetBar();
        bar.Position = place + BarHeight * Vector3.UnitY;
        await bar.SetBar(0, 1, table.CarProgressBarTime);
        warehouse.Sell(bar.Position);
        return true;
    }

    /// <summary>Crosses the street as soon as nobody comes along. From then on the others stop for it.</summary>
    private async Routine Leave(Car car, EventWarehouse warehouse, Vector3[] leaving, Vector3[] way)
    {
        await Until(() => CarManager.Instance.carsTotal.All(other => other == car || !other.Active || !IsPassing(other)));
        warehouse.IsWork = warehouse.IsServed = false;
        car.carWeight = -1;
        AudioManager.Instance.PlaySfx_ScreenInside(Sounds.Car, car.Position);
        await car.Move(leaving);

        bool IsPassing(Car other)
        {
            var along = Along(way, other.Position - leaving[0]);
            return along is > -CartSpace - 1 and < CartSpace / 2 && Vector3.Distance(other.Position, leaving[0] + along * Ahead(way)) > 1;
        }
    }

    /// <summary>
    /// Where a cart can call: at each in turn that fills it, or else where most money waits. To one without goods none may ever come, so a cart only waits
    /// there if no other sells.
    /// </summary>
    private EventWarehouse? FindFree() =>
        turns.Find(static warehouse => warehouse is { IsFree: true, FillsACart: true })
            ?? turns.Where(warehouse => warehouse.IsFree && (warehouse.HasGoods || GetSellNumber() == 1)).MaxBy(static warehouse => warehouse.Worth);

    private Vector3 PlaceInLine(Vector3[] way, int place) => WaitPos - place * CartSpace * Ahead(way);

    private static Vector3 Ahead(Vector3[] way) => Vector3.Normalize(way[^1] - way[^2]);
    private static float Along(Vector3[] way, Vector3 distance) => Vector3.Dot(distance, Ahead(way));

    private T Place<T>(T ways) where T : Component
    {
        Node.Add(ways);
        return ways;
    }
}
