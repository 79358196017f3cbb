namespace Game;

/// <summary>
/// What can be bought in a home world: every building and unit with its level, its price and what it brings.
/// It carries out the purchases and answers the rest of the game's questions about levels.
/// </summary>
public sealed partial class UpgradeManager : SingleInstance<UpgradeManager>, IEconomy
{
    private const string sceneUpgradeDataPath = "GameData/UpgradeData/SceneUpgradeData";

    /// <summary>The table of this world.</summary>
    public SceneUpgradeData sceneUpgradeData { get; private set; } = new();

    public Dictionary<int, BuildingStagingData> BuildingDic { get; } = [];
    public Dictionary<int, UnitStagingData> UnitDic { get; } = [];

    /// <summary>The units of each building, in the order of the table.</summary>
    public Dictionary<int, List<int>> AllUnitInBuilding { get; } = [];

    /// <summary>The countdowns of buildings that are being built.</summary>
    public List<BuildUnlockTimeText> UnlockTimeList { get; } = [];

    /// <summary>Reads the table and what the player has reached.</summary>
    public override void Init()
    {
        sceneUpgradeData = DataManager.ReadObject<SceneUpgradeData>(sceneUpgradeDataPath + GameManager.Instance.WorldId);
        sceneUpgradeData.Init();
        foreach (var row in sceneUpgradeData.buildModleData) Add(new BuildingStagingData(row));
        FindAddedIncomes();
        OpenWhatIsDue();
        foreach (int id in sceneUpgradeData.buildingUnlockTimes) BuildingDic.GetValueOrDefault(id)?.UnlockBuildInit();
        MarkHiddenUnits();
    }

    /// <summary>The level of a unit; one that this world does not have may still have a saved one.</summary>
    public int GetUnitLevel(int unitId) => UnitDic.TryGetValue(unitId, out var unit) ? unit.curlevel : SavedLevels.Get(unitId);

    /// <summary>The level of a building; one that this world does not have may still have a saved one.</summary>
    public int GetBuildLevel(int buildingId) => BuildingDic.TryGetValue(buildingId, out var building) ? building.curLevel : SavedLevels.Get(buildingId);

    /// <summary>The level of a building or a unit, whichever the id belongs to.</summary>
    public int GetLevel(int id) => BuildUnitId.GetIdType(id) == UnitOrBuildType.Build ? GetBuildLevel(id) : GetUnitLevel(id);

    IEnumerable<int> IEconomy.Buildings => BuildingDic.Keys;
    IEnumerable<int> IEconomy.Units => UnitDic.Keys;
    int IEconomy.GetLastLevel(int unit) => UnitDic[unit].upgradeChargeData.GetMaxLevel();
    int IEconomy.GetDirectorLevel(int id) => DirectorManager.Instance.GetDiretorLevel(id);
    bool IEconomy.Has(int id) => BuildUnitId.GetIdType(id) == UnitOrBuildType.Build ? BuildingDic.ContainsKey(id) : IsHaveUnitid(id);
    IOffer? IEconomy.GetOffer(int building) => BuildingDic.GetValueOrDefault(building);
    Currency IEconomy.GetIncome() => GameManager.Instance.GetIncome();
    void IEconomy.Open(int id) => GameManager.Instance.OpenUpgradeUIByRay(id);
    void IEconomy.OpenForTask(int id) => GameManager.Instance.OpenUpgradeUIByTask(id);

    public int GetUnitEvolveLevel(int unitId) =>
        UnitDic.TryGetValue(unitId, out var unit) ? unit.curEvolveLevel : SavedLevels.GetEvolutions(unitId);

    /// <summary>What the table gives a unit at a level; money as a plain number.</summary>
    public float GetUnitValue(int unitId, int level)
    {
        var unit = UnitDic[unitId];
        return unit.chargeType == UpgradeChargeType.Income ? unit.GetEffect(level).GetValueFloat() : unit.upgradeChargeData.ChargeDataDic[level].ValueFloat;
    }

    /// <summary>How much the unit's level brings now, unless it is money.</summary>
    public float GetUnitEffect(int unitId) => UnitDic.GetValueOrDefault(unitId)?.CurEffect ?? 0;

    public Currency GetUnitIncomeEffect(int unitId) => UnitDic.GetValueOrDefault(unitId)?.CurIncomeEffect ?? new Currency(0);
    public UpgradeChargeType GetUnitChargeType(int unitId) => UnitDic.GetValueOrDefault(unitId)?.chargeType ?? UpgradeChargeType.Income;
    public bool IsHaveUnitid(int unitId) => UnitDic.ContainsKey(unitId);
    public bool GetBuildUnlock(int buildid) => BuildingDic.GetValueOrDefault(buildid) is { IsUnlock: true };
    public int GetBuildUnitAllLevel(int buildingId) => BuildingDic.GetValueOrDefault(buildingId)?.GetAllUnitLevel() ?? 0;
    public int GetBuildUnlockStar(int id) => BuildingDic.GetValueOrDefault(id)?.UnlockNeedStartCount ?? 0;
    public string GetBuildIcon(int id) => BuildingDic[id].IconName;

    /// <summary>The lowest level among the buildings that can still grow.</summary>
    public int GetMinLevel() =>
        BuildingDic.Values.Where(building => !building.IsFullyGrown).Select(building => building.curLevel).DefaultIfEmpty(99999).Min();

    /// <summary>Seconds until the next building is finished, or -1 when none is being built.</summary>
    public int GetUnlockTimeMin() => UnlockTimeList.Select(countdown => countdown.FillAmoutMaxTime - countdown.FillAmoutNowTime).DefaultIfEmpty(-1).Min();

    /// <summary>Brings up to date whatever may have waited for a level that has changed.</summary>
    public void UpgardAfterDo()
    {
        OpenWhatIsDue();
        if (SelectBuildingId > 0) ChangeUnitId(SelectUnitId);
        GameManager.Instance.IncomeCallback.Send();
    }

    private void OpenWhatIsDue()
    {
        foreach (var unit in UnitDic.Values)
            if (unit.IsDue) unit.Upgrade();
    }

    private void Add(BuildingStagingData building)
    {
        BuildingDic.Add(building.BuildingId, building);
        AllUnitInBuilding.Add(building.BuildingId, [.. building.UnitList.Select(unit => unit.UnitId)]);
        foreach (var unit in building.UnitList) UnitDic.Add(unit.UnitId, unit);
    }

    // What comes into view later is marked as new until the player has looked at it.
    private void MarkHiddenUnits()
    {
        string key = $"FristUpgradeInit{GameManager.Instance.WorldId}";
        if (PlayerPrefsDictionary.GetInt(key, 0) != 0) return;
        PlayerPrefsDictionary.SetInt(key, 1);
        foreach (var unit in UnitDic.Values.Where(unit => unit.uIButtonStatusType == UIButtonStatusType.NoShow)) SavedLevels.SetNew(unit.UnitId, true);
    }
}
