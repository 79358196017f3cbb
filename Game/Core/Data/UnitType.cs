namespace Game;

/// <summary>What a unit of a home building is: the building's id, then two digits. Only types that the code asks for by name have to stand here.</summary>
public enum UnitType
{
    None = 0,
    ReceptionNumsNumber = 1001, ReceptionIncome, ReceptionTime, ReceptionFrequency, ReceptionIncomeDecoration, ReceptionLimit,
    ChurchesSeatingNumber = 1101, ChurchesIncome, ChurchesTime, ChurchesIncomeDecoration,
    CanteenCookIncome = 1201, CanteenSeatingNumber, CanteenCookNumber, CanteenWineIncome, CanteenWineTransporter, CanteenIncomeDecoration,
    LiveHouseSeatingNumber = 1301, LiveHouseShowTime, LiveHouseWineIncome, LiveHouseWineTransporter, LiveHouseIncomeDecoration,
    DormitoryBedNumber = 1401, DormitoryRestoreTime, DormitoryIncomeDecoration,
    MedicalRoomBedNumber = 1501, MedicalRoomTime, MedicalRoomIncome, MedicalRoomDoctor, MedicalRoomHandcart, MedicalRoomIncomeDecoration,
    MedicalRoomCoinDecoration,
    VIPCarriageNumber = 1601, VIPDormitoryNumber, VIPDecorationIncome, VIPNunNumber, VIPDecorationTime, VIPNunIncome, VIPIncomeDecoration,
    LibraryRoom = 1701, LibraryDecorationIncome, LibraryDecorationTime, LibraryIncomeDecoration, LibraryCoinDecoration,
    ParkVIPSeatNumber = 1801, ParkVIPIncome, ParkCivilianSeatNumber, ParkCivilianIncome, ParkTime, ParkDecoration,
    FarmFarmlandNumber = 1901, FarmFarmersNumber, FarmTransportersNumber, FarmFarmlandIncome, FarmCropMaturityTime, FarmWarehouse,
    FarmIncomeDecoration,
    BrewingHouseIncome = 2001, BrewingHouseTime, BrewingHouseWinemaker, BrewingHouseTransporters, BrewingHouseIncomeDecoration,
    ArsenalWeapon1Income = 2101, ArsenalWeapon1Time, ArsenalWeapon1ShopCapacity, ArsenalWeapon2Income, ArsenalWeapon2Time,
    ArsenalWeapon2ShopCapacity, ArsenalWeapon3Income, ArsenalWeapon3Time, ArsenalWeapon3ShopCapacity, ArsenalWeapon4Income,
    ArsenalWeapon4Time, ArsenalWeapon4ShopCapacity, ArsenalDecoration, ArsenalWeapon5Income, ArsenalWeapon5Time, ArsenalWeapon5ShopCapacity,
    ArsenalWeapon6Income, ArsenalWeapon6Time, ArsenalWeapon6ShopCapacity,
}
