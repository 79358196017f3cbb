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

    /// <summary>What a part of the players gets instead.</summary>
    public DayReward[] dayRewards = [];
}

/// <summary>The table of those whose days have three gifts each.</summary>
[Table("GameData/BTest/global_data_daily_login")]
public sealed class DailyLoginVariant
{
    public DailyLoginData dailyLoginData = new();
}

/// <summary>A day with a gift for everybody, one for a film, and one for those who have bought more of them.</summary>
public sealed class DayReward
{
    [RowKey] public int day;
    public ResData free = new(), premium = new(), super = new();
}

public sealed class DailyLoginWeekData
{
    [RowKey] public int id;

    /// <summary>A gift for each of its seven days.</summary>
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
