namespace Game;

/// <summary>An album laid open: what it pays for every few cards, and its chapters.</summary>
public sealed class ThemePage : Widget
{
    public ThemePage(PuzzleTheme theme, Action back)
    {
        Place = Fill();
        Children =
        [
            new Card(() => theme.Name, back)
            {
                Place = Centre(0, -10, 714),
                Children =
                [
                    new RewardTrack(Icons.Puzzle, () => theme.Lit, [.. theme.Trophies.Select(TrophyOf)]),
                    new Widget
                    {
                        Layout = Layout.Grid(columns: 2, gap: 14, rowGap: 18, padding: new(0, 10, 0, 0)),
                        Children = [.. theme.Chapters.Select(chapter => new ChapterTile(chapter, () => Opened?.Invoke(chapter)))],
                    },
                    new Text(Texts.AlbumComplete, Styles.Plain) { Place = Wide(), Align = Align.Centre, Wraps = true, ShownIf = () => theme.IsComplete },
                    new Widget
                    {
                        Layout = Row(gap: 14),
                        Children =
                        [
                            new RewardButton(() => Texts.Pieces(theme.Pieces), () => Traded?.Invoke(), Icons.PuzzleExchangePiece) { OwnSize = new(290, 76) },
                            new LabelButton(Texts.MoreBags, () => MainUI.OpenShopFor<PuzzlePanel>(ProductType.PuzzleBage))
                            {
                                OwnSize = new(164, 76),
                                Children = [new Badge(RedDotTag.FreePuzzleReward)],
                            },
                            new LabelButton(Texts.AlbumShelf, () => Shelved?.Invoke()) { OwnSize = new(164, 76) },
                        ],
                    },
                ],
            },
        ];

        Milestone TrophyOf(PuzzleTrophy trophy) =>
            new(trophy.Number, new ResData(trophy.Reward), () => trophy.IsTaken,
                () => PuzzleMgr.Instance.GetReward(theme, trophy));
    }

    /// <summary>Told which chapter is to be seen.</summary>
    public Action<PuzzleChapter>? Opened { get; init; }

    /// <summary>Told that the player wants to trade his pieces.</summary>
    public Action? Traded { get; init; }

    /// <summary>Told that he wants to see the other albums.</summary>
    public Action? Shelved { get; init; }
}
