namespace Game;

/// <summary>Where an event keeps its goods. No event has any.</summary>
public sealed class EventWarehouseMgr : SingleInstance<EventWarehouseMgr>;
