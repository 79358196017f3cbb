namespace Tables.Upgrades;

/// <summary>The bright world, in which every player begins.</summary>
public sealed class World2Upgrades() : UpgradeTable(world: 2)
{
    // Those that are open from the start come first: what opens the others asks for their levels.
    protected override BuildingPlan[] Buildings =>
    [
        new(BuildUnitId.Reception, Gates: [BuildUnitId.ReceptionNumsNumber, BuildUnitId.ReceptionIncome],
        [
            Count(BuildUnitId.ReceptionNumsNumber, first: 4, price: 60, growth: 2, caps: [3, 5, 8, 10, 12]),
            Income(BuildUnitId.ReceptionIncome, each: 10, price: 20),
            Time(BuildUnitId.ReceptionTime, first: 8, less: 0.25, price: 60),
            Time(BuildUnitId.ReceptionFrequency, first: 20, less: 0.75, price: 60),
            Count(BuildUnitId.ReceptionLimit, first: 1, price: 300, growth: 3, caps: [2, 3, 5, 6, 8]),
            Decoration(BuildUnitId.ReceptionIncomeDecoration, price: 5_000, shownAt: 2),
        ]),
        new(BuildUnitId.Churches, Gates: [BuildUnitId.ChurchesSeatingNumber, BuildUnitId.ChurchesIncome],
        [
            Income(BuildUnitId.ChurchesIncome, each: 6, price: 55),
            Count(BuildUnitId.ChurchesSeatingNumber, first: 2, price: 150, growth: 2.4, caps: [1, 2, 3, 4, 5]),
            Time(BuildUnitId.ChurchesTime, first: 12, less: 0.4, price: 80),
            Decoration(BuildUnitId.ChurchesIncomeDecoration, price: 20_000, shownAt: 2),
        ]),
        new(BuildUnitId.Canteen, Gates: [BuildUnitId.CanteenCookIncome, BuildUnitId.CanteenSeatingNumber],
        [
            Income(BuildUnitId.CanteenCookIncome, each: 9, price: 90),
            Count(BuildUnitId.CanteenSeatingNumber, first: 2, price: 200, growth: 2.6, caps: [1, 2, 3, 4, 5]),
            Count(BuildUnitId.CanteenCookNumber, first: 2, price: 300, growth: 3.2, caps: [1, 2, 3, 4, 5]),
            Decoration(BuildUnitId.CanteenIncomeDecoration, price: 80_000, shownAt: 2),
        ]),
        new(BuildUnitId.Dormitory, Gates: [BuildUnitId.DormitoryBedNumber, BuildUnitId.DormitoryRestoreTime],
        [
            Count(BuildUnitId.DormitoryBedNumber, first: 2, price: 150, growth: 2.1, caps: [2, 4, 6, 8, 10]),
            Time(BuildUnitId.DormitoryRestoreTime, first: 40, less: 1.4, price: 80),
            Decoration(BuildUnitId.DormitoryIncomeDecoration, price: 200_000, shownAt: 3),
        ]),
        new(BuildUnitId.GiftReception, Gates: [], Units: []),
        new(BuildUnitId.Farm, Gates: [BuildUnitId.FarmFarmlandNumber, BuildUnitId.FarmFarmlandIncome],
        [
            Income(BuildUnitId.FarmFarmlandIncome, each: 150, price: 800),
            Count(BuildUnitId.FarmFarmlandNumber, first: 2, price: 1_500, growth: 2.6, caps: [1, 3, 4, 6, 7]),
            Time(BuildUnitId.FarmCropMaturityTime, first: 30, less: 1, price: 1_500),
            Count(BuildUnitId.FarmFarmersNumber, first: 1, price: 2_500, growth: 4, caps: [1, 2, 3, 4]),
            Count(BuildUnitId.FarmTransportersNumber, first: 1, price: 2_500, growth: 4, caps: [1, 2, 3, 4]),
            new(BuildUnitId.FarmWarehouse, UpgradeChargeType.Capacity, 11, level => 5 + 5 * level, 1_000, 2, [3, 5, 7, 9, 11]),
            Decoration(BuildUnitId.FarmIncomeDecoration, price: 150_000, shownAt: 2),
        ]) { Unlock = (Price: 5_000, Stars: 4, Seconds: 60) },
    ];
}
