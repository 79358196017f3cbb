namespace Game;

/// <summary>Pools by name. A pool is used either always with a lifetime or never.</summary>
public sealed class PoolManager : SingleInstance<PoolManager>
{
    private readonly Dictionary<string, (GameObjectPool Pool, Node Parent)> pools = [];

    /// <summary>The first call under a name decides what the pool makes.</summary>
    public GameObjectPool CreateObjectPool(string poolName, Func<Node> template)
    {
        if (pools.TryGetValue(poolName, out var known)) return known.Pool;
        var parent = new Node(poolName);
        Node.Add(parent);
        pools[poolName] = (new GameObjectPool(template), parent);
        return pools[poolName].Pool;
    }

    /// <summary>Hands out a thing from the pool of that name, if there is one. With a lifetime it comes back by itself.</summary>
    public Node? GetGameObject(string poolName, float lifetTime) =>
        pools.TryGetValue(poolName, out var known) ? GetGameObject(poolName, known.Parent, lifetTime) : null;

    public Node? GetGameObject(string poolName, Node parent, float lifetTime)
    {
        if (!pools.TryGetValue(poolName, out var known)) return null;
        var thing = known.Pool.GetGameObject(parent);
        if (thing.Parent != parent)
        {
            var place = thing.Position;
            parent.Add(thing);
            thing.Position = place;
        }
        if (lifetTime <= 0) return thing;
        var info = thing.Components.OfType<GameObjectInfo>().FirstOrDefault() ?? thing.Attach(new GameObjectInfo());
        (info.poolName, info.lifetime) = (poolName, lifetTime);
        return thing;
    }

    public void RemoveGameObject(string poolName, Node thing)
    {
        if (pools.TryGetValue(poolName, out var known)) known.Pool.RemoveGameObject(thing);
    }
}
