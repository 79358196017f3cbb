namespace Game;

/// <summary>For whom a gift of the day is. Saved keys call it so.</summary>
public enum DailyRewardType
{
    Normal,
    Ads,
    Purchase,
}

/// <summary>One of many days with three gifts each. It opens when the game has been played on so many days.</summary>
public sealed class DayOfGifts(DayReward row)
{
    public int Day => row.day;

    /// <summary>In the order of <see cref="DailyRewardType"/>.</summary>
    public OneTimeGift[] Gifts { get; } =
    [
        new(KeyOf(row, DailyRewardType.Normal), row.free), new(KeyOf(row, DailyRewardType.Ads), row.premium) { Film = $"Daily_Login_Ads_{row.day}" },
        new(KeyOf(row, DailyRewardType.Purchase), row.super),
    ];

    private static string KeyOf(DayReward row, DailyRewardType type) => $"day_reward_get_{row.day}_{type}";
}
