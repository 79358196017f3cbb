using Net;

namespace Game;

/// <summary>
/// Knows which event is on and leads there and back. One that the player has been to runs to its end before another takes its world over; at home he then gets
/// what it still owes him, and its world is cleared.
/// </summary>
public sealed partial class EventSceneEnterManager : SingleInstance<EventSceneEnterManager>, IEventCalendar
{
    private const float LoginSeconds = 10; // so long a server is waited for that may know of events
    private const int LongestMinutes = 365 * 24 * 60;

    private double begun = double.PositiveInfinity;

    /// <summary>The one that is on, or the next.</summary>
    public EventSceneData? curEventSceneData { get; private set; }

    /// <summary>The home world that the player left for the last event.</summary>
    public int GetEnterSceneId() => Keys.WorldBeforeEvent.Value;

    /// <summary>The event of that world, if it is on or comes next.</summary>
    public EventSceneData? GetWorldSceneData(int worldId) => curEventSceneData is { } scene && scene.worldId == worldId ? scene : null;

    /// <summary>The player's stars open the way there, which shows that there are events.</summary>
    public bool IsUnlockEventScene() => StarLevelManager.Instance.GetStarLevel() >= G.dc.gd.baseData.unlockEventSceneEnterStar;

    /// <summary>Whether the player's stars let him in.</summary>
    public bool IsStarUnlockEnter() => StarLevelManager.Instance.GetStarLevel() >= G.dc.gd.baseData.enterEventSceneStar;

    public bool GetCurEventCanEnter() => curEventSceneData is { sceneStatus: EventSceneStatus.Doing };

    public override void Init()
    {
        if (AbTest.IsDefaultOrATest(AbData.eventScene)) return;
        FindEvent();
        EventMilestoneManager.Instance.Init();
        EventLeaderboardManager.Instance.Init();
        if (GameManager.Kind.IsEvent) Arrive();
        Listen(GameManager.InitFinishAction, Begin);
        if (ClientManager.IsNull()) return;
        ClientManager.Instance.Calendar = this;
        ClientManager.Instance.EventSceneData();
    }

    /// <inheritdoc/>
    public void SetEventSceneData(long code, int id, int worldId, DateTime startTime, int comingSoon, int duration, int rewardEnd, int limitEnter)
    {
        if (id == 0 || !Scenes.Exists(worldId) || EventSceneData.HasCompleted(id, worldId)) return;
        if (((int[])[comingSoon, duration, rewardEnd, limitEnter]).Any(static minutes => minutes is < 0 or > LongestMinutes))
        {
            Stage.Current.Log.Warn($"The event {id} is said to last longer than anybody lives, and is left out.");
            return;
        }
        AnnouncedEvents.Keep(new(code, id, worldId, startTime, comingSoon, duration, rewardEnd, limitEnter));
        if (!IsDestroyed) FindEvent();
    }

    /// <summary>Shows what the event is about at the moment. If the last one still owes the player something, he sees that first.</summary>
    public void HomeEventBtnOnClick()
    {
        if (IsOrphaned && PayUnasked(next: null)) return;
        if (curEventSceneData is { sceneStatus: EventSceneStatus.End }) UIManager.Open<EventSceneCompletedPanel>();
        else if (curEventSceneData is { sceneStatus: EventSceneStatus.ComingSoon or EventSceneStatus.Doing }) UIManager.Open<EventSceneEnterPanel>();
    }

    /// <summary>Goes to the event that is on.</summary>
    public void EnterEventScene()
    {
        if (curEventSceneData is not { sceneStatus: EventSceneStatus.Doing } scene || !IsStarUnlockEnter()) return;
        if (!Holds(scene)) PayUnasked(next: scene);
        Keys.WorldBeforeEvent.Value = GameManager.Instance.WorldId;
        GameManager.Instance.SwitchScene(scene.worldId);
    }

    /// <summary>Goes home from an event.</summary>
    public void LeaveEventScene() => GameManager.Kind.Leave();

    private void Begin()
    {
        begun = Stage.Clock.Real.Now;
        Action count = GameManager.Kind.IsEvent ? CountAtTheEvent : CountAtHome;
        count(); // at once, so that the end of an event is told before anything else
        Listen(GameManager.perSecondUpdataAction, count);
    }

    private void Arrive()
    {
        if (GetWorldSceneData(GameManager.Instance.WorldId) is not { } scene) return;
        if (!HasHolder) SetHolder(scene);
        if (!Holds(scene) || scene.IsEntered) return;
        scene.IsEntered = true;
        GameTimeManager.Instance.ChangeOfflineTime(); // nobody was away from where he has never been
    }

    /// <summary>Finds the event to show: the one that holds its world, then those of a server before the game's own, and always the earliest.</summary>
    private void FindEvent()
    {
        var announced = FindOpen(AnnouncedEvents.Read());
        bool isAlone = announced.Length == 0;
        var next = OwnEvents.Plan(ServerTime.Instance.NowUtc, StarLevelManager.Instance.GetStarLevel(), mayBegin: isAlone && !IsLoggingIn);
        var own = FindOpen(next is null ? [] : [next]);
        if (!isAlone)
            foreach (var scene in own.Where(scene => !Holds(scene))) OwnEvents.Postpone(scene.id);
        curEventSceneData = Array.Find([.. announced, .. own], Holds) ?? (isAlone ? own : announced).MinBy(scene => scene.startTime);
    }

    private EventSceneData[] FindOpen(IEnumerable<EventSceneTime> times)
    {
        var open = new List<EventSceneData>();
        foreach (var time in times.Where(static time => !EventSceneData.HasCompleted(time.id, time.worldId)).ToArray())
        {
            var scene = curEventSceneData is { } known && known.sceneTime == time ? known : new EventSceneData(time);
            scene.UpdateSceneData();
            if (scene.sceneStatus == EventSceneStatus.RewardEnd) scene.Complete();
            else open.Add(scene);
        }
        return [.. open];
    }

    private bool IsLoggingIn => !ClientManager.IsNull() && ClientManager.Instance is { serverType: not ServerType.None, isLoginServer: false }
        && Stage.Clock.Real.Now - begun < LoginSeconds;
}
