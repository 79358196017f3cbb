namespace Game;

/// <summary>The table of the wheel, of what many turns bring, and of the tasks of the pass.</summary>
[Table("GameData/roulette_data")]
public sealed class RouletteJsonData
{
    public WheelAndTasks NormalRoulette = new();

    /// <summary>Ascending.</summary>
    public RouletteAccumulateReward[] NormalRouletteAccumulates = [];

    public RouletteData[] rouletteDatas = [];
}

/// <summary>The wheel in use, and the tasks.</summary>
public sealed class WheelAndTasks
{
    public int RouletteId = 1;
    public RouletteMission[] DailyMissions = [];
    public RouletteMissionGroup[] WeeklyMissions = [];
}

public sealed class RouletteData
{
    [RowKey] public int Id;

    /// <summary>How many chips one turn can cost; it brings so many times as much.</summary>
    public int[] Magnification = [1];

    public RouletteRewardData[] Rewards = [];
}

/// <summary>A pane of the wheel.</summary>
public sealed class RouletteRewardData
{
    public ResourcesType RewardType;

    /// <summary>An amount and its unit, as "20/1".</summary>
    public string RewardValue = "1/1";

    /// <summary>How often it comes against the others, and what that grows by with every turn that misses it.</summary>
    public int RewardWeight, MissAddWeight;

    /// <summary>How many turns it has to sit out, at the very beginning and after it has come.</summary>
    public int BanRound;
}

/// <summary>What a number of chips brings, once.</summary>
public sealed class RouletteAccumulateReward
{
    [RowKey] public int Id;
    public int Number;
    public ResourcesData[] RewardDatas = [];
}

/// <summary>A task of the day.</summary>
public sealed class RouletteMission
{
    [RowKey] public int Id;
    public MissionConditionType MissionCondition;
    public int MissionNumber = 1;
    [LanguageKey] public string Des = "";

    /// <summary>What it gives the pass.</summary>
    public int Add_EXP;
}

/// <summary>Tasks of the week, one after another, that count the same.</summary>
public sealed class RouletteMissionGroup
{
    [RowKey] public int Id;
    public MissionConditionType MissionCondition;
    public int[] MissionNumber = [];
    [LanguageKey] public string Des = "";

    /// <summary>As many as there are numbers.</summary>
    public int[] Add_EXP = [];
}
