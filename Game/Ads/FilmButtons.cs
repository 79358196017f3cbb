namespace Game;

/// <summary>The ways to a reward side by side: a film or a ticket. Players without ads simply take it.</summary>
public sealed class FilmButtons : Widget
{
    private readonly Func<string> placement;

    /// <param name="placement">What it is for, in reports.</param>
    /// <param name="label">What one gets, where nothing else says it.</param>
    /// <param name="begin">Told how the player wants to pay; it says what follows.</param>
    public FilmButtons(Func<string> placement, Func<Phrase>? label, Action<Func<string, Wait>> begin)
    {
        this.placement = placement;
        var ticket = Price.Of(ResourcesType.Ticket, () => new Currency(1)) with { Repeats = false };
        Place = Wide();
        Layout = Column(gap: 18, padding: new(0, 8, 0, 0));
        Children =
        [
            new Widget
            {
                Place = Centre(),
                Layout = Row(gap: 16),
                Children =
                [
                    new PriceButton(Price.Ad(() => AdsManager.isCanPlayAd && IsOfUse()), () => begin(AdsManager.WatchAd))
                    {
                        OwnSize = new(270, 92),
                        Label = label,
                        ShownIf = () => !ShopManager.Instance.IsNoAds(),
                    },
                    new PriceButton(ticket with { CanPay = () => AdsManager.HasTicket && IsOfUse() }, () => begin(AdsManager.PayWithTicket))
                    {
                        OwnSize = new(220, 92),
                        Label = label,
                        ShownIf = () => !ShopManager.Instance.IsNoAds(),
                    },
                    new PriceButton(Price.Free() with { CanPay = () => IsOfUse() }, () => begin(AdsManager.WatchAd))
                    {
                        OwnSize = new(270, 92),
                        Label = label,
                        ShownIf = ShopManager.Instance.IsNoAds,
                    },
                ],
            },
            new NoAdsRecommendation(),
        ];
    }

    /// <summary>Whether there is anything to gain at the moment. Otherwise they are grey, and who presses them all the same is told why.</summary>
    public Func<bool> IsOfUse { private get; init; } = static () => true;

    protected override void OnEnable() => Run(Offer());

    private async Routine Offer()
    {
        await Until(() => IsToBeSeen);
        Tell(new AdOffered(placement()));
    }
}
