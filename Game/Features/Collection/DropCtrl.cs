namespace Game;

/// <summary>Lets things for the collection drop near buildings. As long as there are none, every roll misses.</summary>
public sealed class DropCtrl : Component
{
    public void InitItemDrop() { }
    public void Unlock() { }

    public bool IsShowItem(IReadOnlyList<Node> points, int buildId, bool isExclusiveToNoble) => false;
    public bool IsShowItem_Library(IReadOnlyList<Node> points, int buildId, bool isExclusiveToNoble) => false;
}
