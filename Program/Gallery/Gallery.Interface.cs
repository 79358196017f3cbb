namespace Play;

// What the interface can do, and how it teaches.
public static partial class Gallery
{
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
        Panel(stage, nameof(SettingsUI));
        GuideMaskController.Instance.Guide(stage.Screen.Node.Find<Switch>()!, GuideType.Rect);
        stage.Play(seconds: 0.1f);
    }
}
