namespace Game;

/// <summary>What a star level brings: something for everybody, and more for those who have saved.</summary>
public sealed class FundRow(GrowthFundMission row)
{
    public int Id => row.id;
    public int Star => row.conditionValue;
    public OneTimeGift Free { get; } = new($"growth_fund_free_{row.id}", row.free) { Film = row.adsFree != 0 ? "GrowthFundFree" : null };
    public OneTimeGift Premium { get; } = new($"growth_fund_Premium_{row.id}", row.premium);
}
