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
    private const float SlideSeconds = 0.5f;

    private Vector2? start;

    /// <summary>Where it is when it is to be seen.</summary>
    public Vector2 StartPos { get => start ??= Offset; set => start = value; }

    public void SetMainObjActiveAnim_Panel(bool isActive)
    {
        var shown = StartPos;
        Active = true;
        this.SlideTo(isActive ? shown : Hidden(shown), SlideSeconds);
    }

    // Twice its own size away from the edge, so that what sticks out of it is gone too.
    private Vector2 Hidden(Vector2 shown) => animationType switch
    {
        MainUIAnimationType.Top => shown with { Y = 2 * Size.Y },
        MainUIAnimationType.Right => shown with { X = 2 * Size.X },
        MainUIAnimationType.Left => shown with { X = -2 * Size.X },
        _ => shown with { Y = -2 * Size.Y },
    };
}
