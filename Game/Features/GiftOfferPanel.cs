namespace Game;

/// <summary>A row of gifts that can be bought.</summary>
/// <param name="AtOnce">Those that he gets at once, since he has come far enough.</param>
public sealed record GiftOffer(ProductOnce Product, Func<Phrase> Name, IEnumerable<ResData> All, IEnumerable<ResData> AtOnce);

/// <summary>What a row of gifts brings, in all and at once, before one pays for it.</summary>
public sealed class GiftOfferPanel : FreshPanel
{
    private const int Columns = 6;

    public GiftOffer? Offer { private get; set; }

    public override PanelLayer Layer => PanelLayer.Popup;

    /// <summary>Shows it to a player who has not bought it yet.</summary>
    public static void Show(GiftOffer offer)
    {
        if (!offer.Product.isBuyComlete) UIManager.Open<GiftOfferPanel>(panel => panel.Offer = offer);
    }

    /// <summary>Gifts of one kind taken together.</summary>
    public static ResData[] SumUp(IEnumerable<ResData> gifts) =>
        [.. gifts.GroupBy(gift => gift.eType).Select(kind => new ResData(kind.Key, kind.Aggregate(new Currency(0), (sum, gift) => sum + gift.GetCurrency())))];

    protected override void OnCreate() => Hear<ProductBought>(news =>
    {
        if (Active && news.Product == Offer?.Product) UIManager.Close<GiftOfferPanel>();
    });

    protected override Widget? Lay() => Offer is { } offer ? Lay(offer) : null;

    private Card Lay(GiftOffer offer)
    {
        ResData[] all = SumUp(offer.All), atOnce = offer.AtOnce.Count() < offer.All.Count() ? SumUp(offer.AtOnce) : []; // nothing is said twice
        return new Card(offer.Name, Close)
        {
            Children =
            [
                new Text(Texts.GiftsInAll, Styles.Heading) { Place = Centre(0, 0, 540), Align = Align.Centre },
                Tiles(all),
                new Text(Texts.GiftsAtOnce, Styles.Heading) { Place = Centre(0, 0, 540), Align = Align.Centre, ShownIf = () => atOnce.Length > 0 },
                Tiles(atOnce),
                new PriceButton(offer.Product.Payment.Price, offer.Product.BuyItem) { Place = Centre(0, 0, 270, 92) },
            ],
        };
    }

    /// <summary>Gifts side by side, a few in a row.</summary>
    public static Widget Tiles(ResData[] gifts) => new()
    {
        Place = Centre(),
        Layout = Grid(Math.Clamp(gifts.Length, 1, Columns), gap: 8, rowGap: 14),
        ShownIf = () => gifts.Length > 0,
        Children = [.. gifts.Select(Small)],
    };

    private static Tile Small(ResData gift)
    {
        var tile = GiftBag.Part(gift);
        tile.OwnSize = new(86, 86);
        return tile;
    }
}
