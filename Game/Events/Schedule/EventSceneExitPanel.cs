namespace Game;

/// <summary>The event ends while the player is there. After ten seconds he goes home, or at once if he likes.</summary>
public sealed class EventSceneExitPanel : PanelBase
{
    private const float LastSeconds = 0.5f;

    private int secondsLeft = 10;

    public EventSceneExitPanel() => Children = [new LeavingSheet(() => secondsLeft, EventSceneEnterManager.Instance.LeaveEventScene)];

    public override PanelLayer Layer => PanelLayer.Popup;

    public override void OnBack()
    {
        if (GameManager.Kind.IsEvent) EventSceneEnterManager.Instance.LeaveEventScene();
        else base.OnBack();
    }

    protected override void OnEnable() => Run(CountDown());

    private async Routine CountDown()
    {
        for (; secondsLeft > 0; secondsLeft--) await RealSeconds(1);
        await RealSeconds(LastSeconds);
        EventSceneEnterManager.Instance.LeaveEventScene();
    }
}
