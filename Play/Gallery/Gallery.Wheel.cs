namespace Play;

public static partial class Gallery
{
    /// <summary>The wheel of fortune has come to rest, and its ladder gives more the more often it is turned.</summary>
    public static void Wheel(Stage stage)
    {
        RoseWindow wheel;
        Over(stage, new Card(Say("Window of fortune"), Nothing)
        {
            Place = Place.Centre(0, 0, 700),
            Children =
            [
                new Text(Say("Turn the rose window. Every turn counts for the ladder."), Styles.Plain) { Place = Place.Wide(30), Align = Align.Centre },
                new Widget
                {
                    Place = Place.Wide(630),
                    Children =
                    [
                        wheel = new RoseWindow(
                            new(ResourcesType.Diamond, 50), new(ResourcesType.Coin, 20), new(ResourcesType.TimeMachine1, 1), new(ResourcesType.Money, 12, "K"),
                            new(ResourcesType.EpicChest, 1), new(ResourcesType.Ticket, 2), new(ResourcesType.RareCard, 4), new(ResourcesType.Coin, 60))
                        {
                            Place = Place.Bottom(6),
                        },
                    ],
                },
                new RewardTrack(Icons.NormalRoulette, () => 14, [.. new[] { 3, 10, 20, 35, 50 }.Select((need, i) =>
                    new Milestone(need, i == 4 ? new(ResourcesType.EpicDirector, 1) : new(ResourcesType.RareCard, i + 1), () => i == 0, Nothing))]),
                new Widget
                {
                    Place = Place.Centre(),
                    Layout = Layout.Row(gap: 18, padding: new(0, 8, 0, 0)),
                    Children =
                    [
                        new PriceButton(Price.Free(), Nothing) { OwnSize = new(280, 84), Cooling = () => 0 },
                        new PriceButton(ResourcesType.Ticket, () => new Currency(10), Nothing) { OwnSize = new(280, 84), Label = Say("Ten turns") },
                    ],
                },
            ],
        });
        wheel.Spin(prize: 4);
        stage.Play(seconds: 5);
    }
}
