namespace Game;

/// <summary>One leader from head to toe, and what he can learn next.</summary>
public sealed class LeaderSheet : Widget
{
    private readonly Figure person;

    /// <param name="fame">What everybody says about him.</param>
    public LeaderSheet(LeaderView leader, Func<Phrase> fame, Action close)
    {
        var learning = leader.Learning;
        Place = Fill();
        Children =
        [
            new Card(learning.Name, close)
            {
                Place = Centre(0, 0, 690),
                Icon = leader.Goods.Icon,
                Level = () => Texts.Level(learning.Level()),
                Children =
                [
                    new Widget
                    {
                        Place = Wide(364),
                        Children =
                        [
                            new Image(leader.Goods.Plate)
                            {
                                Place = TopLeft(0, 8, 270, 350),
                                Children = [new Showcase(person = leader.Look.Stand("Idle"), height: 1.32f, size: 1.62f) { Place = Fill(14) }],
                            },
                            new Widget
                            {
                                Place = TopRight(0, 8, 344, 350),
                                Layout = Column(gap: 13),
                                Children =
                                [
                                    new Image(Skins.Row)
                                    {
                                        Place = Wide(116),
                                        Children =
                                        [
                                            new GoodsTile(leader.Goods, side: 80) { Place = Left(14) },
                                            new Text(Texts.HisHouseMakes, Styles.Small) { Place = Fill(108, 14, 10, 66), Align = Align.Left, Wraps = true },
                                            new Gain(learning) { Place = Fill(108, 56, 10, 24) },
                                        ],
                                    },
                                    new Image(Skins.Row)
                                    {
                                        Place = Wide(86),
                                        ShownIf = () => leader.NextPlace() > 0,
                                        Children =
                                        [
                                            new Image(Icons.FairNun) { Place = Left(24, 60, 60) },
                                            new Text(() => Texts.OneMorePlaceAt(leader.NextPlace()), Styles.Plain)
                                            {
                                                Place = Fill(108, 4, 10, 6),
                                                Align = Align.Left,
                                                Wraps = true,
                                            },
                                        ],
                                    },
                                    new ProgressBar(() => (float)learning.Level() / leader.Most, () => $"{learning.Level()} / {leader.Most}")
                                    {
                                        Place = Wide(36),
                                    },
                                    new Text(fame, Styles.Plain) { Place = Wide(72), Wraps = true, Align = Align.Centre },
                                ],
                            },
                        ],
                    },
                    new PriceButton(learning.Price, learning.Buy)
                    {
                        Place = Centre(0, 0, 300, 92),
                        Label = Texts.Teach,
                        ShownIf = learning.IsForSale,
                    },
                ],
            },
        ];
    }

    /// <summary>He has learnt something and is pleased with himself.</summary>
    public void Cheer() => person.Play(Motions.Upgrade);
}
