namespace Game;

/// <summary>What the places of an event bring.</summary>
public static class RankPrizes
{
    /// <summary>A row of the table holds down to the next one, and the last for all others.</summary>
    public static ResData[] Of(int rank) =>
        DataManager.ReadObject<LeaderboardConfig>($"ActivityData/{Worlds.HarvestFair}/leaderboardConfig").rankRewards.LastOrDefault(row => row.rank <= rank)?.rewards ?? [];
}
