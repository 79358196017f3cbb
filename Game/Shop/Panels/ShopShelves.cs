namespace Game;

/// <summary>Lays out every shelf from what this world sells.</summary>
internal static class ShopShelves
{
    private static readonly Vector2 PriceSize = new(180, 72);

    /// <summary>Nothing where the shop has no such shelf.</summary>
    public static Shelf? Lay(ProductType type)
    {
        var shop = ShopManager.Instance;
        return type switch
        {
            ProductType.Discount => new(type, Bag(shop.noviceGiftItem), Bag(shop.noAdsItem, Icons.NoFilms),
                Bag(shop.allinOneItem, Icons.NoFilms, Icons.OfflineManager), Bag(shop.scene2GiftItem)),
            ProductType.Chest => new(type, [.. shop.lstChest.Select(ChestOf)])
            {
                Waiting = () => shop.lstChest.Concat(shop.lstPuzzle).Sum(product => product.Waiting()),
            },
            ProductType.PuzzleBage => new(type,
                [.. PlainBags(shop.lstPuzzle[0], shop.lstPuzzle[^1]), .. shop.lstPuzzle[1..^1].Select(bag => new ProductCard(bag, () => LookInto(bag)))]),
            ProductType.Diamond => new(type, [.. shop.lstDiamond.Select(pack => new ProductCard(pack))]),
            ProductType.Coin => new(type, [.. shop.lstCoin.Select(pack => new ProductCard(pack))]),
            ProductType.Ticket => new(type, [.. shop.lstTicket.Select(pack => Row(pack))]),
            ProductType.TimeMachine => new(type, [.. shop.lstTimeMachine.Select(machine => Row(machine))]),
            ProductType.ShopSaleManager => new(type, Row(shop.incomeManager)),
            ProductType.ShopOfflineManager => new(type, Row(shop.offlineManager)),
            ProductType.Manager => new(type, [.. shop.lstManager.OrderBy(static card => card.isBuyComlete).Select(Director)]),
            ProductType.EventSceneRes => new(type,
                [.. Tokens(shop.lstEventSceneRes[0], shop.lstEventSceneRes[1]), .. shop.lstEventSceneRes[2..].Select(product => new ProductCard(product))])
            {
                Waiting = () => shop.lstEventSceneRes.Sum(product => product.Waiting()),
            },
            _ => null,
        };
    }

    /// <summary>Tokens for a film or for nothing. Only what can be had sooner is to be seen.</summary>
    public static ProductCard[] Tokens(ProductEventSceneRes forFilm, ProductEventSceneRes free)
    {
        return [new(forFilm) { ShownIf = () => forFilm.IsShowUI() && IsFilmSooner() }, new(free) { ShownIf = () => free.IsShowUI() && !IsFilmSooner() }];

        bool IsFilmSooner() => forFilm.Payment.LeftToday > 0 && (free.Payment.LeftToday == 0 || forFilm.Payment.SecondsLeft < free.Payment.SecondsLeft);
    }

    private static (ProductBase, Widget) Bag(ProductOnce bag, params Icon[] more) => (bag,
        new GiftBag(bag.Picture, bag.Name, GiftBag.PriceOf(bag), [.. more.Select(icon => new Tile(icon)), .. bag.Content.Select(GiftBag.Part)])
        {
            ShownIf = bag.IsShowUI,
            Children = [.. ProductCard.Flags(bag)],
        });

    // What has been bought for good stays, with a mark instead of its price.
    private static (ProductBase, Widget) Row(ProductBase product) => (product,
        new ListRow(product.Picture, product.Name, new Widget
        {
            OwnSize = PriceSize,
            Children =
            [
                new PriceButton(product.Payment.Price, product.BuyItem) { Place = Fill(), ShownIf = () => !product.isBuyComlete },
                new Image(Icons.Check) { Place = Centre(0, 0, 60, 60), IsGhost = true, ShownIf = () => product.isBuyComlete },
            ],
        })
        {
            Note = product.Says ?? (static () => ""),
            ShownIf = product.IsShowUI,
        });

    private static ProductCard Director(ProductManager card) =>
        new(card, () => UIManager.Open<ShopDirectorDetail>(panel => panel.Product = card), card.Director?.Look.Rarity ?? Rarity.Common);

    private static ProductCard ChestOf(ProductBase chest) =>
        new(chest, () => UIManager.Open<ChestOpenWindow>(window => window.Product = chest), (Rarity)ChestManager.KindOf(chest.baseData.reward.eType));

    // The same bag twice: the first of a day is a present, and for the others one has to see a film.
    private static ProductCard[] PlainBags(ProductBase forFilm, ProductBase free) =>
    [
        new(free, () => LookInto(free)) { ShownIf = () => free.Waiting() > 0 },
        new(forFilm, () => LookInto(forFilm)) { ShownIf = () => forFilm.IsShowUI() && free.Waiting() == 0 },
    ];

    private static void LookInto(ProductBase bag) => UIManager.Open<PuzzleOpenWindow>(window => window.Product = bag);
}
