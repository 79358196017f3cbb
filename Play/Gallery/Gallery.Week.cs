namespace Play;

public static partial class Gallery
{
    /// <summary>Seven gifts for seven days: the windows of a house, and its door on the last day. A sister waits there.</summary>
    public static void Week(Stage stage)
    {
        ResData[] gifts =
        [
            new(ResourcesType.Coin, 30), new(ResourcesType.Diamond, 20), new(ResourcesType.RareChest, 1),
            new(ResourcesType.Ticket, 3), new(ResourcesType.TimeMachine2, 1), new(ResourcesType.Diamond, 60),
        ];
        var sister = Showcase.Whole(CharacterType.Nun, motion: "Talk3");
        sister.Place = Place.BottomLeft(6, 0, 190, 250);
        Over(stage, new Card(Say("A gift a day"), Nothing)
        {
            Place = Place.Centre(0, 0, 690),
            Children =
            [
                new Widget
                {
                    Layout = Layout.Grid(columns: 3, gap: 14, padding: new(0, 8, 0, 0)),
                    Children = [.. gifts.Select((gift, i) => new DayWindow(Say($"Day {i + 1}"), gift,
                        () => i < 2 ? RewardState.Taken : i == 2 ? RewardState.Ready : RewardState.Ahead, Nothing))],
                },
                new Image(Skins.Inside(Rarity.Epic))
                {
                    Place = Place.Wide(232),
                    Children =
                    [
                        sister,
                        new Text(Say("Day 7"), Styles.Title) { Place = Place.TopLeft(204, 20) },
                        new Text(Say("Stay the whole week, and a director comes along."), Styles.Plain)
                        {
                            Place = Place.TopLeft(204, 74, 210, 130),
                            Align = Align.TopLeft,
                            Wraps = true,
                        },
                        new RewardCard(Rarity.Epic, () => DirectorLooks.Of(DirectorIds.Clara).Portrait, Say(DirectorLooks.Of(DirectorIds.Clara).Name), Say("x1"))
                        {
                            Place = Place.Right(24, 150, 190),
                        },
                    ],
                },
                new RewardButton(Say("Open window 3"), Nothing, Icons.Gift) { Place = Place.Centre(0, 0, 340, 88) },
            ],
        });
    }
}
