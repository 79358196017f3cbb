namespace Game;

/// <summary>
/// Wheat becomes beer here. Carriers fetch it from the farm and bring it to the vessels, brewers make a batch of it, which pays, and the carriers put the
/// casks into the rack, where other buildings fetch them.
/// </summary>
public sealed partial class BrewingHouse : BuildSceneBase, IBrewery
{
    private const float LookForWork = 1, ServeEvery = 0.2f, Haste = 1;

    private readonly List<BrewingHouseSeat> brewingHouseSeats = [];
    private readonly List<FarmerState> winemakers = [], transporters = [];

    /// <summary>Seconds that a batch cooks.</summary>
    public float WinemakeTime { get; private set; } = 60;

    public override void UpdateBuildingTime() => WinemakeTime = UpgradeManager.Instance.GetUnitTime(BuildUnitId.BrewingHouseTime, false, false);

    protected override void OnStart()
    {
        wheatWarehouse.InitWarehouse("wheat_BrewingHouse", StockSize, wheatWarehouseSeat);
        beerWarehouse.InitWarehouse("beer", StockSize, beerWarehouseSeat);
        Every(LookForWork, () =>
        {
            if (!unlock) return;
            foreach (var carrier in transporters.Where(carrier => carrier.state == SeatState.Idle)) SendCarrier(carrier);
            foreach (var brewer in winemakers.Where(brewer => brewer.state == SeatState.Idle))
                FindBest(vessel => vessel.NeedsBrewer)?.GoToWorkWait(brewer);
            foreach (var worker in winemakers.Concat(transporters)) worker.PassTime();
        });
        Every(ServeEvery, () =>
        {
            if (!unlock) return;
            ServeStoreQueue();
            ServeBeerQueue();
        });
    }

    /// <summary>Sends a carrier with wheat to a vessel that has none, else to a finished batch, else to the farm.</summary>
    private void SendCarrier(FarmerState carrier)
    {
        if (HasBatch && FindBest(vessel => vessel.NeedsWheat) is { } empty) empty.GoToGetRequiredItem(carrier);
        else if (FindBest(vessel => vessel.NeedsCarrier) is { } ready) ready.GoToTransport(carrier);
        else if (!wheatWarehouse.IsReadMax()) Run(GoToFarm(carrier));
    }

    /// <summary>Of the vessels that need something the one that pays most: when wheat or hands are short, a new one must not take them from it.</summary>
    private BrewingHouseSeat? FindBest(Func<BrewingHouseSeat, bool> needs) => brewingHouseSeats.Where(needs).MaxBy(vessel => vessel.Pay);

    private void OpenVessel(Node place)
    {
        brewingHouseSeats.Add(place.Find<BrewingHouseSeat>()!);
        brewingHouseSeats[^1].Init();
    }

    private void HireCarrier(Node home)
    {
        var carrier = FarmerState.Hire(CharacterType.NormalTransporter, home);
        carrier.character.AddSpeed = Haste;
        transporters.Add(carrier);
    }
}
