namespace Game;

/// <summary>A hand that taps on the button a task is about.</summary>
public sealed class TaskFinger : Image
{
    private const float TapSeconds = 0.9f, Reach = 14, LowEdge = 130;

    // It comes from below, and from above to what lies at the lower edge of the screen.
    private static readonly Vector2 FromBelow = new(74, -52), FromAbove = new(58, 64);

    public TaskFinger(Func<bool> isShown) : base(Icons.Hand)
    {
        Place = Centre(FromBelow.X, FromBelow.Y, 110, 110);
        IsGhost = Floats = true;
        ShownIf = isShown;
    }

    /// <summary>How far it has to stand aside to be seen.</summary>
    public float Aside { private get; set; }

    /// <summary>Whether the finger comes from above.</summary>
    public bool IsLow => Node.Parent?.Find<Widget>() is { } tapped && tapped.ScreenPoint.Y < LowEdge * Stage.Screen.Node.Scale;

    protected override void OnLateUpdate()
    {
        if (!ShownIf!()) return;
        float reach = Reach * MathF.Abs(MathF.Sin((float)(Stage.Clock.Real.Now / TapSeconds % 1) * MathF.PI));
        (Angle, Offset) = IsLow ? (180, FromAbove + new Vector2(-Aside, reach)) : (0, FromBelow - new Vector2(Aside, reach));
    }
}
