namespace Game;

// Wheat comes from the farm, for a batch at a time. Beer leaves with the carriers of other buildings, a cask each.
public sealed partial class BrewingHouse
{
    /// <summary>How much wheat makes a batch.</summary>
    internal const int WheatPerBatch = 2;

    private const int StockSize = 8;
    private const float Patience = 8;

    private float waited;

    public Warehouse wheatWarehouse { get; } = new();
    public Warehouse beerWarehouse { get; } = new();

    private static Farm? farm => BuildManager.Instance.GetBuild(BuildUnitId.Farm) as Farm;

    /// <summary>Somebody comes for a cask of beer.</summary>
    public void GoToTakeBeer(FarmerState worker) => Run(taking.Join(worker));

    /// <summary>Somebody has a cask to put into the rack.</summary>
    internal void Store(FarmerState carrier) => Run(storing.Join(carrier));

    /// <summary>Over when a carrier has the wheat for a batch, from what has been put by or from the farm. False while the farm is closed.</summary>
    internal async Routine<bool> FetchWheat(FarmerState carrier)
    {
        if (wheatWarehouse.NowCapacity - wheatWarehouse.IsGoingUseCapacity <= WheatPerBatch) return await AskFarm(carrier);
        wheatWarehouse.IsGoingUseCapacity += WheatPerBatch;
        await carrier.character.NavMove(wheatWarehousePoint.Position);
        wheatWarehouse.IsGoingUseCapacity -= WheatPerBatch;
        wheatWarehouse.UseNumber(WheatPerBatch);
        return true;
    }

    private async Routine<bool> AskFarm(FarmerState carrier)
    {
        bool isServed = false;
        carrier.SaveAction = () => isServed = true;
        if (farm?.TakeWarehouse(carrier) != true) return false;
        await Until(() => isServed);
        return true;
    }

    /// <summary>Fetches wheat to put by.</summary>
    private async Routine GoToFarm(FarmerState carrier)
    {
        carrier.state = SeatState.Going;
        wheatWarehouse.IsGoingGetCapacity++;
        bool hasWheat = await AskFarm(carrier);
        if (hasWheat)
        {
            carrier.character.Carry(Load.Wheat);
            await carrier.character.NavMove(wheatWarehousePoint.Position);
            carrier.character.PutDown();
            wheatWarehouse.AddNumber(WheatPerBatch);
        }
        wheatWarehouse.IsGoingGetCapacity--;
        carrier.state = SeatState.Idle;
        if (hasWheat) carrier.GoHome();
    }

    /// <summary>The first with a cask puts it into the rack. What has found no room for a while goes to market: else nobody could brew any more.</summary>
    private void ServeStoreQueue()
    {
        if (storing.First is not { } carrier) return;
        waited = beerWarehouse.IsMax() ? waited + ServeEvery : Patience;
        if (waited < Patience) return;
        waited = 0;
        storing.Leave(carrier);
        beerWarehouse.AddNumber(1);
        carrier.character.PutDown();
        carrier.state = SeatState.Idle;
        carrier.GoHome();
    }

    private void ServeBeerQueue()
    {
        if (taking.First is not { } taker || !beerWarehouse.UseNumber(1)) return;
        taking.Leave(taker);
        taker.InvokeSaveActionF();
    }
}
