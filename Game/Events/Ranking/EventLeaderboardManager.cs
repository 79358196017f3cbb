namespace Game;

/// <summary>Who is ahead in an event. Nobody is in the race.</summary>
public sealed class EventLeaderboardManager : SingleInstance<EventLeaderboardManager>
{
    public void HomeRankButtonOnClick() { }
}
