namespace Game;

/// <summary>Takes in the events that the server announces. The manager of events becomes this; until then nobody asks for them.</summary>
public interface IEventCalendar
{
    /// <param name="startTime">Where the player is. The other times are minutes.</param>
    void SetEventSceneData(long code, int id, int worldId, DateTime startTime, int comingSoon, int duration, int rewardEnd, int limitEnter);
}
