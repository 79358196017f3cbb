namespace Game;

/// <summary>Shows what is inside before one pays for it. It closes when that has happened, and makes room for what was in there.</summary>
public abstract class ContentWindow : FreshPanel
{
    /// <summary>What it is about.</summary>
    public ProductBase? Product { private get; set; }

    public override PanelLayer Layer => PanelLayer.Popup;

    /// <summary>The rows that tell it.</summary>
    protected abstract Widget[] ContentOf(ResourcesType goods);

    protected override void OnCreate() => Hear<ProductBought>(news =>
    {
        if (Active && news.Product == Product) UIManager.Close(this);
    });

    protected override Widget? Lay() => Product is { } product ? Lay(product) : null;

    private Card Lay(ProductBase product) => new(product.Name, Close)
    {
        Children =
        [
            new Image(product.Picture) { Place = Centre(0, 0, 190, 190), IsGhost = true },
            .. ContentOf(product.baseData.reward.eType),
            new Text(() => product.Payment.LeftToday is { } today ? Texts.LeftToday(today) : Texts.StillLeft(product.Payment.Waiting), Styles.Small)
            {
                Place = Centre(),
                ShownIf = () => product.Payment.LeftToday is not null || product.Payment.Waiting > 0,
            },
            new Text(() => Texts.NextIn((int)product.Payment.SecondsToNext), Styles.Small)
            {
                Place = Centre(),
                ShownIf = () => product.Payment is { Waiting: > 0, SecondsToNext: > 0 },
            },
            product.Payment is FilmPayment films
                ? new FilmButtons(() => FilmPayment.Placement, Texts.Open, pay =>
                {
                    Tell(new ProductWanted(product));
                    films.Take(product, pay);
                }) { ShownIf = () => films.SecondsLeft <= 0 }
                : new PriceButton(product.Payment.Price, product.BuyItem) { Place = Centre(0, 0, 250, 92), Cooling = () => product.Payment.SecondsLeft },
            new TimeTag(() => product.Payment is FilmPayment ? product.Payment.SecondsLeft : 0) { Place = Centre(0, 0, 190, 48) },
        ],
    };
}
