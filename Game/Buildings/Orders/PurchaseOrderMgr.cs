namespace Game;

/// <summary>Orders for what the house grows and makes. Nobody orders anything yet.</summary>
public sealed class PurchaseOrderMgr : SingleInstance<PurchaseOrderMgr>
{
    public void StorehouseUpdate() { }
}
