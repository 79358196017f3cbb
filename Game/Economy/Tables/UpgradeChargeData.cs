using System.Globalization;
using System.Text.Json.Serialization;

namespace Game;

/// <summary>What a unit does and costs at each level, from 0 up. Several units may share one.</summary>
public sealed class UpgradeChargeData : IJsonOnDeserialized
{
    [RowKey] public int UnitUpgradeDataId;
    public UpgradeChargeType UnitUpgradeType;
    public ResourcesType UpgradeCostType = ResourcesType.Money;
    public ChargeData[] chargeData = [];

    [JsonIgnore] public Dictionary<int, ChargeData> ChargeDataDic { get; private set; } = [];

    public UpgradeChargeType GetChargeType() => UnitUpgradeType;
    public int GetMaxLevel() => chargeData[^1].level;

    void IJsonOnDeserialized.OnDeserialized()
    {
        ChargeDataDic = chargeData.ToDictionary(row => row.level);
        foreach (var row in chargeData) row.CostType = UpgradeCostType;
    }
}

/// <summary>What the level of a unit controls.</summary>
public enum UpgradeChargeType
{
    Income,
    Count,
    Time,
    Speed,
    Efficiency,
    IncomeDecoration,
    Capacity,
    CoinDecoration,
}

/// <summary>The effect at a level, and the price of the next one.</summary>
public sealed class ChargeData
{
    [RowKey] public int level;
    public int AddStarExp = 2;

    /// <summary>An amount such as "1.5/K" where the unit earns something, a plain number everywhere else.</summary>
    public string value = "0";
    public string UpgradeCostValue = "0";

    private ResourcesData? cost;
    private Currency? amount;
    private float? number;

    [JsonIgnore] public float ValueFloat => number ??= float.TryParse(value, NumberStyles.Float, CultureInfo.InvariantCulture, out float read) ? read : 0;
    [JsonIgnore] public Currency Amount => amount ??= new(value, "/");
    [JsonIgnore] public ResourcesData UpgradeCost => cost ??= new(CostType, UpgradeCostValue);

    internal ResourcesType CostType { get; set; }
}
