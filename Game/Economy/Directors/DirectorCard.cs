namespace Game;

/// <summary>
/// A director in the list: how rare he is, his face and level, and how many of his cards there are for the next one. Who is not hired yet is grey.
/// </summary>
public sealed class DirectorCard : RarityFrame
{
    private readonly Director director;

    public DirectorCard(Director director, Action clicked) : base(director.Look.Rarity)
    {
        this.director = director;
        OwnSize = new(152, 226);
        Clicked = clicked;
        Children =
        [
            new Image(director.Look.Portrait) { Place = Fill(18, 22, 18, 86), IsGhost = true },
            new Text(() => Texts.Level(director.level), Styles.Badge) { Place = BottomLeft(18, 86, 110), ShownIf = director.IsUnlock },
            new Text(() => director.Name, Styles.CardName) { Place = Foot(48, 40, 14), Align = Align.Centre, Wraps = true },
            new ProgressBar(() => director.CardShare, SayCards) { Place = Foot(21, 26, 17), ShownIf = () => director.directorState != DirectorState.Lock },
            new Text(director.GetUnlockStr, Styles.Small)
            {
                Place = Foot(16, 34, 14),
                Wraps = true,
                ShownIf = () => director.directorState == DirectorState.Lock,
            },
            new Image(Icons.Up) { Place = TopRight(-12, -12, 54, 54), IsGhost = true, ShownIf = director.IsCanUpGrade },
        ];
    }

    /// <summary>Whom it shows.</summary>
    public Director Director => director;

    protected override void OnRead()
    {
        base.OnRead();
        IsGrey = !director.IsUnlock() && !director.IsCanUpGrade();
        Opacity = IsGrey ? 0.7f : 1;
    }

    private Phrase SayCards()
    {
        if (director.IsFullLevel()) return Texts.Max();
        return !director.IsUnlock() && director.IsCanUpGrade() ? Texts.Hire() : $"{director.exp}/{director.GetCurLevelNeedCardCount()}";
    }
}
