namespace Play;

public static partial class Gallery
{
    public static void Shop(Stage stage) => Over(stage, new Card(Say("Shop"), Nothing)
    {
        Place = Place.Centre(0, -14, 714),
        Children =
        [
            new Tabs(new Tab(Say("Offers"), Offers()) { Icon = Icons.Gift, Waiting = () => 1 }, new Tab(Say("Chests"), new Widget()) { Icon = Icons.EpicChest },
                new Tab(Say("Diamonds"), new Widget()) { Icon = Icons.Diamond }, new Tab(Say("Time"), new Widget()) { Icon = Icons.TimeMachine2 }),
        ],
    });

    private static Widget Offers() => new()
    {
        Place = Place.Wide(),
        Layout = Layout.Column(gap: 24, padding: new(0, 16, 0, 0)),
        Children =
        [
            new GiftBag(CardBag.Portraits[3], Say("Harvest bag"), new PriceButton(Price.Store(Say("4,99 €")), Nothing) { Before = Say("9,99 €") }, new(ResourcesType.Diamond, 300),
                new(ResourcesType.Coin, 120), new(ResourcesType.EpicChest, 1), new(ResourcesType.Ticket, 5))
            {
                Children = [Ribbon.Less(50), new TimeTag(() => 9240) { Place = Place.TopRight(16, 14, 134, 34) }],
            },
            Cards(new OfferCard(Chest.Portraits[0], Say("Wooden chest"), new PriceButton(Price.Free(), Nothing)) { Children = [Ribbon.New(Say("Free"))] },
                new OfferCard(Chest.Portraits[1], Say("Blue chest"), new PriceButton(Price.Ad(() => true), Nothing) { Cooling = () => 5025 }, Rarity.Rare),
                new OfferCard(Chest.Portraits[2], Say("Abbess' chest"), new PriceButton(ResourcesType.Diamond, () => new Currency(300), Nothing), Rarity.Epic)),
            Cards(new OfferCard(Icons.Diamond, Say("80 diamonds"), new PriceButton(Price.Store(Say("0,99 €")), Nothing)),
                new OfferCard(Icons.DiamondPile, Say("500 diamonds"), new PriceButton(Price.Store(Say("4,99 €")), Nothing))
                {
                    Children = [Ribbon.Best(Say("Favourite"))],
                },
                new OfferCard(Icons.DiamondChest, Say("1400 diamonds"), new PriceButton(Price.Store(Say("9,99 €")), Nothing))),
            new ListRow(Icons.Ticket, Say("5 tickets"), new PriceButton(ResourcesType.Diamond, () => new(40), Nothing) { OwnSize = new(180, 72) })
            {
                Note = Say("Skip an ad, or turn the window of fortune"),
            },
            new ListRow(Icons.TimeMachine2, Say("4 hours at once"), new PriceButton(ResourcesType.Diamond, () => new(60), Nothing) { OwnSize = new(180, 72) })
            {
                Note = Say("The house earns 4.33M in a moment"),
            },
        ],
    };

    private static Widget Cards(params OfferCard[] cards) =>
        new() { Place = Place.Wide(250), Layout = Layout.Shares(gap: 14), Children = [.. cards] };
}
