namespace Game;

/// <summary>The fair is over: the place somebody has reached, what it brings, what he has forgotten to take, and one button for everything.</summary>
public sealed class ClosingSheet : Widget
{
    private const float PersonWidth = 258;

    private static readonly Place Beside = Fill(PersonWidth + 18, 12, 0, 0), Below = Centre(0, 0, 380, 92);

    public ClosingSheet(FairResult result, Action close)
    {
        var winner = HeadIcons.Whole(UserInfoManager.Instance.UserIconId, "EmotionHappy");
        winner.Place = Fill(12, 40, 12, 16);
        Place = Fill();
        Children =
        [
            new Card(Texts.FairIsOver, close)
            {
                Place = Centre(0, -10, 700),
                SecondsLeft = result.SecondsLeft,
                Children =
                [
                    new Widget
                    {
                        Place = Wide(352),
                        Children =
                        [
                            new Image(Skins.Window)
                            {
                                Place = TopLeft(0, 12, PersonWidth, 336),
                                Children =
                                [
                                    new Widget
                                    {
                                        Place = Fill(6, 6, 6, 10),
                                        Clips = true,
                                        Children = [new Image(Icons.Glory) { Place = Centre(0, 10, 360, 360) }],
                                    },
                                    winner,
                                ],
                            },
                            new Reached(result) { Place = Beside, ShownIf = () => result.Rank() > 0 },
                            new Counting { Place = Beside, ShownIf = () => result.SecondsToRank() > 0 },
                            new Unknown(result.Retry) { Place = Beside, ShownIf = result.HasFailed },
                            new Takings(result.Earned)
                            {
                                Place = Beside,
                                ShownIf = () => result.Rank() == 0 && result.SecondsToRank() == 0 && !result.HasFailed(),
                            },
                        ],
                    },
                    new MilestoneRoad(result.Earned, result.Milestones),
                    new Text(Texts.AlsoWon, Styles.Heading) { Place = Wide(40), Align = Align.Centre, ShownIf = () => result.Others.Length > 0 },
                    GiftOfferPanel.Tiles(result.Others),
                    new RewardButton(Texts.TakeEverything, result.TakeAll, Icons.Gift) { Place = Below, ShownIf = CanTake },
                    new ColourButton(Skins.Sand, Styles.Heading, null,
                        () => result.SecondsToRank() is > 0 and var left ? $"{Texts.Later()} ({left})" : Texts.Later(), close)
                    {
                        Place = Below,
                        ShownIf = () => !CanTake(),
                    },
                ],
            },
        ];

        // Taken too early, the rewards would come without the prize for the place.
        bool CanTake() => result.SecondsToRank() == 0
            && (!result.HasFailed() || result.Others.Length > 0 || result.Milestones.Any(static milestone => milestone.State() == RewardState.Ready));
    }

    /// <summary>The place, and what it brings. Both become known while the panel is open.</summary>
    private sealed class Reached : Widget
    {
        private readonly FairResult result;
        private readonly Widget prize;
        private int shown;

        public Reached(FairResult result)
        {
            this.result = result;
            Children =
            [
                new RankMedal(result.Rank, side: 156) { Place = Top(0), ShownIf = () => result.Rank() <= RankMedal.Medals },
                new Image(Icons.Leaderboard) { Place = Top(10, 140, 140), ShownIf = () => result.Rank() > RankMedal.Medals },
                new Text(() => Texts.YourPlace(result.Rank()), Styles.BigHeading) { Place = Top(160, 340, 44), Align = Align.Centre },
                prize = new Widget { Place = Top(214, 350, 122) },
            ];
        }

        protected override void OnUpdate()
        {
            if (shown == result.Rank()) return;
            shown = result.Rank();
            prize.Node.Clear();
            prize.Node.Add(new RewardRow(result.PrizeOf(shown), side: 104, result.HonourOf(shown)) { Place = Centre() });
        }
    }

    private sealed class Takings : Widget
    {
        public Takings(Func<Currency> earned) => Children =
        [
            new Image(Icons.MoneyPile) { Place = Centre(0, 50, 170, 170) },
            new Text(() => $"{earned():K}", Styles.Reward) { Place = Centre(0, -60, 340, 80), Align = Align.Centre },
            new Text(Texts.EarnedAtTheFair, Styles.Heading) { Place = Centre(0, -116, 340, 40), Align = Align.Centre },
        ];
    }

    private sealed class Unknown : Widget
    {
        public Unknown(Action retry) => Children =
        [
            new Text(Texts.NobodyAnswers, Styles.Heading) { Place = Wide(90, margin: 10) with { Offset = new(0, 50) }, Wraps = true, Align = Align.Centre },
            new LabelButton(Texts.AskAgain, retry) { Place = Centre(0, -44) },
        ];
    }
}
