namespace Game;

/// <summary>The banner of a great moment: the building, its name, and what it was and is now. It is in nobody's way and goes by itself.</summary>
public sealed class Fanfare : SingleInstance<Fanfare>
{
    private const float ShownSeconds = 2.6f;

    private readonly Widget banner;
    private readonly Image glory;
    private int building, level;
    private PanelBase? below;

    public Fanfare() => Children =
    [
        banner = new Widget
        {
            Place = Top(170, 560, 390),
            IsGhost = true,
            Active = false,
            Children =
            [
                new Widget { Place = Top(-70, 380, 380), Children = [glory = new Image(Icons.Glory) { Place = Centre(0, 0, 380, 380) }] },
                new Image(null) { Place = Top(30, 170, 170), Look = () => Icons.Find(GameManager.Economy.GetOffer(building)?.IconName ?? "") },
                new Image(Skins.Tag)
                {
                    Place = Bottom(100, 460, 84),
                    Children =
                    [
                        new Text(() => GameManager.Economy.GetOffer(building)?.Name ?? "", Styles.Title) { Place = Fill(20, 0, 20, 6), Align = Align.Centre },
                    ],
                },
                new Widget
                {
                    Place = Bottom(4),
                    Layout = Row(gap: 18),
                    Children =
                    [
                        new Text(() => Texts.Level(level - 1), Styles.Gain) { ShownIf = () => level > 1 },
                        new Image(Icons.Arrow) { OwnSize = new(52, 52), ShownIf = () => level > 1 },
                        new Text(() => level > 1 ? Texts.Level(level) : Texts.IsOpen(), Styles.Gain),
                    ],
                },
            ],
        },
    ];

    /// <summary>Its banner is to be seen. Nobody greets or teaches the player below it.</summary>
    public bool IsPlaying => banner.Active;

    protected override Node Home => UIWindown.Instance;

    /// <summary>Shows that a building has reached a level.</summary>
    public void Play(int building, int level)
    {
        (this.building, this.level, below) = (building, level, UIManager.Front);
        Node.ToFront();
        StopRoutines();
        Run(Show());
    }

    // It would lie across a panel that opens meanwhile.
    protected override void OnUpdate()
    {
        if (!banner.Active || UIManager.Front is not { } front || front == below) return;
        StopRoutines();
        banner.Active = false;
    }

    private async Routine Show()
    {
        (banner.Active, banner.Opacity, banner.Node.Scale) = (true, 1, 0.3f);
        _ = glory.TurnTo(glory.Angle + 70, ShownSeconds, Ease.Linear);
        await banner.ScaleTo(1, 0.6f, Ease.OutElastic);
        await Seconds(ShownSeconds - 1);
        await banner.FadeTo(0, 0.4f);
        banner.Active = false;
    }
}
