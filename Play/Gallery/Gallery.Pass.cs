namespace Play;

public static partial class Gallery
{
    private const int PassLevel = 6;

    /// <summary>The pass of the season, with the free track and two that are bought. The second one has been.</summary>
    public static void Pass(Stage stage)
    {
        Scroll levels;
        Over(stage, new Card(Say("Harvest pass"), Nothing)
        {
            Place = Place.Centre(0, -10, 710),
            SecondsLeft = () => 812_400,
            Children =
            [
                new ListRow(Icons.BattlePass, Say("Level 6"),
                    new PriceButton(ResourcesType.Diamond, () => new Currency(50), Nothing) { OwnSize = new(170, 74), Label = Say("+1 level") })
                {
                    Progress = (() => 0.55f, Say("110 / 200")),
                },
                new Widget
                {
                    Place = Place.Wide(128),
                    Children =
                    [
                        new Image(Icons.ActivityCoin1) { Place = Place.Left(-4, 86, 86) },
                        new Widget
                        {
                            Place = Place.Fill(PassRow.Head, 0, 0, 0),
                            Layout = Layout.Shares(gap: 10),
                            Children =
                            [
                                Track("Guest", Rarity.Common, new Text(Say("Free"), Styles.Price)),
                                Track("Pilgrim", Rarity.Rare, new Image(Icons.Check) { OwnSize = new(52, 52) }),
                                Track("Abbess", Rarity.Epic, new PriceButton(Price.Store(Say("9,99 €")), Nothing) { OwnSize = new(160, 62) }),
                            ],
                        },
                    ],
                },
                levels = new Scroll(Layout.Column())
                {
                    Place = Place.Wide(700),
                    Children = [.. Enumerable.Range(1, 30)
                        .Select(level => new PassRow(level, () => level <= PassLevel, Prize(level, 0), Prize(level, 1), Prize(level, 2)))],
                },
                new ScrollBar(levels, Skins.Thumb) { Floats = true, Place = Place.BottomRight(8, 40, 12, 680) },
            ],
        });
        levels.Shift = new(0, 3 * 116);
    }

    private static Image Track(string name, Rarity rarity, Widget state)
    {
        state.Place = Place.Bottom(12);
        return new Image(Skins.Frame(rarity))
        {
            Place = Place.Wide(128),
            Children = [new Text(Say(name), Styles.Button) { Place = Place.Top(10, 170), Align = Align.Centre }, state],
        };
    }

    private static RewardTile Prize(int level, int track)
    {
        ResData[] prizes = track == 0
            ? [new(ResourcesType.Coin, 5 * level), new(ResourcesType.Ticket, 1), new(ResourcesType.Diamond, 5)]
            : [new(ResourcesType.Diamond, 20 * track), new(ResourcesType.RareCard, 3 * track), new(ResourcesType.TimeMachine2, track),
                new(track == 1 ? ResourcesType.RareChest : ResourcesType.EpicChest, 1), new(ResourcesType.EpicCard, track)];
        return new RewardTile(prizes[level % prizes.Length], () =>
            track == 2 ? RewardState.Locked
            : level > PassLevel ? RewardState.Ahead
            : level < PassLevel - track ? RewardState.Taken : RewardState.Ready, Nothing);
    }
}
