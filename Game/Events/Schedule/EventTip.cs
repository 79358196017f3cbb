namespace Game;

/// <summary>Tells the player at home once that there is an event, as soon as he can go there. A player who has found the way himself is told nothing.</summary>
public sealed class EventTip : Component
{
    private const int Line = 1001;

    private static EventSceneEnterManager Events => EventSceneEnterManager.Instance;

    protected override void OnStart() =>
        NoviceGuidance.Instance.Teach(Keys.KnowsFair, Tell, isDue: static () => Events.IsStarUnlockEnter() && Events.GetCurEventCanEnter());

    private static async Routine Tell()
    {
        if (Events.curEventSceneData is { IsEntered: true }) return;
        await NoviceGuidance.Instance.Say(Line, G.dc.gsd.eventWorldTipGuideTalls);
        Stage.Current.News.Tell(new SideLessonAdvanced(SideLesson.Event, 1));
        await NoviceGuidance.Instance.Lead(static () => GameManager.Instance.mainUI?.GetTag("EventSceneButton"), UIManager.IsOpen<EventSceneEnterPanel>);
        Stage.Current.News.Tell(new SideLessonAdvanced(SideLesson.Event, 2));
    }
}
