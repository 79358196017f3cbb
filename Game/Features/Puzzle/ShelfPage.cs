namespace Game;

/// <summary>All albums on one shelf, and room for the next.</summary>
public sealed class ShelfPage : Widget
{
    public ShelfPage(Action<PuzzleTheme> open, Action back)
    {
        Place = Fill();
        Children =
        [
            new Card(Texts.AlbumShelf, back)
            {
                Place = Centre(0, 0, 690),
                Children =
                [
                    .. PuzzleMgr.Instance.Themes.Select(theme =>
                        new ListRow(Icons.Album, () => theme.Name, new LabelButton(Texts.OpenAlbum, () => open(theme)) { OwnSize = new(170, 64) })
                        {
                            Progress = (() => (float)theme.Lit / theme.Cards.Length, () => $"{theme.Lit} / {theme.Cards.Length}"),
                        }),
                    new ListRow(Icons.Unknown, Texts.ComeBackLater) { Opacity = 0.6f },
                ],
            },
        ];
    }
}
