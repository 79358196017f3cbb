namespace Play;

// Those who manage the buildings.
public static partial class Gallery
{
    /// <summary>Of each of them: his level, how many of his cards there are, and how many he needs.</summary>
    private static readonly (int Level, int Held, int Needed)[] Careers =
        [(4, 12, 12), (5, 8, 16), (9, 31, 30), (6, 4, 20), (8, 11, 35), (2, 4, 6), (12, 40, 60), (8, 9, 35), (8, 36, 35), (0, 3, 10), (0, 5, 8), (0, 1, 4)];

    private static DirectorLook Leader(int building) => Array.Find(DirectorLooks.All, who => who.Building == building)!;

    public static void Directors(Stage stage) => Over(stage, new Card(Say("Directors"), Nothing)
    {
        Place = Place.Centre(0, -10, 714),
        Children =
        [
            new Tabs(
                new Tab(Say("All"), Grid()) { Icon = Icons.Director, Waiting = () => 3 },
                new Tab(Say("Reception"), new Widget()) { Icon = Icons.Reception },
                new Tab(Say("Church"), new Widget()) { Icon = Icons.Churches, Waiting = () => 1 },
                new Tab(Say("Canteen"), new Widget()) { Icon = Icons.Canteen },
                new Tab(Say("Farm"), new Widget()) { Icon = Icons.Farm }),
        ],
    });

    /// <summary>One of them can rise, and shows what he thinks of it.</summary>
    public static void DirectorLevelUp(Stage stage) => Over(stage, new Card(Say(Leader(BuildUnitId.Reception).Name), Nothing)
    {
        Place = Place.Centre(0, 0, 690),
        Level = Say("Lv. 4"),
        Icon = Icons.Reception,
        Children =
        [
            new Widget
            {
                Place = Place.Wide(394),
                Children =
                [
                    new RarityFrame(Leader(BuildUnitId.Reception).Rarity)
                    {
                        Place = Place.TopLeft(0, 28, 270, 356),
                        Children =
                        [
                            new Showcase(Leader(BuildUnitId.Reception).Stand("Strong Gesture"), height: 1.02f, size: 1.36f) { Place = Place.Fill(14) },
                        ],
                    },
                    new Widget
                    {
                        Place = Place.TopRight(0, 28, 344, 356),
                        Layout = Layout.Column(gap: 14),
                        Children =
                        [
                            new EffectRow(Icons.Income, Say("Income of the reception"), Say("+45 %"), Say("+50 %")),
                            new EffectRow(Icons.Clock, Say("A family waits at most"), Say("38 s"), Say("42 s")),
                            new EffectRow(Icons.Bell, Say("A second family comes along"), Say("8 %"), Say("10 %")),
                            new ProgressBar(() => 1, Say("12 / 12 cards")) { Place = Place.Wide(36) },
                        ],
                    },
                ],
            },
            new PriceButton(ResourcesType.Coin, () => new Currency(60), Nothing) { Place = Place.Centre(0, 0, 300, 92), Label = Say("Level up") },
        ],
    });

    private static Widget Grid() => new()
    {
        Layout = Layout.Grid(columns: 4, gap: 12, rowGap: 30, padding: new(0, 22, 0, 0)),
        Children =
        [
            .. DirectorLooks.All.Zip(Careers, (who, career) => new DirectorCard(who.Rarity, who.Portrait, Say(who.Name), () => career.Level,
                () => (career.Held, career.Needed), Nothing) { IsGrey = career.Level == 0, Opacity = career.Level == 0 ? 0.7f : 1 }),
        ],
    };
}
