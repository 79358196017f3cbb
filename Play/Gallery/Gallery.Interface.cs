namespace Play;

// The parts that panels are made of.
public static partial class Gallery
{
    /// <summary>What panels are built of, in every state and with the long words of other languages.</summary>
    [Wide]
    public static void Kit(Stage stage)
    {
        G.dc.AddItem(G.MONEY, new Currency(5000));
        stage.Screen.Node.Add(new Image(Skins.Shade) { Place = Place.Fill(-4) });
        stage.Screen.Node.Add(new Card(() => "Speisesaalverwaltung", () => { })
        {
            Icon = Icons.Canteen,
            Level = () => "Lv. 12",
            Place = Place.TopLeft(40, 120, 680),
            Children =
            [
                new ProgressBar(() => 0.62f, () => "18 / 25 bis zur nächsten Stufe"),
                new ListRow(Icons.Sound, () => "Vibration and a very long name", new Slider(0, 10, 4) { OwnSize = new(250, 26) }),
                new ListRow(Icons.Globe, () => "Язык интерфейса", new LabelButton(() => "Русский", () => { })),
                new Widget
                {
                    Layout = Layout.Row(gap: 12),
                    Children =
                    [
                        new Tile(Icons.VIPNunNumber, () => "Lv. 6"),
                        new Tile(new ResData(ResourcesType.Diamond, 120)),
                        new Tile(new ResData(ResourcesType.EpicChest, 1)) { IsGrey = true },
                        new Tile(Icons.Padlock),
                        new Pips(6, () => 4),
                    ],
                },
                new Widget
                {
                    Layout = Layout.Grid(columns: 3, gap: 12),
                    Children =
                    [
                        new PriceButton(ResourcesType.Money, () => new Currency(1200), () => { }) { OwnSize = new(198, 76) },
                        new PriceButton(ResourcesType.Coin, () => new Currency(18400), () => { }) { OwnSize = new(198, 76) },
                        new AdButton(() => "Kostenlos ansehen", () => { }) { OwnSize = new(198, 76) },
                        new RewardButton(() => "Забрать награду", () => { }, Icons.Gift) { OwnSize = new(198, 76) },
                        new GreenButton(() => "OK", () => { }) { OwnSize = new(198, 76) },
                        new RedButton(() => "Abbrechen", () => { }) { OwnSize = new(198, 76) },
                    ],
                },
                new Tabs((() => "Buildings", new Text("The first page", Styles.Plain)), (() => "Verbesserungen", new Text("2", Styles.Plain)),
                    (() => "Директора", new Text("3", Styles.Plain))),
            ],
        });
        stage.Screen.Node.Add(new Widget
        {
            Place = Place.TopRight(30, 30),
            Layout = Layout.Row(gap: 42),
            Children =
            [
                new Counter(Icons.Money, () => "12.35K", () => { }),
                new Counter(Icons.Diamond, () => "240", () => { }),
                new Counter(Icons.Coin, () => "86"),
            ],
        });
        stage.Screen.Node.Add(new Widget
        {
            Place = Place.TopRight(30, 150),
            Layout = Layout.Column(gap: 36),
            Children =
            [
                new SideButton(Icons.Shop, () => "Shop", () => { }) { Children = [new Badge(() => 1)] },
                new SideButton(Icons.Album, () => "Sammelalbum", () => { }) { Children = [new Badge(() => 0)] },
                new SideButton(Icons.Map, () => "Карта мира", () => { }) { Children = [new Badge(() => 12)] },
            ],
        });
    }

    /// <summary>What the interface can do with words, pictures and lists.</summary>
    [Wide]
    public static void Interface(Stage stage)
    {
        Scroll list;
        Room(stage);
        var filmed = new Camera { Target = new(1, 0, -1), Size = 6 };
        stage.Screen.Node.Add(new Image(Skins.Shade) { Place = Place.Fill(-4) });
        stage.Screen.Node.Add(new Widget
        {
            Place = Place.TopLeft(20, 20, 700, 1290),
            Layout = Layout.Column(gap: 14),
            Children =
            [
                new Image(Skins.Card)
                {
                    Place = Place.Wide(),
                    Layout = Layout.Column(gap: 10, padding: 24),
                    Children =
                    [
                        new Text("Words that need more than one line go on in the next one, and the card grows with them. Größenänderung für Überraschungsgäste. Съешь ещё этих мягких французских булок.", Styles.Plain)
                        {
                            Place = Place.Wide(),
                            Wraps = true,
                            Align = Align.Left,
                        },
                        new RichText("Earn <color=#d45450>25 %</color> more: <sprite=0> <size=34>1.2K</size> a minute<br><color=#3F7CBE>and a second line</color>, 2 < 3, " + RichText.Plain("<color=#ff0000>Eve</color>"), Styles.Plain)
                        {
                            Place = Place.Wide(),
                            Wraps = true,
                            Align = Align.Centre,
                            Pictures = [Icons.Money],
                        },
                        new Text("Shrinks where it has no room: Rindfleischetikettierungsüberwachungsaufgaben", Styles.Heading) { Place = Place.Wide() },
                        new Text("Shrinks where it has no room: Rindfleischetikettierungsüberwachungsaufgaben", Styles.Heading)
                        {
                            Place = Place.Centre(0, 0, 300, 70),
                            Wraps = true,
                        },
                        new Text("中文 Ελληνικά ქართული עברית ← → ✓ ẤỀ", Styles.Heading),
                    ],
                },
                new Widget
                {
                    Layout = Layout.Row(gap: 16),
                    Children =
                    [
                        .. Enum.GetValues<Filling>().Select(filling => new Image(Icons.Coin) { OwnSize = new(90, 90), Filling = filling, Filled = 0.7f }),
                        new Image(Icons.Coin) { OwnSize = new(90, 90), IsGrey = true },
                    ],
                },
                new Widget
                {
                    Layout = Layout.Column(gap: 6),
                    Children = [.. new[] { 0.03f, 0.2f, 0.5f, 0.97f, 1 }.Select(share => new Image(Skins.Groove)
                    {
                        OwnSize = new(600, 26),
                        Children = [new Image(Skins.Progress) { Place = Place.Fill(), Filled = share }],
                    })],
                },
                new Widget
                {
                    Layout = Layout.Row(gap: 16),
                    Children =
                    [
                        new Film(filmed) { OwnSize = new(300, 260) },
                        new TextInput(Skins.Row, Skins.Tile, Styles.Plain) { OwnSize = new(300, 64), Hint = () => "Your name" },
                        new Image(Icons.Star) { OwnSize = new(64, 64), Angle = 30, Tint = 0xFF8080 },
                    ],
                },
            ],
        });
        stage.Screen.Node.Add(new Image(Skins.Card)
        {
            Place = Place.TopRight(20, 20, 720, 700),
            Children =
            [
                list = new Scroll(Layout.Column(gap: 12, padding: 10))
                {
                    Place = Place.Fill(20),
                    Children = [.. Enumerable.Range(1, 300).Select(i => Bench(i))],
                },
            ],
        });
        stage.Frame(0);
        list.Shift = new(0, 700);
    }

    /// <summary>One row of the settings, shown to a new player.</summary>
    public static void Guide(Stage stage)
    {
        Panel(stage, UIName.SettingsUI);
        GuideMaskController.Instance.Guide(stage.Screen.Node.Find<Switch>()!, GuideType.Rect);
        stage.Play(seconds: 0.1f);
    }
}
