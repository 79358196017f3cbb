using System.Text.Json.Serialization;

namespace Game;

public sealed partial class GameSceneData
{
    public ActivityData activityData = new();
    public ActMissionRewardData actMissionRewardData = new();

    /// <summary>What ads an event world offers, and the seconds between two offers.</summary>
    public EventAdsMessage[] eventAdsMessage = [];
    public float eventAdsInterval = 10;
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

    [JsonIgnore] public Dictionary<string, ResourcesType> ResDic => field ??= Pairs(DesName).ToDictionary(pair => pair[0], pair => G.GetEnumType(pair[1]));

    [JsonIgnore] public Dictionary<ResourcesType, Currency> BaselineDic =>
        field ??= Pairs(CoinBaselines).ToDictionary(pair => ResDic[pair[0]], pair => new Currency(pair[1], "/"));

    /// <summary>What the event calls by that name; none in a home world.</summary>
    public ResourcesType GetActivityCoin(string name)
    {
        if (!ResDic.TryGetValue(name, out var type) && ResDic.Count > 0) Stage.Current.Log.Error($"The event has nothing called {name}.");
        return type;
    }

    public string[] GetCategoryName(string name) => Array.Find(CategoryDatas, row => row.Category == name)?.Name ?? [];

    public string GetName(ResourcesType type) => ResDic.FirstOrDefault(entry => entry.Value == type).Key ?? "";

    private static IEnumerable<string[]> Pairs(string[] entries) => entries.Select(entry => entry.Split(':'));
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
