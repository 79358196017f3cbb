namespace Game;

/// <summary>Orders for what the house grows and makes. Nobody orders anything yet.</summary>
public sealed class PurchaseOrderMgr : SingleInstance<PurchaseOrderMgr>
{
    public void StorehouseUpdate() { }

    /// <summary>A courier has been given so much of a stock, and still needs more.</summary>
    public void TakeGoods(string name, int number) { }
}
