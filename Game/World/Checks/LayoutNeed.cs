using System.Runtime.CompilerServices;

namespace Game;

/// <summary>Something in its layout that the code of a building relies on. Each building names its own as <see cref="BuildSceneBase.Needs"/>.</summary>
public abstract class LayoutNeed
{
    public abstract IEnumerable<string> FindFaults(BuildSceneBase building);
}

/// <summary>A queue with room for so many.</summary>
public sealed class Line(CQueue queue, int places, [CallerArgumentExpression(nameof(queue))] string name = "") : LayoutNeed
{
    public override IEnumerable<string> FindFaults(BuildSceneBase building)
    {
        if (queue.Places.Count < places) yield return $"{name} has {queue.Places.Count} places and needs {places}";
    }
}

/// <summary>At least so many points.</summary>
public sealed class Points(IReadOnlyCollection<object> points, int count, [CallerArgumentExpression(nameof(points))] string name = "") : LayoutNeed
{
    public override IEnumerable<string> FindFaults(BuildSceneBase building)
    {
        if (points.Count < count) yield return $"{name} has {points.Count} points and needs {count}";
    }
}

/// <summary>A way that leads somewhere.</summary>
public sealed class Way(LinePath path, [CallerArgumentExpression(nameof(path))] string name = "") : LayoutNeed
{
    public override IEnumerable<string> FindFaults(BuildSceneBase building)
    {
        if (path.Children.Count == 0) yield return $"the way {name} leads nowhere";
    }
}

/// <summary>The places of a unit, at least so many.</summary>
public sealed class Places(int unitId, int count) : LayoutNeed
{
    public override IEnumerable<string> FindFaults(BuildSceneBase building)
    {
        int found = building.GetUnit(unitId)?.Seat?.gameObjects.Count ?? 0;
        if (found < count) yield return $"unit {unitId} has {found} places and needs {count}";
    }
}

/// <summary>A unit that changes its looks.</summary>
public sealed class Looks(int unitId) : LayoutNeed
{
    public override IEnumerable<string> FindFaults(BuildSceneBase building)
    {
        if (building.GetUnit(unitId) is not { evolveModels.Count: > 0 }) yield return $"unit {unitId} has no model to evolve to";
    }
}

/// <summary>Every model of one unit shows a thing for each place of another, so that nobody sits down on nothing.</summary>
public sealed class VisiblePlaces(int unitId, int placesOf) : LayoutNeed
{
    public override IEnumerable<string> FindFaults(BuildSceneBase building)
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
