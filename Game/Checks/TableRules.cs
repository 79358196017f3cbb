namespace Game;

/// <summary>What the player can buy stands somewhere and can be shown to him, and what stands there he can buy.</summary>
public sealed class BoughtBuildingsStand : SceneRule
{
    public override IEnumerable<string> FindFaults(BuiltScene scene)
    {
        foreach (int id in GameManager.Economy.Buildings)
        {
            if (scene.Building(id) is null) yield return $"{(BuildingType)id} can be bought and stands nowhere.";
            else if (scene.All<BuildingTag>().All(tag => tag.UnitId != id)) yield return $"{(BuildingType)id} has no camera tag.";
            else if (scene.Building(id)!.units.Count > 0 && !scene.All<BuildingTag>().Any(tag => tag.UnitId == id && tag.Ground.Width > 0))
                yield return $"{(BuildingType)id} cannot be tapped: its tag has no size.";
        }
        if (!GameManager.Economy.Buildings.Any()) yield break;
        foreach (var building in scene.Buildings.Where(building => !GameManager.Economy.Buildings.Contains(building.unitId)))
            yield return $"{building.Node.Name} stands there and cannot be bought.";
    }
}

/// <summary>A building that has come further than its looks shows nothing new.</summary>
public sealed class LevelsHaveTheirLooks : SceneRule
{
    public override IEnumerable<string> FindFaults(BuiltScene scene) =>
        from building in scene.Buildings
        where building.models.Count > 0 && building.level > building.models.Count
        select $"{building.Node.Name} has no model for level {building.level}.";
}

/// <summary>What visitors pay in a building counts as its income, or the house would earn nothing with it while the player is away.</summary>
public sealed class PayIsCounted : SceneRule
{
    public override IEnumerable<string> FindFaults(BuiltScene scene) =>
        from building in BuildingFacts.All
        where building.IsOpen && building.Income == new Currency()
            && UpgradeManager.Instance.BuildingDic[building.Id].UnitList.Any(unit => unit is { chargeType: UpgradeChargeType.Income, curlevel: > 0 })
        select $"{building.Name} is paid, and its facts know of no income.";
}

/// <summary>What is being built is seen, wherever that is.</summary>
public sealed class BuildingsHaveSites : SceneRule
{
    public override IEnumerable<string> FindFaults(BuiltScene scene) =>
        from sites in scene.All<UnlockFxMgr>()
        from id in GameManager.Economy.Buildings.Except(sites.DataList.Select(site => site.Id))
        where GameManager.Economy.GetOffer(id) is { IsUnlock: false }
        select $"Building {id} has no building site.";
}

/// <summary>Carts get to every barn of a fair and away from it, and the camera finds it.</summary>
public sealed class BarnsAreServed : SceneRule
{
    public override IEnumerable<string> FindFaults(BuiltScene scene)
    {
        foreach (var trade in scene.All<EventWarehouseMgr>())
        foreach (var barn in trade.warehouses)
        {
            if (!trade.OutPaths.HavePath(barn.Id)) yield return $"Barn {barn.Id} has no way out.";
            if (scene.All<BuildingTag>().All(tag => tag.UnitId != barn.Id)) yield return $"Barn {barn.Id} has no camera tag.";
        }
    }
}

/// <summary>Whatever a unit counts has a place for the most that can be bought.</summary>
public sealed class BoughtThingsHaveRoom : SceneRule
{
    public override IEnumerable<string> FindFaults(BuiltScene scene)
    {
        var economy = GameManager.Economy;
        foreach (int id in economy.Units)
        {
            if (economy.GetUnitChargeType(id) is not (UpgradeChargeType.Count or UpgradeChargeType.Capacity) || scene.Unit(id)?.Places is not { } places)
                continue;
            float most = economy.GetUnitValue(id, economy.GetLastLevel(id));
            if (most > places.gameObjects.Count) yield return $"Unit {id} can grow to {most} and has {places.gameObjects.Count} places.";
        }
    }
}

/// <summary>What the player buys he also sees: every unit is part of its building, and what is to be beautiful has looks.</summary>
public sealed class BoughtThingsAreSeen : SceneRule
{
    public override IEnumerable<string> FindFaults(BuiltScene scene)
    {
        foreach (int id in GameManager.Economy.Units)
        {
            if (scene.Building(BuildUnitId.GetBuildId(id)) is not { } building) continue;
            if (building.GetUnit(id) is not { } unit) yield return $"Unit {id} can be bought and is not part of {building.Node.Name}.";
            else if (GameManager.Economy.GetUnitChargeType(id) is UpgradeChargeType.IncomeDecoration or UpgradeChargeType.CoinDecoration && !unit.HasLooks)
                yield return $"Unit {id} can be bought and not be seen.";
        }
    }
}

/// <summary>Every look of a building has furniture for all places, so that nobody sits down on nothing.</summary>
public sealed class FurnitureFitsItsPlaces : SceneRule
{
    public override IEnumerable<string> FindFaults(BuiltScene scene)
    {
        foreach (var building in scene.Buildings)
        {
            foreach (string fault in FindFaults(building, "the building", building.models)) yield return fault;
            foreach (var unit in building.units)
                foreach (string fault in FindFaults(building, $"unit {unit.unitId}", unit.evolveModels)) yield return fault;
        }
    }

    private static IEnumerable<string> FindFaults(BuildSceneBase building, string owner, IReadOnlyList<Func<Node>> models)
    {
        var furnished = models.Select(model => model().FindAll<Seat>().Where(things => things.Furnishes != 0).ToArray()).ToArray();
        foreach (int id in furnished.SelectMany(seats => seats).Select(things => things.Furnishes).Distinct())
        {
            int places = building.GetUnit(id)?.Places?.gameObjects.Count ?? 0;
            for (int i = 0; i < models.Count; i++)
            {
                int seen = furnished[i].Where(things => things.Furnishes == id).Sum(things => things.gameObjects.Count);
                if (seen == 0 || places % seen != 0)
                    yield return $"{building.Node.Name}: model {i + 1} of {owner} shows {seen} things for {places} places of unit {id}.";
            }
        }
    }
}
