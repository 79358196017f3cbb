namespace Game;

// How an event ends. The player takes what it has brought him, or time or another event does it for him: each way pays first and then clears the world, in one
// moment, so that whatever is interrupted happens once.
public sealed partial class EventSceneEnterManager
{
    // The event whose progress lies in the event world. Events without a server have no code of their own, so the number counts too.
    private static readonly Saved<string> holderCode = new("current_event_scene_code", "");
    private static readonly Saved<int> holderId = new("current_event_scene_id", 0);

    private bool hasShownEnd;
    private Wait? settling;

    private static bool HasHolder => holderCode.Value.Length > 0;

    /// <summary>The event that holds the world is over, and its books are still open.</summary>
    private bool IsOrphaned => HasHolder && (curEventSceneData is null || !Holds(curEventSceneData));

    /// <summary>The number under which the scores of the event are sent that the player takes part in; 0 without a server.</summary>
    public long GetEventSceneCode() => long.TryParse(holderCode.Value, out long code) ? code : 0;

    /// <summary>The player takes all that a finished event has brought him.</summary>
    public void GetEventSceneFinishRewards(int worldId)
    {
        if (GameManager.Kind.IsEvent || GetWorldSceneData(worldId) is not { sceneStatus: EventSceneStatus.End } scene) return;
        CloseBooks(RewardEffect.Icons, next: null);
        scene.Complete();
        FindEvent();
    }

    private static bool Holds(EventSceneData scene) => holderCode.Value == $"{scene.code}" && holderId.Value == scene.id;

    private static void SetHolder(EventSceneData? scene) => (holderCode.Value, holderId.Value) = (scene is null ? "" : $"{scene.code}", scene?.id ?? 0);

    private void CountAtTheEvent()
    {
        if (!HasHolder) return; // somebody only looks at the world
        var scene = GetWorldSceneData(GameManager.Instance.WorldId);
        scene?.UpdateSceneData();
        if (scene is null or { sceneStatus: EventSceneStatus.RewardEnd } || !Holds(scene)) LeaveEventScene(); // the world can only be cleared from home
        else if (scene.sceneStatus == EventSceneStatus.End && !UIManager.IsOpen<EventSceneExitPanel>())
        {
            if (UIManager.IsOpen<EventOfflinePanel>()) UIManager.Close<EventOfflinePanel>(); // what he is offered there counts too
            NoviceGuidance.Instance.BreakOff(); // it would lie over the way home
            UIManager.Open<EventSceneExitPanel>();
        }
    }

    private void CountAtHome()
    {
        curEventSceneData?.UpdateSceneData();
        if (curEventSceneData is not { } scene || IsMisplanned(scene)) FindEvent();
        else if (IsOver(scene))
        {
            scene.Complete();
            FindEvent();
        }
        else if (IsUnlockEventScene() && scene.IsRunning) scene.IsShown = true;
        if (curEventSceneData is { sceneStatus: EventSceneStatus.End } && !hasShownEnd)
        {
            hasShownEnd = true;
            UIManager.Greet<EventSceneCompletedPanel>();
        }
        if (IsOrphaned && settling is null or { IsOver: true }) settling = Run(Settle());
    }

    /// <summary>A clock that was wrong may have planned it.</summary>
    private static bool IsMisplanned(EventSceneData scene) => scene.code == 0 && (scene.IsAhead || OwnEvents.IsBack(scene.id, ServerTime.Instance.NowUtc));

    /// <summary>There is nothing more to be had there.</summary>
    private static bool IsOver(EventSceneData scene) => scene.sceneStatus switch
    {
        EventSceneStatus.RewardEnd => true,
        EventSceneStatus.End => !scene.IsEntered || !EventMilestoneManager.IsHasScore(scene.worldId),
        _ => scene.IsMissed,
    };

    /// <summary>Nobody has come for what an event had for him: he gets it all the same, and is told as soon as nothing else is to be seen.</summary>
    private async Routine Settle()
    {
        var inquiry = new RankInquiry(GetEventSceneCode());
        inquiry.Ask();
        await Until(() => inquiry.SecondsLeft == 0 && NoviceGuidance.Instance.IsFree); // he is told before he opens what he gets
        if (IsOrphaned) PayUnasked(next: null); // another event may not have waited so long
    }

    /// <summary>Closes the books of an event whose player has not come for his rewards, and shows him what they were. False when there were none.</summary>
    private static bool PayUnasked(EventSceneData? next)
    {
        var gifts = CloseBooks(RewardEffect.None, next);
        if (gifts.Length > 0) UIManager.Reveal<EventGiftsPanel>(panel => panel.Gifts = gifts);
        return gifts.Length > 0;
    }

    /// <summary>Pays what the event that holds the world still owes, clears that world, and leaves it to the next one.</summary>
    private static ResData[] CloseBooks(RewardEffect effect, EventSceneData? next)
    {
        RankInquiry.GiveUp(); // an answer that is still due would be about a fair that is forgotten
        var gifts = EventRewards.Pay(effect);
        EventWipe.Clear(Worlds.Harvest, next?.id ?? holderId.Value);
        SetHolder(next);
        return gifts;
    }
}
