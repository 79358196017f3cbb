namespace Game;

/// <summary>The directors of an event. No event has any.</summary>
public sealed class EventDirectorMgr : SingleInstance<EventDirectorMgr>;
