namespace Game;

/// <summary>One of the goods: how much there is of it, what becomes of it in a minute, and whether that makes more or less of it.</summary>
public sealed class FlowRow : Image
{
    public const float ColumnWidth = 136;

    private static readonly TextStyle More = Styles.Heading with { Colour = Palette.Leaf };

    /// <param name="isOpen">Its house stands.</param>
    /// <param name="used">What other houses need of it.</param>
    /// <param name="sold">What the carts can take away.</param>
    public FlowRow(Goods goods, bool isOpen, Currency made, Currency used, Currency sold) : base(Skins.Row)
    {
        bool runsOut = isOpen && used > made;
        Place = Wide(82);
        Look = () => runsOut ? Skins.ShortRow : Skins.Row;
        Children =
        [
            new GoodsTile(goods, side: 70, () => $"{G.dc.GetItems($"{goods.Type}"):k}") { Place = Left(10) },
            Amount(0, '+', made, More),
            Amount(1, '−', used, Styles.Heading),
            Amount(2, '−', sold, Styles.Heading),
            new Image(isOpen ? Trend() : Icons.ShutPadlock) { Place = Right(18, 48, 48) },
        ];

        Icon Trend() => runsOut ? Icons.Down : made > used + sold ? Icons.Up : made > new Currency() ? Icons.Check : Icons.Warning;

        Text Amount(int column, char sign, Currency amount, TextStyle style) => new(() => $"{sign}{amount:k}", style)
        {
            Place = TopLeft(ColumnAt(column), 20, ColumnWidth, 40),
            Align = Align.Centre,
            ShownIf = () => isOpen && amount > new Currency(),
        };
    }

    /// <summary>Where a column begins.</summary>
    public static float ColumnAt(int column) => 112 + column * (ColumnWidth + 10);
}
