namespace Game;

/// <summary>Lets the player open bags of cards. What was in them is his already.</summary>
public sealed class PuzzleOpenPanel : PanelBase
{
    private TreasureShow? show;

    /// <summary>How many the bag wears.</summary>
    public int Stars { private get; set; } = 1;

    /// <summary>The cards, how many of each, and the pieces for those that the player had already.</summary>
    public List<(PuzzleCard Card, int Count, int Pieces)> Found { private get; set; } = [];

    public override PanelLayer Layer => PanelLayer.Popup;

    public override void ShowPanel()
    {
        base.ShowPanel();
        var name = ResourcesType.PuzzleBag1 + Stars - 1;
        FoundCard[] cards = [.. Found.OrderBy(found => found.Pieces == 0).ThenBy(found => found.Card.Star)
            .Select(found => Lay(found.Card, found.Count, found.Pieces))];
        show = Node.Add(new TreasureShow(new CardBag(Stars), () => Texts.NameOf(name), Texts.CardsForYou, cards, Close));
    }

    public override void HidePanel()
    {
        show?.Destroy();
        base.HidePanel();
    }

    private static FoundCard Lay(PuzzleCard card, int count, int pieces)
    {
        var look = card.Look;
        var chapter = PuzzleMgr.Instance.Current.Chapters.First(chapter => chapter.Cards.Contains(card)).Look;
        var face = new RewardCard(look.Frame, () => look.Picture, () => look.Name, () => count > 1 ? $"x{count}" : "") { Meaning = InChapter };
        face.Node.Add(pieces == 0 ? Ribbon.New(Texts.New) : new PieceTag(pieces));
        return new(new FlipCard(face), look.Rarity) { Merit = InChapter };

        Phrase InChapter() => Texts.InChapter(chapter);
    }
}
