namespace Game;

/// <summary>Tells of what is new in the handbook, one after another. A press opens it there.</summary>
public sealed class FoundTips : Widget
{
    private const float AppearSeconds = 0.3f, StaySeconds = 5, FirstSize = 0.3f;

    private readonly Queue<HandbookEntry> waiting = [];
    private readonly Image plate;
    private HandbookEntry? shown;
    private bool isTelling;

    public FoundTips() => Children =
    [
        plate = new Image(Skins.Side)
        {
            Place = Fill(),
            Clicked = Open,
            ShownIf = () => shown is not null && IsCalm,
            Children =
            [
                new Image(null) { Place = Left(10, 72, 72), Look = () => shown?.Picture, IsGhost = true },
                new Text(Texts.NewInHandbook, Styles.Small) { Place = Fill(92, 8, 12, 50), Align = Align.Left },
                new Text(() => shown?.Name ?? "", Styles.Heading) { Place = Fill(92, 36, 12, 12), Align = Align.Left, Wraps = true },
            ],
        },
    ];

    // While somebody speaks, it lies in the dark and takes no press.
    private static bool IsCalm => NoviceGuidance.Instance.IsFree;

    protected override void OnCreate()
    {
        Hear<EntryFound>(news =>
        {
            waiting.Enqueue(news.Entry);
            if (!isTelling) Run(ShowAll());
        });
        Hear<PanelOpened>(news =>
        {
            if (news.Panel is not CollectionPanel) return;
            waiting.Clear(); // there he sees them all
            shown = null;
        });
    }

    private async Routine ShowAll()
    {
        isTelling = true;
        while (waiting.TryDequeue(out shown))
        {
            var now = shown;
            await Until(() => IsCalm); // it would look out from behind a panel or a banner
            plate.Node.Scale = FirstSize;
            await plate.ScaleTo(1, AppearSeconds, Ease.OutBack);
            for (float left = StaySeconds; shown == now && left > 0; await NextFrame())
                if (IsCalm) left -= Stage.Clock.Real.Delta; // nobody reads it while something else is to be seen
        }
        isTelling = false;
    }

    private void Open()
    {
        var wanted = shown;
        shown = null;
        UIManager.Open<CollectionPanel>(panel => panel.Wanted = wanted);
    }
}
