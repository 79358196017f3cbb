namespace Game;

/// <summary>What a <see cref="UIAnimation"/> changes.</summary>
public enum AnimationType
{
    AnchoredPosition,
    Position,
    LocalPositon,
    LocalScale,
    LocalRotation,
    Alpha,
}

/// <summary>
/// Lets the widget on whose node it stands come in, pulse, turn or fade along a curve whenever it is shown.
/// What a curve does outside 0 and 1 goes beyond the two ends.
/// </summary>
public sealed class UIAnimation : Component
{
    private const float Endless = 999;

    private readonly Curve curve;
    private Tween? play;
    private bool isEnabled = true;

    public UIAnimation(AnimationType animationType, Curve animationCurveShow, Vector3 initialV3, Vector3 targetV3)
    {
        (this.animationType, curve) = (animationType, animationCurveShow);
        (this.initialV3, this.targetV3) = (initialV3, targetV3);
    }

    /// <summary>For sizes, angles in degrees and opacities.</summary>
    public UIAnimation(AnimationType animationType, Curve animationCurveShow, float initial, float target)
        : this(animationType, animationCurveShow, new Vector3(initial), new Vector3(target)) { }

    public AnimationType animationType { get; }
    public Vector3 initialV3 { get; }
    public Vector3 targetV3 { get; }
    public float speed { get; init; } = 1;

    /// <summary>Plays while it is on and its widget is shown. Switched off it leaves things as they are.</summary>
    public bool Enabled
    {
        get => isEnabled;
        set
        {
            if (isEnabled == value) return;
            isEnabled = value;
            if (value && Node.IsLive) ShowUIAnimaition();
            else play?.Stop();
        }
    }

    private Widget Target => Node.Find<Widget>()!;

    public Wait ShowUIAnimaition()
    {
        play?.Stop();
        float length = curve.After == AfterLast.Hold ? curve.Length : Endless;
        return play = this.Tween(length / speed, share => Apply(curve.At(share * length)), Ease.Linear);
    }

    public void ShowAnimation(float waitTime) => Delay(waitTime, () =>
    {
        if (Node.IsLive) ShowUIAnimaition();
    });

    /// <summary>Plays backwards and hides the widget at the end.</summary>
    public Wait InvertedUIAnimation()
    {
        play?.Stop();
        play = this.Tween(curve.Length / speed, share => Apply(curve.At((1 - share) * curve.Length)), Ease.Linear);
        return play.Then(() => Active = false);
    }

    public void StopUI() => Pause(true);
    public void StarUI() => Pause(false);

    public float GetAnimationTime() => curve.Length;

    /// <summary>The value after a share of its time.</summary>
    public Vector3 GetAnimationValue(float ratio) => ValueAt(curve.At(ratio * curve.Length));

    protected override void OnEnable()
    {
        if (isEnabled) ShowUIAnimaition();
    }

    protected override void OnDisable() => play?.Stop();

    private void Pause(bool isPaused)
    {
        if (play is not null) play.IsPaused = isPaused;
    }

    private Vector3 ValueAt(float progress) => initialV3 + (targetV3 - initialV3) * progress;

    private void Apply(float progress)
    {
        var value = ValueAt(progress);
        switch (animationType)
        {
            case AnimationType.AnchoredPosition: Target.Offset = new(value.X, value.Y); break;
            case AnimationType.Position: Position = value; break;
            case AnimationType.LocalPositon: At = value; break;
            case AnimationType.LocalScale: Node.Scale = value.X; break;
            case AnimationType.LocalRotation: Target.Angle = value.Z; break;
            case AnimationType.Alpha: Target.Opacity = Math.Clamp(value.X, 0, 1); break;
        }
    }
}
