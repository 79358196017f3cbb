namespace Game;

/// <summary>A customer in flesh and blood, what he says and what he gives, and how much of what he wants is there or on its way.</summary>
public sealed class OrderSheet : Widget
{
    private const int MostRewards = 2;

    private readonly Func<PO_OrderData?> order;
    private readonly Figure person = new(Motions.Find("Talk1"));
    private string shown = "";

    public OrderSheet(Func<PO_OrderData?> order)
    {
        this.order = order;
        Place = Wide(300);
        Children =
        [
            new Image(Skins.Tile) { Place = Left(0, 232, 292), Children = [new Showcase(person, height: 1.08f, size: 0.98f) { Place = Fill(10, 8, 10, 12) }] },
            new Image(Skins.SpeechBubble)
            {
                Place = new(Vector2.UnitY, Vector2.One, new(0.5f, 1), new(123, -14), new(-246, 112)),
                Children = [new Text(Say, Styles.Speech) { Place = Fill(22, 10, 22, 14), Align = Align.Centre, Wraps = true }],
            },
            new Widget
            {
                Place = BottomRight(0, 52, 374, 112),
                Layout = Row(gap: 14),
                Children = [.. Enumerable.Range(0, MostRewards).Select(Reward)],
            },
            Progress(POMgrState.WaitSelect, InStock, Texts.OrderInStock),
            Progress(POMgrState.WaitGoods, goods => goods.Have, Texts.OrderDelivery),
            new Widget
            {
                Place = TopLeft(16, 10, 200, 40),
                ShownIf = () => PurchaseOrderMgr.Instance.NowState == POMgrState.WaitSelect && order() is { IsGood: true },
                Children = [Ribbon.Best(Texts.GoodDeal)],
            },
        ];
    }

    protected override void OnRead()
    {
        base.OnRead();
        if (order() is not { } now || now.HeadName == shown) return;
        shown = now.HeadName;
        person.Limbs = Customers.Dress(shown);
    }

    private static int InStock(PO_OrderData goods) => Math.Min(WheatRow.Stock, goods.Need);

    private ProgressBar Progress(POMgrState state, Func<PO_OrderData, int> have, Func<int, int, Phrase> say) =>
        new(() => order() is { Need: > 0 } goods ? (float)have(goods) / goods.Need : 0, () => order() is { } goods ? say(have(goods), goods.Need) : "")
        {
            Place = BottomRight(0, 8, 374, 32), ShownIf = () => PurchaseOrderMgr.Instance.NowState == state,
        };

    private Phrase Say() => PurchaseOrderMgr.Instance.NowState switch
    {
        POMgrState.WaitGoods => Texts.OrderOnTheWay(),
        POMgrState.WaitTakeReward => Texts.OrderFinished(),
        _ => Texts.OrderNeed(order()?.Need ?? 0),
    };

    private Tile Reward(int index)
    {
        return new Tile(() => Pay() is { } pay ? Icons.Of(pay.Type) : null, () => Pay() is { } pay ? Texts.Amount(pay.Type, pay.Amount) : "", Styles.Amount)
        {
            OwnSize = new(112, 112),
            ShownIf = () => Pay() is not null,
        };

        PO_OrderData.Pay? Pay() => order() is { } now && index < now.RewardList.Length ? now.RewardList[index] : null;
    }
}
