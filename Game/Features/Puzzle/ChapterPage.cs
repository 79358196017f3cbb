namespace Game;

/// <summary>A chapter: its scene, which can be turned, and its cards. One that has been found is pressed to stand in the scene.</summary>
public sealed class ChapterPage : Widget
{
    private const int MostLargeCards = 8;

    private readonly PuzzleChapter chapter;
    private readonly ChapterView view;

    public ChapterPage(PuzzleChapter chapter, Action back)
    {
        bool isLarge = chapter.Cards.Count > MostLargeCards;
        this.chapter = chapter;
        Place = Fill();
        Children =
        [
            new Card(() => chapter.Look.Name, back)
            {
                Place = Centre(0, -36, 714),
                Children =
                [
                    view = new ChapterView(chapter.Look, card => chapter.Cards[card].Status == PuzzleStatus.Lit) { Place = Wide(470) },
                    new Widget
                    {
                        Place = Wide(84),
                        Children =
                        [
                            new ProgressBar(() => (float)chapter.Lit / chapter.Cards.Count, () => $"{chapter.Lit} / {chapter.Cards.Count}")
                            {
                                Place = new(new(0, 0.5f), new(1, 0.5f), new(0, 0.5f), new(6, 0), new(-112, 34)),
                            },
                            new RewardTile(new ResData(chapter.Reward), State, TakeReward)
                            {
                                Place = Right(0, 90, 90),
                            },
                        ],
                    },
                    new Widget
                    {
                        Layout = Layout.Grid(columns: isLarge ? 5 : 4, gap: 12, rowGap: 26, padding: new(0, 14, 0, 0)),
                        Children = [.. chapter.Cards.Select((card, i) => new PictureCard(card, () => Light(i)) { OwnSize = new(isLarge ? 122 : 152, 190) })],
                    },
                ],
            },
        ];
    }

    private RewardState State() => chapter.IsRewarded ? RewardState.Taken : chapter.IsComplete ? RewardState.Ready : RewardState.Ahead;

    private void TakeReward() => PuzzleMgr.Instance.GetReward(chapter);

    private void Light(int index)
    {
        if (!PuzzleMgr.Instance.Light(chapter.Cards[index])) return;
        view.Light(index);
        if (!chapter.IsComplete) AudioManager.Instance.CardTurned(chapter.Cards[index].Look.Rarity);
        else AudioManager.Instance.PlaySfx(Sounds.MusicBox);
    }
}
