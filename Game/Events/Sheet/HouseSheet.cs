namespace Game;

/// <summary>
/// What slides up under a house: how it grows, what it makes out of what, who leads it, who works there, and what can be bought.
/// The house stays in view above it.
/// </summary>
public sealed class HouseSheet : Widget
{
    public HouseSheet(HouseView house, Action close)
    {
        Place = Fill();
        Children =
        [
            new Card(house.Name, close)
            {
                Place = Bottom(8, 734),
                Icon = house.Recipe.Makes.Icon,
                Level = () => Texts.Level(house.Level()),
                Children =
                [
                    new BarnHint(house.GoToBarn) { ShownIf = house.IsBarnFull },
                    new WorksRow(house.Works),
                    new ProgressBar(house.Progress.Share, house.Progress.Words)
                    {
                        Place = Wide(34),
                        ShownIf = () => !house.Works.IsOn && !house.Growth.IsForSale(),
                    },
                    new GrowthRow(house.Growth) { ShownIf = () => !house.Works.IsOn && house.Growth.IsForSale() },
                    new Widget
                    {
                        Place = Wide(108),
                        Children =
                        [
                            new LeaderChip(house.Leader) { Place = Left(0, 176, 108) },
                            new Image(Skins.Row) { Place = Fill(188, 0, 0, 0), Children = [new RecipeLine(house.Recipe) { Place = Centre(0, 2) }] },
                        ],
                    },
                    new StaffRow(house.Crew),
                    .. house.Units.Select((unit, i) => i == 0 ? new OfferRow(unit) { Goal = house.Goal } : new OfferRow(unit)),
                ],
            },
        ];
    }

    /// <summary>Leads to where it sticks.</summary>
    private sealed class BarnHint : Button
    {
        public BarnHint(Action clicked) : base(Skins.ChosenRow)
        {
            Place = Wide(66);
            Clicked = clicked;
            Children =
            [
                new Image(Icons.Crate) { Place = Left(14, 48, 48), IsGhost = true },
                new Text(Texts.BarnIsFull, Styles.Plain) { Place = Fill(74, 0, 70, 3), Align = Align.Left, Wraps = true },
                new Image(Icons.Next) { Place = Right(16, 40, 40), IsGhost = true },
            ];
        }
    }

    /// <summary>Everything is there for the next level of the house.</summary>
    private sealed class GrowthRow : Widget
    {
        public GrowthRow(LevelOffer growth)
        {
            Place = Wide(84);
            Children =
            [
                new Text(growth.Name, Styles.Heading) { Place = Fill(8, 4, 250, 38), Align = Align.Left, Wraps = true },
                new Image(Icons.Clock) { Place = BottomLeft(8, 4, 30, 30) },
                new Text(growth.Now, Styles.Plain) { Place = BottomLeft(46, 4, 370, 30) },
                new PriceButton(growth.Price, growth.Buy) { Place = Right(0, 230, 84), Label = Texts.Enlarge },
            ];
        }
    }

    private sealed class StaffRow : Image
    {
        public StaffRow(Crew crew) : base(Skins.Row)
        {
            Place = Wide(84);
            Children =
            [
                new Text(Texts.People, Styles.Small) { Place = TopLeft(16, 12, 122, 24), Align = Align.Left },
                new Text(() => $"{crew.Working()}/{crew.Open}", Styles.Heading) { Place = BottomLeft(16, 12, 122, 36), Align = Align.Left },
                new CrewRow(crew, width: 520) { Place = Right(12) },
                new Badge(() => crew.CanGrow ? crew.Free() : 0) { Place = TopRight(4, 3, 32, 32) },
            ];
        }
    }
}
