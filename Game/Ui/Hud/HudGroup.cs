namespace Game;

/// <summary>The side a group of the HUD leaves the screen by.</summary>
public enum MainUIAnimationType
{
    Top,
    Right,
    Left,
    Bottom,
}

/// <summary>A large block of the HUD. It slides out of the way of panels that have no use for it.</summary>
public sealed class HudGroup(string name, MainUIAnimationType animationType) : MainUITag(name)
{
    private const float SlideSeconds = 0.5f, CatchUpPerSecond = 12;

    private Wait? slide;
    private float away, top = -1;

    /// <summary>How far below the upper edge it begins. It moves along when what stands above it grows or goes.</summary>
    public Func<float>? Top { get; init; }

    public void SetMainObjActiveAnim_Panel(bool isActive)
    {
        if (!NoviceGuidance.Instance.isFinishGuide) return;
        Active = true;
        slide?.Stop();
        var (from, to) = (away, isActive ? 0 : 1);
        slide = this.Tween(SlideSeconds, t => away = float.Lerp(from, to, t));
    }

    protected override void OnUpdate()
    {
        float wanted = Top?.Invoke() ?? 0;
        top = top < 0 ? wanted : float.Lerp(top, wanted, MathF.Min(1, CatchUpPerSecond * Delta));
        Offset = new Vector2(0, -top) + 2 * away * Size * Way; // twice its size, so that what sticks out of it is gone too
    }

    private Vector2 Way => animationType switch
    {
        MainUIAnimationType.Top => Vector2.UnitY,
        MainUIAnimationType.Right => Vector2.UnitX,
        MainUIAnimationType.Left => -Vector2.UnitX,
        _ => -Vector2.UnitY,
    };
}
