namespace Game;

/// <summary>A card of the album. It is grey while it is missing; one that has been found hops until it is pressed.</summary>
public sealed class PictureCard : CardFrame
{
    private readonly PuzzleCard card;
    private readonly Image picture;

    public PictureCard(PuzzleCard card, Action light) : base(card.Look.Frame)
    {
        this.card = card;
        OwnSize = new(152, 190);
        Clicked = () =>
        {
            if (card.Status == PuzzleStatus.Found) light();
        };
        Children =
        [
            picture = new Image(card.Look.Picture) { Place = Fill(20, 24, 20, 60), IsGhost = true },
            new CardStars(card.Star),
            new Text(() => card.Look.Name, Styles.CardName) { Place = Foot(16, 44, 14), Align = Align.Centre, Wraps = true },
            new Image(Icons.Plus) { Place = TopRight(-10, -10, 48, 48), IsGhost = true, ShownIf = () => card.Status == PuzzleStatus.Found },
        ];
    }

    protected override void OnRead()
    {
        base.OnRead();
        IsGrey = card.Status == PuzzleStatus.Missing;
        Opacity = IsGrey ? 0.7f : 1;
    }

    protected override void OnUpdate() => picture.HopWhile(card.Status == PuzzleStatus.Found);
}
