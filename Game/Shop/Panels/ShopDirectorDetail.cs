namespace Game;

/// <summary>A director who can be had at once: who he is, what he does, and what he costs.</summary>
public sealed class ShopDirectorDetail : FreshPanel
{
    /// <summary>What it is about.</summary>
    public ProductManager? Product { private get; set; }

    public override PanelLayer Layer => PanelLayer.Popup;

    protected override Widget? Lay() => Product is { Director: { } director } product ? Lay(product, director) : null;

    private Card Lay(ProductManager product, Director director) => new(product.Name, Close)
    {
        Children =
        [
            new RarityFrame(director.Look.Rarity)
            {
                Place = Centre(0, 0, 210, 230),
                Children = [new Image(director.Look.Portrait) { Place = Fill(18, 20, 18, 22), IsGhost = true }],
            },
            new Text(() => director.Look.Fame, Styles.Plain) { Place = Centre(0, 0, 520), Align = Align.Centre, Wraps = true },
            .. director.directorData.effect.Select((_, i) => new ListRow(director.GetEffectIcon(i), () => director.GetEffectName(i),
                new Text(director.GetEffectValue(i, director.level + 1).ToString(), Styles.Effect) { OwnSize = new(110, 40) })),
            new Text(director.IsUnlock() ? Texts.RisesALevel : Texts.ComesAtOnce, Styles.Small)
            {
                Place = Centre(0, 0, 520),
                Align = Align.Centre,
                Wraps = true,
            },
            new PriceButton(product.Payment.Price, product.BuyItem) { Place = Centre(0, 0, 250, 92), ShownIf = () => !product.isBuyComlete },
            new Image(Icons.Check) { Place = Centre(0, 0, 92, 92), IsGhost = true, ShownIf = () => product.isBuyComlete },
        ],
    };
}
