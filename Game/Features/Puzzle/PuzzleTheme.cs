namespace Game;

/// <summary>An album with its chapters, what it pays on the way, and what its spare pieces buy.</summary>
public sealed class PuzzleTheme(PuzzleThemeData row, PuzzleChapter[] chapters, PuzzleTrophy[] trophies, PuzzleGoods[] goods)
{
    public int Id => row.Id;
    public string Name => Texts.Of(row.ThemeName);
    public IReadOnlyList<PuzzleChapter> Chapters => chapters;
    public IReadOnlyList<PuzzleTrophy> Trophies => trophies;
    public IReadOnlyList<PuzzleGoods> Goods => goods;
    public PuzzleCard[] Cards { get; } = [.. chapters.SelectMany(chapter => chapter.Cards)];

    public int Lit => chapters.Sum(chapter => chapter.Lit);

    public bool IsComplete => chapters.All(chapter => chapter.IsComplete);

    /// <summary>Every album has pieces of its own.</summary>
    public int Pieces => G.dc.GetItemInt(G.PUZZLEPIECE, Id);

    public int Waiting => chapters.Sum(chapter => chapter.Waiting) + trophies.Count(trophy => trophy.Number <= Lit && !trophy.IsTaken);
}
