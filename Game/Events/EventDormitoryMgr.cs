namespace Game;

/// <summary>Sends the nuns of an event to bed and to work. There are none yet.</summary>
public sealed class EventDormitoryMgr : SingleInstance<EventDormitoryMgr>
{
    public void InitSleep() { }
    public void InitWork() { }
    public void TimeToGoToSleep() { }
    public void TimeToGoToWork() { }
    public void TimeToWakeUp() { }
}
