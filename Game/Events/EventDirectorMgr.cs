namespace Game;

/// <summary>The directors of an event.</summary>
public sealed class EventDirectorMgr : SingleInstance<EventDirectorMgr>;
