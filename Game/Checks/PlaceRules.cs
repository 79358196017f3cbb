namespace Game;

/// <summary>A queue needs somebody to be the first.</summary>
public sealed class QueuesHaveAHead : SceneRule
{
    public override IEnumerable<string> FindFaults(BuiltScene scene) =>
        scene.All<CQueue>().Where(queue => queue.Places.Count == 0).Select(queue => $"A queue of {queue.Node.Parent?.Name} has no places.");
}

/// <summary>The last rule that fits counts, so people grow more impatient only when the rules rise.</summary>
public sealed class ImpatienceRises : SceneRule
{
    public override IEnumerable<string> FindFaults(BuiltScene scene) =>
        from queue in scene.All<CQueue>()
        where queue.NeedEmoji && (queue.EmojiDatas.Count == 0
            || queue.EmojiDatas.Zip(queue.EmojiDatas.Skip(1)).Any(pair => pair.First.Time >= pair.Second.Time))
        select $"The impatience in a queue of {queue.Node.Parent?.Name} does not rise.";
}

/// <summary>No building stands in another one.</summary>
public sealed class BuildingsStandApart : SceneRule
{
    public override IEnumerable<string> FindFaults(BuiltScene scene)
    {
        var plots = scene.All<BuildingTag>().Where(tag => tag.Ground.Width > 0).ToArray();
        return from pair in plots.Index()
               from other in plots.Take(pair.Index)
               where pair.Item.Ground.Overlaps(other.Ground)
               select $"Buildings {other.UnitId} and {pair.Item.UnitId} stand in one another.";
    }
}

/// <summary>No building stands on a street, in a sight, or beyond the edge of its world.</summary>
public sealed class BuildingsStandOnFreeGround : SceneRule
{
    public override IEnumerable<string> FindFaults(BuiltScene scene) =>
        from grounds in scene.All<IGrounds>()
        from tag in scene.All<BuildingTag>()
        where tag.Ground.Width > 0 && !grounds.HasRoomFor(tag.Ground)
        select $"Building {tag.UnitId} stands on a street, in a sight or beyond the edge of {grounds.GetType().Name}.";
}

/// <summary>Where a floor breaks nobody stands in line, works or walks, or people would stand in the hole.</summary>
public sealed class FloorsBreakAside : SceneRule
{
    private const float Reach = 0.85f;

    public override IEnumerable<string> FindFaults(BuiltScene scene)
    {
        foreach (var facts in BuildingFacts.All)
        {
            if (facts.Damage is not { } at || scene.Building(facts.Id) is not { } building) continue;
            var hole = building.Position + at;
            if (scene.All<CQueue>().Any(queue => queue.Places.Any(place => IsNear(hole, place.seat.Position))))
                yield return $"People stand in line where the floor of {facts.Name} breaks.";
            if (scene.All<DoAction>().Any(spot => IsNear(hole, spot.playPoint.Position)))
                yield return $"Somebody does something where the floor of {facts.Name} breaks.";
            if (scene.All<LinePath>().Any(path => Passes(path.GetPath(), hole))) yield return $"A way leads over where the floor of {facts.Name} breaks.";
        }
    }

    private static bool IsNear(Vector3 hole, Vector3 point) => Vector3.Distance(hole, point) < Reach;

    private static bool Passes(Vector3[] path, Vector3 hole) => path.Zip(path.Skip(1)).Any(leg =>
    {
        var way = leg.Second - leg.First;
        float share = way == default ? 0 : Math.Clamp(Vector3.Dot(hole - leg.First, way) / way.LengthSquared(), 0, 1);
        return IsNear(hole, leg.First + share * way);
    });
}

/// <summary>Every building finds in its layout what its code relies on.</summary>
public sealed class LayoutsFitTheirCode : SceneRule
{
    public override IEnumerable<string> FindFaults(BuiltScene scene) =>
        from building in scene.Buildings
        from need in building.Needs
        from fault in need.FindFaults(building)
        select $"{building.Node.Name}: {fault}.";
}

/// <summary>Of two routes with one id nobody ever takes the second.</summary>
public sealed class RoutesHaveTheirOwnIds : SceneRule
{
    public override IEnumerable<string> FindFaults(BuiltScene scene) =>
        from routes in scene.All<PathManager>()
        from id in routes.GetPathId().CountBy(id => id)
        where id.Value > 1
        select $"{routes.Node.Parent?.Name} has {id.Value} routes {id.Key}.";
}
