using System.Text.Json.Serialization;

namespace Game;

/// <summary>The table that all worlds share. Every feature adds the rows that are its own.</summary>
[Table(DataCenter.gdPath)]
public sealed partial class GameData
{
    public BaseData baseData = new();
    public EmojiConfig emojiConfig = new();
    public Url url = new();

    // Worlds and the way to them.
    public WorldConfig[] worldConfigs = [];
    public LoadingConfig loadingConfig = new();
    public EventSceneConfig[] eventSceneConfigs = [];
    public LoadingConfig[] eventSceneLoadings = [];

    // Buildings and visitors.
    public BuildData[] buildDatas = [];
    public CivilianComeData[] CivilianComeDatas = [];

    // What things are called and worth.
    public ResourcesNameData[] AllResourcesNames = [];
    public DiamondsValue diamondsValue = new();

    // The player.
    public DayNotification[] NotificationDatas = [];

    // Ads.
    public LevelRelationAdsConfig[] levelRelationAdsConfigs = [];

    [JsonIgnore] public Dictionary<int, LevelRelationAdsConfig> levelRelationAdsConfigsDict { get; } = [];
    [JsonIgnore] public Dictionary<string, BuildData> buildDatasDict { get; } = [];

    /// <summary>The language key of what each resource is called.</summary>
    [JsonIgnore] public Dictionary<ResourcesType, string> ResName { get; } = [];

    public void Init()
    {
        foreach (var row in levelRelationAdsConfigs) levelRelationAdsConfigsDict[row.StartLevel] = row;
        foreach (var row in buildDatas) buildDatasDict[row.id] = row;
        foreach (var row in AllResourcesNames) ResName[row.Type] = row.LanguageId;
    }

    public LoadingConfig? GetEventSceneLoading(int worldId) => Array.Find(eventSceneLoadings, row => row.worldId == worldId);
}

/// <summary>The emoji that people show in each mood, and for how many seconds.</summary>
public sealed class EmojiConfig
{
    public float time = 5;
    public string[] work = [], idle = [];
}

public sealed class Url
{
    public string Privacy = "", UserTerms = "", ContactUs = "", Social = "";
}

/// <summary>A card of the world map; a world without stars to reach stays closed.</summary>
public sealed class WorldConfig
{
    [RowKey] public int id;
    public int star;
    public string icon = "", iconBg = "";
    [LanguageKey] public string titleText = "", contentText = "";
}

/// <summary>What a loading screen says, with a new tip every few seconds.</summary>
public sealed class LoadingConfig
{
    [RowKey] public int worldId;
    public float RefreshTime;
    [LanguageKey] public string worldName = "";
    [LanguageKey] public string[] LoadingTips = [];
}

public sealed class EventSceneConfig
{
    [RowKey] public int id;
    public int worldId, comingSoon, duration, rewardEnd, unlockStar;
}

public sealed class BuildData
{
    [RowKey] public string id = "";
    [LanguageKey] public string name = "";
}

/// <summary>How often a family of that size comes, against the others.</summary>
public sealed class CivilianComeData
{
    [RowKey] public int Number;
    public int Weight;
}

public sealed class ResourcesNameData
{
    [RowKey] public ResourcesType Type;
    [LanguageKey] public string LanguageId = "";
}

/// <summary>What one of each is worth in diamonds.</summary>
public sealed class DiamondsValue
{
    public int coin = 1, rareCard = 20, epicCard = 40;
}

/// <summary>What the device says when the player has been away for that many days; one of the texts is drawn.</summary>
public sealed class DayNotification
{
    [RowKey] public int day;
    [LanguageKey] public string[] title = [];
}

/// <summary>What ads pay from a star level on.</summary>
public sealed class LevelRelationAdsConfig
{
    [RowKey] public int StartLevel;
    public int[] OneSumDiamonds = [], OneSumCoins = [], customer = [], ComeToXCar = [], CandleRewards = [];
    public float[] PlaneMoneyRatio = [];
}
