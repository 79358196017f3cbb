namespace Game;

/// <summary>Lets things for the collection drop near buildings. There are none, so every roll misses.</summary>
public sealed class DropCtrl : Component
{
    public void InitItemDrop() { }
    public void Unlock() { }

    /// <summary>What lies in the world to be found.</summary>
    public Node? Relic => null;

    public bool IsShowItem(IReadOnlyList<Node> points, int buildId, bool isExclusiveToNoble) => false;
}
