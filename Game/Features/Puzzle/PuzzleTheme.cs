namespace Game;

/// <summary>An album with its chapters, what it pays on the way, and what its spare pieces buy.</summary>
public sealed class PuzzleTheme(PuzzleThemeData row, PuzzleChapter[] chapters, PuzzleTrophy[] trophies, PuzzleGoods[] goods)
{
    public const string Piece = nameof(ResourcesType.PuzzleExchangePiece);

    public int Id => row.Id;
    public string Name => Texts.Of(row.ThemeName);
    public IReadOnlyList<PuzzleChapter> Chapters => chapters;
    public IReadOnlyList<PuzzleTrophy> Trophies => trophies;
    public IReadOnlyList<PuzzleGoods> Goods => goods;
    public PuzzleCard[] Cards { get; } = [.. chapters.SelectMany(chapter => chapter.Cards)];

    public int Lit => chapters.Sum(chapter => chapter.Lit);

    public bool IsComplete => chapters.All(chapter => chapter.IsComplete);

    /// <summary>Every album has pieces of its own.</summary>
    public int Pieces => G.dc.GetItemInt(Piece, Id);

    public int Waiting => chapters.Sum(chapter => chapter.Waiting) + trophies.Count(trophy => trophy.Number <= Lit && !trophy.IsTaken);
}

/// <summary>What an album pays for a number of cards, once.</summary>
public sealed class PuzzleTrophy(PuzzleThemeRewardData row)
{
    private readonly Saved<bool> isTaken = new($"PuzzleThemeReward{row.Id}", false);

    public int Id => row.Id;
    public int Number => row.Number;
    public ResourcesData Reward => row.Reward;
    public bool IsTaken => isTaken.Value;

    internal bool Take(int lit) => lit >= Number && !IsTaken && (isTaken.Value = true);
}

/// <summary>Something that can be had for pieces, some of it only so many times.</summary>
public sealed class PuzzleGoods(PuzzleExchangeData row, int theme, int index)
{
    private readonly Saved<int> bought = new($"ExchangeNumber{theme * 100 + index}", 0);

    public int Price => row.PieceNumber;
    public ResourcesData Reward => row.ExchangeRes;

    /// <summary>How often it can still be had; null without a limit.</summary>
    public int? Left => row.LimitNumber < 0 ? null : Math.Max(row.LimitNumber - bought.Value, 0);

    public bool CanBuy => Left != 0 && G.dc.HasEnoughItems(PuzzleTheme.Piece, new Currency(Price), theme);

    internal bool Buy()
    {
        if (!CanBuy || !G.dc.UseItem(PuzzleTheme.Piece, new Currency(Price), theme)) return false;
        if (Left is not null) bought.Value++;
        return true;
    }
}
