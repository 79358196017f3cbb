namespace Game;

/// <summary>What the player can buy can be shown to him.</summary>
public sealed class EverythingIsFramed : SceneRule
{
    public override IEnumerable<string> FindFaults(BuiltScene scene)
    {
        var framed = scene.All<BuildingTag>().Select(tag => tag.UnitId).ToHashSet();
        var bought = UpgradeManager.Instance.BuildingDic.Keys.Concat(UpgradeManager.Instance.UnitDic.Keys);
        return bought.Where(id => !framed.Contains(id) && !framed.Contains(BuildUnitId.GetBuildId(id))).Select(id => $"{id} can be bought and has no camera tag.");
    }
}

/// <summary>Whatever a unit counts has a place for the most that can be bought.</summary>
public sealed class BoughtThingsHaveRoom : SceneRule
{
    public override IEnumerable<string> FindFaults(BuiltScene scene)
    {
        foreach (var (id, row) in UpgradeManager.Instance.UnitDic)
        {
            if (row.chargeType != UpgradeChargeType.Count || scene.Unit(id)?.Seat is not { } seat) continue;
            float most = row.upgradeChargeData.chargeData.Max(level => level.ValueFloat);
            if (most > seat.gameObjects.Count) yield return $"Unit {id} can grow to {most} and has {seat.gameObjects.Count} places.";
        }
    }
}
