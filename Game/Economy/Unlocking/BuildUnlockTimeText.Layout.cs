namespace Game;

public sealed partial class BuildUnlockTimeText
{
    // What the home screen takes up along the edges: offers and keys, tasks with the tips above them, counters.
    private const float Sides = 130, Below = 404, Above = 112;

    private const float Haste = 4; // it is soon behind the edge and does not linger under the keys there

    private readonly Image card;

    protected override bool IsInFront => true;

    // While the site is to be seen, nothing covers the buttons.
    protected override Vector2 Spot
    {
        get
        {
            var (spot, screen, unit) = (base.Spot, Stage.Camera.Screen, Stage.Screen.Node.Scale);
            var half = card.Size / 2 * Scale * Stage.Camera.PixelsPerUnit;
            return new(
                Keep(spot.X, Sides * unit + half.X, screen.X - Sides * unit - half.X, screen.X),
                Keep(spot.Y, Below * unit + half.Y, screen.Y - Above * unit - half.Y, screen.Y));
        }
    }

    public BuildUnlockTimeText(WorksTerms terms)
    {
        this.terms = terms;
        FillAmoutNowTime = SavedLevels.GetElapsed(terms.Building);
        Finished = new Wait(this);
        Scale = 0.021f;
        Children =
        [
            card = new Image(Skins.Card)
            {
                OwnSize = new(330, 0),
                Layout = Column(gap: 10, padding: new(20, 16, 20, 20)),
                Children =
                [
                    new Text(() => Name, Styles.Heading) { Place = Centre() },
                    new ProgressBar(GetSliderValue, () => GameTimeManager.GetTimeWithHours(SecondsLeft)) { OwnSize = new(290, 40) },
                    new ShorterWorks(() => this) { Layout = Column(gap: 10) },
                ],
            },
        ];
    }

    /// <summary>Between two borders. It leaves them when the site is beyond the <paramref name="edge"/> of the window.</summary>
    private static float Keep(float at, float low, float high, float edge) =>
        Math.Clamp(at, low, MathF.Max(low, high)) + Haste * (MathF.Min(at, 0) + MathF.Max(at - edge, 0));
}
