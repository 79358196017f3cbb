namespace Game;

// What a tap in the world reaches.
public sealed partial class GameManager
{
    /// <summary>What taps go through.</summary>
    internal const int UntouchableLayer = 2;

    /// <summary>Gives a tap to rats and people first, wherever they are, then to what is in front.</summary>
    public void OnClick(Vector2 pos)
    {
        if (GM.showOrHideModelMode)
        {
            Workbench.HideOrShow(Stage.Space.Nearest(pos, node => node.Layer != UntouchableLayer)?.Node);
            return;
        }
        var touched = Stage.Space.All(pos, node => node.Layer != UntouchableLayer).Select(hit => GetTappables(hit.Node))
            .Where(things => things.Length > 0).ToArray();
        var first = touched.SelectMany(things => things).Where(thing => thing.TapPriority > 0).MaxBy(thing => thing.TapPriority);
        if (first?.Tap() == true || !NoviceGuidance.Instance.isCanClickBuild) return;
        if (Array.Find(touched, things => things[0].TapPriority == 0) is not { } nearest) return;
        foreach (var thing in nearest) thing.Tap();
    }

    /// <summary>Opens the panel where a unit is levelled up, and shows that unit. A building that is still closed tells what it needs.</summary>
    public void OpenUpgradeUIByRay(int unitId)
    {
        if (!UpgradeManager.Instance.BuildingDic.TryGetValue(BuildUnitId.GetBuildId(unitId), out var building)) return;
        if (!building.IsUnlock)
        {
            UIManager.Open<UnlockTip>(tip => tip.BuildingId = building.BuildingId);
            ObjectsShowOrHide.Instance.Hide("ButtonTip_UnlockTip");
            return;
        }
        UpgradeManager.Instance.ShowUIFormUnitId(unitId, BuildUnitId.GetIdType(unitId));
        if (UpgradeManager.Instance.SelectUnitId != -1) ChangeUpdateCamera(UpgradeManager.Instance.SelectUnitId);
    }

    /// <summary>Opens the storehouse of the event at a warehouse, or at the one that was chosen last.</summary>
    public void OpenStoreHouseUIByRay(int warehouse)
    {
        var trade = EventWarehouseMgr.Instance;
        UIManager.Open<EventStoreHousePanel>();
        if (trade.GetWarehouse(warehouse) is { IsUnlock: true }) trade.ChoiceId(warehouse);
        UpdateCamera(trade.Wid, CameraPosType.Normal);
    }

    /// <summary>What answers taps on the touched node or on the closest one above it.</summary>
    private static ITappable[] GetTappables(Node? node)
    {
        for (; node is not null; node = node.Parent)
            if (node.Components.OfType<ITappable>().ToArray() is { Length: > 0 } things) return things;
        return [];
    }
}
