namespace Game;

/// <summary>All nuns at a glance: who works where, who has nothing to do, and when they go to bed.</summary>
public sealed class EventManagePanel : FreshPanel
{
    private static EventDormitoryMgr Nuns => EventDormitoryMgr.Instance;

    protected override Widget Lay()
    {
        var day = FairDay.Now;
        EventBuildingStagingData[] houses = [.. EventUpgradeMgr.Instance.BuildingDic.Values.Where(building => !building.IsDormitory)];
        return new Card(Texts.People, Close)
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
                                new CountRow(Icons.FairNun, Texts.AtWork, () => Nuns.NowNumber - Nuns.Unassigned),
                                new CountRow(Icons.NobodyYet, Texts.WithoutWork, () => Nuns.Unassigned)
                                {
                                    IsUrgent = () => Array.Exists(houses, house => house is { IsUnlock: true, Crew.CanGrow: true }),
                                },
                                new Text(day.SayNext, Styles.Small) { Place = Wide(24), Align = Align.Left },
                            ],
                        },
                    ],
                },
                .. houses.Select(RowOf),
            ],
        };
    }

    private static Image RowOf(EventBuildingStagingData house) => new(Skins.Row)
    {
        Place = Wide(78),
        ShownIf = () => house.IsUnlock,
        Children = [new GoodsTile(house.Goods, side: 62) { Place = Left(9) }, new CrewRow(house.Crew, width: 556) { Place = Right(12) }],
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
