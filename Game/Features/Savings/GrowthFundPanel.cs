namespace Game;

/// <summary>The savings tree: a branch for every few star levels, with something for everybody on the left and for savers on the right.</summary>
public sealed class GrowthFundPanel : FreshPanel
{
    private const int Few = 2;
    private const float Height = 690, Calm = 0.5f, Quick = 0.3f;

    private Scroll? list;

    private static GrowthFundManager Fund => GrowthFundManager.Instance;

    protected override Card Lay()
    {
        var product = ShopManager.Instance.growthFund;
        list = new Scroll(Column()) { Children = [.. Fund.Rows.Select(RowOf)] };
        GoToWaiting();
        return new Card(Texts.Savings, Close)
        {
            Icon = Icons.Sprout,
            Place = Centre(0, -40, 680),
            Children =
            [
                new Text(() => Fund.IsOver ? Texts.FundIsOver() : Texts.FundExplained(), Styles.Plain)
                {
                    Place = Wide(58, 8),
                    Align = Align.Centre,
                    Wraps = true,
                },
                new Widget
                {
                    Place = Wide(62),
                    Children =
                    [
                        new Image(Icons.Star) { Place = Left(GiftRow.Head / 2 - 32, 64, 64) },
                        new Widget
                        {
                            Place = Fill(GiftRow.Head, 0, 0, 0),
                            Layout = Shares(gap: 10),
                            Children = [Head(Rarity.Common, Texts.GiftForAll), Head(Rarity.Rare, Texts.FundForSavers)],
                        },
                    ],
                },
                new ListWindow(list, Height),
                new ListRow(Icons.Sprout, () => Texts.FundBrings(Fund.Total),
                    new PriceButton(product.Payment.Price, product.BuyItem) { OwnSize = new(180, 78) })
                {
                    Note = () => Texts.FundAtOnce(Fund.AtOnce),
                    ShownIf = () => !GrowthFundManager.IsPremiumBought,
                },
            ],
        };
    }

    private static Image Head(Rarity rarity, Func<Phrase> name) => new(Skins.Frame(rarity))
    {
        Place = Wide(62),
        Children = [new Text(name, Styles.Button) { Place = Fill(12, 4, 12, 8), Align = Align.Centre }],
    };

    protected override void OnCreate() => Hear<ProductBought>(_ => GoToWaiting());

    protected override void OnEnable() => Run(OpenNew());

    private void GoToWaiting() => GoTo(Array.Find(Fund.Rows, row => Fund.WaitingIn(row) > 0));

    private void GoTo(FundRow? row) => list?.Shift = GiftRow.ShiftTo(Array.IndexOf(Fund.Rows, row), Fund.Rows.Length, Height);

    private static GiftRow RowOf(FundRow row) => new(row.Star, () => row.HasOpened, TileOf(row, row.Free), TileOf(row, row.Premium));

    private static GiftTile TileOf(FundRow row, OneTimeGift gift) => new(gift, () => StateOf(row, gift), () => Fund.Take(row, gift));

    private static RewardState StateOf(FundRow row, OneTimeGift gift)
    {
        var state = Fund.StateOf(row, gift);
        return state == RewardState.Ready && !row.HasOpened ? RewardState.Ahead : state;
    }

    // What has been reached since the player was last here opens before his eyes, one row after the other.
    private async Routine OpenNew()
    {
        FundRow[] reached = [.. Fund.Rows.Where(row => !row.HasOpened && GrowthFundManager.IsReached(row))];
        foreach (var row in reached)
        {
            GoTo(row); // it may lie below what is in view
            await RealSeconds(reached.Length > Few ? Quick : Calm);
            row.HasOpened = true;
            AudioManager.Instance.CardTurned(Rarity.Common);
        }
    }
}
