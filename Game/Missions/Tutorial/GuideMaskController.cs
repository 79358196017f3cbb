namespace Game;

/// <summary>The shape of the hole in the mask.</summary>
public enum GuideType
{
    Rect,
    Circle,
}

/// <summary>
/// Shows the player the one thing to press next: a finger points at it, and where it has to be that one, all else is dark and takes no touch.
/// </summary>
public sealed class GuideMaskController : SingleInstance<GuideMaskController>
{
    private const float FingerWidth = 130, FingerHeight = 140, WordsWidth = 340, Margin = 14;

    private readonly Spotlight mask;
    private readonly Widget spot, bubble;
    private readonly TaskFinger finger;
    private Func<Phrase>? words;

    public GuideMaskController() => Children =
    [
        mask = new Spotlight(Skins.Shade.Top) { Place = Fill(), Active = false },
        spot = new Widget { IsGhost = true, Children = [finger = new TaskFinger(() => Target is { IsSeen: true })] },
        bubble = new Image(Skins.SpeechBubble)
        {
            IsGhost = true,
            Layout = Column(padding: new(24, 16, 24, 22)),
            ShownIf = () => words is not null && Target is { IsSeen: true },
            Children = [new Text(() => words is null ? "" : words(), Styles.Plain) { Place = Centre(0, 0, WordsWidth), Wraps = true, Align = Align.Centre }],
        },
    ];

    protected override Node Home => Stage.Current.Screen;

    /// <summary>What the finger points at.</summary>
    public Widget? Target { get; private set; }

    /// <summary>All but the target takes no touch.</summary>
    public bool IsMasked => mask.Active;

    /// <summary>Without a target everything is dark.</summary>
    public void Guide(Widget? target, GuideType guideType)
    {
        Point(target);
        (mask.Target, mask.IsRound, mask.Width, mask.Active) = (target, guideType == GuideType.Circle, 1, true);
    }

    /// <summary>Begins with a hole that is <paramref name="scale"/> times larger and closes in on the target.</summary>
    public void Guide(Widget target, GuideType guideType, float scale, float time)
    {
        Guide(target, guideType);
        this.Tween(time, share => mask.Width = float.Lerp(scale, 1, share), Ease.Linear);
    }

    /// <summary>Only the finger, and beside it what there is to say: everything stays in use.</summary>
    public void Point(Widget? target, Func<Phrase>? words = null)
    {
        (Target, this.words) = (target, words);
        Node.ToFront();
    }

    public void EndGuide()
    {
        Target = null;
        mask.Active = false;
    }

    // After whoever has just pointed at something else, or the finger would still be at the old place for a moment.
    protected override void OnLateUpdate()
    {
        if (!Target.Exists()) return;
        var (size, middle) = (Target.Size, mask.FromScreen(Target.ScreenPoint));
        spot.Place = BottomLeft(middle.X - size.X / 2, middle.Y - size.Y / 2, size.X, size.Y);
        finger.Aside = MathF.Max(middle.X + FingerWidth - Stage.Screen.Size.X, 0); // at the right edge
        float left = Math.Clamp(middle.X - bubble.Size.X / 2, Margin, MathF.Max(Stage.Screen.Size.X - bubble.Size.X - Margin, Margin));
        bubble.Place = BottomLeft(left, finger.IsLow ? MathF.Max(middle.Y + FingerHeight, AboveTheTasks) : middle.Y - FingerHeight - bubble.Size.Y);
    }

    // They lie over the desk and stay in use while something there is spoken of.
    private float AboveTheTasks =>
        GameManager.Instance.mainUI?.GetTag("TipPanel") is { IsSeen: true } tips ? mask.FromScreen(tips.ScreenPoint).Y + tips.Size.Y / 2 + Margin : 0;
}
