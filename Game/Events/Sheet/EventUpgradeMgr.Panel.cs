namespace Game;

// What the player has open.
public sealed partial class EventUpgradeMgr
{
    private const float TaskSeconds = 4;

    /// <summary>The building in the sheet, or -1.</summary>
    public int SelectBuildingId { get; internal set; } = -1;

    /// <summary>Opens a building. A field says what is missing until it is its turn to be built on.</summary>
    public void Open(int id)
    {
        int building = BuildUnitId.GetBuildId(id);
        if (GetOffer(building) is EventBuildingStagingData { IsUnlock: false, IsAnnounced: false } field)
            ToastManager.Show(SayWhatIsMissing(field.buildModleData));
        else ShowUIFormBuildId(building);
    }

    public void OpenForTask(int id) => ShowUIFormBuildIdForTask(id);

    /// <summary>Opens the sheet of a building and turns the camera there.</summary>
    public void ShowUIFormBuildId(int buildingId)
    {
        if (EventWarehouseMgr.Instance.GetWarehouse(buildingId) is not null) GameManager.Instance.OpenStoreHouseUIByRay(buildingId);
        else if (BuildingDic.TryGetValue(buildingId, out var building)) Show(building);
    }

    /// <summary>Opens the sheet of a house and shows what in it brings a task on.</summary>
    public void ShowUIFormBuildIdForTask(int buildingId)
    {
        if (!BuildingDic.TryGetValue(BuildUnitId.GetBuildId(buildingId), out var building)) return;
        Show(building);
        bool isAboutGoods = buildingId == building.BuildingId && building.NowProgress < 1; // those have to be raised first
        UIManager.Get<EventUpgradePanel>().Signpost.PointAt(isAboutGoods ? building.MainUnit.UnitId : buildingId, TaskSeconds);
    }

    // What is to be raised there is only known once its house stands.
    private Phrase SayWhatIsMissing(EventBuildModleData field)
    {
        var before = BuildingDic[BuildUnitId.GetBuildId(field.ShowUnlockId)];
        return before.IsUnlock && UnitDic.TryGetValue(field.ShowUnlockId, out var unit) ? Texts.NeedsLevel(unit.Name, field.ShowUnlockValue)
            : Texts.BuildFirst(before.Name);
    }

    private void Show(EventBuildingStagingData building)
    {
        building.IsUpgradeOverButNoShowUI = false;
        UIManager.Close<EventUpgradePanel>(); // what is open is not opened anew
        UIManager.Open<EventUpgradePanel>(_ => SelectBuildingId = building.BuildingId);
        GameManager.Instance.ChangeUpdateCamera(building.BuildingId);
    }
}
