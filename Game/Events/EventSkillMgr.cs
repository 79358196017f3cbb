namespace Game;

/// <summary>The skills of an event. No event has any.</summary>
public sealed class EventSkillMgr : SingleInstance<EventSkillMgr>;
