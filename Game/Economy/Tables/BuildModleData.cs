using System.Text.Json.Serialization;

namespace Game;

/// <summary>A building: what opens it, and what each of its levels costs and needs.</summary>
public sealed class BuildModleData : IJsonOnDeserialized
{
    [RowKey] public int BuildingId;
    [LanguageKey] public string LanguageId = "", UnlockDesId = "";
    public string IconName = "";

    public int UnlockStarNumber;
    public ResourcesType UnlockCostType = ResourcesType.Money;
    public string UnlockCostValue = "0";

    /// <summary>A second building that opens with this one; -1 for none.</summary>
    public int UnlockTogetherBid = -1;

    /// <summary>Seconds until it opens, and how many of them an ad and a diamond take away.</summary>
    public int UnlockNeedTime, AdSkipTime, MaxAdNumber, MuchTimeOneDiamod;

    /// <summary>Whose directors add to what it earns: 0 nobody's, 1 the civilians', 2 the VIPs'.</summary>
    public int IncomeDirector;

    public int[] AllUnitIdList = [];
    public BuildUpgradeData[] buildUpgradeDatas = [];

    /// <summary>The row of each level, from 1 up.</summary>
    [JsonIgnore] public Dictionary<int, BuildUpgradeData> buildUpgradeDataDic { get; private set; } = [];

    [JsonIgnore] public bool IsInitUnlock => new Currency(UnlockCostValue) == new Currency();

    void IJsonOnDeserialized.OnDeserialized() => buildUpgradeDataDic = buildUpgradeDatas.ToDictionary(row => row.level);
}

/// <summary>A level of a building, and what leads to the next.</summary>
public sealed class BuildUpgradeData : IJsonOnDeserialized
{
    [RowKey] public int level;
    public int UnlockStarNumber;
    public ResourcesType UpgradeCostType = ResourcesType.Coin;
    public string UpgradeCostValue = "0";

    /// <summary>Units and the levels they must have reached, as "100101,3".</summary>
    public string[] UpgradeNeed = [];

    private ResourcesData? cost;

    [JsonIgnore] public ResourcesData UpgradeCost => cost ??= new(UpgradeCostType, UpgradeCostValue);
    [JsonIgnore] public List<int> NeedIdList { get; private set; } = [];
    [JsonIgnore] public List<int> NeedLevelList { get; private set; } = [];

    void IJsonOnDeserialized.OnDeserialized()
    {
        var needs = UpgradeNeed.Select(need => need.Split(','));
        NeedIdList = [.. needs.Select(need => int.Parse(need[0]))];
        NeedLevelList = [.. needs.Select(need => int.Parse(need[1]))];
    }
}
