namespace Tables;

/// <summary>The pig: from 300 diamonds to 2,500.</summary>
public sealed class PiggyTable : Table
{
    private static readonly (int Opens, int Holds, int Bonus)[] Levels =
        [(100, 300, 0), (150, 450, 30), (220, 650, 0), (300, 900, 60), (400, 1200, 0), (520, 1600, 100), (650, 2000, 0), (800, 2500, 200)];

    public override string Name => "GameData/piggybank_data";

    protected override object Make() => new PiggyBankData
    {
        piggyBankAccumulate = new() { upgradeBuild = 0.2f, shopCost = 0.1f, upgradDirector = 4, buildMakeAccelerate = 2, rewardAd = 2, evolveUnit = 2 },
        piggyBankLevelData = [.. Levels.Select((row, i) => new PiggyBankLevelData
        {
            level = i + 1,
            rewardValue = row.Opens,
            rewardMaxValue = row.Holds,
            levelReward = row.Bonus,
        })],
    };
}

/// <summary>The savings: sixteen star levels, spread over everything there is to reach.</summary>
public sealed class FundTable : Table
{
    private static readonly int[] Stars = [3, 5, 7, 9, 11, 13, 15, 17, 19, 21, 23, 25, 27, 29, 32, 35];

    public override string Name => "GameData/growth_fund_data";

    protected override object Make() => new GrowthFundConfig
    {
        growthMissions = [.. Stars.Select((star, i) => new GrowthFundMission
        {
            id = i + 1,
            conditionValue = star,
            adsFree = i % 4 == 3 ? 1 : 0,
            free = new(ResourcesType.Diamond, i % 4 == 3 ? 15 : 5),
            premium = new(ResourcesType.Diamond, 80 + 20 * (i / 2)),
        })],
    };
}
