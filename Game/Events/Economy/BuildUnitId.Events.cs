namespace Game;

// A unit's number is its type, then two digits. Where a building has several of a type they are numbered. Those of a home building stand in its folder.
public static partial class BuildUnitId
{
    public const int
        E_PlantingVineyardIncome = 1010101, E_PlantingVineyardTime = 1010201, E_PlantingWheatIncome = 1020101, E_PlantingWheatTime = 1020201,
        E_PlantingBeeIncome = 1030101, E_PlantingBeeTime = 1030201, E_WineFactoryIncome = 1040101, E_WineFactoryTime = 1040201,
        E_WheatBrewingIncome = 1050101, E_WheatBrewingTime = 1050201, E_WineBeeIncome = 1060101, E_WineBeeTime = 1060201, E_WineMixIncome = 1070101,
        E_WineMixTime = 1070201, E_WarehouseCarNumber = 1080101, E_Dormitory1Seat = 1080101, E_Dormitory2Seat = 1090101, E_Dormitory3Seat = 1100101,
        E_Dormitory4Seat = 1110101, E_Dormitory5Seat = 1120101, E_Dormitory6Seat = 1130101;
}
