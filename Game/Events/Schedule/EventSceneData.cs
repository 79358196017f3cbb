namespace Game;

/// <summary>An event on its way: how far it is, how long that lasts, and what the player has seen of it.</summary>
public sealed class EventSceneData(EventSceneTime time)
{
    private readonly Saved<bool>
        entered = new($"{G.DOING_EVENT_WORLD}{time.id}", false), shown = new($"{G.SHOW_EVENT_WORLD}{time.id}", false),
        completed = new(CompletedKey(time.id, time.worldId), false);

    public EventSceneTime sceneTime => time;
    public long code => time.code;
    public int id => time.id;
    public int worldId => time.worldId;
    public DateTime startTime => time.startTime;
    public EventSceneStatus sceneStatus { get; private set; }

    /// <summary>Whether the event is announced or on, or its rewards can be had.</summary>
    public bool IsRunning => sceneStatus is EventSceneStatus.ComingSoon or EventSceneStatus.Doing or EventSceneStatus.End;

    /// <summary>The player has been there.</summary>
    public bool IsEntered { get => entered.Value; set => entered.Value = value; }

    /// <summary>Whether the player has seen the way there.</summary>
    public bool IsShown { get => shown.Value; set => shown.Value = value; }

    /// <summary>Nobody has heard of it in time.</summary>
    public bool IsMissed => !IsEntered && !IsShown && Now > time.limitTime;

    /// <summary>Until it begins, until it ends, or until its rewards are gone.</summary>
    public float SecondsLeft => sceneStatus switch
    {
        EventSceneStatus.ComingSoon => Until(time.startTime),
        EventSceneStatus.Doing => Until(time.endTime),
        EventSceneStatus.End => Until(time.rewardEndTime),
        _ => 0,
    };

    /// <summary>Whether the event is not even announced yet.</summary>
    public bool IsAhead => Now < time.activeTime;

    private static DateTime Now => ServerTime.Instance.NowUtc;

    public static bool HasCompleted(int id, int worldId) => Stage.Current.Saves.Get(CompletedKey(id, worldId), false);

    /// <summary>Looks at the clock. One that was put back changes nothing.</summary>
    public void UpdateSceneData()
    {
        var reached = time.GetStatus(Now);
        if (reached > sceneStatus) sceneStatus = reached;
    }

    /// <summary>Ends the event for good, whatever a clock or a server says. Nothing else about it is worth keeping.</summary>
    public void Complete()
    {
        completed.Value = true;
        Stage.Current.Saves.Delete(entered.Name);
        Stage.Current.Saves.Delete(shown.Name);
        RankInquiry.Forget(code);
        AnnouncedEvents.Forget(id);
    }

    /// <summary>Whole seconds until its world closes; 0 while that is shut.</summary>
    public int GetEndSecods() => sceneStatus == EventSceneStatus.Doing ? (int)SecondsLeft : 0;

    private static string CompletedKey(int id, int worldId) => $"event_scene_{id}_{worldId}";
    private static float Until(DateTime moment) => MathF.Max((float)(moment - Now).TotalSeconds, 0);
}
