namespace Game;

/// <summary>What the code of each building finds in its layout, by the names of its fields.</summary>
public static class SceneNeeds
{
    public static readonly SceneRule[]
        Reception =
        [
            new Points(BuildUnitId.Reception, "StartPosList", 3),
            new Points(BuildUnitId.Reception, "ReadPos", 1),
            new Points(BuildUnitId.Reception, "InterPos", 1),
            new Points(BuildUnitId.Reception, "EndPos", 1),
            new Points(BuildUnitId.Reception, "EndPos2", 1),
            new Points(BuildUnitId.Reception, "CreatePos", 1),
            new Points(BuildUnitId.Reception, "InitResetPoint", 1),
            new Queues(BuildUnitId.Reception, "CivilianQueues", 10),
            new Queues(BuildUnitId.Reception, "NunQueues", 2),
            new Looks(BuildUnitId.ReceptionIncome),
            new Looks(BuildUnitId.ReceptionIncomeDecoration),
        ],
        Churches =
        [
            new Queues(BuildUnitId.Churches, "CivilianQueues", 10),
            new Queues(BuildUnitId.Churches, "VIPQueues", 6),
            new Queues(BuildUnitId.Churches, "CivilianOutQueues", 8),
            new Routes(BuildUnitId.Churches, "OutPath"),
            new Routes(BuildUnitId.Churches, "VIPOutPath"),
            new Points(BuildUnitId.Churches, "Candlesticks", 2),
            new Places(BuildUnitId.ChurchesSeatingNumber, 6),
            new VisiblePlaces(BuildUnitId.ChurchesIncome, BuildUnitId.ChurchesSeatingNumber),
            new Looks(BuildUnitId.ChurchesIncomeDecoration),
        ],
        Canteen =
        [
            new Queues(BuildUnitId.Canteen, "CivilianQueues", 10),
            new Queues(BuildUnitId.Canteen, "BeerAddCQueue", 3),
            new Points(BuildUnitId.Canteen, "NunOutPos", 1),
            new Points(BuildUnitId.Canteen, "OutPos", 1),
            new Points(BuildUnitId.Canteen, "OutPos2", 1),
            new Points(BuildUnitId.Canteen, "BoxPos", 1),
            new Points(BuildUnitId.Canteen, "WineCQueueList", 4),
            new Places(BuildUnitId.CanteenSeatingNumber, 6),
            new Places(BuildUnitId.CanteenCookNumber, 6),
            new Places(BuildUnitId.CanteenWineTransporter, 3),
            new VisiblePlaces(BuildUnitId.CanteenCookIncome, BuildUnitId.CanteenSeatingNumber),
            new Looks(BuildUnitId.CanteenIncomeDecoration),
        ],
        Dormitory =
        [
            new Queues(BuildUnitId.Dormitory, "cQueue", 6),
            new Places(BuildUnitId.DormitoryBedNumber, 12),
            new VisiblePlaces(BuildUnitId.DormitoryRestoreTime, BuildUnitId.DormitoryBedNumber),
            new Looks(BuildUnitId.DormitoryIncomeDecoration),
        ],
        Farm =
        [
            new Queues(BuildUnitId.Farm, "warehouseQueue", 4),
            new Queues(BuildUnitId.Farm, "TakeQueue", 8),
            new Places(BuildUnitId.FarmFarmlandNumber, 8),
            new Places(BuildUnitId.FarmFarmersNumber, 4),
            new Places(BuildUnitId.FarmTransportersNumber, 4),
            new Places(BuildUnitId.FarmWarehouse, 60),
            new Looks(BuildUnitId.FarmIncomeDecoration),
        ],
        GiftReception =
        [
            new Queues(BuildUnitId.GiftReception, "CQ", 12),
            new Points(BuildUnitId.GiftReception, "NunPos", 1),
        ];
}
