namespace Game;

// What a tap in the world reaches.
public sealed partial class GameManager
{
    /// <summary>What taps go through.</summary>
    internal const int UntouchableLayer = 2;

    /// <summary>Gives a tap to rats and people first, wherever they are, then to what is in front, until somebody answers.</summary>
    public void OnClick(Vector2 pos)
    {
        if (GM.showOrHideModelMode)
        {
            Workbench.HideOrShow(Stage.Space.Nearest(pos, node => node.Layer != UntouchableLayer)?.Node);
            return;
        }
        var touched = Stage.Space.All(pos, node => node.Layer != UntouchableLayer).SelectMany(hit => GetTappables(hit.Node));
        foreach (var thing in touched.OrderByDescending(thing => thing.TapPriority))
            if ((thing.TapPriority > 0 || NoviceGuidance.Instance.isCanClickBuild) && Stage.Screen.Offer(pos, thing, thing.Tap)) return;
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
        UIManager.Get<EventStoreHousePanel>().ShowBarn(warehouse);
        if (trade.GetWarehouse(warehouse) is not null) trade.ChoiceId(warehouse);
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
