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
