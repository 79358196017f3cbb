namespace Game;

/// <summary>The way into an event and back. No event is on.</summary>
public sealed class EventSceneEnterManager : SingleInstance<EventSceneEnterManager>
{
    private static readonly Saved<int> enteredFrom = new(G.ENTER_EVENT_WORLD, 1);

    /// <summary>The home world that the player left for the last event.</summary>
    public int GetEnterSceneId() => enteredFrom.Value;

    public void HomeEventBtnOnClick() { }
}
