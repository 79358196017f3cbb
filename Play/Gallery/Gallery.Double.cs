namespace Play;

public static partial class Gallery
{
    /// <summary>An ad doubles what the house earns: where one sister works, there are two.</summary>
    public static void DoubleIncome(Stage stage) => Over(stage, new Card(Say("Double income"), Nothing)
    {
        Place = Place.Centre(0, 0, 650),
        Children =
        [
            new Text(Say("Two sisters are better than one. Watch a film, and everything pays double for two hours."), Styles.Plain)
            {
                Place = Place.Centre(0, 0, 560, 66),
                Align = Align.Centre,
                Wraps = true,
            },
            new Widget
            {
                Place = Place.Wide(300),
                Children =
                [
                    Crew(Skins.Inside(Rarity.Common), "18.1K/min", 1, Place.Left(0, 220, 296)),
                    new Image(Icons.Next) { Place = Place.Centre(-42, 10, 76, 76) },
                    Crew(Skins.Inside(Rarity.Epic), "36.2K/min", 2, Place.Right(0, 290, 296)),
                ],
            },
            new ProgressBar(() => 0.25f, Say("02:00:00 / 08:00:00")) { Place = Place.Wide(38) },
            new Widget
            {
                Place = Place.Centre(),
                Layout = Layout.Row(gap: 16, padding: new(0, 8, 0, 0)),
                Children =
                [
                    new PriceButton(Price.Ad(() => true), Nothing) { OwnSize = new(270, 92), Label = Say("+2 hours") },
                    new PriceButton(ResourcesType.Ticket, () => new Currency(1), Nothing) { OwnSize = new(220, 92), Label = Say("+2 hours") },
                ],
            },
        ],
    });

    private static Image Crew(Skin plate, string income, int count, Place place) => new(plate)
    {
        Place = place,
        Children =
        [
            .. Enumerable.Range(0, count).Select(i =>
            {
                var sister = Showcase.Whole(CharacterType.Nun, motion: "EmotionHappy");
                sister.Place = Place.Centre(count == 1 ? 0 : 120 * i - 60, 4, 200, 262);
                return sister;
            }),
            new Text(Say(income), Styles.Price with { Outline = Palette.Ink }) { Place = Place.Bottom(12, 260), Align = Align.Centre },
        ],
    };
}
