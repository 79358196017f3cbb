namespace Game;

// The rewards of all levels that have been reached since the player last took some.
public sealed partial class StarLevelManager
{
    // Up to which level rewards have been taken.
    private static readonly Saved<int> StarReward = new("StarReward", -1);

    /// <summary>A level has been reached whose reward the player has not taken yet.</summary>
    public bool HasReward => StarReward.Value != GetStarLevel();

    /// <summary>Everything there is to take, each kind once.</summary>
    public List<ResData> GetRewards() => [.. Rows.Take(GetStarLevel() - 1).Skip(StarReward.Value - 1).SelectMany(row => row.resDatas)
        .GroupBy(reward => reward.eType, (type, same) => new ResData(type, same.Aggregate(new Currency(), (sum, reward) => sum + reward.GetCurrency())))];

    /// <summary>What the same levels have opened.</summary>
    public IEnumerable<StarNovelty> GetNovelties() => StarNovelty.Between(StarReward.Value + 1, GetStarLevel());

    /// <summary>Pays out what has not been taken yet, and at once: a reward that is noted as taken must be in the wallet.</summary>
    public void Claim(int multiple)
    {
        if (!HasReward) return;
        int level = GetStarLevel();
        var rewards = GetRewards();
        StarReward.Value = level;
        foreach (var reward in rewards) Rewards.Give(reward.eType, reward.GetCurrency() * multiple, "StarLevelRewards");
        Tell(new StarLevelRewarded(level, multiple));
        if (multiple == 1 && IsTimeForAd(level)) AdsManager.ShowStarlevelInsertAdPanel("inter_upgrade_star");
    }

    private static bool IsTimeForAd(int level) => AbTest.IsDefaultOrATest(AbData.new_inter) ? level is 5 or 7 or 10 : level >= 7;

    private static void ShowRewardPlane()
    {
        if (UIManager.IsOpen<StarRewardPlane>()) UIManager.Get<StarRewardPlane>().UpdatePlane();
        else UIManager.Reveal<StarRewardPlane>();
    }
}
