namespace Game;

/// <summary>Who is ahead in an event. Nobody is in the race.</summary>
public sealed class EventLeaderboardManager : SingleInstance<EventLeaderboardManager>
{
    private const int NoRank = 9999;

    private static readonly Saved<int> rank = new("st_leader_board_user", NoRank);

    /// <summary>An answer is still due. Whoever waits for it can give it up.</summary>
    public bool isFetching { get; set; }

    /// <summary>The place that the last answer has named.</summary>
    public int GetCurrentRank() => rank.Value;

    public bool IsHasRankData() => GetCurrentRank() < NoRank;

    /// <summary>What a place brings. A row of the table holds down to the next one, and the last for all others.</summary>
    public RankReward? GetRankRewards(int rank) =>
        DataManager.ReadObject<LeaderboardConfig>($"ActivityData/{Worlds.Harvest}/leaderboardConfig").rankRewards.LastOrDefault(row => row.rank <= rank);

    /// <summary>Sends what the player has earned, and asks for the ranking.</summary>
    public void StartFetchLeaderboard() { }

    /// <summary>The prize for it has been paid.</summary>
    public static void Forget() => rank.Value = NoRank;

    public void HomeRankButtonOnClick() { }
}
