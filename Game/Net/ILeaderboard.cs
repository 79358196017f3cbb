namespace Game;

/// <summary>Takes in who is ahead in an event, as the server tells it.</summary>
public interface ILeaderboard
{
    /// <param name="eventSceneCode">The event that it is about.</param>
    /// <param name="player">The player's own row, which is also in the group.</param>
    void UpdateLeaderboard(long eventSceneCode, PlayerRankMsg player, List<PlayerRankMsg> group);
}

/// <summary>One row of a ranking. The player's own has the id 999, the others count from 1.</summary>
/// <param name="icon">See <see cref="HeadIcons"/>.</param>
public sealed record PlayerRankMsg(int id, string name, int icon, int rank, Currency score)
{
    public const int Own = 999;

    /// <summary>The one who looks at it.</summary>
    public bool IsMe => id == Own;
}
