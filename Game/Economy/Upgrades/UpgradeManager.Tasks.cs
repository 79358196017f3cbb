namespace Game;

// What tasks and locked rooms ask.
public sealed partial class UpgradeManager
{
    /// <summary>The unit that a task about a building, a type of unit or a unit should point at.</summary>
    public int GetMissionUnitId(int id)
    {
        if (BuildingDic.TryGetValue(id, out var building)) return (FindForTask(building) ?? building.UnitList.FirstOrDefault())?.UnitId ?? id;
        return BuildUnitId.IsUnitType(id) ? BuildUnitId.GetUnitId((UnitType)id, 1) : id;
    }

    /// <summary>Whether it should point at the building itself, because no unit has anything left to buy.</summary>
    public UnitOrBuildType GetIdType(int id) =>
        BuildingDic.TryGetValue(id, out var building) && FindForTask(building) is null ? UnitOrBuildType.Build : UnitOrBuildType.Unit;

    /// <summary>Marks what a task is about. Tables write its id as a text.</summary>
    public void ShowUpgradeTipsTask(string buildingId, int taskId) => FindMark(buildingId)?.ShowObj(taskId);

    public void HideUpgradeTipsTask(string buildingId, int taskId) => FindMark(buildingId)?.HideObj(taskId);

    public int GetUnlockGoldUnitCount() => UnitDic.Values.Count(unit => unit.IsUnlock && (unit.IsGold || unit.IsCoinGold));

    /// <summary>The decoration to offer next, or 0; the vaults come first.</summary>
    public int GetUnlockGoldUnitId()
    {
        int[] vaults = [BuildUnitId.MedicalRoomCoinDecoration, BuildUnitId.LibraryCoinDecoration];
        return vaults.Concat(UnitDic.Keys).FirstOrDefault(IsOffered);

        bool IsOffered(int id) => UnitDic.GetValueOrDefault(id) is { IsUnlock: false } unit && (unit.IsGold || unit.IsCoinGold)
            && GetBuildLevel(BuildUnitId.GetBuildingId(id)) > 0;
    }

    /// <summary>What the player can raise for the least money, also while he still lacks that. It brings stars too.</summary>
    public UnitStagingData? FindCheapest() => BuildingDic.Values.Where(building => building.IsUnlock).SelectMany(building => building.UnitList)
        .Where(unit => unit is { IsUnlock: true, IsGold: false } && unit.GetNowCost()?.GetResourcesType() == ResourcesType.Money)
        .MinBy(unit => unit.GetNowCost()!.GetResourcesCurrency());

    /// <summary>Whether a unit has come into view, or a building can be bought.</summary>
    public bool GetUnlockConditionMet(int id)
    {
        if (BuildingDic.TryGetValue(id, out var building)) return StarLevelManager.Instance.curStarLevel >= building.UnlockNeedStartCount;
        return UnitDic.GetValueOrDefault(id) is { uIButtonStatusType: not UIButtonStatusType.NoShow };
    }

    /// <summary>What has to come first, in words.</summary>
    public string GetUnlockCondition(int id)
    {
        if (BuildingDic.TryGetValue(id, out var building)) return Texts.NeedsStarLevel(building.UnlockNeedStartCount).ToString();
        if (!UnitDic.TryGetValue(id, out var unit)) return "";
        int value = unit.Table.UnitShowNeedValue;
        return unit.Table.UnitShowNeedPre switch
        {
            UnitUIShowNeed.StarNumber => Texts.NeedsStarLevel(value).ToString(),
            UnitUIShowNeed.BuildLevel => Texts.NeedsLevel(BuildingDic[unit.Table.UnitShowNeedId].Name, value).ToString(),
            UnitUIShowNeed.UnitLevel => Texts.NeedsLevel(UnitDic[unit.Table.UnitShowNeedId].Name, value).ToString(),
            UnitUIShowNeed.UnitType =>
                Texts.NeedsLevel(UnitDic[BuildUnitId.GetUnitId((UnitType)unit.Table.UnitShowNeedId, 1)].Name, value).ToString(),
            _ => "",
        };
    }

    private BuildingLevelTag? FindMark(string id) =>
        int.TryParse(id, out int number) ? BuildManager.Instance.GetBuild(BuildUnitId.GetBuildId(GetMissionUnitId(number)))?.levelTag : null;

    private static UnitStagingData? FindForTask(BuildingStagingData building)
    {
        var shown = building.UnitList.Where(unit => unit is { uIButtonStatusType: not UIButtonStatusType.NoShow, IsGold: false })
            .OrderByDescending(unit => building.GetLimitLevel(unit.UnitId) > unit.curlevel).ToList(); // first those that the building waits for
        return shown.Find(unit => unit.uIStatusType == UIStatusType.DirectorLimit)
            ?? shown.Find(unit => unit is { uIButtonStatusType: not UIButtonStatusType.Max, uIStatusType: UIStatusType.None or UIStatusType.NoEnough });
    }
}
