namespace Game;

// Customers at the door, and what they say.
public static partial class Texts
{
    public static Phrase OrdersTitle() => Say("OrderPanel_Title");
    public static Phrase NoCustomers() => Say("OrderPanel_NoProducts");
    public static Phrase NextCustomers(float seconds) => Say("OrderPanel_WaitTime", GameTimeManager.GetTimeWithMinute(seconds));
    public static Phrase WheatInStock() => Say("OrderPanel_StorehouseTitle");
    public static Phrase WorthOfWheat(Currency worth) => Say("OrderPanel_StorehouseValueTitle", $"{worth:k}");
    public static Phrase OrderNeed(int sheaves) => Say("OrderPanel_OrderNeed", $"{sheaves}");
    public static Phrase OrderInStock(int have, int need) => Say("OrderPanel_InStock", $"{have}", $"{need}");
    public static Phrase OrderDelivery(int have, int need) => Say("OrderPanel_Delivery", $"{have}", $"{need}");
    public static Phrase OrderOnTheWay() => Say("OrderPanel_TalkOnTheWay");
    public static Phrase OrderFinished() => Say("OrderPanel_TalkOrderFinish");
    public static Phrase GoodDeal() => Say("OrderPanel_GoodDeal");
    public static Phrase AcceptOrder() => Say("OrderPanel_Accept");
    public static Phrase RejectOrder() => Say("OrderPanel_Reject");
    public static Phrase CancelOrder() => Say("OrderPanel_Cancel");
    public static Phrase CallCustomers() => Say("OrderPanel_Call");

    /// <summary>How the order is going, in a word or two.</summary>
    public static Phrase OrderState() => PurchaseOrderMgr.Instance.NowState switch
    {
        POMgrState.WaitTime => GameTimeManager.GetTimeWithMinute(PurchaseOrderMgr.Instance.SecondsLeft),
        POMgrState.WaitSelect => Say("OrderButtonText_HaveOrder"),
        POMgrState.WaitGoods => Say("OrderButtonText_WaitFinish"),
        POMgrState.WaitTakeReward => Say("OrderButtonText_Finish"),
        _ => Say("OrderButtonText_NoOrder"),
    };
}
