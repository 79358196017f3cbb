namespace Game;

/// <summary>What a sister has to offer at a merge event.</summary>
public static class MergeOffers
{
    private const int WorthFilm = 5; // minutes of income; less is not worth the question

    /// <summary>Offers more supplies, since the larder is empty.</summary>
    public static OfferSheet Supplies(MergeEvent game, Action close) => new(game.Season.Empty, Texts.NeighboursHelp, close,
        new OfferCard(game.Season.First.Icon, () => $"{game.PerFilm}", new AdButton(() => $"+{game.PerFilm}", () => game.WatchForMore()?.Then(close))
        {
            Placement = MergeEvent.SuppliesFilm,
            ShownIf = () => game.SecondsToFilm <= 0,
        })
        {
            Children = [Ribbon.New(() => Texts.LeftToday(game.FilmsLeft)), new TimeTag(() => game.SecondsToFilm) { Place = Bottom(26, 150, 40) }],
        },
        new OfferCard(game.Season.First.Icon, () => $"{game.PerPurchase}", new PriceButton(ResourcesType.Diamond, () => new Currency(game.Diamonds), () =>
        {
            if (game.BuyMore()) close();
        }), Rarity.Rare));

    /// <summary>Offers the packs that help for good.</summary>
    public static OfferSheet Packs(MergeEvent game, Action close) => new(Texts.PacksTitle, Texts.PacksLast, close, [.. game.Packs.Select(pack =>
        new OfferCard(game.Season.PictureOf(pack), () => Texts.EffectOf(pack.Row), new PriceButton(pack.Product.Payment.Price, pack.Product.BuyItem)
        {
            ShownIf = () => !pack.Product.isBuyComlete,
        }, pack == game.Packs[0] ? Rarity.Rare : Rarity.Epic)
        {
            Children = [Ribbon.New(() => Texts.Of(pack.Row.ProductDiscount)),
                new Image(Icons.Check) { Place = Bottom(12, 64, 64), ShownIf = () => pack.Product.isBuyComlete }],
        })]);

    /// <summary>Gives a reward at once, or asks whether a film is to make more of it.</summary>
    /// <param name="most">How many times as much it is with a film.</param>
    /// <param name="take">Told how many times it is taken.</param>
    public static void Give(ResourcesData reward, int most, Action<int> take)
    {
        if (most > 1 && reward.ResourcesType == ResourcesType.Income && reward.GetResourcesCurrency() >= new Currency(WorthFilm))
            MergeWindow.Open(close => Bonus(reward, most, take, close));
        else take(1);
    }

    private static OfferSheet Bonus(ResourcesData reward, int most, Action<int> take, Action close)
    {
        const string Placement = "OktoberfestCompositeBouns";

        return new(Texts.MoreForFilm, Texts.FilmMakesMore, close,
            new(Icons.Of(reward.ResourcesType), AmountTimes(1), new GreenButton(Texts.Collect, () => Take(1))),
            new(Icons.Of(reward.ResourcesType), AmountTimes(most), new AdButton(() => $"x{most}", () => AdsManager.PlayAd(Placement).Then(() => Take(most)))
            {
                Placement = Placement,
            }, Rarity.Rare));

        Func<Phrase> AmountTimes(int times) => () => Texts.Amount(reward.ResourcesType, reward.GetResourcesCurrency() * times);

        void Take(int times)
        {
            take(times);
            UIManager.Close<MergeWindow>(); // at once: a ticket for the other offer would bring nothing
        }
    }
}
