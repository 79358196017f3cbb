namespace Game;

/// <summary>
/// A long way with many rewards. The next one is always in view, and below the way stands what can be done with one that waits. They are taken one after
/// another; who owns the game without ads takes double at once.
/// </summary>
public sealed class RewardRoad : Widget
{
    private const float StepWidth = 126, MoveSeconds = 0.3f;

    private readonly Scroll view;
    private readonly Milestone[] steps;
    private int lastTaken;

    /// <param name="points">What is counted.</param>
    /// <param name="film">What the film is called that gives twice as much.</param>
    public RewardRoad(Picture points, Func<float> reached, Milestone[] steps, string film, Action takeDouble)
    {
        this.steps = steps = [.. steps.Select(step => step with { Take = () => (ShopManager.Instance.IsNoAds() ? takeDouble : step.Take)() })];
        Place = Wide();
        Layout = Column(gap: 20);
        Children =
        [
            view = new Scroll(Row())
            {
                Place = Wide(156),
                Children = [new RewardTrack(points, reached, steps) { Place = Left(0, StepWidth * steps.Length + 60, 150) }],
            },
            new Image(Icons.Back) { Floats = true, Place = TopLeft(-26, 36, 44, 44), IsGhost = true, ShownIf = () => view!.Portion.X > 0.01f },
            new Image(Icons.Next) { Floats = true, Place = TopRight(-26, 36, 44, 44), IsGhost = true, ShownIf = () => view!.Portion.X < 0.99f },
            new Widget
            {
                Place = Centre(),
                Layout = Row(gap: 18),
                ShownIf = () => steps.FirstOrDefault(step => !step.IsTaken()) is { } next && reached() >= next.Need,
                Children =
                [
                    new RewardButton(Texts.TakeReward, () => steps.First(step => !step.IsTaken()).Take()) { ShownIf = () => !ShopManager.Instance.IsNoAds() },
                    new AdButton(Texts.CollectDouble, takeDouble) { ShownIf = () => AdsManager.HasReward, Placement = film },
                ],
            },
        ];
    }

    protected override void OnEnable() => lastTaken = -1;

    protected override void OnUpdate()
    {
        int taken = steps.Count(step => step.IsTaken());
        if (taken == lastTaken) return;
        lastTaken = taken;
        float start = view.Shift.X, end = -Math.Clamp((taken - 1) * StepWidth, 0, Math.Max(view.FullSize.X - view.Size.X, 0));
        this.Tween(MoveSeconds, share => view.Shift = new(float.Lerp(start, end, share), 0));
    }
}
