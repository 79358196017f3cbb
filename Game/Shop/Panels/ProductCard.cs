namespace Game;

/// <summary>A product as a card: its picture, what it is called and how one pays. Only its price buys, which may lie out of sight.</summary>
public sealed class ProductCard : Widget
{
    /// <param name="clicked">What a press anywhere on it does where one can look into it first.</param>
    public ProductCard(ProductBase product, Action? clicked = null, Rarity rarity = Rarity.Common)
    {
        Product = product;
        Place = Fill();
        OwnSize = new(204, 250);
        ShownIf = product.IsShowUI;
        bool saysHowMany = clicked is null && product.Payment.LeftToday is not null; // a window says it itself
        Func<int, Phrase> sayHowMany = product.Payment.Price.Icon == Icons.Ad ? Texts.FilmsLeft : Texts.LeftToday; // they are counted apart
        Clicked = clicked;
        Children =
        [
            new OfferCard(product.Picture, product.Name,
                new PriceButton(product.Payment.Price, clicked ?? product.BuyItem)
                {
                    Cooling = () => product.Payment.SecondsLeft,
                    ShownIf = () => !product.isBuyComlete,
                },
                rarity)
            {
                Note = saysHowMany ? () => sayHowMany(product.Payment.LeftToday ?? 0) : null,
                Children =
                [
                    new Image(Icons.Check) { Place = Bottom(12, 64, 64), IsGhost = true, ShownIf = () => product.isBuyComlete },
                    new Text("x2", Styles.Amount) { Place = BottomRight(20, 116), ShownIf = () => product is ProductDiamond diamonds && diamonds.IsFirst() },
                ],
            },
        ];
        Node.Add([.. Flags(product)]);
    }

    public ProductBase Product { get; }

    /// <summary>The little flags that belong to a product.</summary>
    public static IEnumerable<Ribbon> Flags(ProductBase product)
    {
        if (product.baseData.label == ProductLabel.BestPrice) yield return Ribbon.Best(Texts.BestPrice);
        if (product.baseData.label == ProductLabel.MostPopular) yield return Ribbon.Best(Texts.Favourite);
        if (product.baseData.IsHasDiscount()) yield return Ribbon.Less(product.baseData.Less);
    }
}
