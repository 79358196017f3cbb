namespace Game;

// What happens in the house while it is open.
public static partial class SDKLog
{
    private static readonly Saved<int> ratsReported = new("RATOVERNUMBER", 1), ordersPaid = new("POrderFinishNumber", 0);

    /// <summary>Reports the time played, and less often the longer it is.</summary>
    public static void TimePlayed(int minutes)
    {
        int every = minutes switch
        {
            <= 20 => 1,
            <= 50 => 5,
            <= 100 => 10,
            _ => 30,
        };
        if (minutes % every == 0) DesignEvent($"Online:{minutes}");
    }

    public static void RatsEvent(bool hadHelp) =>
        DesignEvent($"Rat:{StarLevel}:{WorldId}:{ratsReported.Value++}:{hadHelp}");

    public static void OrderEvent(string happened, PO_OrderData order) => DesignEvent($"{happened}:{order.RewardId}:{order.NeedId}:{ordersPaid.Value}");

    public static void OrderPaid(PO_OrderData order, int seconds)
    {
        OrderEvent("OrderReward", order);
        ordersPaid.Value++;
        SDKTDLog("Order", ("OrderType", order.IsVIP ? "VIP" : GameGAEvent.NORMAL), ("time", seconds), ("count", ordersPaid.Value));
    }
}
