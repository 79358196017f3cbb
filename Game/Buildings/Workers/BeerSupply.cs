namespace Game;

/// <summary>
/// The building that brews beer. It hands a cask to every carrier who comes for one, and then lets him go on with what he has saved for that moment.
/// </summary>
public interface IBrewery
{
    void GoToTakeBeer(FarmerState worker);
}

/// <summary>The beer of a building where it is drunk. It is brewed elsewhere, and carriers fetch it as long as there is room for what they bring.</summary>
public sealed class BeerSupply : Component
{
    private readonly string name;
    private readonly Warehouse warehouse = new();
    private readonly List<FarmerState> carriers = [];
    private readonly WorkerLine line;

    /// <summary><paramref name="name"/> is what the stock is saved by. Carriers stand in line at <paramref name="unloading"/>.</summary>
    public BeerSupply(string name, CQueue unloading)
    {
        (this.name, Unloading) = (name, unloading);
        Children = [line = new WorkerLine(unloading)];
    }

    public CQueue Unloading { get; }

    /// <summary>The units that belong to this beer: what it earns, and who fetches it.</summary>
    public required int[] Units { get; init; }

    public required Func<int> Capacity { get; init; }

    /// <summary>How much a carrier brings.</summary>
    public required Func<int> Load { get; init; }

    /// <summary>The beer in each open barrel, and how high it stands in an empty and in a full one.</summary>
    public required (Model[] Barrels, float Empty, float Full) Shown { get; init; }

    public int Beers => warehouse.NowCapacity;

    /// <summary>What a sign over it says.</summary>
    public Phrase CapacityText => warehouse.CapacityText;

    /// <summary>Takes so much out; false when there is less.</summary>
    public bool Pour(int beers = 1) => warehouse.UseNumber(beers);

    /// <summary>Whether a unit has to wait, since nobody sells beer before somebody brews it.</summary>
    public bool HoldsBack(int unit) => Units.Contains(unit) && !BuildManager.Instance.IsUnlock(BuildUnitId.BrewingHouse);

    /// <summary>One more carrier, who stands at <paramref name="home"/> while there is nothing to fetch.</summary>
    public void Hire(Node home) => carriers.Add(FarmerState.Hire(CharacterType.NormalTransporter, home));

    protected override void OnStart()
    {
        Hear<BuildingOpened>(news =>
        {
            if (news.Building != BuildUnitId.BrewingHouse) return;
            foreach (int unit in Units) BuildManager.Instance.UnitUpGrade(unit, UpgradeManager.Instance.GetUnitLevel(unit));
        });
        warehouse.InitWarehouse(name, Capacity());
        Listen(warehouse.NumberChangeAction, ShowLevel);
        ShowLevel();
        Every(1, () =>
        {
            if (BuildManager.Instance.init) SendCarriers(); // earlier, the things they walk round may be missing
            Unload();
        });
    }

    private void ShowLevel()
    {
        float height = float.Lerp(Shown.Empty, Shown.Full, Math.Clamp((float)warehouse.NowCapacity / warehouse.MaxCapacity, 0, 1));
        foreach (var beer in Shown.Barrels) beer.At = new(0, height, 0);
    }

    private void SendCarriers()
    {
        if (BuildManager.Instance.GetBuild(BuildUnitId.BrewingHouse) is not IBrewery brewery) return;
        foreach (var carrier in carriers.Where(carrier => carrier.state == SeatState.Idle))
        {
            carrier.state = SeatState.Going;
            carrier.SaveActionF = worker =>
            {
                warehouse.Expect(Load());
                worker.Lift(Game.Load.Beer);
                Run(line.Join(worker));
            };
            brewery.GoToTakeBeer(carrier);
        }
    }

    /// <summary>The first in line unloads as soon as all he brings finds room.</summary>
    private void Unload()
    {
        if (line.First is not { } worker || warehouse.GetRemaining() < Load()) return;
        line.Leave(worker);
        warehouse.Receive(Load());
        worker.character.PutDown();
        worker.GoHome();
    }
}
