namespace Game;

/// <summary>Seven gifts for seven days: six windows of the house, and on the last day its door, where a sister waits.</summary>
public sealed class DailyLogin : PanelBase
{
    private const float UntilClosed = 0.5f;

    public DailyLogin()
    {
        var sister = Showcase.Whole(CharacterType.Nun, motion: "Talk3");
        sister.Place = BottomLeft(6, 0, 190, 250);
        Children =
        [
            new Card(Texts.GiftADay, Close)
            {
                Place = Centre(0, 0, 690),
                Children =
                [
                    new Widget
                    {
                        Layout = Grid(columns: 3, gap: 14, padding: new(0, 8, 0, 0)),
                        Children = [.. Enumerable.Range(0, DailyLoginManager.cycle - 1).Select(index =>
                            new DayWindow(() => Texts.DayOfGift(index + 1), () => Gifts.OfThisWeek(index).Reward, () => StateOf(index), Take))],
                    },
                    new Image(Skins.Inside(Rarity.Epic))
                    {
                        Place = Wide(232),
                        Children =
                        [
                            sister,
                            new Text(() => Texts.DayOfGift(DailyLoginManager.cycle), Styles.Title) { Place = TopLeft(204, 20, 230) },
                            new Text(Texts.StayTheWeek, Styles.Plain)
                            {
                                Place = TopLeft(204, 74, 220, 136),
                                Align = Align.TopLeft,
                                Wraps = true,
                                ShownIf = () => !Gifts.rewardEnd,
                            },
                            new RewardCard(Rarity.Epic, () => Icons.Of(Last.eType), () => Texts.NameOf(Last.eType), () => $"x{Last.GetCurrency():K}")
                            {
                                Place = Right(24, 150, 190),
                                Clicked = () =>
                                {
                                    if (StateOf(DailyLoginManager.cycle - 1) == RewardState.Ready) Take();
                                },
                                Children =
                                [
                                    new Image(Icons.Check)
                                    {
                                        Place = Centre(0, 4, 96, 96),
                                        IsGhost = true,
                                        ShownIf = () => StateOf(DailyLoginManager.cycle - 1) == RewardState.Taken,
                                    },
                                ],
                            },
                        ],
                    },
                    new Widget
                    {
                        Place = Centre(),
                        Layout = Row(gap: 18),
                        ShownIf = () => Gifts.canTodayReward,
                        Children =
                        [
                            new RewardButton(() => Texts.OpenWindow((Gifts.Today.Day - 1) % DailyLoginManager.cycle + 1), Take, Icons.Gift)
                            {
                                OwnSize = new(344, 88),
                                ShownIf = () => !ShopManager.Instance.IsNoAds(),
                            },
                            new AdButton(Texts.CollectDouble, () => Gifts.TakeDoubled()) { OwnSize = new(230, 88), Placement = "Daily_Reward_" },
                        ],
                    },
                    new Text(() => Gifts.rewardEnd ? Texts.AllWindowsOpen() : Texts.NextIn(GameTimeManager.GetToNextDayDistanceTime()), Styles.Plain)
                    {
                        Place = Centre(0, 0, 560, 64),
                        Align = Align.Centre,
                        Wraps = true,
                        ShownIf = () => !Gifts.canTodayReward,
                    },
                ],
            },
        ];
    }

    public override int Turn => 3;
    public override bool HasReason => Gifts.canTodayReward;

    private static DailyLoginManager Gifts => DailyLoginManager.Instance;
    private static ResData Last => Gifts.OfThisWeek(DailyLoginManager.cycle - 1).Reward;

    protected override void OnCreate() => Hear<DailyGiftTaken>(_ => Delay(UntilClosed, CloseByItself)); // one sees the window that has been opened

    private void CloseByItself()
    {
        if (IsLocked || !UIManager.IsOpen<DailyLogin>()) return; // the player has been quicker
        Close();
        Stage.Screen.Interrupt(UIManager.PartingSeconds); // who is about to do it himself opens nothing behind it
    }

    private static RewardState StateOf(int index) => Gifts.StateOf(Gifts.OfThisWeek(index));

    private static void Take()
    {
        if (ShopManager.Instance.IsNoAds())
        {
            Gifts.TakeDoubled();
            return;
        }
        Gifts.Take();
        AdsManager.ShowAfterReward();
    }
}
