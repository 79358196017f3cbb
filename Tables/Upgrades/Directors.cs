using static Game.DirectorIds;

namespace Tables.Upgrades;

/// <summary>The directors. All of them grow in the same steps; they differ in what they help.</summary>
public sealed class Directors : Table
{
    private const int Rate = 100; // effects are counted in ten-thousandths
    private const int BellRingsItself = 6; // star level; until then ringing is half the fun
    private const int FamilyStrength = 4; // every level lets a nun guide one more family before she sleeps

    // What leads out of each level. A director with fewer levels takes two of these steps at a time, or none at all.
    private static readonly (int Cards, int Coins)[]
        Steps = [(2, 10), (3, 15), (5, 25), (8, 40), (12, 60), (18, 90), (26, 130), (36, 180), (50, 250), (0, 0)],
        DoubleSteps = [(5, 25), (13, 65), (30, 150), (62, 310), (0, 0)],
        NoSteps = [(0, 0)];

    public override string Name => "GameData/manager_data";

    internal static DirectorData[] People { get; } =
    [
        And(Raises(Emil, BuildUnitId.Reception, BuildUnitId.ReceptionIncome), DirectorEffectType.ReceptionNewCivilianMore, level => 5 * Rate * level),
        And(Raises(Ida, BuildUnitId.Churches, BuildUnitId.ChurchesIncome), // who hears her play waits for longer
            DirectorEffectType.ReceptionWaitTime, level => -10 * Rate * level),
        And(Raises(Anselm, BuildUnitId.Canteen, BuildUnitId.CanteenCookIncome), DirectorEffectType.CanteenEatTakeTime, level => 4 * Rate * level),
        Shortens(Otto, BuildUnitId.Dormitory, DirectorEffectType.Normal, BuildUnitId.DormitoryRestoreTime),
        Helps(Clara, BuildUnitId.Churches, DirectorEffectType.CivilianIncome, level => 20 * Rate * level) with { quality = DirectorQuality.Epic },
        Raises(Kuno, BuildUnitId.Farm, BuildUnitId.FarmFarmlandIncome),
        Raises(Rosa, BuildUnitId.VIPDormitory, BuildUnitId.VIPNunIncome),
        Raises(Barnabas, BuildUnitId.BrewingHouse, BuildUnitId.BrewingHouseIncome1),
        And(Raises(Zeno, BuildUnitId.LiveHouse, BuildUnitId.LiveHouseSeatingNumber1), DirectorEffectType.AdsSpeedUpTime, level => 10 * Rate * level),
        Raises(Blum, BuildUnitId.MedicalRoom, BuildUnitId.MedicalRoomIncome),
        And(Raises(Fips, BuildUnitId.Park, BuildUnitId.ParkCivilianIncome), DirectorEffectType.AdsAddMoney, level => 10 * Rate * level),
        Raises(Kunibert, BuildUnitId.Arsenal, (int)UnitType.ArsenalWeapon1Income),
        Raises(Wilma, BuildUnitId.Library, BuildUnitId.LibraryRoom1),
        Helps(Valentin, BuildUnitId.VIPDormitory, DirectorEffectType.VIPIncome, level => 20 * Rate * level) with { quality = DirectorQuality.Epic },
        Shortens(Alois, BuildUnitId.VIPDormitory, DirectorEffectType.VIPCreatTime),
        Shortens(Toni, BuildUnitId.MedicalRoom, DirectorEffectType.MedicalCarSpeedUp),
        Helps(Mira, BuildUnitId.LiveHouse, DirectorEffectType.NunPhysicalStrength, level => FamilyStrength * level,
            DoubleSteps) with { quality = DirectorQuality.Epic },
        And(Helps(Veit, BuildUnitId.Canteen, DirectorEffectType.TipsAndCollectionMoney, level => 20 * Rate * level),
            DirectorEffectType.DriveAwayMice, level => 10 * Rate * level),
        And(Helps(Nepomuk, BuildUnitId.Reception, DirectorEffectType.OfflineTime, level => 15 * level),
            DirectorEffectType.ReceptionAutoNewCivilian, level => 4 * Rate * level) with { employCondition = BellRingsItself },
        Helps(Felicitas, building: -1, DirectorEffectType.RouletteDirectorIncome, _ => 50 * Rate, NoSteps) with // nobody finds cards of her
        {
            quality = DirectorQuality.Epic,
            employType = ManagerEmployType.RouletteIncomeManager,
            ChestCanOpen_NoUnlock = false,
            ChestCanOpen_Unlock = false,
        },
    ];

    protected override object Make() => new DirectorJsonData { directorDatas = People };

    private static DirectorData And(DirectorData director, DirectorEffectType effect, Func<int, int> value)
    {
        director.effect = [.. director.effect, effect];
        foreach (var step in director.directorUpgradeData) step.effectValues = [.. step.effectValues, value(step.level)];
        return director;
    }

    private static DirectorData Raises(int id, int building, int pay) =>
        Helps(id, building, DirectorEffectType.Normal, level => 30 * Rate * level) with { EffectUnitId = [pay] };

    private static DirectorData Shortens(int id, int building, DirectorEffectType effect, params int[] times) =>
        Helps(id, building, effect, level => 4 * Rate * level) with { EffectUnitId = times };

    private static DirectorData Helps(int id, int building, DirectorEffectType effect, Func<int, int> value, (int Cards, int Coins)[]? steps = null) => new()
    {
        id = id,
        order = id,
        OnBuildId = building,
        quality = DirectorQuality.Rare,
        NamdLanguageId = $"Director_{id}",
        effect = [effect],
        directorUpgradeData = [.. (steps ?? Steps).Index().Select(step => new DirectorUpgradeData
            { level = step.Index + 1, effectValues = [value(step.Index + 1)], needExp = step.Item.Cards, needCoin = step.Item.Coins })],
    };
}
