namespace Game;

/// <summary>Something that can be had for pieces, some of it only so many times.</summary>
public sealed class PuzzleGoods(PuzzleExchangeData row, int theme, int index)
{
    private readonly Saved<int> bought = new($"ExchangeNumber{theme * 100 + index}", 0);

    public int Price => row.PieceNumber;
    public ResourcesData Reward => row.ExchangeRes;

    /// <summary>How often it can still be had; null without a limit.</summary>
    public int? Left => row.LimitNumber < 0 ? null : Math.Max(row.LimitNumber - bought.Value, 0);

    public bool CanBuy => Left != 0 && G.dc.HasEnoughItems(G.PUZZLEPIECE, new Currency(Price), theme);

    internal bool Buy()
    {
        if (!CanBuy || !G.dc.UseItem(G.PUZZLEPIECE, new Currency(Price), theme)) return false;
        if (Left is not null) bought.Value++;
        return true;
    }
}
