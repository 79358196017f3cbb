namespace Game;

/// <summary>Tells the player at home once that there is an event, as soon as he can go there. Whoever has found the way himself is told nothing.</summary>
public sealed class EventTip : Component
{
    private const int Line = 1001;

    private static readonly Saved<bool> isKnown = new("EventWorldEvent", false);

    private static EventSceneEnterManager Events => EventSceneEnterManager.Instance;
    private static bool CanGo => Events.IsStarUnlockEnter() && Events.GetCurEventCanEnter();

    protected override void OnStart()
    {
        if (!isKnown.Value) Run(Wait());
    }

    private async Routine Wait()
    {
        await Until(() => CanGo);
        if (Events.curEventSceneData is { IsEntered: true }) isKnown.Value = true;
        NoviceGuidance.Instance.Teach(isKnown, Tell);
    }

    private static async Routine Tell()
    {
        if (!CanGo) return;
        await NoviceGuidance.Instance.Say(Line, G.dc.gsd.eventWorldTipGuideTalls);
        SDKLog.EventGuidance(1);
        await NoviceGuidance.Instance.Lead(static () => GameManager.Instance.mainUI?.GetTag("EventSceneButton"), UIManager.IsOpen<EventSceneEnterPanel>);
        SDKLog.EventGuidance(2);
    }
}
