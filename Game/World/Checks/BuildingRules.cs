namespace Game;

/// <summary>A need of one building, which only counts where that building stands.</summary>
public abstract class BuildingRule(int buildingId) : SceneRule
{
    public sealed override IEnumerable<string> FindFaults(BuiltScene scene) =>
        scene.Building(buildingId) is { } building ? FindFaults(building).Select(fault => $"{(BuildingType)buildingId}: {fault}.") : [];

    protected abstract IEnumerable<string> FindFaults(BuildSceneBase building);
}

/// <summary>Queues of that name, each with room for so many.</summary>
public sealed class Queues(int buildingId, string name, int places) : BuildingRule(buildingId)
{
    protected override IEnumerable<string> FindFaults(BuildSceneBase building)
    {
        var queues = BuiltScene.Named<CQueue>(building, name);
        if (queues.Count == 0) yield return $"there is no queue {name}";
        foreach (var queue in queues)
            if (queue.Places.Count < places) yield return $"{name} has {queue.Places.Count} places and needs {places}";
    }
}

/// <summary>Points of that name, at least so many.</summary>
public sealed class Points(int buildingId, string name, int count) : BuildingRule(buildingId)
{
    protected override IEnumerable<string> FindFaults(BuildSceneBase building)
    {
        int found = BuiltScene.Named<Node>(building, name).Count;
        if (found < count) yield return $"{name} has {found} points and needs {count}";
    }
}

/// <summary>A way of that name that leads somewhere.</summary>
public sealed class Routes(int buildingId, string name) : BuildingRule(buildingId)
{
    protected override IEnumerable<string> FindFaults(BuildSceneBase building)
    {
        if (BuiltScene.Named<LinePath>(building, name) is not [{ Children.Count: > 0 }, ..]) yield return $"the way {name} leads nowhere";
    }
}

/// <summary>The places of a unit, at least so many.</summary>
public sealed class Places(int unitId, int count) : BuildingRule(BuildUnitId.GetBuildId(unitId))
{
    protected override IEnumerable<string> FindFaults(BuildSceneBase building)
    {
        int found = building.GetUnit(unitId)?.Seat?.gameObjects.Count ?? 0;
        if (found < count) yield return $"unit {unitId} has {found} places and needs {count}";
    }
}

/// <summary>A unit that changes its looks.</summary>
public sealed class Looks(int unitId) : BuildingRule(BuildUnitId.GetBuildId(unitId))
{
    protected override IEnumerable<string> FindFaults(BuildSceneBase building)
    {
        if (building.GetUnit(unitId) is not { evolveModels.Count: > 0 }) yield return $"unit {unitId} has no model to evolve to";
    }
}

/// <summary>Every model of one unit shows a thing for each place of another, so that nobody sits down on nothing.</summary>
public sealed class VisiblePlaces(int unitId, int placesOf) : BuildingRule(BuildUnitId.GetBuildId(unitId))
{
    protected override IEnumerable<string> FindFaults(BuildSceneBase building)
    {
        var models = building.GetUnit(unitId)?.evolveModels ?? [];
        if (models.Count == 0) yield return $"unit {unitId} has no model to evolve to";
        int places = building.GetUnit(placesOf)?.Seat?.gameObjects.Count ?? 0;
        for (int i = 0; i < models.Count; i++)
        {
            int seen = models[i]().Find<Seat>()?.gameObjects.Count ?? 0;
            if (seen != places) yield return $"model {i + 1} of unit {unitId} shows {seen} things for {places} places of unit {placesOf}";
        }
    }
}
