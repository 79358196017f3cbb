namespace Game;

/// <summary>What can be bought in an event.</summary>
public sealed partial class EventUpgradeMgr : SingleInstance<EventUpgradeMgr>, IEconomy
{
    public Dictionary<int, EventBuildingStagingData> BuildingDic { get; private set; } = [];
    public IReadOnlyDictionary<int, EventUnitStagingData> UnitDic { get; private set; } = new Dictionary<int, EventUnitStagingData>();

    /// <summary>Whether the buildings show all saved levels by now.</summary>
    public bool IsInitUnit { get; private set; }

    /// <summary>The player has bought something by himself. Until then he has enough to find out.</summary>
    public bool HasBought => UnitDic.Values.Any(static unit => unit.curlevel > 1)
        || EventWarehouseMgr.Instance.CarLevel > 1 || EventWarehouseMgr.Instance.warehouses.Any(static barn => barn.curlevel > 1);

    public override void Init()
    {
        var table = DataManager.ReadObject<EventSceneUpgradeData>($"ActivityData/{GameManager.Instance.WorldId}/SceneUpgradeData");
        BuildingDic = table.buildModleData.ToDictionary(row => row.BuildingId, row => new EventBuildingStagingData(row, table));
        UnitDic = BuildingDic.Values.SelectMany(building => building.UnitList).ToDictionary(unit => unit.UnitId);
    }

    /// <summary>Applies all levels to the world, a building in every frame.</summary>
    public void InitUnit() => Run(ApplyLevels());

    /// <summary>Buys the next level of a unit.</summary>
    public void UpgradeUnit(int id)
    {
        if (!UnitDic[id].Upgrade()) return;
        UpgradeGreenFxMgr.Instance.ShowFx(id);
        BuildManager.Instance.UnitUpGrade(id, UnitDic[id].curlevel);
        if (!GM.oneKeyUpgrade) Tell(new UnitRaised(id, UnitDic[id].curlevel));
    }

    public IEnumerable<int> Buildings => BuildingDic.Keys;
    public IEnumerable<int> Units => UnitDic.Keys;
    public int GetLastLevel(int unit) => UnitDic[unit].LastLevel;
    public int GetDirectorLevel(int id) => EventDirectorMgr.Instance.GetDiretorLevel(id);
    public bool Has(int id) => true;
    public int GetLevel(int id) => BuildingDic.GetValueOrDefault(id)?.curLevel ?? UnitDic.GetValueOrDefault(id)?.curlevel ?? 0;

    /// <summary>The main unit of a building opens its places; how much it makes there is no business of the scene.</summary>
    public UpgradeChargeType GetUnitChargeType(int unit) => IsMain(unit) ? UpgradeChargeType.Capacity : UnitDic[unit].chargeType;

    public float GetUnitValue(int unit, int level) =>
        IsMain(unit) ? BuildingDic[BuildUnitId.GetBuildId(unit)].GetPlaces(level) : UnitDic[unit].NowEffect.GetValueFloat();

    public IOffer? GetOffer(int building) => BuildingDic.GetValueOrDefault(building);
    public Currency GetIncome() => FairIncome.GetMoney();

    private bool IsMain(int unit) => BuildingDic[BuildUnitId.GetBuildId(unit)].MainUnit.UnitId == unit;

    private async Routine ApplyLevels()
    {
        foreach (var building in BuildingDic.Values)
        {
            if (building.IsUnlock) building.Show();
            building.UnlockBuildInit();
            await NextFrame();
        }
        LoadingManager.isLoadSceneFinish = true;
        IsInitUnit = true;
        BuildManager.Instance.InitCompleted();
    }
}
