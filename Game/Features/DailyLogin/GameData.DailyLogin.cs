namespace Game;

public sealed partial class GameData
{
    public DailyLoginData dailyLoginData = new();
}

/// <summary>What a player gets for coming back.</summary>
public sealed class DailyLoginData
{
    /// <summary>From this star level on he is greeted with it.</summary>
    public int showButtonUnlockStarLevel;

    public DailyLoginWeekData[] dailyLoginWeekData = [];
}

public sealed class DailyLoginWeekData
{
    [RowKey] public int id;

    /// <summary>Seven.</summary>
    public DailyReward[] dailyReward = [];
}

public sealed class DailyReward
{
    public ResourcesType name;

    /// <summary>How much of it. Income is in minutes.</summary>
    public int reward;

    /// <summary>How many diamonds those get instead who have no use for it, since they never see ads.</summary>
    public int diamondsReplace;
}
