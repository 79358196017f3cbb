namespace Game;

// Levels without waiting, reached only from the developer's workbench. They are bought as a player buys them. What they cost comes into the wallet without a
// word, since money that is earned counts for the milestones.
public sealed partial class EventUpgradeMgr
{
    public IEnumerable<(int Building, Func<string> Label)> Raisable =>
    [
        .. BuildingDic.Values.Select(static house => (house.BuildingId, (Func<string>)(() => house switch
        {
            { IsMaxLevel: true, MainUnit.IsMaxLevel: true } => $"{house.Name} Max",
            { IsDormitory: true, IsUnlock: true } => $"{house.Name} {house.MainUnit.curlevel}",
            _ => $"{house.Name} {house.curLevel}",
        }))),
        .. EventWarehouseMgr.Instance.warehouses.Select(static barn =>
            (barn.Id, (Func<string>)(() => $"Barn: {Goods.Of(barn.type).Name} {(barn.IsMax ? "Max" : barn.curlevel)}"))),
    ];

    public int GetMinLevel() => BuildingDic.Values.Where(static house => !house.IsMaxLevel).Select(static house => house.curLevel).DefaultIfEmpty(99999).Min();

    public void GM_UpgradeBuilding(int id)
    {
        if (BuildingDic.TryGetValue(id, out var house)) Raise(house);
        if (EventWarehouseMgr.Instance.GetWarehouse(id) is not { IsMax: false } barn) return;
        Afford(barn.Cost);
        barn.BtnClick();
    }

    public void GM_UpgradeAllBuildingLevel()
    {
        int next = GetMinLevel() + 1;
        foreach (var house in BuildingDic.Values.Where(house => !house.IsMaxLevel && house.curLevel < next)) GM_UpgradeBuilding(house.BuildingId);
    }

    public void UpgradeBuildDebugMode(int unitId) => GM_UpgradeBuilding(BuildUnitId.GetBuildId(unitId));

    // Where the house itself cannot grow any more, its beds or its work do.
    private void Raise(EventBuildingStagingData house)
    {
        if (house.IsMaxLevel)
        {
            RaiseMainUnit(house);
            return;
        }
        while (house is { IsUnlock: true, NowProgress: < 1 } && RaiseMainUnit(house)) { }
        Afford(house.UpgradeCost);
        house.BuyLevel();
        house.buildUnlockTimeText?.Finish();
    }

    private bool RaiseMainUnit(EventBuildingStagingData house)
    {
        if (house.MainUnit is not { IsMaxLevel: false, IsUpgradeLimit: false } unit) return false;
        Afford(unit.Cost);
        UpgradeUnit(unit.UnitId);
        return true;
    }

    private static void Afford(ResourcesData price) => G.dc.AddItem($"{price.GetResourcesType()}", price.GetResourcesCurrency());
}
