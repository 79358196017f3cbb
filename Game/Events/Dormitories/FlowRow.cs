namespace Game;

/// <summary>What becomes of one of the goods in a minute.</summary>
/// <param name="Used">What other houses need of it.</param>
/// <param name="Sold">What the carts take away.</param>
public sealed record GoodsFlow(Goods Goods, Func<Currency> Stock, Func<Currency> Made, Func<Currency> Used, Func<Currency> Sold)
{
    /// <summary>Its house stands.</summary>
    public Func<bool> IsOpen { get; init; } = static () => true;

    /// <summary>Other houses need more of it than there is made.</summary>
    public bool RunsOut => IsOpen() && Made() < Used();

    /// <summary>The carts leave some of it behind.</summary>
    public bool PilesUp => IsOpen() && Made() > Used() + Sold();
}

/// <summary>One of the goods: how much there is of it, and whether that becomes more or less.</summary>
public sealed class FlowRow : Image
{
    public const float ColumnWidth = 136;

    private static readonly TextStyle More = Styles.Heading with { Colour = Palette.Leaf };

    public FlowRow(GoodsFlow flow) : base(Skins.Row)
    {
        Place = Wide(82);
        Look = () => flow.RunsOut ? Skins.ShortRow : Skins.Row;
        Children =
        [
            new GoodsTile(flow.Goods, side: 70, () => $"{flow.Stock():k}") { Place = Left(10) },
            Amount(0, '+', flow.Made, More),
            Amount(1, '-', flow.Used, Styles.Heading),
            Amount(2, '-', flow.Sold, Styles.Heading),
            new Image(null) { Place = Right(18, 48, 48), Look = Trend },
        ];

        Icon Trend() => !flow.IsOpen() ? Icons.ShutPadlock : flow.RunsOut ? Icons.Down : flow.PilesUp ? Icons.Up : Icons.Check;

        Text Amount(int column, char sign, Func<Currency> amount, TextStyle style) => new(() => $"{sign}{amount():k}", style)
        {
            Place = TopLeft(ColumnAt(column), 20, ColumnWidth, 40),
            Align = Align.Centre,
            ShownIf = () => flow.IsOpen() && amount() > new Currency(),
        };
    }

    /// <summary>Where a column begins.</summary>
    public static float ColumnAt(int column) => 112 + column * (ColumnWidth + 10);
}
