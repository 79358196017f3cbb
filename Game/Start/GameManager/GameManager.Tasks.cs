namespace Game;

// Where the go buttons of tasks lead.
public sealed partial class GameManager
{
    private const float LitSeconds = 4;

    /// <summary>Opens what the task is about: the building's panel, or what it costs to unlock it.</summary>
    public void OpenUpgradeUIByTask(int id)
    {
        var upgrades = UpgradeManager.Instance;
        int unit = upgrades.GetMissionUnitId(id);
        if (!upgrades.BuildingDic.TryGetValue(BuildUnitId.GetBuildId(unit), out var building))
        {
            Stage.Log.Error($"Task {id} is about unit {unit}, which no building of this world has.");
            return;
        }
        if (building.IsUnlock)
        {
            // Coins may still lack, and no unit brings those.
            var type = id == building.BuildingId && UpgradeManager.IsReadyForLevel(building) ? UnitOrBuildType.Build : upgrades.GetIdType(id);
            upgrades.ShowUIFormUnitId(unit, type, isTaskGuide: true);
            UpdateCamera(upgrades.SelectUnitId, CameraPosType.Normal);
            return;
        }
        UIManager.Open<UnlockTip>(tip => tip.BuildingId = building.BuildingId);
        UpdateCamera(building.BuildingId, CameraPosType.LevelUp);
        ObjectsShowOrHide.Instance.Hide("ButtonTip_UnlockTip");
    }

    /// <summary>Opens the storehouse of the event and shows what in it the task is about: a warehouse, the carts or the sale.</summary>
    public void OpenEventWareHouseUIByTask(int id)
    {
        OpenStoreHouseUIByRay(id);
        UIManager.Get<EventStoreHousePanel>().Signpost.PointAt(id, LitSeconds);
    }

    public void OpenEventSkillUIByTask(int id) => UIManager.Open<SkillPanel>(panel => panel.Signpost.PointAt(id, LitSeconds));
}
