namespace Game;

/// <summary>
/// What there is of the wheat, and below it those who want some: the customers at the door, the one whose courier is here, or the one who pays.
/// </summary>
public sealed class PurchaseOrderPanel : PanelBase
{
    private int chosen;
    private POMgrState before;

    public PurchaseOrderPanel() => Children =
    [
        new Card(Texts.OrdersTitle, Close)
        {
            Place = Centre(0, 20, 690),
            Icon = Icons.Crate,
            Children =
            [
                new WheatRow(),
                new OrderWait { ShownIf = () => Orders.NowState <= POMgrState.WaitTime },
                new Widget
                {
                    Place = Centre(),
                    Layout = Row(gap: 14),
                    ShownIf = () => Orders.NowState == POMgrState.WaitSelect,
                    Children = [.. Enumerable.Range(0, 3).Select(Face)],
                },
                new OrderSheet(() => Shown) { ShownIf = () => Shown is not null },
                Buttons(POMgrState.WaitSelect, () => Shown is { IsVIP: false },
                    new RedButton(Texts.RejectOrder, Reject), new GreenButton(Texts.AcceptOrder, Accept)),
                Buttons(POMgrState.WaitSelect, () => Shown is { IsVIP: true },
                    new RedButton(Texts.RejectOrder, Reject), new AdButton(Texts.AcceptOrder, Welcome) { Placement = "Order_Pick_VIP" }),
                Buttons(POMgrState.WaitGoods, () => true, new RedButton(Texts.CancelOrder, Orders.SelectReject)),
                Buttons(POMgrState.WaitTakeReward, () => true, new RewardButton(Texts.TakeReward, Orders.GetReward)),
            ],
        },
    ];

    private static PurchaseOrderMgr Orders => PurchaseOrderMgr.Instance;

    // Other buttons appear when the time is over.
    protected override void OnUpdate()
    {
        if (Orders.NowState != before) Stage.Screen.Surprise();
        before = Orders.NowState;
    }

    /// <summary>Who is being spoken to: the chosen customer, or the one the player looks at. After somebody has been sent away it is the next one.</summary>
    private static PO_OrderData? Pick(int index) =>
        Orders.NowGoodsOrder ?? Orders.GoodsList.Skip(index).FirstOrDefault(IsThere) ?? Orders.GoodsList.LastOrDefault(IsThere);

    private static bool IsThere(PO_OrderData order) => !order.IsRejected;

    private PO_OrderData? Shown => Pick(chosen);

    private static Widget Buttons(POMgrState state, Func<bool> isSo, params Widget[] buttons) =>
        new() { Place = Centre(), Layout = Row(gap: 20), ShownIf = () => Orders.NowState == state && isSo(), Children = [.. buttons] };

    private Tile Face(int index) => new(() => Orders.GoodsList.ElementAtOrDefault(index) is { } order ? Customers.PortraitOf(order.HeadName) : null)
    {
        OwnSize = new(150, 150),
        Look = () => Shown?.Id == index ? Skins.ChosenTile : Skins.Tile,
        ShownIf = () => Orders.GoodsList.ElementAtOrDefault(index) is { IsRejected: false },
        Clicked = () => chosen = index,
        Children =
        [
            new Image(Icons.Crown)
            {
                Place = TopRight(-8, -14, 54, 54),
                IsGhost = true,
                ShownIf = () => Orders.GoodsList.ElementAtOrDefault(index) is { IsVIP: true },
            },
        ],
    };

    private void Reject()
    {
        if (Shown is { } order) Orders.Reject(order);
    }

    private void Accept()
    {
        if (Shown is { } order) Orders.SelectFinish(order);
    }

    // Somebody special wants to be entertained first.
    private void Welcome()
    {
        if (Shown is { } order) AdsManager.PlayAd("Order_Pick_VIP").Then(() => Orders.SelectFinish(order));
    }
}
