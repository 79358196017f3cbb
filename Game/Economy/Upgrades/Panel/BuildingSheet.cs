namespace Game;

/// <summary>
/// What slides up under a building and sells what belongs to it. The world stays in view above: a press there closes the sheet, and the sheet makes way
/// while the camera shows what has been bought.
/// </summary>
public abstract class BuildingSheet : PanelBase
{
    private const float SlideSeconds = 0.4f, HiddenBelow = -1000;

    private static readonly Vector2 Shown = new(0, 8), Hidden = new(0, HiddenBelow);

    private bool isAway;
    private float viewBefore;

    // Who goes on to the next building does not wait until the sheet has slid away.
    protected BuildingSheet() => World = new Surroundings(CloseSheet) { Place = Fill(), ShownIf = () => IsOpen };

    /// <summary>The building or unit that the camera frames for it.</summary>
    public abstract int Subject { get; }

    /// <summary>The player has it open, though it may be making way just now.</summary>
    public bool IsOpen { get; private set; }

    /// <summary>Nothing is sold while the camera shows something else or rewards lie over the sheet.</summary>
    public bool IsClose => isAway || UIManager.IsOpen<StarRewardPlane>();

    public override bool DimsWorld => false;
    public override Widget Cover => Sheet;
    public override HomeParts Keeps => HomeParts.Counters | HomeParts.Offers;

    /// <summary>The card that slides. It begins at <see cref="Below"/>.</summary>
    protected abstract Card Sheet { get; }

    /// <summary>Everything beside the card.</summary>
    protected Widget World { get; }

    public override void ShowPanel()
    {
        if (!IsOpen) viewBefore = CameraManager.Instance.WantedSize;
        CameraManager.Instance.InUpgardeUI = true;
        Active = IsOpen = true;
        isAway = false; // it may have been closed while the camera was showing something
        World.IsLocked = true;
        Sheet.Offset = Hidden;
        Slide(Shown).Then(() => World.IsLocked = false);
    }

    public override void HidePanel()
    {
        if (!Active) return;
        IsOpen = CameraManager.Instance.InUpgardeUI = false;
        Stage.Screen.Cancel();
        GameManager.Instance.CloseUpdateCamera(Subject, viewBefore);
        Slide(Hidden).Then(() => Active = false);
    }

    /// <summary>Makes way for the camera.</summary>
    public void StepAside()
    {
        isAway = World.IsLocked = true;
        Slide(Hidden);
    }

    public void SlideBack() => Slide(Shown).Then(() => isAway = World.IsLocked = false);

    /// <summary>Out of sight below the screen.</summary>
    protected static Place Below(float width) => Bottom(HiddenBelow, width);

    protected void CloseSheet() => UIManager.Close(this);

    private Tween Slide(Vector2 to) => Sheet.SlideTo(to, SlideSeconds, Ease.OutCircle);
}
