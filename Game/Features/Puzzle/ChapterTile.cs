namespace Game;

/// <summary>A chapter as it is shown in its album: its best card, how many are in their place, and how much there is to do.</summary>
public sealed class ChapterTile : Button
{
    public ChapterTile(PuzzleChapter chapter, Action clicked) : base(Skins.Row)
    {
        var best = chapter.Look.Cards.MaxBy(card => card.Stars)!;
        OwnSize = new(322, 196);
        Clicked = clicked;
        Children =
        [
            new Image(Skins.Inside(Rarity.Common))
            {
                Place = Fill(12, 12, 164, 12),
                IsGhost = true,
                Children = [new Image(best.Picture) { Place = Fill(6) }],
            },
            new Text(() => chapter.Look.Name, Styles.CardName) { Place = Fill(168, 12, 10, 112), Align = Align.Centre, Wraps = true },
            new Tile(new ResData(chapter.Reward))
            {
                Place = TopRight(41, 84, 72, 62),
                IsGhost = true,
                ShownIf = () => !chapter.IsRewarded,
            },
            new Image(Icons.Check) { Place = TopRight(45, 82, 64, 64), IsGhost = true, ShownIf = () => chapter.IsRewarded },
            new ProgressBar(() => (float)chapter.Lit / chapter.Cards.Count, () => $"{chapter.Lit}/{chapter.Cards.Count}")
            {
                Place = BottomRight(12, 14, 134, 26),
            },
            new Badge(() => chapter.Waiting),
        ];
    }
}
