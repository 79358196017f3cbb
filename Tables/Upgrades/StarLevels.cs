namespace Tables.Upgrades;

/// <summary>The star levels. What they ask for grows evenly; every third brings diamonds too.</summary>
public sealed class StarLevels : Table
{
    private const int LastLevel = 40, Experience = 10, Coins = 15, Diamonds = 10;

    /// <summary>What every level that is bought gives.</summary>
    public static int ExperiencePerPurchase { get; } = new ChargeData().AddStarExp;

    /// <summary>What it takes to come from one star level to another.</summary>
    public static int CountExperience(int from, int to) => Enumerable.Range(from, to - from).Sum(level => Experience * level);

    public override string Name => "GameData/global_data/StarLevels";

    protected override object Make() => new { starLevels = Enumerable.Range(1, LastLevel).Select(Row).ToArray() };

    private static StarLevelData Row(int level) => new()
    {
        Level = level,
        LvUpExp = Experience * level,
        resDatas = level % 3 == 0 ? [new(ResourcesType.Coin, Coins), new(ResourcesType.Diamond, Diamonds)] : [new(ResourcesType.Coin, Coins)],
    };
}
