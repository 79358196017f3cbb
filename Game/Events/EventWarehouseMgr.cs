namespace Game;

/// <summary>Where an event keeps its goods.</summary>
public sealed class EventWarehouseMgr : SingleInstance<EventWarehouseMgr>
{
    /// <summary>The warehouse's unit.</summary>
    public int Wid => 10000;

    public void ClearData() { }
}
