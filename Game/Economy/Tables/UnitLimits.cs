using System.Text.Json.Serialization;

namespace Game;

/// <summary>The evolutions of a unit, in order.</summary>
public sealed class UnitEvolveLimit
{
    [RowKey] public int UnitEvolveLimitId;
    public UnitEvolveData[] unitEvolveDatas = [];

    /// <summary>An evolution without a model of its own keeps the one before.</summary>
    public void Init()
    {
        int model = 0;
        foreach (var row in unitEvolveDatas)
        {
            row.IsChangeMode = row.ChangemodelIndex != -1;
            if (row.IsChangeMode) model = row.ChangemodelIndex;
            else row.ChangemodelIndex = model;
        }
    }
}

/// <summary>An evolution, and the level of the unit at which it is offered.</summary>
public sealed class UnitEvolveData
{
    [RowKey] public int level;
    public int ChangemodelIndex = -1;
    public ResourcesType EvolveCostType = ResourcesType.Money;
    public string EvolveCostValue = "0";
    public ResourcesData[] EvolveReward = [];

    private ResourcesData? cost;

    [JsonIgnore] public bool IsChangeMode { get; internal set; }
    [JsonIgnore] public ResourcesData EvolveCost => cost ??= new(EvolveCostType, EvolveCostValue);
}

/// <summary>What holds a unit at a level until it is reached, in order of the levels.</summary>
public sealed class UnitUpgradeLimit
{
    [RowKey] public int Id;
    public UnitUpgrdeLimitData[] LimitDatas = [];
}

public sealed class UnitUpgrdeLimitData
{
    public int level, UpgradeLimitId, UpgradeLimitValue;
    public UpgradeLimitNeed UpgradeLimit;
}

public enum UpgradeLimitNeed
{
    DirectorLevel,
    UnitLevel,
    BuildLevel,
    StarNumber,
    EvolveNumber,
}
