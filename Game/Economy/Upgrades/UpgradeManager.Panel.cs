namespace Game;

// What the player has open, and where the camera looks meanwhile.
public sealed partial class UpgradeManager
{
    /// <summary>The building in the upgrade panel, or -1.</summary>
    public int SelectBuildingId { get; set; } = -1;

    /// <summary>The unit chosen there, or -1. It stays known when the panel closes.</summary>
    public int SelectUnitId { get; private set; } = -1;

    /// <summary>A building is about to gain a level.</summary>
    public bool isBuildDoingUpgrade { get; private set; }

    /// <summary>Opens the panel at a unit, or at the first of the building that can be shown.</summary>
    public void ShowUIFormUnitId(int unitId, UnitOrBuildType type = UnitOrBuildType.Unit, bool isTaskGuide = false)
    {
        var building = BuildingDic.GetValueOrDefault(BuildUnitId.GetBuildId(unitId));
        if (SelectBuildingId != -1) UIManager.Close<UpgradePanel>(); // what is open is not opened anew
        (SelectBuildingId, SelectUnitId) = (-1, -1);
        if (building is not { curLevel: > 0 }) return;
        int shown = UnitDic.GetValueOrDefault(unitId) is { uIButtonStatusType: not UIButtonStatusType.NoShow } ? unitId : building.FindOneCanShow();
        if (shown == 0) return;
        (SelectBuildingId, SelectUnitId) = (building.BuildingId, shown);
        boughtUnits.Clear();
        UIManager.Open<UpgradePanel>(panel => panel.About(SelectBuildingId, SelectUnitId, isTaskGuide ? type : null));
        BuildManager.Instance.GetBuild(SelectBuildingId)?.CreateGreenMode(SelectUnitId);
    }

    /// <summary>Chooses another unit: the world shows what its next level will bring.</summary>
    public void ChangeUnitId(int unitId)
    {
        SelectUnitId = unitId;
        UpgradeTipsMgr.Instance.HideAll();
        if (isBuildDoingUpgrade) return; // the building is admired first
        BuildManager.Instance.GetBuild(SelectBuildingId)?.CreateGreenMode(unitId);
        GameManager.Instance.ChangeUpdateCamera(unitId);
    }
}
