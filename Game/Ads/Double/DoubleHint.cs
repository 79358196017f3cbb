namespace Game;

/// <summary>Says now and then that everything could pay double, for as long as it does not.</summary>
public sealed class DoubleHint : Image
{
    private const float QuietSeconds = 120, ShownSeconds = 11, Column = 100;

    private float waited;

    public DoubleHint() : base(Skins.SpeechBubble)
    {
        Floats = IsGhost = true;
        Place = Left(-196, 186, 62);
        ShownIf = () => waited > QuietSeconds && HasRoom;
        Children = [new Text(Texts.DoubleHint, Styles.Small) { Place = Fill(12, 6, 12, 10), Align = Align.Centre, Wraps = true }];
    }

    // Where there are many offers they stand in its place, and lessons and panels lie over it.
    private bool HasRoom => Node.Parent?.Parent?.Find<Widget>() is not { Size.X: > Column } && !NoviceGuidance.Instance.isNoviceGuide
        && !UIWindown.Instance.HaveUI();

    protected override void OnUpdate()
    {
        waited = AdsCtrl.Instance.IsADSDouble ? 0 : waited + Delta;
        if (waited > QuietSeconds + ShownSeconds) waited = 0;
    }
}
