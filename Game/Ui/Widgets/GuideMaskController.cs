namespace Game;

/// <summary>The shape of the hole in the mask.</summary>
public enum GuideType
{
    Rect,
    Circle,
}

/// <summary>Shows the player the one thing to press next: all else is dark and takes no touch.</summary>
public sealed class GuideMaskController : SingleInstance<GuideMaskController>
{
    private readonly Spotlight mask;
    private readonly Widget hole;

    public GuideMaskController() => Children =
    [
        mask = new Spotlight(Skins.Shade.Top)
        {
            Place = Fill(),
            Active = false,
            Children = [hole = new Widget { IsGhost = true, Children = [new TaskFinger(() => mask!.Target.Exists())] }],
        },
    ];

    protected override Node Home => Stage.Current.Screen;

    public void Guide(Widget target, GuideType guideType)
    {
        (mask.Target, mask.IsRound, mask.Width, mask.Active) = (target, guideType == GuideType.Circle, 1, true);
        Node.ToFront();
    }

    /// <summary>Begins with a hole that is <paramref name="scale"/> times larger and closes in on the target.</summary>
    public void Guide(Widget target, GuideType guideType, float scale, float time)
    {
        Guide(target, guideType);
        this.Tween(time, share => mask.Width = float.Lerp(scale, 1, share), Ease.Linear);
    }

    protected override void OnUpdate()
    {
        if (!mask.Active || !mask.Target.Exists()) return;
        var (size, middle) = (mask.Target.Size, mask.FromScreen(mask.Target.ScreenPoint));
        hole.Place = BottomLeft(middle.X - size.X / 2, middle.Y - size.Y / 2, size.X, size.Y);
    }

    public void EndGuide() => mask.Active = false;
}
