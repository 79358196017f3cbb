namespace Play;

public static partial class Gallery
{
    /// <summary>What the panels of the fair show, in the names and numbers of its tables.</summary>
    private static class MadeUp
    {
        private const int Reached = 11;

        public static readonly Currency Earned = new(261f, "B");

        public static FairDay Day => new(() => 15.7f, (0, 4));

        public static FairMilestone[] Milestones => [.. Steps.Select((step, i) => new FairMilestone(i + 1, step.condition.GetCurrency(), step.reward,
            () => i < Reached - 1 ? RewardState.Taken : i < Reached ? RewardState.Ready : RewardState.Ahead, Nothing) { IsNext = () => i == Reached })];

        public static MilestoneWay Way => new(() => Earned, Steps[Reached].condition.GetCurrency, () => Steps[Reached].reward, () => 1)
        {
            Number = () => Reached,
        };

        public static FairReturn Return =>
            new(30_000, 7200, Earned * 0.04f, new(1240), [.. Enumerable.Range(0, 3).Select(i => (Goods.All[i], Stock(i)))]);

        public static FairNotice Notice => new(TextOf("World_1001_Title"), () => true, () => 223_200, Nothing)
        {
            Earned = Way.Earned,
            Milestones = Milestones,
            FirstPrize = Prize(1),
            FirstHonour = Trophy.For(1)?.Icon,
        };

        public static FairResult Result => new(() => 2, Way.Earned, Milestones, Nothing)
        {
            PrizeOf = Prize,
            Others = [new(ResourcesType.Diamond, new(50)), new(ResourcesType.OmnipotentGachaCoin, new(10))],
            HonourOf = rank => Trophy.For(rank)?.Icon,
            SecondsLeft = () => 61_200,
        };

        public static List<PlayerRankMsg> Players =>
        [
            .. ((string[])["Hildegard", "Brother Tuck", "Sister Agathe", "Ludwig", "Marta", "Ottilie", "Benedict", "Ursula", "Kasimir", "Walburga"])
                .Select((name, i) => new PlayerRankMsg(i + 1, IsLong ? Longer(name) : name, i + 1, i + 1, Earned * (1.9f - 0.15f * i))),
        ];

        private static MilestoneReward[] Steps => field ??= FairBook.Read<MilestoneConfig>("milestoneConfig").milestones;

        private static ResData[] Prize(int rank) => FairBook.Read<LeaderboardConfig>("leaderboardConfig").rankRewards.Last(row => row.rank <= rank).rewards;

        private static Currency Stock(int goods) => new(48.5f / (goods + 1), "M");
    }
}
