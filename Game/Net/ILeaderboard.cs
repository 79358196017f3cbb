namespace Game;

/// <summary>Takes in who is ahead in an event. The manager of the ranking becomes this; until then nobody sends a score.</summary>
public interface ILeaderboard
{
    /// <param name="player">The player's own row, which is also in the group.</param>
    void UpdateLeaderboard(PlayerRankMsg player, List<PlayerRankMsg> group);
}

/// <summary>One row of a ranking. The player's own has the id 999, the others count from 1.</summary>
public sealed record PlayerRankMsg(int id, string name, int icon, int rank, string score);
