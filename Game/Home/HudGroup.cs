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
public sealed class HudGroup(string name, HomeParts part, MainUIAnimationType animationType) : MainUITag(name)
{
    private const float SlideSeconds = 0.5f, Overhang = 220; // labels, times and bubbles stick out of it

    private Wait? slide;
    private float away;
    private bool goes;

    public HomeParts Part => part;

    /// <summary>Who knows where a key is going to be does not wait until it is there. What only passes by takes no press.</summary>
    public override Widget? Hit(Vector2 point) => goes ? null : base.Hit(point + Offset - Rest);

    public void SlideInOrOut(bool isActive)
    {
        if (!NoviceGuidance.Instance.isFinishGuide) return;
        (Active, goes) = (true, !isActive);
        slide?.Stop();
        var (from, to) = (away, isActive ? 0 : 1);
        slide = this.Tween(SlideSeconds, t => away = float.Lerp(from, to, t));
    }

    protected override void OnEnable() => Hear<PanelOpened>(_ => Changed()); // behind one, gaps between keys can close

    protected override void OnUpdate() => Offset = Rest + away * (Size + new Vector2(Overhang)) * Way;

    /// <summary>How far from its place it rests.</summary>
    private Vector2 Rest => rest ??= Offset;

    private Vector2? rest;

    private Vector2 Way => animationType switch
    {
        MainUIAnimationType.Top => Vector2.UnitY,
        MainUIAnimationType.Right => Vector2.UnitX,
        MainUIAnimationType.Left => -Vector2.UnitX,
        _ => -Vector2.UnitY,
    };
}
