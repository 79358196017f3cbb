namespace Game;

/// <summary>A hand that taps on the button a task is about.</summary>
public sealed class TaskFinger : Image
{
    private const float TapSeconds = 0.9f, Reach = 14;

    private static readonly Vector2 Tip = new(74, -52);

    public TaskFinger(Func<bool> isShown) : base(Icons.Hand)
    {
        Place = Centre(Tip.X, Tip.Y, 110, 110);
        IsGhost = Floats = true;
        ShownIf = isShown;
    }

    /// <summary>How far it has to stand aside to be seen.</summary>
    public float Aside { private get; set; }

    protected override void OnUpdate() =>
        Offset = Tip - new Vector2(Aside, 0) - new Vector2(0, Reach * MathF.Abs(MathF.Sin((float)(Stage.Clock.Real.Now / TapSeconds % 1) * MathF.PI)));
}
