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

/// <summary>
/// Points that people can get to. Who stands there, and is not at work on something, has to have the ground for himself: <paramref name="reach"/> is short
/// then. Nothing is asked of a building site, on which other things stand.
/// </summary>
public sealed class OpenGround(IEnumerable<Vector3> points, float reach = 0.8f) : LayoutNeed
{
    public override IEnumerable<string> FindFaults(BuildSceneBase building) =>
        from point in points
        where building.Ground is not { Active: true } && Stage.Current.NavMesh.Nearest(point, reach) is null
        select $"nobody gets to the place at {point:0.0}";
}

/// <summary>A way that leads somewhere.</summary>
public sealed class Way(LinePath path, [CallerArgumentExpression(nameof(path))] string name = "") : LayoutNeed
{
    public override IEnumerable<string> FindFaults(BuildSceneBase building)
    {
        if (path.Children.Count == 0) yield return $"the way {name} leads nowhere";
    }
}
