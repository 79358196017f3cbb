namespace Game;

/// <summary>Beside an upgrade: how far a purchase has just brought the current tasks. Each tip slides in, stays for a moment and goes again.</summary>
public sealed class MissionTips : Widget
{
    private const int Most = 3;

    private readonly MissionTip[] tips = [.. Enumerable.Range(0, Most).Select(_ => new MissionTip())];

    public MissionTips()
    {
        (IsGhost, Layout) = (true, Column(gap: 10));
        Children = [.. tips];
    }

    protected override void OnEnable() => Hear<MissionAdvanced>(news =>
    {
        if (NoviceGuidance.Instance.isFinishGuide && (!GameManager.Kind.IsEvent || news.Mission.IsReady)) Find(news.Mission)?.Show(news.Mission);
    });

    protected override void OnDisable() => Array.ForEach(tips, tip => tip.Leave());

    private MissionTip? Find(Mission mission) => Array.Find(tips, tip => tip.Mission == mission) ?? Array.Find(tips, tip => tip.Mission is null);
}

/// <summary>A task and how far it has come. The bar runs to where it is now.</summary>
public sealed class MissionTip : Widget
{
    private const float Width = 330, Away = -Width - 24, SlideSeconds = 0.5f, StaySeconds = 1.5f, FillSeconds = 0.5f;

    private readonly Image plate;
    private Wait? stay;
    private float share;

    public MissionTip()
    {
        OwnSize = new(Width, 78);
        Children =
        [
            plate = new Image(Skins.Side)
            {
                Place = TopLeft(Away, 0, Width, 78),
                ShownIf = () => Mission is not null,
                Children =
                [
                    new Image(null) { Place = Left(10, 52, 52), Look = () => Icons.Find(Mission?.icon ?? "") },
                    new Text(() => Mission is null ? "" : Texts.Task(Mission), Styles.Task) { Place = Fill(70, 6, 12, 34), Align = Align.Left, Wraps = true },
                    new ProgressBar(() => share, () => Mission is null ? "" : Mission.GetProgressText()) { Place = Fill(70, 50, 46, 10) },
                    new Image(Icons.Check) { Place = BottomRight(4, 6, 40, 40), ShownIf = () => Mission is { IsOpen: false } && share >= 1 },
                ],
            },
        ];
    }

    /// <summary>The task it tells of, while it does.</summary>
    public Mission? Mission { get; private set; }

    public void Show(Mission mission)
    {
        if (Mission != mission) (Mission, share) = (mission, 0);
        plate.SlideTo(Vector2.Zero, SlideSeconds, Ease.OutBack); // it may be on its way out
        float from = share;
        this.Tween(FillSeconds, t => share = float.Lerp(from, mission.Share, t));
        stay?.Stop();
        stay = Run(Stay());
    }

    public void Leave()
    {
        stay?.Stop();
        Mission = null;
        plate.Offset = new(Away, 0);
    }

    private async Routine Stay()
    {
        // The sheet makes way while a building grows, and for a new star level.
        for (float seen = 0; seen < SlideSeconds + StaySeconds; seen += IsSeen ? Delta : 0) await NextFrame();
        await plate.SlideTo(new(Away, 0), SlideSeconds);
        Mission = null;
    }
}
