namespace Game;

// What the player buys here: tables, cooks, better food, and later beer.
public sealed partial class Canteen
{
    private const int CounterArrow = 1301, CarrierArrow = 1902;

    /// <summary>The tables and the stoves one sees.</summary>
    private Seat? TableSeat => GetUnit(BuildUnitId.CanteenCookIncome)!.curEvolveModel?.Find<Seat>();

    /// <inheritdoc cref="TableSeat"/>
    private Seat? Stoves => curLevelModel?.Find<Seat>();

    private IReadOnlyList<Node> Homes => GetUnit(BuildUnitId.CanteenWineTransporter)!.Seat!.gameObjects;

    public override void UnitUpGrade(int id, int unitLevel)
    {
        base.UnitUpGrade(id, unitLevel);
        switch (id)
        {
            case BuildUnitId.CanteenSeatingNumber:
                Extend(TableSeats, tables, id, unitLevel, TableSeat, table => table.Init(this));
                UpdateTable();
                break;
            case BuildUnitId.CanteenCookNumber:
                Extend(CookSeats, stations, id, unitLevel, Stoves, station => station.Init(this));
                UpdateCookSeatsModel();
                break;
            case BuildUnitId.CanteenWineTransporter:
                for (int number = (int)UpgradeManager.Instance.GetUnitValue(id, unitLevel); TransporterList.Count < number;)
                    CreateTransporters(Homes[TransporterList.Count]);
                break;
            case BuildUnitId.CanteenIncomeDecoration when unitLevel > 0:
                UnitEvolve(id, unitLevel);
                break;
        }
    }

    public override void CreateGreenMode(int id)
    {
        Node? next = id switch
        {
            BuildUnitId.CanteenSeatingNumber => tables.ElementAtOrDefault(TableSeats.Count)?.Node,
            BuildUnitId.CanteenCookNumber => stations.ElementAtOrDefault(CookSeats.Count)?.StartPos,
            BuildUnitId.CanteenWineTransporter => Homes.ElementAtOrDefault(TransporterList.Count),
            BuildUnitId.CanteenWineIncome or BuildUnitId.CanteenIncomeDecoration when UpgradeManager.Instance.GetUnitLevel(id) <= 0 => GetUnit(id)!.Node,
            _ => null,
        };
        int arrow = id switch { BuildUnitId.CanteenWineIncome => CounterArrow, BuildUnitId.CanteenWineTransporter => CarrierArrow, _ => id };
        if (next is not null) UpgradeTipsMgr.Instance.ShowNextUpgradeTip(arrow, next.Position);
    }

    /// <summary>Puts as many into service as the unit's level is worth, and lets their furniture come into sight.</summary>
    private void Extend<T>(List<T> inService, T[] all, int id, int unitLevel, Seat? furniture, Action<T> init)
    {
        for (int number = (int)UpgradeManager.Instance.GetUnitValue(id, unitLevel); inService.Count < number;)
        {
            int index = inService.Count;
            init(all[index]);
            inService.Add(all[index]);
            if (UpgradeManager.Instance.IsInitUnit && furniture is not null) LevelUpFx(furniture.gameObjects[index]);
        }
    }

    /// <summary>What has not been bought yet stands there under a cloth.</summary>
    private void UpdateTable()
    {
        TableSeat?.Show(TableSeats.Count);
        unboughtTables.ShowRest(TableSeats.Count);
    }

    /// <inheritdoc cref="UpdateTable"/>
    private void UpdateCookSeatsModel()
    {
        Stoves?.Show(CookSeats.Count);
        unboughtStoves.ShowRest(CookSeats.Count);
    }
}
