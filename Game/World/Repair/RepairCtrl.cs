namespace Game;

/// <summary>Knows what is broken in a home world, and notices when more breaks. Only one thing at a time is broken in a building.</summary>
public sealed class RepairCtrl : SingleInstance<RepairCtrl>
{
    private const float HandHeight = 2;

    private readonly List<RestorePoint> restorePoints = [];

    public IReadOnlyList<RestorePoint> Points => restorePoints;

    /// <summary>What can be repaired now; of several things the one that broke first.</summary>
    public Node? NextPoint => restorePoints.Where(point => point.IsShowPoint()).MinBy(point => point.GetId())?.Node;

    /// <summary>What breaks next in the buildings that stand: first all that waits for an income, then what waits for stars.</summary>
    public RepairEvent? Coming => restorePoints.Where(point => BuildManager.Instance.IsUnlock((int)point.buildingType)).Select(point => point.repairEvent)
        .OfType<RepairEvent>().OrderByDescending(next => next.m_limitType).ThenBy(next => next.limitValue).FirstOrDefault();

    /// <summary>Nothing will ever break in this world again.</summary>
    public static bool RestorePointAllCompled() => G.dc.gsd.repairTable.repairPoints.All(row => RestorePoint.CountDone(row) == row.repairEventsId.Length);

    /// <summary>How many things have been repaired in this world.</summary>
    public static int GetAllCompletedCount() => G.dc.gsd.repairTable.repairPoints.Sum(RestorePoint.CountDone);

    /// <summary>From now on things break. The first lesson of the world is over.</summary>
    public void IninValue()
    {
        LoadABData();
        foreach (var building in BuildingFacts.All)
            if (building.Damage is { } place && BuildManager.Instance.GetBuild(building.Id) is { } house
                && G.dc.gsd.repairTable.TryGetRepairPointMsg((BuildingType)building.Id, out var row))
                restorePoints.Add(house.Node.Add(new RestorePoint(row) { At = place }));
        Hear<UnitRaised>(_ => UpdateRepairState());
        Hear<BuildingOpened>(_ => UpdateRepairState());
        Hear<StarLevelReached>(_ => UpdateRepairState());
        UpdateRepairState();
    }

    /// <summary>Breaks whatever has come to its time, and tells the player.</summary>
    public void UpdateRepairState()
    {
        var income = GameManager.Instance.GetIncome();
        foreach (var building in restorePoints.GroupBy(point => point.buildingType))
        {
            if (!BuildManager.Instance.IsUnlock((int)building.Key) || building.Any(point => point.IsBusy)) continue;
            if (building.FirstOrDefault(point => point.IsDue(income)) is not { } next) continue;
            next.Break();
            CheckRepairButtonTip();
        }
    }

    /// <summary>Tells the player that something is broken, as long as anything is.</summary>
    public void CheckRepairButtonTip()
    {
        if (NextPoint is { } thing) ButtonTips.ShowQueue(ButtonTips.TipsType.RefurbishTips, () => BtnTipsOnClick(thing), thing);
    }

    private static void BtnTipsOnClick(Node thing)
    {
        CameraManager.Instance.LookAt(thing.Position);
        ObjectsShowOrHide.Instance.ShowObj("RenovateTaskGuide", thing.Position + HandHeight * Vector3.UnitY);
    }

    // Some players pay for repairs in another currency.
    private static void LoadABData()
    {
        if (AbData.GetABValue(AbData.gold_to_belif) != 1) return;
        G.dc.gsd.repairEventTable = DataManager.ReadObject<RepairVariant>($"{AbData.Variant}game_scene_{GameManager.Instance.WorldId}_GtoB").repairEventTable;
        G.dc.gsd.repairEventTable.Init();
    }
}
