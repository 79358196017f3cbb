namespace Game;

/// <summary>Brings a thing back to its pool when its time is up. The time stands still while the thing is hidden.</summary>
public sealed class GameObjectInfo : Component
{
    public float lifetime { get; set; }
    public string poolName { get; set; } = "";

    protected override void OnUpdate()
    {
        if (lifetime <= 0) return;
        lifetime -= Delta;
        if (lifetime > 0) return;
        lifetime = 0;
        PoolManager.Instance.RemoveGameObject(poolName, Node);
    }
}
