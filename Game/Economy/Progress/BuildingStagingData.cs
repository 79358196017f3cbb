namespace Game;

/// <summary>How far the player has come with one building and the units in it.</summary>
public sealed partial class BuildingStagingData : IOffer
{
    public BuildingStagingData(BuildModleData data)
    {
        buildModleData = data;
        curLevel = SavedLevels.Start(BuildingId, first: data.IsInitUnlock ? 1 : 0, LastLevel);
        UnlockCost = new ResourcesData(data.UnlockCostType, data.UnlockCostValue);
        var units = UpgradeManager.Instance.sceneUpgradeData.UnitDataDic;
        UnitList = [.. data.AllUnitIdList.Select(id => new UnitStagingData(units[id], data.IncomeDirector))];
    }

    /// <summary>The building's row in the table.</summary>
    public BuildModleData buildModleData { get; }

    public int BuildingId => buildModleData.BuildingId;

    /// <summary>The building's name in the player's language.</summary>
    public string Name => Texts.Of(buildModleData.LanguageId);

    public string IconName => buildModleData.IconName;

    /// <summary>The building's units, in the order in which they are shown.</summary>
    public IReadOnlyList<UnitStagingData> UnitList { get; }

    /// <summary>0 while it is locked.</summary>
    public int curLevel { get; private set; }

    public bool IsUnlock => curLevel > 0;
    public bool IsFullyGrown => curLevel >= LastLevel;

    /// <summary>The price of the next level stands in the row of the level one has.</summary>
    public ResourcesData UpgradeCost => Row(curLevel).UpgradeCost;

    private int LastLevel => buildModleData.buildUpgradeDatas.Length;

    public int GetAllUnitLevel() => UnitList.Sum(unit => unit.curlevel);
    public bool CanPayLevel() => Wallet.Holds(UpgradeCost);
    public bool HasStarsForLevel() => StarLevelManager.Instance.curStarLevel >= GetUpdateStar();

    /// <summary>The star level that the next level asks for.</summary>
    public int GetUpdateStar() => Row(curLevel).UnlockStarNumber;

    /// <summary>One level up; the caller has paid for it.</summary>
    public void UpgradeBuilding()
    {
        SavedLevels.Set(BuildingId, ++curLevel);
        UpgradeManager.Instance.UpgardAfterDo();
        if (curLevel == 1) BuildManager.Instance.UnlockBuild(BuildingId);
        BuildManager.Instance.BuildUpGrade(BuildingId, curLevel);
    }

    /// <summary>The unit to show first when the player opens the building, or 0.</summary>
    public int FindOneCanShow()
    {
        var shown = UnitList.Where(unit => unit.uIButtonStatusType != UIButtonStatusType.NoShow);
        if (BuildingId != BuildUnitId.VIPDormitory) return shown.FirstOrDefault()?.UnitId ?? 0;
        // Its guest rooms come first: the newest, until all of them are there.
        var rooms = shown.Where(unit => unit.UnitTypeId == (int)UnitType.VIPDormitoryNumber).Select(unit => unit.UnitId).ToList();
        return rooms.Count == 0 ? 0 : rooms.Contains(BuildUnitId.VIPDormitoryNumber4) ? BuildUnitId.VIPDormitoryNumber1 : rooms.Max();
    }

    private BuildUpgradeData Row(int level) => buildModleData.buildUpgradeDataDic[Math.Clamp(level, 1, LastLevel)];
}
