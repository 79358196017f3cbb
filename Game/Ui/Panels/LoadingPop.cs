namespace Game;

/// <summary>Keeps the player's hands off while something outside the game is being waited for.</summary>
public sealed class LoadingPop : PanelBase
{
    private const float TurnSeconds = 1.2f;

    private readonly Image glass;

    public LoadingPop() => Children = [new Image(null) { Place = Fill() }, glass = new Image(Icons.Hourglass) { Place = Centre(0, 0, 130, 130), IsGhost = true }];

    public override PanelLayer Layer => PanelLayer.Popup;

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

    protected override void OnUpdate() => glass.Angle = -180 * Ease.InOut((float)(Stage.Clock.Real.Now / TurnSeconds % 1));
}
