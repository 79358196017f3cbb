namespace Game;

// What the player buys here: fields, people, a better harvest, better soil, room for wheat and a scarecrow.
public sealed partial class Farm
{
    private const int WheatInCrate = 4;

    /// <summary>Seconds that work on a field takes, and that wheat grows.</summary>
    public float SeedTime { get; private set; } = 10;

    /// <inheritdoc cref="SeedTime"/>
    public float WaterTime { get; private set; } = 5;

    /// <inheritdoc cref="SeedTime"/>
    public float MatureTime { get; private set; } = 15;

    /// <inheritdoc cref="SeedTime"/>
    public float ReapTime { get; private set; } = 20;

    private Seat? CrateSeat => curLevelModel?.Find<Seat>();
    private int Crates => (warehouse?.MaxCapacity ?? 0) / WheatInCrate;

    public override void Unlock()
    {
        base.Unlock();
        wildSite.Active = false;
        GetUnit(BuildUnitId.FarmFarmlandNumber)!.Active = GetUnit(BuildUnitId.FarmWarehouse)!.Active = true;
    }

    public override void UnitUpGrade(int id, int unitLevel)
    {
        float value = UpgradeManager.Instance.GetUnitValue(id, unitLevel);
        switch (id)
        {
            case BuildUnitId.FarmFarmlandNumber:
                while (farmFarmalandSeats.Count < value) CreateFarmalandSeat();
                break;
            case BuildUnitId.FarmFarmersNumber:
                while (FarmerList.Count < value) FarmerList.Add(Hire(CharacterType.Farmer, PlacesOf(id)[FarmerList.Count]));
                break;
            case BuildUnitId.FarmTransportersNumber:
                while (TransporterList.Count < value) TransporterList.Add(Hire(CharacterType.FarmerTransporter, PlacesOf(id)[TransporterList.Count]));
                break;
            case BuildUnitId.FarmCropMaturityTime:
                UpdateBuildingTime();
                break;
            case BuildUnitId.FarmWarehouse:
                Enlarge((int)value);
                break;
            case BuildUnitId.FarmIncomeDecoration when unitLevel > 0:
                UnitEvolve(id, unitLevel);
                break;
        }
    }

    public override void UpdateBuildingTime()
    {
        float time = UpgradeManager.Instance.GetUnitTime(BuildUnitId.FarmCropMaturityTime, false, false);
        var table = G.dc.gsd.sceneBase;
        if (TogetherAll) SeedTime = WaterTime = MatureTime = MathF.Ceiling(time / 3 * 1000) / 1000;
        else if (IsSeedAndWaterTogether) (SeedTime, WaterTime, MatureTime) = (table.SeedTime * time, table.WaterTime * time, table.MatureTime);
        else MatureTime = time;
        ReapTime = table.ReapTime;
    }

    public override void CreateGreenMode(int id)
    {
        int there = id switch
        {
            BuildUnitId.FarmFarmlandNumber => farmFarmalandSeats.Count,
            BuildUnitId.FarmFarmersNumber => FarmerList.Count,
            BuildUnitId.FarmTransportersNumber => TransporterList.Count,
            _ => int.MaxValue,
        };
        if (id == BuildUnitId.FarmIncomeDecoration && UpgradeManager.Instance.GetUnitLevel(id) <= 0)
            UpgradeTipsMgr.Instance.ShowNextUpgradeTip(id, GetUnit(id)!.Position);
        else if (there < int.MaxValue && PlacesOf(id) is var places && there < places.Count)
            UpgradeTipsMgr.Instance.ShowNextUpgradeTip(id, places[there].Position);
    }

    private IReadOnlyList<Node> PlacesOf(int unit) => GetUnit(unit)!.Seat!.gameObjects;

    private void CreateFarmalandSeat()
    {
        var place = PlacesOf(BuildUnitId.FarmFarmlandNumber)[farmFarmalandSeats.Count];
        var field = place.Find<FarmFarmalandSeat>()!;
        farmFarmalandSeats.Add(field);
        field.Open();
        LevelUpFx(place);
    }

    private static FarmerState Hire(CharacterType type, Node home)
    {
        var worker = CharacterManager.Instance.CreateCharacter(home.Position, type);
        worker.Node.Face(home.Forward);
        worker.PhysicalStrength = G.dc.gd.baseData.NunPhysicalStrength;
        return new FarmerState
        {
            character = worker,
            CreatePoint = home,
            state = SeatState.Idle,
            MaxCapacity = G.dc.gsd.sceneBase.FarmerTransporterMaxCapacity,
        };
    }

    private void Enlarge(int capacity)
    {
        if (warehouse is null)
        {
            warehouse = new Warehouse();
            warehouse.InitWarehouse(Wheat, capacity, GetUnit(BuildUnitId.FarmWarehouse)!.Seat);
            GameManager.Instance.AddWareHouse(Wheat, warehouse);
        }
        else warehouse.UpdateMaxCapacity(capacity);
        foreach (var crate in CrateSeat?.gameObjects.Take(Crates).Where(crate => !crate.Active) ?? []) LevelUpFx(crate);
    }
}
