namespace Game;

/// <summary>The head of a column of gifts: its name, and what it costs as long as it has not been bought.</summary>
public sealed class TrackHead : Button
{
    /// <param name="offer">What is for sale. Without one the gifts are for everybody.</param>
    /// <param name="words">Said below the name of those.</param>
    public TrackHead(Rarity rarity, Func<Phrase> name, Func<GiftOffer>? offer = null, Func<Phrase>? words = null) : base(Skins.Frame(rarity))
    {
        Place = Wide(128);
        Children = [new Text(name, Styles.Button) { Place = Top(10, 170), Align = Align.Centre }];
        if (offer is null)
        {
            Node.Add(new Text(words ?? Texts.Free, Styles.Price) { Place = Bottom(12, 160), Align = Align.Centre });
            return;
        }
        var product = offer().Product;
        Clicked = () => GiftOfferPanel.Show(offer());
        Node.Add(new Image(Icons.Check) { Place = Bottom(12, 52, 52), IsGhost = true, ShownIf = () => product.isBuyComlete });
        Node.Add(new PriceButton(product.Payment.Price, Clicked) { Place = Bottom(12, 160, 62), ShownIf = () => !product.isBuyComlete });
    }
}
