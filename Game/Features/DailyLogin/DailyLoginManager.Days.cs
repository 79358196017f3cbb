namespace Game;

// For a part of the players: thirty days with three gifts each. A day that has opened stays open, and all of its gifts can be taken at any time.
public sealed partial class DailyLoginManager
{
    public DayOfGifts[] Days => field ??= [.. DataManager.ReadObject<DailyLoginVariant>(AbData.Variant + "global_data_daily_login")
        .dailyLoginData.dayRewards.Select(row => new DayOfGifts(row))];

    public static ProductOnce MoreGifts => ShopManager.Instance.signInPack;

    /// <summary>How many gifts can be taken, those for films among them.</summary>
    public int WaitingGifts => Days.Sum(day => day.Gifts.Count(gift => StateOf(day, gift) == RewardState.Ready));

    /// <summary>What those who have bought more gifts get on these days.</summary>
    public static IEnumerable<ResData> MoreGiftsOf(IEnumerable<DayOfGifts> days) => days.Select(static day => day.Gifts[(int)DailyRewardType.Purchase].Reward);

    public static bool IsOpen(DayOfGifts day) => day.Day <= GameTimeManager.GetActualDay();

    public static bool HasGiftWithoutFilm(DayOfGifts day) => Array.Exists(day.Gifts, gift => !gift.NeedsFilm && StateOf(day, gift) == RewardState.Ready);

    public static RewardState StateOf(DayOfGifts day, OneTimeGift gift) =>
        gift.IsTaken ? RewardState.Taken
        : TypeOf(day, gift) == DailyRewardType.Purchase && !MoreGifts.isBuyComlete ? RewardState.Locked
        : IsOpen(day) ? RewardState.Ready : RewardState.Ahead;

    public static void Take(DayOfGifts day, OneTimeGift gift)
    {
        if (StateOf(day, gift) != RewardState.Ready) return;
        if (gift.Film is { } film) AdsManager.PlayAd(film).Then(() => Give(day, gift));
        else Give(day, gift);
    }

    // It may come after a film, and by then the gift may have been taken.
    private static void Give(DayOfGifts day, OneTimeGift gift)
    {
        if (StateOf(day, gift) != RewardState.Ready) return;
        gift.Take();
        Rewards.Give(gift.Reward, Channel);
        Stage.Current.News.Tell(new DayGiftTaken(day.Day, TypeOf(day, gift)));
    }

    private static DailyRewardType TypeOf(DayOfGifts day, OneTimeGift gift) => (DailyRewardType)Array.IndexOf(day.Gifts, gift);
}
