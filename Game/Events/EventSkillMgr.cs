namespace Game;

/// <summary>The skills of an event.</summary>
public sealed class EventSkillMgr : SingleInstance<EventSkillMgr>;
