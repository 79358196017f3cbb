using static Game.BuildUnitId;

namespace Tables.Upgrades;

/// <summary>What can be improved in each building. Worlds differ in what is paid there, and in how many people some rooms hold.</summary>
internal static class Rooms
{
    private const double TimeShare = 0.8, ForgeShare = 0.6, DecorationShare = 1.5, VaultShare = 2;
    private const int CoinsInVault = 5, DecorationEffect = 500;

    private static readonly int[] TimeCaps = [2, 4, 5, 7, 8], UpToSix = [2, 3, 4, 5, 6], DecorationCaps = [0, 3, 5, 8, 10],
        LateDecorationCaps = [0, 0, 3, 6, 10];

    // What one smith makes, how long it takes and where it is shown; then the levels of the building at which the first and the second smith come.
    private static readonly (int Smith, int Time, int Shelf, int First, int Second)[] Weapons =
    [
        (ArsenalWeapon1Income1, ArsenalWeapon1Time, ArsenalWeapon1ShopCapacity, 1, 2),
        (ArsenalWeapon2Income1, ArsenalWeapon2Time, ArsenalWeapon2ShopCapacity, 1, 2),
        (ArsenalWeapon3Income1, ArsenalWeapon3Time, ArsenalWeapon3ShopCapacity, 2, 3),
        (ArsenalWeapon4Income1, ArsenalWeapon4Time, ArsenalWeapon4ShopCapacity, 3, 4),
        (ArsenalWeapon5Income1, ArsenalWeapon5Time, ArsenalWeapon5ShopCapacity, 4, 5),
        (ArsenalWeapon6Income1, ArsenalWeapon6Time, ArsenalWeapon6ShopCapacity, 5, 5),
    ];

    public static UnitPlan[] ForReception(Pay family, int[] nuns, int[] desks, double writing) =>
    [
        Places(ReceptionNumsNumber, 6, nuns),
        new PayPlan(ReceptionIncome, family, From: 1),
        Time(ReceptionTime, writing, 0.94),
        Time(ReceptionFrequency, 40, 0.783),
        Places(ReceptionLimit, 1, desks),
        Decoration(ReceptionIncomeDecoration),
    ];

    public static UnitPlan[] ForChurch(Pay visitor, int[] pews) =>
    [
        new PayPlan(ChurchesIncome, visitor, From: 1),
        Places(ChurchesSeatingNumber, 2, pews),
        Time(ChurchesTime, 32, 0.91),
        Decoration(ChurchesIncomeDecoration),
    ];

    public static UnitPlan[] ForCanteen(Pay meal) =>
    [
        new PayPlan(CanteenCookIncome, meal, From: 1),
        Places(CanteenSeatingNumber, 1, [3, 4, 5, 6, 6]),
        Places(CanteenCookNumber, 1, UpToSix),
        Decoration(CanteenIncomeDecoration),
    ];

    public static UnitPlan[] ForBeerInCanteen(Pay beer) =>
    [
        new PayPlan(CanteenWineIncome, beer, From: 1) { Needs = BuildUnitId.BrewingHouse },
        Places(CanteenWineTransporter, 1, [1, 1, 2, 2, 2]) with { Needs = BuildUnitId.BrewingHouse }, // until then one of them brings all that is drunk
    ];

    public static UnitPlan[] ForDormitory(int[] beds) =>
        [Places(DormitoryBedNumber, 2, beds), Time(DormitoryRestoreTime, 180, 0.905), LateDecoration(DormitoryIncomeDecoration)];

    public static UnitPlan[] ForLiveHouse(params Pay[] seats) =>
        [.. Series(LiveHouseSeatingNumber1, atOnce: 2, seats), Time(LiveHouseShowTime, 30, 0.95),
            Decoration(LiveHouseIncomeDecoration2) with { HasOwnName = true }];

    public static UnitPlan[] ForBeerInLiveHouse(Pay beer) =>
    [
        new PayPlan(LiveHouseWineIncome, beer, From: 1) { Needs = BuildUnitId.BrewingHouse },
        Places(LiveHouseWineTransporter, 1, [1, 2, 3, 3, 3]) with { Needs = BuildUnitId.BrewingHouse },
    ];

    public static UnitPlan Saxophone => LateDecoration(LiveHouseIncomeDecoration1) with { HasOwnName = true };

    public static UnitPlan[] ForMedicalRoom(Pay cure) =>
    [
        Places(MedicalRoomBedNumber, 1, UpToSix),
        new PayPlan(MedicalRoomIncome, cure, From: 1),
        Time(MedicalRoomTime, 48, 0.945),
        Places(MedicalRoomDoctor, 1, UpToSix),
        Places(MedicalRoomHandcart, 1, [1, 2, 3, 4, 4]),
        Decoration(MedicalRoomIncomeDecoration),
        Vault(MedicalRoomCoinDecoration),
    ];

