namespace Game;

/// <summary>Every prize of the slot machine, how it is won and how often.</summary>
public sealed class LotteryPrizes : Card
{
    private const float Height = 700, Side = 66;

    public LotteryPrizes(IEnumerable<LotteryLine> prizes, Action close) : base(Texts.LotteryPrizes, close)
    {
        Place = Centre(0, -20, 660);
        Children = [new ListWindow(new Scroll(Column(gap: 10)) { Children = [.. prizes.Select(Line)] }, Height)];
    }

    private static Image Line(LotteryLine line) => new(Skins.Row)
    {
        Place = Wide(100),
        Children =
        [
            .. line.Pattern.Select(Icons.OfSymbol).Select((symbol, i) => new Image(Skins.Sand)
            {
                Place = Left(14 + i * (Side + 8), Side, Side + 4),
                Children = [new Image(symbol ?? Icons.Unknown) { Place = Fill(symbol is null ? 14 : 8), IsGhost = true }],
            }),
            new Image(Icons.Next) { Place = Left(242, 44, 44) },
            new BrixImage(line.Prize) { Place = Left(300, 74, 74) },
            new Text(() => Texts.Amount(line.Prize.eType, line.Prize.GetCurrency()), Styles.Amount) { Place = Left(380, 110), Align = Align.Left },
            new Text(() => Texts.Percent($"{line.Percent}"), Styles.Plain) { Place = Right(16, 86), Align = Align.Right },
        ],
    };
}
