namespace Game;

/// <summary>The gift of one day, counted from the first that was ever taken.</summary>
public sealed class DailyGift(int day, DailyReward row)
{
    private readonly Saved<bool> isTaken = new($"dailylogin_reward_{day}", false);
    private readonly ResData usual = new(row.name, row.reward), withoutAds = new(ResourcesType.Diamond, row.diamondsReplace);

    public int Day => day;
    public bool IsTaken => isTaken.Value;
    public ResData Reward => row.diamondsReplace > 0 && ShopManager.Instance.IsNoAds() ? withoutAds : usual;

    internal void Take() => isTaken.Value = true;
}
