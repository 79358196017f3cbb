namespace Game;

/// <summary>Invites to the fair: what it is, how long it lasts, what it brings, and the way in.</summary>
public sealed class EntrySheet : Widget
{
    private static readonly Place Below = Centre(0, 0, 340, 92);

    public EntrySheet(FairNotice fair, Action close)
    {
        Place = Fill();
        Children =
        [
            new Card(fair.Name, close)
            {
                Place = Centre(0, -10, 700),
                Icon = Icons.EventScene,
                Children =
                [
                    new Image(Skins.Window)
                    {
                        Place = Wide(330),
                        Children =
                        [
                            FairGate.Inviting(),
                            new TimeTag(fair.SecondsLeft) { Place = TopRight(14, 14, 150, 36) },
                            new Text(() => fair.HasBegun() ? Texts.StillOpen() : Texts.OpensSoon(), Styles.Badge)
                            {
                                Place = TopRight(14, 52, 150, 26),
                                Align = Align.Centre,
                            },
                        ],
                    },
                    new Text(Texts.FairInvites, Styles.Heading) { Place = Wide(70, margin: 12), Wraps = true, Align = Align.Centre },
                    new MilestoneRoad(fair.Earned, fair.Milestones),
                    new FirstPrize(fair),
                    new GreenButton(Texts.ToTheFair, fair.Enter) { Place = Below, ShownIf = () => fair.HasBegun() && fair.MissingStar() == 0 },
                    new PriceButton(Price.Free(), static () => { })
                    {
                        Place = Below,
                        Cooling = () => MathF.Max(fair.SecondsLeft(), float.Epsilon), // the gate opens up to a second after the last one
                        ShownIf = () => !fair.HasBegun() && fair.MissingStar() == 0,
                    },
                    new PriceButton(new Price(Icons.Star, () => Texts.NeedsStarLevel(fair.MissingStar()), static () => false), fair.Enter)
                    {
                        Place = Centre(0, 0, 420, 92),
                        ShownIf = () => fair.MissingStar() > 0,
                    },
                ],
            },
        ];
    }

    private sealed class FirstPrize : Image
    {
        private const float Side = 66;

        public FirstPrize(FairNotice fair) : base(Skins.Row)
        {
            var prize = new RewardRow(fair.FirstPrize, Side, fair.FirstHonour) { Place = Right(14) };
            Place = Wide(92);
            Children =
            [
                new RankMedal(static () => 1) { Place = Left(14) },
                new Text(Texts.FirstPrize, Styles.Heading) { Place = Fill(92, 0, (Side + 8) * prize.Children.Count + 14, 2), Align = Align.Left, Wraps = true },
                prize,
            ];
        }
    }
}
