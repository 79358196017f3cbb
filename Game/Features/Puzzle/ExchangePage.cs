namespace Game;

/// <summary>What can be had for the pieces of an album.</summary>
public sealed class ExchangePage : Widget
{
    public ExchangePage(PuzzleTheme theme, Action back)
    {
        Place = Fill();
        Children =
        [
            new Card(Texts.PieceExchange, back)
            {
                Place = Centre(0, 0, 690),
                Icon = Icons.PuzzleExchangePiece,
                Level = () => $"{theme.Pieces}",
                Children = [new Text(Texts.WhereFromPieces, Styles.Small) { Place = Wide(), Wraps = true, Align = Align.Centre }, .. theme.Goods.Select(RowOf)],
            },
        ];

        ListRow RowOf(PuzzleGoods goods)
        {
            var (type, amount) = (goods.Reward.GetResourcesType(), goods.Reward.GetResourcesCurrency());
            var price = new Price(Icons.PuzzleExchangePiece, () => $"{goods.Price}", () => goods.CanBuy);
            return new ListRow(Icons.Of(type, amount), () => $"{Texts.NameOf(type)} x{amount:K}",
                new PriceButton(price, () => PuzzleMgr.Instance.Exchange(theme, goods)) { OwnSize = new(170, 66), ShownIf = () => goods.Left != 0 })
            {
                Note = () => goods.Left is { } left ? Texts.StillLeft(left) : Texts.AsOftenAsYouLike(),
            };
        }
    }
}
