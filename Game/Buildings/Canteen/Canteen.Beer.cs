namespace Game;

/// <summary>The building that brews beer. It hands a cask to whoever comes for one, and then lets him go on with what he has saved for that moment.</summary>
public interface IBrewery
{
    void GoToTakeBeer(FarmerState worker);
}

// The beer that visitors pour themselves. It is brewed elsewhere, and carriers fetch it.
public sealed partial class Canteen
{
    private static readonly int[] BeerUnits = [BuildUnitId.CanteenWineIncome, BuildUnitId.CanteenWineTransporter];

    private readonly Warehouse warehouse = new();
    private readonly List<FarmerState> TransporterList = [], BeerAddCQueueList = [];

    /// <summary>Nobody sells beer before somebody brews it.</summary>
    public override void UnitUpGrade(int id, int unitLevel)
    {
        if (Array.IndexOf(BeerUnits, id) < 0 || BuildManager.Instance.IsUnlock(BuildUnitId.BrewingHouse)) base.UnitUpGrade(id, unitLevel);
    }

    private void InitBeer()
    {
        Hear<BuildingOpened>(news =>
        {
            if (news.Building != BuildUnitId.BrewingHouse) return;
            foreach (int unit in BeerUnits) UnitUpGrade(unit, UpgradeManager.Instance.GetUnitLevel(unit));
        });
        warehouse.InitWarehouse("beer_Canteen", G.dc.gd.baseData.CanteenBeerMaxCapacity);
        Listen(warehouse.NumberChangeAction, WareHouseUpdate);
        WareHouseUpdate();
        Every(1, () =>
        {
            JudgeGoToAddWine();
            JudgeAddWine();
        });
    }

    /// <summary>The barrels show how much is left.</summary>
    private void WareHouseUpdate()
    {
        float height = float.Lerp(HightVec.X, HightVec.Y, Math.Clamp((float)warehouse.NowCapacity / warehouse.MaxCapacity, 0, 1));
        foreach (var beer in BeerList) beer.At = new(0, height, 0);
    }

    // Who was on his way to the last beer gets it all the same.
    private async Routine PourBeer(Character member, Node tap)
    {
        await member.LineMove(BoxPos.Position + PastTheBox * Vector3.UnitZ, tap.Position);
        await member.TurnTo(tap.Forward, ToTheTap);
        member.PlayAnimation("PouringWine");
        await Seconds(PourSeconds);
        Earn(UpgradeManager.Instance.GetIncome(BuildUnitId.CanteenWineIncome, false, CharacterType.Civilian), member.Position, "CanteenIncome");
        warehouse.UseNumber(1);
    }

    private void CreateTransporter(Node home)
    {
        var carrier = CharacterManager.Instance.CreateCharacter(home.Position, CharacterType.NormalTransporter);
        carrier.Node.Face(home.Forward);
        TransporterList.Add(new FarmerState { character = carrier, CreatePoint = home, state = SeatState.Idle });
    }

    private void JudgeGoToAddWine()
    {
        if (BuildManager.Instance.GetBuild(BuildUnitId.BrewingHouse) is not IBrewery brewery) return;
        foreach (var carrier in TransporterList.Where(carrier => carrier.state == SeatState.Idle))
        {
            carrier.state = SeatState.Going;
            carrier.SaveActionF = worker => Run(TakeWineFinish(worker));
            brewery.GoToTakeBeer(carrier);
        }
    }

    private async Routine TakeWineFinish(FarmerState worker)
    {
        var carrier = worker.character;
        carrier.Carry(Load.Beer);
        carrier.Clean();
        await carrier.NavMove(BeerAddCQueue.GetLastPos().Position);
        BeerAddCQueue.Enqueue(carrier, path => carrier.LineMove(path));
        BeerAddCQueueList.Add(worker);
    }

    /// <summary>The first in line unloads as soon as all he brings finds room.</summary>
    private void JudgeAddWine()
    {
        int brought = G.dc.gd.baseData.CanteenAddWine;
        if (!BeerAddCQueue.IsArrive() || warehouse.GetRemaining() < brought || BeerAddCQueueList is not [var worker, ..]) return;
        BeerAddCQueue.Dequeue();
        BeerAddCQueueList.RemoveAt(0);
        warehouse.AddNumber(brought);
        worker.character.PutDown();
        worker.state = SeatState.Idle;
        worker.GoHome();
    }
}
