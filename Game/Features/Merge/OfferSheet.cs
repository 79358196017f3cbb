namespace Game;

/// <summary>Something is missing, or there could be more of it: a sister says so, and two or three offers stand below her.</summary>
public sealed class OfferSheet : Card
{
    public OfferSheet(Func<Phrase> title, Func<Phrase> words, Action close, params OfferCard[] offers) : base(title, close)
    {
        Place = Centre(0, 20, offers.Length > 2 ? 714 : 640);
        Children = [new SisterSays(words), new Widget { Place = Wide(264), Layout = Shares(gap: 22), Children = [.. offers] }];
    }
}
