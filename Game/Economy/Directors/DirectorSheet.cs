namespace Game;

/// <summary>Somebody in flesh and blood, with what he does and the buttons that hire or raise him.</summary>
public sealed class DirectorSheet : Widget
{
    private readonly DirectorView who;
    private readonly Figure person;
    private readonly Image glory;

    /// <param name="work">What he does, from top to bottom.</param>
    public DirectorSheet(DirectorView who, Widget[] work, Widget[] buttons, Action close)
    {
        this.who = who;
        Place = Fill();
        Children =
        [
            new Card(who.Name, close)
            {
                Place = Centre(0, 0, 690),
                Icon = who.Leads,
                Level = () => who.Level() > 0 ? Texts.Level(who.Level()) : "",
                Children =
                [
                    new Widget
                    {
                        Place = Wide(394),
                        Children =
                        [
                            new CardFrame(who.Card)
                            {
                                Place = TopLeft(0, 28, 270, 356),
                                Children =
                                [
                                    glory = new Image(Icons.Glory) { Place = Centre(0, 0, 340, 340), IsGhost = true, Opacity = 0 },
                                    new Showcase(person = who.Look.Stand("Idle"), height: 1.2f, size: 1.75f) { Place = Fill(14) },
                                ],
                            },
                            new Widget { Place = TopRight(0, 28, 344, 356), Layout = Column(gap: 14), Children = [.. work] },
                        ],
                    },
                    .. buttons,
                ],
            },
        ];
    }

    /// <summary>Whether the director has just learnt something.</summary>
    public bool IsCelebrating { get; private set; }

    /// <summary>The director is glad about a new level. With the first one he gets his colours.</summary>
    public void Celebrate(int level)
    {
        if (IsCelebrating) return;
        Run(Rejoice(level == 1 ? Motions.Ascension : Motions.Upgrade));
        glory.Angle = 0;
        glory.FadeTo(1, 0.2f);
        glory.TurnTo(50, 3, Ease.Out);
    }

    protected override void OnRead()
    {
        base.OnRead();
        person.Tint = who.Level() > 0 ? default : new(0x8A, 0x84, 0x80, 0xC0);
    }

    private async Routine Rejoice(Motion motion)
    {
        IsCelebrating = true;
        try
        {
            person.Play(motion);
            await RealSeconds(motion.Seconds);
        }
        finally
        {
            IsCelebrating = false;
        }
        Rest();
    }

    private void Rest()
    {
        person.Play(Motions.Idle);
        glory.FadeTo(0, 0.4f);
    }
}
