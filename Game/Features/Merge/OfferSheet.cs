namespace Game;

/// <summary>Something is missing, or there could be more of it: a sister says so, and two or three offers stand below her.</summary>
public sealed class OfferSheet : Card
{
    public OfferSheet(Func<Phrase> title, Func<Phrase> words, Action close, params OfferCard[] offers) : base(title, close)
    {
        var sister = Showcase.Bust(CharacterType.Nun, motion: "Talk3");
        sister.Place = BottomLeft(6, 0, 190, 166);
        Place = Centre(0, 20, offers.Length > 2 ? 714 : 640);
        Children =
        [
            new Widget
            {
                Place = Wide(166),
                Children = [sister, new Text(words, Styles.Speech) { Place = Fill(204, 10, 16, 10), Align = Align.Left, Wraps = true }],
            },
            new Widget { Place = Wide(264), Layout = Shares(gap: 22), Children = [.. offers] },
        ];
    }
}
