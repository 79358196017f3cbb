using static Game.ResourcesType;

namespace Tables;

/// <summary>The album. Its chapters and cards are those that have been drawn; here stands what they pay and how they come.</summary>
public sealed class Album : Table
{
    private static readonly ResourcesData[]
        OfChapters = [Of(Diamond, 20), Of(RareChest, 1), Of(Coin, 150), Of(EpicChest, 1), Of(Diamond, 60), Of(EpicChest, 2)];

    private static readonly (int Cards, ResourcesData Reward)[] OfAlbum =
        [(5, Of(Coin, 30)), (12, Of(RareChest, 1)), (22, Of(Diamond, 50)), (33, Of(EpicChest, 1)), (AllCards, Of(EpicChest, 3))];

    private static int AllCards => Chapters.All.Sum(static chapter => chapter.Cards.Length);

    public override string Name => "GameData/PuzzleData";

    protected override object Make() => new PuzzleJsonData
    {
        OverflowPiece = ["1:1", "2:2", "3:4", "4:8", "5:15"],
        ThemeDatas =
        [
            new()
            {
                Id = 1,
                ThemeName = "PuzzleTheme_1",
                ChapterIdList = [.. Enumerable.Range(1, Chapters.All.Count)],
                RewardIds = [.. Enumerable.Range(1, OfAlbum.Length)],
                ExchangeId = 1,
            },
        ],
        ChapterDatas = [.. Chapters.All.Select((chapter, i) => new PuzzleChapterData
        {
            Id = i + 1,
            SceneId = i + 1,
            Reward = OfChapters[i],
            CardIdList = [.. chapter.Cards.Select((_, card) => IdOf(i, card))],
        })],
        CardDatas = [.. Chapters.All.SelectMany((chapter, i) =>
            chapter.Cards.Select((card, at) => new PuzzleCardData { Id = IdOf(i, at), Star = card.Stars }))],
        ThemeRewardDatas = [.. OfAlbum.Select((step, i) => new PuzzleThemeRewardData { Id = i + 1, Number = step.Cards, Reward = step.Reward })],
        CardBagDatas =
        [
            Bag(PuzzleBag1, ["1:55", "2:30", "3:12", "4:3"], Of(PuzzleCardPiece1, 2)),
            Bag(PuzzleBag2, ["1:40", "2:35", "3:18", "4:6", "5:1"], Of(PuzzleCardPiece1, 3)),
            Bag(PuzzleBag3, ["1:30", "2:35", "3:25", "4:8", "5:2"], Of(PuzzleCardPiece1, 3), Of(PuzzleCardPiece3, 1)),
            Bag(PuzzleBag4, ["1:20", "2:35", "3:30", "4:12", "5:3"], Of(PuzzleCardPiece1, 4), Of(PuzzleCardPiece4, 1)),
            Bag(PuzzleBag5, ["1:10", "2:30", "3:35", "4:20", "5:5"], Of(PuzzleCardPiece1, 5), Of(PuzzleCardPiece5, 1)),
        ],
        ExchangeDatas =
        [
            new()
            {
                Id = 1,
                Datas =
                [
                    Goods(8, Coin, 10), Goods(12, PuzzleBag1, 1), Goods(15, Diamond, 5, limit: 20), Goods(15, FreeChest, 1),
                    Goods(30, PuzzleBag3, 1, limit: 10), Goods(50, RareChest, 1, limit: 10), Goods(80, PuzzleBag5, 1, limit: 3),
                    Goods(200, EpicChest, 1, limit: 3),
                ],
            },
        ],
    };

    // The player's cards are saved under it, so a new one goes to the end of its chapter.
    private static int IdOf(int chapter, int card) => 100 * (chapter + 1) + card + 1;
    private static ResourcesData Of(ResourcesType type, int amount) => new(type, $"{amount}/1");

    private static PuzzleCardBagData Bag(ResourcesType name, string[] stars, params ResourcesData[] cards) =>
        new() { Name = name, RandomStarProbability = stars, Rewards = cards };

    private static PuzzleExchangeData Goods(int pieces, ResourcesType type, int amount, int limit = -1) =>
        new() { PieceNumber = pieces, ExchangeRes = Of(type, amount), LimitNumber = limit };
}
