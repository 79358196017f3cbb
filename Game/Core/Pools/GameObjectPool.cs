namespace Game;

/// <summary>Keeps things that come and go often, so that they need not be built each time. The one put back first is handed out first.</summary>
public sealed class GameObjectPool(Func<Node> gameObject)
{
    private const int poolMax = 100;

    private readonly List<Node> livePool = [], deathPool = [];

    /// <summary>A new one stands at the top of the scene; a spare one stays where it was.</summary>
    public Node GetGameObject() => GetGameObject(Stage.Current.Root);

    public Node GetGameObject(Node parent)
    {
        deathPool.RemoveAll(static spare => spare.IsDestroyed);
        var thing = deathPool.FirstOrDefault();
        if (thing is null) parent.Add(thing = gameObject());
        else deathPool.RemoveAt(0);
        livePool.Add(thing);
        thing.Active = true;
        return thing;
    }

    /// <summary>Puts a thing back. More spares than there is room for are destroyed.</summary>
    public void RemoveGameObject(Node thing)
    {
        if (deathPool.Count < poolMax) deathPool.Add(thing);
        else thing.Destroy();
        livePool.Remove(thing);
        livePool.RemoveAll(static live => live.IsDestroyed);
        thing.Active = false;
    }

    /// <summary>Forgets everything it has handed out or keeps.</summary>
    public void Clean()
    {
        livePool.Clear();
        deathPool.Clear();
    }
}
