using System.Text.Json.Serialization;

namespace Game;

public sealed partial class GameSceneData
{
    public ActivityData activityData = new();
    public ActMissionRewardData actMissionRewardData = new();

    /// <summary>What ads an event world offers, and the seconds between two offers.</summary>
    public EventAdsMessage[] eventAdsMessage = [];
    public float eventAdsInterval = 10;

    [JsonIgnore] public Dictionary<int, EventAdsMessage> eventAdsMessageDict { get; } = [];
}

/// <summary>The economy of an event world, and how its nuns spend the day.</summary>
public sealed partial class ActivityData
{
    public float NunsSpeed = 3, NunsRunSpeed = 8, NunsResetToWorkSpeed = 8;
    public float OneDayTime, InitDayTime, DailyRoutineCoefficient, IncomeCoefficient_N = 2, IncomeCoefficient_D = 0.7f, IncomeCoefficient_C = 0.8f;

    /// <summary>The day in order, as "07:00/Work". The first entry says what goes on at midnight.</summary>
    public string[] TimeDoList = [];

    /// <summary>What the world calls its resources ("Honey:ActivityCoin1"), and what one of each is worth ("Honey:2.5/K").</summary>
    public string[] DesName = [], CoinBaselines = [];

    public string IncomeBaseline = "0", ExpBaseline = "0";
    public A_CategoryData[] CategoryDatas = [];

    [JsonIgnore] public Dictionary<string, ResourcesType> ResDic { get; } = [];
    [JsonIgnore] public Dictionary<ResourcesType, Currency> BaselineDic { get; } = [];

    public void Init()
    {
        foreach (var entry in DesName.Select(text => text.Split(':'))) ResDic[entry[0]] = G.GetEnumType(entry[1]);
        foreach (var entry in CoinBaselines.Select(text => text.Split(':'))) BaselineDic[ResDic[entry[0]]] = new Currency(entry[1], "/");
    }

    public string GetName(ResourcesType type) => ResDic.FirstOrDefault(entry => entry.Value == type).Key ?? "";
}

public sealed class A_CategoryData
{
    public string Category = "";
    public string[] Name = [];
}

/// <summary>How many minutes a bonus for missions lasts, and how many percent it is.</summary>
public sealed class ActMissionRewardData
{
    public int duration, bonus;
}

/// <summary>An offer of an event world.</summary>
public sealed partial class EventAdsMessage
{
    [RowKey] public int adsID;
    public string adsType = "";
    public ResData eventAdsRewardMinute = new();
    public int readingTime, firstResurrectionTime;
    public EventAdsMessageCondition[] normalMilestoneCondition = [], noadsMilestoneCondition = [];
}

/// <summary>How often an offer comes from a milestone on, and after how much play.</summary>
public sealed class EventAdsMessageCondition
{
    [RowKey] public int milestoneLevel;
    public int limitCount, upgradeShowValue, lotteryShowValue, intervalTime, onLineTime;
}
