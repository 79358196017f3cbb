namespace Game;

/// <summary>The day of the nuns on a large clock: when they work, when they sleep, and how late it is.</summary>
public sealed class EventTimePanel : FreshPanel
{
    private const float Side = 440, Mark = 58;

    protected override Widget Lay()
    {
        var day = FairDay.Now;
        return new Card(Texts.Daytime, Close)
        {
            Place = Centre(0, 0, 600),
            Children =
            [
                new Widget
                {
                    Place = Centre(0, 0, Side, Side),
                    Children =
                    [
                        new DayDial(day, Now(day)) { Place = Fill() },
                        new Image(Icons.Bed)
                        {
                            Place = Centre(0, 0, Mark, Mark) with { Offset = Side * DayDial.Spot(day.MiddleOfNight) },
                            ShownIf = () => !day.IsNight, // later the moon is there
                        },
                    ],
                },
                new Text(day.SayNext, Styles.Heading) { Place = Wide(40, margin: 10), Align = Align.Centre },
            ],
        };
    }

    private static Widget Now(FairDay day) => new()
    {
        OwnSize = new(220, 200),
        Children =
        [
            new Image(null) { Place = Top(0, 120, 120), Look = () => day.IsNight ? Icons.DozingNun : Icons.FairNun },
            new Text(day.SayHour, Styles.BigHeading) { Place = Bottom(18, 200, 44), Align = Align.Centre },
        ],
    };
}
