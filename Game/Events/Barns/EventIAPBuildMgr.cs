namespace Game;

/// <summary>The building of an event that is bought. Nobody has bought it.</summary>
public sealed class EventIAPBuildMgr : SingleInstance<EventIAPBuildMgr>
{
    /// <summary>It doubles what the event earns.</summary>
    public bool IsDouble => false;
}
