namespace Tables.Upgrades;

/// <summary>The star levels. What they ask for grows evenly; every third brings diamonds too.</summary>
public sealed class StarLevels : Table
{
    private const int LastLevel = 40, Experience = 10, Coins = 60, Diamonds = 10;

    public override string Name => "GameData/global_data/StarLevels";

    protected override object Make() => new { starLevels = Enumerable.Range(1, LastLevel).Select(Row).ToArray() };

    private static StarLevelData Row(int level) => new()
    {
        Level = level,
        LvUpExp = Experience * level,
        resDatas = level % 3 == 0 ? [new(ResourcesType.Coin, Coins), new(ResourcesType.Diamond, Diamonds)] : [new(ResourcesType.Coin, Coins)],
    };
}
