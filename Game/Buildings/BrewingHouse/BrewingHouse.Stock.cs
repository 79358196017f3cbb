namespace Game;

// Wheat comes from the farm, for a batch at a time. Beer leaves with the carriers of other buildings, a cask each.
public sealed partial class BrewingHouse
{
    /// <summary>How much wheat makes a batch.</summary>
    internal const int WheatPerBatch = 2;

    private const int StockSize = 8;

    public Warehouse wheatWarehouse { get; } = new();
    public Warehouse beerWarehouse { get; } = new();

    /// <summary>What guests pay for the beer of one cask.</summary>
    private static Currency CaskPay =>
        UpgradeManager.Instance.GetIncome(BuildUnitId.CanteenWineIncome, false, CharacterType.Civilian) * G.dc.gd.baseData.CanteenAddWine;

    /// <summary>Somebody comes for a cask of beer.</summary>
    public void GoToTakeBeer(FarmerState worker) => Run(taking.Join(worker));

    /// <summary>Somebody has a cask to put into the rack.</summary>
    internal void Store(FarmerState carrier)
    {
        beerWarehouse.Expect(1);
        Run(storing.Join(carrier));
    }

    /// <summary>There is wheat for a batch that nobody is going to take yet.</summary>
    private bool HasBatch => wheatWarehouse.NowCapacity - wheatWarehouse.IsGoingUseCapacity >= WheatPerBatch;

    /// <summary>Over when a carrier has the wheat for a batch.</summary>
    internal async Routine TakeWheat(FarmerState carrier)
    {
        wheatWarehouse.IsGoingUseCapacity += WheatPerBatch;
        await carrier.character.NavMove(wheatWarehousePoint.Position);
        wheatWarehouse.IsGoingUseCapacity -= WheatPerBatch;
        wheatWarehouse.UseNumber(WheatPerBatch);
    }

    /// <summary>Fetches wheat from the farm. While that is closed there is none.</summary>
    private async Routine GoToFarm(FarmerState carrier)
    {
        if (Farm.Here is not { unlock: true } fields) return;
        var served = new Wait(this);
        carrier.SaveAction = served.Complete;
        fields.TakeWarehouse(carrier);
        wheatWarehouse.IsGoingGetCapacity += WheatPerBatch;
        await served;
        wheatWarehouse.Expect(WheatPerBatch); // in the same moment: what has left the farm is on record here
        carrier.Lift(Load.Wheat);
        await carrier.character.NavMove(wheatWarehousePoint.Position);
        carrier.character.PutDown();
        wheatWarehouse.IsGoingGetCapacity -= WheatPerBatch;
        wheatWarehouse.Receive(WheatPerBatch);
        carrier.GoHome();
    }

    /// <summary>The first with a cask puts it into the rack.</summary>
    private void ServeStoreQueue()
    {
        if (storing.First is not { } carrier) return;
        Market.Relieve(beerWarehouse, CaskPay);
        storing.Leave(carrier);
        beerWarehouse.Receive(1);
        carrier.character.PutDown();
        carrier.GoHome();
    }

    private void ServeBeerQueue()
    {
        if (taking.First is not { } taker || !beerWarehouse.UseNumber(1)) return;
        taking.Leave(taker);
        taker.InvokeSaveActionF();
    }
}
