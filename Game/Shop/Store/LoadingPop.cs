namespace Game;

/// <summary>Keeps the player's hands off while something outside the game is being waited for.</summary>
public sealed class LoadingPop : PanelBase
{
    private const float TurnSeconds = 1.2f;

    public LoadingPop() => Children =
    [
        new Image(null) { Place = Fill() },
        new Image(Icons.Hourglass)
        {
            Place = Centre(0, 0, 130, 130),
            IsGhost = true,
            Components = [new UIAnimation(AnimationType.LocalRotation, new(new(0, 0), new CurveKey(TurnSeconds, 1)) { After = AfterLast.Repeat }, 0, -180)],
        },
    ];

    public override PanelLayer Layer => PanelLayer.Popup;

    /// <summary>It closes by itself.</summary>
    public override void OnBack() { }

    public override void ShowPanel()
    {
        base.ShowPanel();
        GameManager.Instance.isUserInput = false;
    }

    public override void HidePanel()
    {
        base.HidePanel();
        GameManager.Instance.isUserInput = true;
    }
}
