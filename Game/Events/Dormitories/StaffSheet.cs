namespace Game;

/// <summary>A house as the list of all nuns shows it.</summary>
public sealed record CrewedHouse(Goods Makes, Crew Crew)
{
    public Func<bool> IsOpen { get; init; } = static () => true;
}

/// <summary>All nuns at a glance: who works where, who has nothing to do, and when they go to bed.</summary>
public sealed class StaffSheet : Widget
{
    /// <param name="free">How many have no work.</param>
    public StaffSheet(FairDay day, Func<int> free, CrewedHouse[] houses, Action close)
    {
        Place = Fill();
        Children =
        [
            new Card(Texts.People, close)
            {
                Place = Centre(0, -20, 714),
                Children =
                [
                    new Widget
                    {
                        Place = Wide(186),
                        Children =
                        [
                            new DayDial(day, new Text(day.SayHour, Styles.Heading)) { Place = Left(4, 182, 182) },
                            new Widget
                            {
                                Place = Fill(206, 4, 0, 4),
                                Layout = Column(gap: 10),
                                Children =
                                [
                                    new CountRow(Icons.FairNun, Texts.AtWork, () => houses.Sum(house => house.Crew.Working())),
                                    new CountRow(Icons.NobodyYet, Texts.WithoutWork, free)
                                    {
                                        IsUrgent = () => houses.Any(house => house.IsOpen() && house.Crew.CanGrow),
                                    },
                                    new Text(() => day.IsNight ? Texts.GetUpAt(day.Sleep.To) : Texts.GoToBedAt(day.Sleep.From), Styles.Small)
                                    {
                                        Place = Wide(24),
                                        Align = Align.Left,
                                    },
                                ],
                            },
                        ],
                    },
                    .. houses.Select(RowOf),
                ],
            },
        ];
    }

    private static Image RowOf(CrewedHouse house) => new(Skins.Row)
    {
        Place = Wide(78),
        ShownIf = house.IsOpen,
        Children = [new GoodsTile(house.Makes, side: 62) { Place = Left(9) }, new CrewRow(house.Crew, width: 556) { Place = Right(12) }],
    };
}

/// <summary>How many there are of something. It turns gold where that asks for something to be done.</summary>
public sealed class CountRow : Image
{
    public CountRow(Picture icon, Func<Phrase> name, Func<int> count) : base(Skins.Row)
    {
        Place = Wide(66);
        Look = () => IsUrgent() ? Skins.ChosenRow : Skins.Row;
        Children =
        [
            new Image(icon) { Place = Left(12, 50, 50) },
            new Text(name, Styles.Heading) { Place = Fill(74, 0, 92, 2), Align = Align.Left, Wraps = true },
            new Text(() => $"{count()}", Styles.BigHeading) { Place = Right(18, 70), Align = Align.Right },
        ];
    }

    public Func<bool> IsUrgent { get; init; } = static () => false;
}
