namespace Game;

/// <summary>What the player can buy stands somewhere, and can be shown to him.</summary>
public sealed class BoughtBuildingsStand : SceneRule
{
    public override IEnumerable<string> FindFaults(BuiltScene scene)
    {
        foreach (int id in UpgradeManager.Instance.BuildingDic.Keys)
        {
            if (scene.Building(id) is null) yield return $"{(BuildingType)id} can be bought and stands nowhere.";
            else if (scene.All<BuildingTag>().All(tag => tag.UnitId != id)) yield return $"{(BuildingType)id} has no camera tag.";
        }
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
