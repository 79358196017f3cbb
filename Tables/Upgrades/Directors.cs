namespace Tables.Upgrades;

/// <summary>The directors. All of them grow in the same steps; they differ in what they help.</summary>
public sealed class Directors : Table
{
    private const int FirstEffect = 1000, MoreEffect = 300;

    private static readonly (int Cards, int Coins)[] Steps = [(2, 10), (3, 15), (5, 25), (8, 40), (12, 60), (18, 90), (26, 130), (36, 180), (50, 250), (0, 0)];

    public override string Name => "GameData/manager_data";

    protected override object Make() => new DirectorJsonData
    {
        directorDatas =
        [
            Helper(1, building: BuildUnitId.Reception, unit: BuildUnitId.ReceptionIncome) with { unlockCount = 1 },
            Helper(2, building: BuildUnitId.Churches, unit: BuildUnitId.ChurchesIncome),
            Helper(3, building: BuildUnitId.Canteen, unit: BuildUnitId.CanteenCookIncome),
            Helper(4, building: BuildUnitId.Dormitory, unit: BuildUnitId.DormitoryRestoreTime),
            Helper(5, building: BuildUnitId.Reception, unit: 0) with
            {
                quality = DirectorQuality.Epic,
                effect = [DirectorEffectType.CivilianIncome],
                EffectUnitId = [],
            },
            Helper(1002, building: -1, unit: 0) with
            {
                quality = DirectorQuality.Epic,
                effect = [DirectorEffectType.RouletteDirectorIncome],
                EffectUnitId = [],
                employType = ManagerEmployType.RouletteIncomeManager,
                ChestCanOpen_NoUnlock = false,
                ChestCanOpen_Unlock = false,
            },
        ],
    };

    private static DirectorData Helper(int id, int building, int unit) => new()
    {
        id = id,
        order = id,
        OnBuildId = building,
        quality = DirectorQuality.Rare,
        NamdLanguageId = $"Director_{id}",
        unlockCount = 3,
        EffectUnitId = [unit],
        directorUpgradeData = [.. Steps.Index().Select(step => new DirectorUpgradeData
            { level = step.Index + 1, effectValues = [FirstEffect + MoreEffect * step.Index], needExp = step.Item.Cards, needCoin = step.Item.Coins })],
    };
}
