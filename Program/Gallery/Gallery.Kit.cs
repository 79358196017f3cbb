namespace Play;

// The parts that panels are made of.
public static partial class Gallery
{
    /// <summary>What panels are built of, in every state and with the long words of other languages.</summary>
    [Wide]
    public static void Kit(Stage stage)
    {
        G.dc.AddItem(G.MONEY, new Currency(5000));
        G.dc.AddItem(G.DIAMOND, new Currency(90));
        G.dc.AddItem("Ticket", new Currency(3));
        stage.Screen.Node.Add(new Image(Skin.Plain(0x8FA98A, 0x7C9478)) { Place = Place.Fill(-4) });
        stage.Screen.Node.Add(new Card(() => "Speisesaalverwaltung", Nothing)
        {
            Icon = Icons.Canteen,
            Level = () => "Lv. 12",
            Place = Place.TopLeft(28, 50, 700),
            Children = [.. Controls(), new Widget { Layout = Layout.Grid(columns: 3, gap: 12), Children = [.. Buttons().Select(Sized)] }],
        });
        stage.Screen.Node.Add(new Card(() => "Belohnungen") { Place = Place.TopRight(28, 50, 700), Children = [.. RewardCards()] });
        stage.Screen.Node.Add(new Widget
        {
            Place = Place.BottomLeft(70, 134),
            Layout = Layout.Row(gap: 42),
            Children =
            [
                new Counter(Icons.Money, () => "12.35K", Nothing),
                new Counter(Icons.Diamond, () => "240", Nothing),
                new Counter(Icons.Coin, () => "86"),
            ],
        });
        stage.Screen.Node.Add(Next(done: 28, Place.BottomLeft(32, 24)));
        stage.Play(seconds: 3);

        static Widget Sized(Widget button)
        {
            button.OwnSize = new(204, 72);
            return button;
        }
    }

    private static IEnumerable<Node> Controls() =>
    [
        new Tabs(new Tab(() => "Buildings", new ProgressBar(() => 0.62f, () => "18 / 25 bis zur nächsten Stufe")) { Icon = Icons.Churches },
            new Tab(() => "Verbesserungen", new Widget()) { Icon = Icons.Up, Waiting = () => 2 },
            new Tab(() => "Директора", new Widget()) { Icon = Icons.Director }),
        new ListRow(Icons.Sound, () => "Lautstärke", new Slider(0, 10, 4) { OwnSize = new(250, 26) }),
        new ListRow(Icons.Globe, () => "Язык интерфейса", new LabelButton(() => "Русский", Nothing) { OwnSize = new(230, 64) }),
        new ListRow(Icons.Churches, () => "Bewirte zwölf Familien", new GreenButton(() => "Abholen", Nothing) { OwnSize = new(170, 70) })
        {
            Progress = (() => 0.75f, () => "9 / 12"),
        },
        new Widget
        {
            Layout = Layout.Row(gap: 14),
            Children =
            [
                new TextField(() => "Wie heißt dein Haus?") { OwnSize = new(350, 64) },
                new Switch(() => true, _ => { }),
            ],
        },
        new Widget
        {
            Layout = Layout.Row(gap: 44),
            Children =
            [
                new SideButton(Icons.Album, () => "Sammelalbum", Nothing) { Children = [new Badge(() => 12)] },
                new Tile(Icons.VIPNunNumber, () => "Lv. 6"),
                new Tile(Icons.Unknown) { IsGrey = true },
                new IconButton(Icons.Trophy, () => "Auszeichnungen", Nothing),
            ],
        },
    ];

    private static Widget[] Buttons() =>
    [
        new PriceButton(ResourcesType.Money, () => new Currency(1200), Nothing),
        new PriceButton(ResourcesType.Diamond, () => new Currency(60), Nothing) { Label = () => "Sofort fertig" },
        new PriceButton(ResourcesType.Coin, () => new Currency(18400), Nothing),
        new PriceButton(ResourcesType.Ticket, () => new Currency(1), Nothing),
        new PriceButton(Price.Ad(() => true), Nothing),
        new PriceButton(Price.Ad(() => true), Nothing) { Cooling = () => 5025 },
        new PriceButton(Price.Free(), Nothing),
        new PriceButton(Price.Store(() => "4,99 €"), Nothing),
        new PriceButton(Price.Ad(() => false), Nothing),
        new GreenButton(() => "OK", Nothing),
        new RewardButton(() => "Забрать награду", Nothing, Icons.Gift),
        new RedButton(() => "Abbrechen", Nothing),
    ];

    private static IEnumerable<Node> RewardCards() =>
    [
        new Widget
        {
            Layout = Layout.Row(gap: 22, padding: new(0, 2, 0, 0)),
            Children =
            [
                .. Enum.GetValues<RewardState>().Select(state => new RewardTile(new ResData(ResourcesType.Diamond, 120), () => state)),
                new Widget
                {
                    Layout = Layout.Column(gap: 14),
                    Children = [new TimeTag(() => 11_042), new TimeTag(() => 812_400)],
                },
            ],
        },
        new RewardTrack(Icons.Medal, () => 65, Enumerable.Range(1, 5)
            .Select(i => new Milestone(20 * i, new ResData(i == 5 ? ResourcesType.EpicChest : ResourcesType.Coin, 5 * i), () => i < 3, Nothing)).ToArray()),
        new Widget
        {
            Layout = Layout.Row(gap: 14, padding: new(0, 24, 0, 30)),
            Children =
            [
                new RewardCard(Rarity.Common, () => Icons.Money, () => "Kirchenkasse", () => "1.2K")
                {
                    OwnSize = new(150, 196),
                    Children = [Ribbon.New(() => "Neu")],
                },
                new RewardCard(Rarity.Rare, () => DirectorLooks.Of(DirectorIds.Anselm).Portrait, () => "Küchenmeister Anselm", () => "x4")
                {
                    OwnSize = new(150, 196),
                },
                new RewardCard(Rarity.Epic, () => DirectorLooks.Of(DirectorIds.Valentin).Portrait, () => "Prinz Valentin", () => "x1")
                {
                    OwnSize = new(150, 196),
                },
                new FlipCard(new RarityFrame(Rarity.Rare) { OwnSize = new(150, 196) }),
            ],
        },
        new Widget
        {
            Place = Place.Wide(250),
            Layout = Layout.Shares(gap: 16),
            Children =
            [
                new OfferCard(Icons.DiamondPile, () => "500 Diamanten", new PriceButton(Price.Store(() => "4,99 €"), Nothing))
                {
                    Children = [Ribbon.Best(() => "Bestes Angebot")],
                },
                new OfferCard(Icons.RareChest, () => "Blaue Truhe", new PriceButton(Price.Free(), Nothing), Rarity.Rare)
                {
                    Children = [Ribbon.New(() => "Новинка")],
                },
                new OfferCard(Icons.EpicChest, () => "Truhe der Äbtissin", new PriceButton(ResourcesType.Diamond, () => new(60), Nothing), Rarity.Epic)
                {
                    Children = [Ribbon.Less(50)],
                },
            ],
        },
        new Speech(Showcase.Bust(CharacterType.Nun), () => "Schwester Agathe",
            () => "Grüß Gott! Familien stehen Schlange, und die Glocke am Empfang wartet nur auf dich.")
        {
            OwnSize = new(640, 360),
            Children = [new Showcase(new Chest(ChestKind.Rare), height: 0.5f, size: 0.95f) { Place = Place.TopRight(40, 0, 260, 204) }],
        },
    ];
}
