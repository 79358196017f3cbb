namespace Game;

/// <summary>Something for sale: a picture, what it is called, and the button with its price. Ribbons and tags are put among its children.</summary>
public sealed class OfferCard : Image
{
    private readonly Text title;

    public OfferCard(Picture picture, Func<Phrase> name, Button price, Rarity rarity = Rarity.Common) : base(Skins.Row)
    {
        Place = Fill();
        OwnSize = new(204, 250);
        price.Place = Bottom(12, 178, 64);
        Children =
        [
            new Image(Skins.Inside(rarity)) { Place = Fill(12, 12, 12, 130), Children = [new Image(picture) { Place = Fill(8), IsGhost = true }] },
            title = new Text(name, Styles.CardName) { Place = Foot(78, 50, 12), Align = Align.Centre, Wraps = true },
            price,
        ];
    }

    /// <summary>What else there is to say, in small letters below the name.</summary>
    public Func<Phrase>? Note
    {
        init
        {
            if (value is null) return;
            title.Place = Foot(100, 28, 12);
            Node.Add(new Text(value, Styles.Small) { Place = Foot(78, 24, 12), Align = Align.Centre });
        }
    }
}
