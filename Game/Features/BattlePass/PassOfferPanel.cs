namespace Game;

/// <summary>What a track of the pass brings, in all and at once, before one pays for it.</summary>
public sealed class PassOfferPanel : PanelBase
{
    private const int Columns = 6;

    private Card? card;

    public PassTrack Track { private get; set; } = PassTrack.Premium;

    public override PanelLayer Layer => PanelLayer.Popup;

    public override void ShowPanel()
    {
        card?.Destroy();
        Node.Add(card = Lay(Track));
        base.ShowPanel();
    }

    protected override void OnCreate() => Hear<ProductBought>(news =>
    {
        if (Active && news.Product == BPMgr.ProductOf(Track)) UIManager.Close<PassOfferPanel>();
    });

    /// <summary>All gifts of a track up to a level, those of one kind taken together.</summary>
    public static ResData[] SumUp(PassTrack track, int upTo) =>
    [
        .. BPMgr.Instance.Levels.Where(level => level.Number <= upTo).Select(level => level.Gifts[(int)track].Reward).GroupBy(gift => gift.eType)
            .Select(kind => new ResData(kind.Key, kind.Aggregate(new Currency(0), (sum, gift) => sum + gift.GetCurrency()))),
    ];

    private static Card Lay(PassTrack track)
    {
        var pass = BPMgr.Instance;
        var product = BPMgr.ProductOf(track) ?? ShopManager.Instance.battlePassPremium;
        return new Card(() => Texts.NameOf(track), () => UIManager.Close<PassOfferPanel>())
        {
            SecondsLeft = () => pass.SecondsLeft,
            Children =
            [
                new Text(Texts.PassBringsInAll, Styles.Heading) { Place = Centre(0, 0, 540), Align = Align.Centre },
                Grid(SumUp(track, pass.Levels[^1].Number)),
                new Text(Texts.PassBringsAtOnce, Styles.Heading) { Place = Centre(0, 0, 540), Align = Align.Centre, ShownIf = () => !pass.IsMaxLevel },
                Grid(pass.IsMaxLevel ? [] : SumUp(track, pass.UnlockLevel)),
                new PriceButton(product.Payment.Price, product.BuyItem) { Place = Centre(0, 0, 270, 92) },
            ],
        };
    }

    private static Widget Grid(ResData[] gifts) =>
        new() { Place = Centre(), Layout = Engine.Layout.Grid(Math.Clamp(gifts.Length, 1, Columns), gap: 8, rowGap: 14), Children = [.. gifts.Select(gift => new Tile(gift) { OwnSize = new(86, 86) })] };
}
