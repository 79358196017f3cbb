namespace Game;

/// <summary>What an event still owes the player when it is over. Money of the event is nothing by then, and falls away.</summary>
internal static class EventRewards
{
    private const string Milestones = "ActivityMilestone", Ranks = "ActivityLeaderboard";

    private static EventLeaderboardManager Ranking => EventLeaderboardManager.Instance;

    /// <summary>What the player has won there and not taken, apart from milestones and the prize for his place.</summary>
    public static ResData[] Others => GiftOfferPanel.SumUp(((ResData[])
    [
        .. LotteryMgr.Owed(), .. IncentiveRaffleActivity.Owed(Worlds.Harvest), .. EventProgressReward.Owed(Worlds.Harvest),
    ]).Where(static gift => IsOfUse(gift.eType)));

    /// <summary>Pays everything, and returns what it was. Each thing is noted as taken before it is paid, so that nobody gets it twice.</summary>
    public static ResData[] Pay(RewardEffect effect) =>
    [
        .. Pay(EventMilestoneManager.Instance.TakeAll(), Milestones, effect),
        .. Pay(TakePrize(), Ranks, effect),
        .. Pay(LotteryMgr.TakeAll(), LotteryMgr.Channel, effect),
        .. Pay(IncentiveRaffleActivity.TakeAll(Worlds.Harvest), IncentiveRaffleActivity.Channel, effect),
        .. Pay(EventProgressReward.TakeAll(Worlds.Harvest), EventProgressReward.Channel, effect),
    ];

    /// <summary>Whether a reward is worth anything at home.</summary>
    public static bool IsOfUse(ResourcesType type) =>
        type is not (ResourcesType.Income or ResourcesType.ADirectorExpMinute or ResourcesType.ThemedGachaCoinBuff)
            && !ActivitySave.ResourcesList.Contains($"{type}");

    private static ResData[] Pay(IEnumerable<ResData> rewards, string channel, RewardEffect effect)
    {
        ResData[] gifts = [.. rewards.Where(static gift => IsOfUse(gift.eType))];
        foreach (var gift in gifts) Rewards.Give(gift, channel, effect);
        return gifts;
    }

    /// <summary>Takes what the player's last known place brings.</summary>
    private static ResData[] TakePrize()
    {
        if (!Ranking.IsHasRankData()) return [];
        int rank = Ranking.GetCurrentRank();
        EventLeaderboardManager.Forget();
        GiveTrophies(rank);
        Stage.Current.News.Tell(new EventRanked(Worlds.Harvest, rank));
        return Ranking.GetRankRewards(rank)?.rewards ?? [];
    }

    /// <summary>The best trophy that the place earns counts every time, and lesser ones only if they are new.</summary>
    private static void GiveTrophies(int rank)
    {
        var earned = G.dc.gd.honorWalls.Where(static wall => wall.worldId == Worlds.Harvest && wall.comingSoon == 0)
            .SelectMany(static wall => wall.GetHonors()).Where(honour => honour.rank >= rank).OrderBy(static honour => honour.rank);
        int[] won = [.. earned.Where(static (honour, place) => place == 0 || !HonorManager.IsHonorUnlock(honour)).Select(static honour => honour.id)];
        foreach (int honour in won) HonorManager.SetHonorUnlock(honour);
        if (won.Length > 0) UIManager.Reveal<HonorWallPanel>(wall => wall.Won = won);
    }
}

/// <summary>The player has got the prize for his place in an event.</summary>
public sealed record EventRanked(int World, int Rank);
