namespace Game;

/// <summary>When an event takes place. Moments are in universal time, and all that lasts is counted in minutes.</summary>
/// <param name="code">The number under which scores are sent; 0 for an event that no server knows.</param>
/// <param name="limitEnter">How long after its start a player can still enter for the first time.</param>
public sealed record EventSceneTime(long code, int id, int worldId, DateTime startTime, int comingSoon, int duration, int rewardEnd, int limitEnter)
{
    /// <summary>The moment from which the event is announced.</summary>
    public DateTime activeTime => startTime.AddMinutes(-comingSoon);

    public DateTime endTime => startTime.AddMinutes(duration);
    public DateTime rewardEndTime => endTime.AddMinutes(rewardEnd);
    public DateTime limitTime => startTime.AddMinutes(limitEnter);

    public EventSceneStatus GetStatus(DateTime now) =>
        now > rewardEndTime ? EventSceneStatus.RewardEnd
        : now > endTime ? EventSceneStatus.End
        : now > startTime ? EventSceneStatus.Doing
        : now > activeTime ? EventSceneStatus.ComingSoon
        : EventSceneStatus.Active;
}
