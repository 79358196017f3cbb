namespace Game;

/// <summary>Asks whether the player wants to pay, and says that nobody is going to charge him anything.</summary>
public sealed class StorePanel : PanelBase
{
    public StorePanel() => Children =
    [
        new Card(Texts.Checkout, Close)
        {
            Children =
            [
                new Image(null)
                {
                    Place = Centre(0, 0, 150, 150),
                    Look = () => Product?.Picture,
                    Children = [new Text("x2", Styles.Amount) { Place = BottomRight(0, 0), ShownIf = () => Product is ProductDiamond diamonds && diamonds.IsFirst() }],
                },
                new Text(() => Product is { } product ? product.Name() : "", Styles.Heading) { Place = Centre(0, 0, 520), Align = Align.Centre, Wraps = true },
                new Text(Texts.NothingIsCharged, Styles.Plain) { Place = Centre(0, 0, 520), Align = Align.Centre, Wraps = true },
                new PriceButton(Price.Store(() => Product is { } product ? Store.Instance.PriceOf(product.baseData) : ""), Pay) { Place = Centre(0, 0, 300, 96), Label = Texts.Buy },
            ],
        },
    ];

    /// <summary>What it is about.</summary>
    public ProductBase? Product { private get; set; }

    public override PanelLayer Layer => PanelLayer.Popup;

    private void Pay()
    {
        if (Product is not { } product) return;
        Product = null; // a second press does not pay twice
        UIManager.Close<StorePanel>();
        Store.Instance.Pay(product);
    }
}
