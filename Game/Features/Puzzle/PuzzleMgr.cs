namespace Game;

/// <summary>The albums: opens bags of cards, puts cards in their place, and pays what they bring.</summary>
public sealed partial class PuzzleMgr : SingleInstance<PuzzleMgr>
{
    private const string DataPath = "GameData/PuzzleData";
    private const int NowThemeId = 1;

    /// <summary>The table from which the albums are read.</summary>
    private PuzzleJsonData Data => field ??= DataManager.ReadObject<PuzzleJsonData>(DataPath);

    public IReadOnlyList<PuzzleTheme> Themes => field ??= [.. Data.ThemeDatas.Select(Read)];

    /// <summary>The album that cards belong to.</summary>
    public PuzzleTheme Current => Themes.First(theme => theme.Id == NowThemeId);

    /// <summary>The home screen tells how much there is to do.</summary>
    public void InitPanel()
    {
        RedDotMgr.Instance.AddRedDotCallBack(RedDotTag.Puzzle, () => Themes.Sum(theme => theme.Waiting));
        if (Current.Cards.Any(card => card.Status != PuzzleStatus.Missing)) ShowAlbum();
    }

    /// <summary>Puts a card that has been found in its place.</summary>
    public bool Light(PuzzleCard card)
    {
        if (!card.Light()) return false;
        Tell(new CardLit(card.Id, Current.Id));
        return true;
    }

    public void GetReward(PuzzleChapter chapter)
    {
        if (!chapter.TakeReward()) return;
        Rewards.Give(chapter.Reward, "PuzzleChapterReward");
        Tell(new ChapterRewarded(chapter.Id));
    }

    public void GetReward(PuzzleTheme theme, PuzzleTrophy trophy)
    {
        if (!trophy.Take(theme.Lit)) return;
        Rewards.Give(trophy.Reward, "PuzzleThemeReward");
        Tell(new AlbumRewarded(theme.Id, trophy.Id));
    }

    public void Exchange(PuzzleTheme theme, PuzzleGoods goods)
    {
        if (goods.Buy()) Rewards.Give(goods.Reward, "PuzzleExchange");
        else ToastManager.ShowNoEnoughtToast(ResourcesType.PuzzleExchangePiece, theme.Id);
    }

    // With the first card the album opens, however few stars the player has.
    private static void ShowAlbum() => GameManager.Instance.mainUI?.UnlockMainUI("PuzzleBtn");

    private PuzzleTheme Read(PuzzleThemeData row) => new(row,
        [.. row.ChapterIdList.Select(id => ReadChapter(Data.ChapterDatas.First(chapter => chapter.Id == id)))],
        [.. row.RewardIds.Select(id => new PuzzleTrophy(Data.ThemeRewardDatas.First(reward => reward.Id == id)))],
        [.. Data.ExchangeDatas.First(list => list.Id == row.ExchangeId).Datas.Select((goods, i) => new PuzzleGoods(goods, row.Id, i))]);

    private PuzzleChapter ReadChapter(PuzzleChapterData row)
    {
        var look = Chapters.All[row.SceneId - 1];
        return new(row, look, [.. row.CardIdList.Select((id, i) => new PuzzleCard(Data.CardDatas.First(card => card.Id == id), look.Cards[i]))]);
    }
}
