namespace Game;

/// <summary>For a while something at the fair is better than usual: what it is, who says so, and for how long.</summary>
public sealed class EventNotice : Card
{
    /// <param name="herald">Who stands in the picture.</param>
    public EventNotice(Func<Phrase> title, Showcase herald, Action close) : base(title, close)
    {
        herald.Place = BottomLeft(10, 0, 270, 290);
        Place = Centre(0, 10, 640);
        Children =
        [
            new Image(Skins.Podium)
            {
                Place = Wide(310),
                Clips = true,
                Children =
                [
                    new Image(Icons.Glory) { Place = Centre(130, 20, 640, 640), IsGhost = true, Opacity = 0.8f },
                    herald,
                    new Image(null) { Place = Centre(140, 34, 170, 170), Look = () => About },
                    new Text(() => Gain!(), Styles.BigTitle) { Place = BottomRight(20, 24, 320), Align = Align.Centre },
                ],
            },
            new Text(() => Words!(), Styles.Speech) { Place = Wide(92, 16), Align = Align.Centre, Wraps = true },
        ];
    }

    public required Picture About { get; init; }

    /// <summary>The few letters that matter: "-40 %", "+50 %".</summary>
    public required Func<Phrase> Gain { get; init; }

    public required Func<Phrase> Words { get; init; }
    public required Func<float> Lasts { get; init; }

    public required GreenButton Agree
    {
        init
        {
            value.OwnSize = new(280, 84);
            Node.Add(new Widget { Place = Centre(), Layout = Row(gap: 20), Children = [new TimeTag(() => Lasts!()) { OwnSize = new(170, 44) }, value] });
        }
    }
}
