namespace Game;

public static partial class Workbench
{
    private static Drawer Money => new("Money, coins and diamonds",
        Give(ResourcesType.Money, "100/K", "Money +100K"), Give(ResourcesType.Money, "100/M", "Money +100M"), Give(ResourcesType.Money, "10/B", "Money +10B"),
        Give(ResourcesType.Coin, "100/1", "Coins +100"), Give(ResourcesType.Coin, "10/K", "Coins +10K"), Give(ResourcesType.Coin, "10/M", "Coins +10M"),
        Give(ResourcesType.Diamond, "100/1", "Diamonds +100"), Give(ResourcesType.Diamond, "10/K", "Diamonds +10K"),
        Give(ResourcesType.Diamond, "10/M", "Diamonds +10M"));

    private static Drawer StarsAndChips => new("Stars, tickets, candles, chips",
    [
        .. Give(ResourcesType.StarEXP, "Star points", 100, 1000, 100_000), .. Give(ResourcesType.Ticket, "Tickets", 1, 10, 100),
        .. ((int[])[1, 10, 100]).Select(count => new Command($"Candles +{count}",
            () => Stage.Current.News.Tell(new CandlesLit(count))) { IsPossible = static () => IsAtHome }),
        .. Give(ResourcesType.NormalRoulette, "Chips", 1, 10, 100),
    ]);

    private static Drawer Chests => new("Epic chests", [.. ((int[])[1, 4, 10]).Select(count => new Command($"Epic chests +{count}",
        () => Rewards.Give(new ResourcesData(ResourcesType.EpicChest, new Currency(count)), "GM")))]);

    private static Drawer Fair => new("For the fair",
    [
        .. Give(ResourcesType.ThemedGachaCoin, "Tokens", 1, 10, 100), .. Give(ResourcesType.OmnipotentGachaCoin, "Wild tokens", 1, 10, 100),
        .. Give(ResourcesType.SkillBook, "Skill books", 1, 10, 100), .. Give(ResourcesType.ActivityDirectorExp, "Experience", 1000, 10_000, 1_000_000),
        new("Balloon +50", static () => EventProgressReward.Instance.AddProgress(50)) { IsPossible = static () => !IsAtHome },
        new("Cheaper draws +1 min", static () => EventProgressReward.Instance.AddDiscount(1)) { IsPossible = static () => !IsAtHome },
    ]);
}
