namespace Game;

/// <summary>Rewards for growing. A player who has paid in once gets a second one for each star level, also for those he has passed.</summary>
public sealed class GrowthFundManager : SingleInstance<GrowthFundManager>
{
    public FundRow[] Rows => field ??=
        [.. DataManager.ReadObject<GrowthFundConfig>("GameData/growth_fund_data").growthMissions.Select((row, i) => new FundRow(row, i))];

    public static bool IsPremiumBought => ShopManager.Instance.growthFund.isBuyComlete;

    /// <summary>How many gifts can be taken.</summary>
    public int Waiting => Rows.Sum(WaitingIn);

    /// <summary>Everything has been taken.</summary>
    public bool IsOver => Rows.All(row => row.Free.IsTaken && row.Premium.IsTaken);

    /// <summary>How many diamonds those who pay in get in all, and how many of them at once.</summary>
    public int Total => Rows.Sum(row => row.Premium.Reward.value);

    /// <inheritdoc cref="Total"/>
    public int AtOnce => Rows.Where(IsReached).Sum(row => row.Premium.Reward.value);

    public override void Init() => RedDotMgr.Instance.AddRedDotCallBack(RedDotTag.GrowthFundReward, () => Waiting);

    public static bool IsReached(FundRow row) => StarLevelManager.Instance.GetStarLevel() >= row.Star;

    public RewardState StateOf(FundRow row, OneTimeGift gift) =>
        gift.IsTaken ? RewardState.Taken
        : gift == row.Premium && !IsPremiumBought ? RewardState.Locked
        : IsReached(row) ? RewardState.Ready : RewardState.Ahead;

    public int WaitingIn(FundRow row) => new[] { row.Free, row.Premium }.Count(gift => StateOf(row, gift) == RewardState.Ready);

    public void Take(FundRow row, OneTimeGift gift)
    {
        if (StateOf(row, gift) != RewardState.Ready) return;
        if (gift.Film is { } film) AdsManager.PlayAd(film).Then(() => Give(row, gift));
        else Give(row, gift);
    }

    // It may come after a film, and by then the gift may have been taken.
    private void Give(FundRow row, OneTimeGift gift)
    {
        if (StateOf(row, gift) != RewardState.Ready) return;
        gift.Take();
        Rewards.Give(gift.Reward, gift == row.Premium ? "GrowthFundPremium" : "GrowthFundFree");
        Tell(new FundGiftTaken(row, gift));
    }
}
