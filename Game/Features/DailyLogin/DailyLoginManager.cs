namespace Game;

/// <summary>
/// A gift for every day on which the player comes, seven a week. They come in their order: a day without him loses none, it only comes later.
/// </summary>
public sealed partial class DailyLoginManager : SingleInstance<DailyLoginManager>
{
    /// <summary>How many days a week has.</summary>
    public const int cycle = 7;

    private const string Channel = "DailyLogin";

    private readonly Saved<int> taken = new("dailylogin_reward_gained_count", 0);
    private readonly OnceADay gift = new("dailylogin_reward_gained_day");

    /// <summary>Days have three rewards each instead of one.</summary>
    public static bool isUseBTest => AbTest.IsBTest(AbData.daily_Login);

    private static DailyLoginData Data => G.dc.gd.dailyLoginData;

    private DailyGift[] Gifts => field ??= [.. Data.dailyLoginWeekData.SelectMany(week => week.dailyReward).Select((row, i) => new DailyGift(i + 1, row))];

    /// <summary>The last gift of all has been taken.</summary>
    public bool rewardEnd => taken.Value >= Gifts.Length;

    public bool canTodayReward => !rewardEnd && gift.IsDue;

    /// <summary>The gift that belongs to this day, whether it has been taken or not.</summary>
    public DailyGift Today => Gifts[Math.Clamp(gift.IsDue ? taken.Value : taken.Value - 1, 0, Gifts.Length - 1)];

    public override void Init() =>
        RedDotMgr.Instance.AddRedDotCallBack(RedDotTag.DailyLoginShowButtonRedDot, () => isUseBTest ? WaitingGifts : canTodayReward ? 1 : 0);

    /// <summary>Shows the gift of a day that has not been taken yet.</summary>
    public void Greet()
    {
        if (StarLevelManager.Instance.GetStarLevel() < Data.showButtonUnlockStarLevel) return;
        if (isUseBTest && Array.Exists(Days, HasGiftWithoutFilm)) UIManager.Greet<DailyLoginPanel>();
        if (!isUseBTest && canTodayReward) UIManager.Greet<DailyLogin>();
    }

    /// <summary>The gift of a day of this week, from 0.</summary>
    public DailyGift OfThisWeek(int index) => Gifts[(Today.Day - 1) / cycle * cycle + index];

    public RewardState StateOf(DailyGift gift) =>
        gift.IsTaken ? RewardState.Taken : canTodayReward && gift == Today ? RewardState.Ready : RewardState.Ahead;

    /// <summary>Gives the player today's gift, or several of it for a film. There is none when he has had it.</summary>
    public void Take(int times = 1)
    {
        if (!canTodayReward) return;
        var today = Today;
        today.Take();
        gift.Note();
        taken.Value++;
        Rewards.Give(today.Reward.eType, today.Reward.GetCurrency() * times, times > 1 ? "Double_" + Channel : Channel);
        Tell(new DailyGiftTaken(today.Day, times));
    }

    /// <summary>Takes the day's gift for a film, and twice as much.</summary>
    public void TakeDoubled() => AdsManager.PlayAd($"Daily_Reward_{Today.Day}").Then(() => Take(2));
}
