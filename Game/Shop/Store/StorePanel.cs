namespace Game;

/// <summary>Asks whether the player wants to pay: for what, and how much. It also says that nobody is going to charge him anything.</summary>
public sealed class StorePanel : FreshPanel
{
    /// <summary>What it is about.</summary>
    public ProductBase? Product { private get; set; }

    public override PanelLayer Layer => PanelLayer.Popup;

    protected override Widget? Lay() => Product is { } product ? Lay(product) : null;

    private Card Lay(ProductBase product) => new(Texts.Checkout, Close)
    {
        Children =
        [
            new Image(product.Picture)
            {
                Place = Centre(0, 0, 150, 150),
                Children = [new Text("x2", Styles.Amount) { Place = BottomRight(0, 0), ShownIf = () => product is ProductDiamond diamonds
                    && diamonds.IsFirst() }],
            },
            new Text(product.Name, Styles.Heading) { Place = Centre(0, 0, 520), Align = Align.Centre, Wraps = true },
            GiftOfferPanel.Tiles(GiftOfferPanel.SumUp(product.Worth)),
            .. product.Says is { } says ? [new Text(says, Styles.Plain) { Place = Centre(0, 0, 520), Align = Align.Centre, Wraps = true }] : (Widget[])[],
            new Text(Texts.NothingIsCharged, Styles.Small) { Place = Centre(0, 0, 520), Align = Align.Centre, Wraps = true },
            new PriceButton(Price.Store(() => Store.Instance.PriceOf(product.baseData)), () => Pay(product))
            {
                Place = Centre(0, 0, 300, 96),
                Label = Texts.Buy,
            },
        ],
    };

    private void Pay(ProductBase product)
    {
        if (Product != product) return; // a second press does not pay twice
        Product = null;
        UIManager.Close<StorePanel>();
        Store.Instance.Pay(product);
    }
}
