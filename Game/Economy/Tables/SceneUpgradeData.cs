using System.Text.Json.Serialization;

namespace Game;

/// <summary>Everything that can be bought in a world, level by level: its buildings and the units in them.</summary>
[Table("GameData/UpgradeData/SceneUpgradeData*")]
public sealed class SceneUpgradeData
{
    public BuildModleData[] buildModleData = [];
    public UnitData[] unitData = [];
    public UnitTypeData[] unitTypeDatas = [];
    public UpgradeChargeData[] upgradeChargeData = [];
    public UnitEvolveLimit[] unitEvolveLimits = [];
    public UnitUpgradeLimit[] unitUpgradeLimit = [];

    /// <summary>The buildings whose countdown goes on when the world starts.</summary>
    public int[] buildingUnlockTimes = [];

    [JsonIgnore] public Dictionary<int, UnitData> UnitDataDic { get; private set; } = [];
    [JsonIgnore] public Dictionary<int, UnitTypeData> unitTypeDataDic { get; private set; } = [];
    [JsonIgnore] public Dictionary<int, UpgradeChargeData> UpgradeChargeDataDic { get; private set; } = [];
    [JsonIgnore] public Dictionary<int, UnitEvolveLimit> unitEvolveLimitDic { get; private set; } = [];
    [JsonIgnore] public Dictionary<int, UnitUpgradeLimit> unitUpgradeLimitDic { get; private set; } = [];

    public void Init()
    {
        UnitDataDic = unitData.ToDictionary(row => row.UnitId);
        unitTypeDataDic = unitTypeDatas.ToDictionary(row => row.UnitTypeId);
        UpgradeChargeDataDic = upgradeChargeData.ToDictionary(row => row.UnitUpgradeDataId);
        unitEvolveLimitDic = unitEvolveLimits.ToDictionary(row => row.UnitEvolveLimitId);
        unitUpgradeLimitDic = unitUpgradeLimit.ToDictionary(row => row.Id);
        foreach (var row in unitEvolveLimits) row.Init();
    }
}
