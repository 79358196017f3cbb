namespace Game;

/// <summary>How much wheat there is, and what it is worth.</summary>
public sealed class WheatRow : Image
{
    public WheatRow() : base(Skins.Row)
    {
        Place = Wide(104);
        Children =
        [
            new Image(Icons.Of(EmojiType.Wheat)) { Place = Left(18, 70, 70) },
            new Text(Texts.WheatInStock, Styles.Heading) { Place = Fill(106, 8, 250, 54), Align = Align.Left },
            new Text(() => Texts.WorthOfWheat(Farm.Here is { } farm ? Market.PriceOf(farm.warehouse, Farm.SheafPay) * Stock : new()), Styles.Plain)
            {
                Place = TopRight(20, 16, 226, 34),
                Align = Align.Right,
            },
            new ProgressBar(() => Room > 0 ? (float)Told / Room : 0, () => $"{Told}/{Room}") { Place = Fill(106, 60, 20, 16) },
        ];
    }

    internal static int Stock => Farm.Here?.warehouse.NowCapacity ?? 0;
    private static int Room => Farm.Here?.warehouse.MaxCapacity ?? 0;

    // The same as on the sign over the crates: nobody is told of what lies beside them.
    private static int Told => Math.Min(Stock, Room);
}
