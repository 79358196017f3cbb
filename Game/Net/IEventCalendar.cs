namespace Game;

/// <summary>Takes in the events that the server announces.</summary>
public interface IEventCalendar
{
    /// <param name="startTime">In universal time. The other times are minutes.</param>
    void SetEventSceneData(long code, int id, int worldId, DateTime startTime, int comingSoon, int duration, int rewardEnd, int limitEnter);
}
