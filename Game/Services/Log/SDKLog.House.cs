namespace Game;

// What happens in the house while it is open.
public static partial class SDKLog
{
    private static readonly Saved<int> ratsReported = new("RATOVERNUMBER", 1), ordersPaid = new("POrderFinishNumber", 0);

    public static void RatsEvent(bool hadHelp) =>
        DesignEvent($"Rat:{StarLevel}:{WorldId}:{ratsReported.Value++}:{hadHelp}");

    public static void OrderEvent(string happened, PO_OrderData order) => DesignEvent($"{happened}:{order.RewardId}:{order.NeedId}:{ordersPaid.Value}");

    public static void OrderPaid(PO_OrderData order, int seconds)
    {
        OrderEvent("OrderReward", order);
        ordersPaid.Value++;
        SDKTDLog("Order", ("OrderType", order.IsVIP ? "VIP" : "Normal"), ("time", seconds), ("count", ordersPaid.Value));
    }
}
