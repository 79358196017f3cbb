namespace Game;

/// <summary>A director in the list: how rare he is, his face and level, and how many of his cards there are for the next one.</summary>
public sealed class DirectorCard : RarityFrame
{
    public DirectorCard(Rarity rarity, Picture face, Func<Phrase> name, Func<int> level, Func<(int Held, int Needed)> cards, Action clicked) : base(rarity)
    {
        OwnSize = new(152, 226);
        Clicked = clicked;
        Children =
        [
            new Image(face) { Place = Fill(18, 22, 18, 86), IsGhost = true },
            new Text(() => Texts.Level(level()), Styles.Badge) { Place = BottomLeft(18, 86, 110), ShownIf = () => level() > 0 },
            new Text(name, Styles.CardName) { Place = Foot(48, 40, 14), Align = Align.Centre, Wraps = true },
            new ProgressBar(() => (float)cards().Held / cards().Needed, () => $"{cards().Held}/{cards().Needed}")
            {
                Place = Foot(21, 26, 17),
            },
            new Image(Icons.Up) { Place = TopRight(-12, -12, 54, 54), IsGhost = true, ShownIf = () => cards().Held >= cards().Needed },
        ];
    }
}