    public static UnitPlan[] ForVipDormitory(Pay reception, int[] pairs, params Pay[] rooms) =>
    [
        .. Series(VIPDormitoryNumber1, atOnce: 1, rooms),
        Places(VIPCarriageNumber, 2, pairs),
        Places(VIPNunNumber, 2, pairs),
        new PayPlan(VIPNunIncome, reception, From: 1),
        Time(VIPDecorationTime, 90, 0.95),
        Decoration(VIPDecorationIncome),
        LateDecoration(VIPIncomeDecoration),
    ];

    public static UnitPlan[] ForLibrary(params Pay[] rooms) =>
    [
        .. Series(LibraryRoom1, atOnce: 2, rooms),
        Time(LibraryDecorationTime, 120, 0.95),
        Decoration(LibraryIncomeDecoration),
        LateDecoration(LibraryDecorationIncome),
        Vault(LibraryCoinDecoration),
    ];

    public static UnitPlan[] ForPark(Pay visitor) =>
    [
        Places(ParkCivilianSeatNumber, 8, [2, 4, 6, 8, 9], more: 2),
        new PayPlan(ParkCivilianIncome, visitor, From: 1),
        Places(ParkVIPSeatNumber, 2, [1, 2, 3, 4, 4], more: 2),
        Time(ParkTime, 30, 0.95),
        Decoration(ParkDecoration),
    ];

    public static UnitPlan[] ForFarm(Pay harvest) =>
    [
        new PayPlan(FarmFarmlandIncome, harvest, From: 1),
        Places(FarmFarmlandNumber, 2, [2, 4, 5, 6, 7]),
        Time(FarmCropMaturityTime, 90, 0.85),
        Places(FarmFarmersNumber, 1, [1, 2, 2, 3, 3]),
        Places(FarmTransportersNumber, 1, [1, 2, 3, 4, 4]),
        new StepPlan(FarmWarehouse, UpgradeChargeType.Capacity, level => 10 * level, [1, 2, 3, 4, 5]) { Needs = BuildUnitId.BrewingHouse },
        Decoration(FarmIncomeDecoration),
    ];

    public static UnitPlan[] ForBrewingHouse(params Pay[] vessels) =>
    [
        .. Series(BrewingHouseIncome1, atOnce: 2, vessels),
        Time(BrewingHouseTime, 60, 0.93),
        Places(BrewingHouseWinemaker, 1, UpToSix),
        Places(BrewingHouseTransporters, 1, [2, 3, 4, 5, 5]),
        Decoration(BrewingHouseIncomeDecoration),
    ];

    /// <summary>Some worlds forge fewer kinds of weapons than others.</summary>
    public static UnitPlan[] ForArsenal(params (Pay First, Pay Second)[] smiths) =>
        [.. smiths.Zip(Weapons, (pay, weapon) => ForWeapon(weapon, pay.First, pay.Second)).SelectMany(units => units), Decoration(ArsenalDecoration)];

    private static UnitPlan[] ForWeapon((int Smith, int Time, int Shelf, int First, int Second) weapon, Pay first, Pay second) =>
    [
        new PayPlan(weapon.Smith, first, weapon.First) { IsNumbered = true },
        new PayPlan(weapon.Smith + 1, second, weapon.Second) { IsNumbered = true },
        Time(weapon.Time, 24, 0.93, weapon.First) with { Share = ForgeShare },
        new StepPlan(weapon.Shelf, UpgradeChargeType.Capacity, level => 2 * level, From(weapon.First, [1, 2, 3, 4, 4])) { Share = ForgeShare },
    ];

    /// <summary>Some are there from the start, and each level of the building brings another.</summary>
    private static IEnumerable<UnitPlan> Series(int first, int atOnce, Pay[] pays) =>
        pays.Select((pay, i) => new PayPlan(first + i, pay, From: Math.Max(i + 2 - atOnce, 1)) { IsNumbered = true });

    /// <summary>People or places, one more with every level where nothing else is said.</summary>
    public static StepPlan Places(int id, int first, int[] caps, int more = 1) => new(id, UpgradeChargeType.Count, level => first + more * (level - 1), caps);

    /// <summary>Seconds that something takes, a part less with every level.</summary>
    public static StepPlan Time(int id, double first, double factor, int from = 1) =>
        new(id, UpgradeChargeType.Time, level => first * Math.Pow(factor, level - 1), From(from, TimeCaps)) { Share = TimeShare };

    /// <summary>Something beautiful, which adds a share to all that is earned.</summary>
    public static StepPlan Decoration(int id) =>
        new(id, UpgradeChargeType.IncomeDecoration, level => DecorationEffect * level, DecorationCaps) { Share = DecorationShare, IsExtra = true };

    public static StepPlan LateDecoration(int id) => Decoration(id) with { Caps = LateDecorationCaps };

    /// <summary>Coins gather in it by themselves.</summary>
    public static StepPlan Vault(int id) =>
        new(id, UpgradeChargeType.CoinDecoration, level => CoinsInVault * level, [0, 2, 3, 4, 5]) { Share = VaultShare, IsExtra = true };

    private static int[] From(int buildingLevel, int[] caps) => [.. caps.Select((cap, i) => i + 1 < buildingLevel ? 0 : cap)];
}
