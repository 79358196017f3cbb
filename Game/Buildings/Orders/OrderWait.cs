namespace Game;

/// <summary>Nobody is at the door. The courier tells when somebody will be, and the player can have them called.</summary>
public sealed class OrderWait : Widget
{
    public OrderWait()
    {
        var courier = Showcase.Bust(CharacterType.OrderTransporter, motion: "Talk1");
        courier.Place = Fill(10, 8, 10, 12);
        Place = Wide();
        Layout = Column(gap: 20);
        Children =
        [
            new Widget
            {
                Place = Wide(220),
                Children =
                [
                    new Image(Skins.Tile) { Place = Left(0, 210, 216), Children = [courier] },
                    new Image(Skins.SpeechBubble)
                    {
                        Place = Fill(226, 34, 0, 44),
                        Children = [new Text(Say, Styles.Speech) { Place = Fill(24, 10, 24, 14), Align = Align.Centre, Wraps = true }],
                    },
                ],
            },
            new Widget
            {
                Place = Centre(),
                Layout = Row(gap: 20),
                ShownIf = () => Orders.NowState == POMgrState.WaitTime,
                Children =
                [
                    new AdButton(Texts.CallCustomers, () => AdsManager.PlayAd("Order_Speed_Up").Then(Orders.SpeedUpWaitTime)) { Placement = "Order_Speed_Up" },
                    new PriceButton(Price.Of(ResourcesType.Diamond, () => new Currency(Orders.BaseData.SpeedUpGoldNumber)) with { Repeats = false }, Pay),
                ],
            },
        ];
    }

    private static PurchaseOrderMgr Orders => PurchaseOrderMgr.Instance;

    private static Phrase Say() => Orders.NowState == POMgrState.WaitTime ? Texts.NextCustomers(Orders.SecondsLeft) : Texts.NoCustomers();

    private static void Pay()
    {
        if (Wallet.Pay(ResourcesType.Diamond, new Currency(Orders.BaseData.SpeedUpGoldNumber), "OrderSpeedUp")) Orders.SpeedUpWaitTime();
        else ToastManager.ShowNoEnoughtToast(ResourcesType.Diamond);
    }
}
