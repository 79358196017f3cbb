namespace Game;

/// <summary>A bar that fills, with a lantern travelling along it, how far it is, and a tip below.</summary>
public sealed class LoadingAnimation : Widget
{
    private const float Width = 560, DotSeconds = 0.2f, StartSeconds = 0.1f;

    private readonly Image imgProgress, pIcon;

    public LoadingAnimation()
    {
        OwnSize = new(660, 210);
        Children =
        [
            new Text(() => $"{Texts.Loading()}{Dots()}", Styles.Button) { Place = TopLeft(50, 0) },
            new Text(() => Texts.Percent($"{(int)(Progress * 100)}"), Styles.Button) { Place = TopRight(50, 0) },
            new Image(Skins.BarGroove)
            {
                Place = Top(46, Width, 34),
                Children = [imgProgress = new Image(Skins.BarFill) { Place = Fill(6), Filled = 0 }],
            },
            pIcon = new Image(Icons.Lantern) { Place = TopLeft(0, 28, 70, 70) },
            new LoadingTip(G.dc.gd.loadingConfig) { Place = Top(108) },
        ];
    }

    public float Progress { get => imgProgress.Filled; set => imgProgress.Filled = value; }

    /// <summary>Fills the bar up to a share.</summary>
    public Wait GoTo(float share, float seconds) => imgProgress.FillTo(share, seconds, Ease.Linear, StartSeconds);

    protected override void OnUpdate() => pIcon.Offset = new(15 + Width * Progress, pIcon.Offset.Y);

    // None, one, two, three and once more three.
    private string Dots() => "..."[..Math.Min(3, (int)(Stage.Clock.Real.Now / DotSeconds) % 5)];
}
