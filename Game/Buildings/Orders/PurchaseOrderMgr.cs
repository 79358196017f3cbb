namespace Game;

/// <summary>
/// Customers who buy what the farm grows. Three come to the door, the player chooses one, a courier fetches the goods, and then the customer pays.
/// Every step is saved as it is taken.
/// </summary>
public sealed partial class PurchaseOrderMgr : SingleInstance<PurchaseOrderMgr>
{
    private static readonly Saved<int> waited = new("POMgr_Save_Time", 0), secondsOnTheWay = new("OrderTime", 0);

    private Courier? courier;

    /// <summary>Whether anybody comes for what a farm grows: not every player has orders.</summary>
    public static bool HasCustomers => BuildingFacts.Of(BuildUnitId.Farm).IsIn(Theme.Now) && !AbTest.IsDefaultOrATest(AbData.order);

    /// <summary>Whether orders have begun in this world.</summary>
    public bool IsOpenMgr { get; private set; }

    public PO_BaseData BaseData { get; private set; } = new();
    public POMgrState NowState { get; private set; }

    /// <summary>The customers who have come to the door, whether they have been sent away or not.</summary>
    public IReadOnlyList<PO_OrderData> GoodsList { get; private set; } = [];

    /// <summary>The order of the customer whom the player has chosen.</summary>
    public PO_OrderData? NowGoodsOrder { get; private set; }

    /// <summary>Until the next customers come.</summary>
    public float SecondsLeft => MathF.Max(0, BaseData.NextUpdateOrderTime - waited.Value);

    public override void Init()
    {
        if (IsOpenMgr || !HasCustomers) return;
        IsOpenMgr = true;
        BaseData = DataManager.ReadObject<PO_BaseData>("GameData/PurchaseOrder_data");
        if (Farm.Here is { } farm) farm.Node.Add(courier = new Courier(farm));
        Resume();
        Listen(GameTimeManager.AllOfflineRefreshAction, OfflineUpdateTime);
        RedDotMgr.Instance.AddRedDotCallBack(RedDotTag.OrderButton, () => NowState is POMgrState.WaitSelect or POMgrState.WaitTakeReward);
        Every(1, UpdateState);
    }

    /// <summary>What passes while the player is away counts too.</summary>
    public void OfflineUpdateTime(float time)
    {
        if (NowState == POMgrState.WaitTime) waited.Value += (int)MathF.Min(time, SecondsLeft);
    }

    /// <summary>The next customers come at once.</summary>
    public void SpeedUpWaitTime()
    {
        if (NowState == POMgrState.WaitTime) RandomPoolId();
    }

    /// <summary>The player chooses a customer, whose courier sets off.</summary>
    public void SelectFinish(PO_OrderData order)
    {
        if (NowState != POMgrState.WaitSelect) return;
        NowGoodsOrder = order;
        Enter(POMgrState.WaitGoods);
        courier?.Come(order);
        Tell(new OrderAccepted(order));
    }

    /// <summary>Sends a customer away. When nobody is left the next ones set off.</summary>
    public void Reject(PO_OrderData order)
    {
        order.IsRejected = true;
        if (GoodsList.All(other => other.IsRejected)) BeginAnew();
    }

    /// <summary>Notes that the courier has been given so much wheat.</summary>
    public void TakeGoods(int number) => NowGoodsOrder?.GetNeed(Farm.Wheat, number);

    /// <summary>The customer has everything, and his reward waits.</summary>
    public void TakeFinish() => Enter(POMgrState.WaitTakeReward);

    /// <summary>The player changes his mind; what the courier has comes back.</summary>
    public void SelectReject()
    {
        if (NowState != POMgrState.WaitGoods || NowGoodsOrder is not { } order) return;
        courier?.GiveUp();
        BeginAnew();
        Tell(new OrderCancelled(order));
    }

    /// <summary>The customer pays.</summary>
    public void GetReward()
    {
        if (NowState != POMgrState.WaitTakeReward || NowGoodsOrder is not { } order) return;
        int seconds = secondsOnTheWay.Value;
        BeginAnew(); // before he pays, so that nothing can make him pay twice
        foreach (var pay in order.RewardList) Rewards.Give(pay.Type, pay.Amount, "OrderReward");
        Tell(new OrderPaid(order, seconds));
    }
}
