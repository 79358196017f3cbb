namespace Game;

/// <summary>What a star level brings: something for everybody, and more for those who have saved.</summary>
/// <param name="index">Its place among them, from 0.</param>
public sealed class FundRow(GrowthFundMission row, int index)
{
    private readonly Saved<bool> hasOpened = new($"ui_growth_fund_ani_{index}", false);

    public int Id => row.id;
    public int Star => row.conditionValue;

    /// <summary>The player has seen it open.</summary>
    public bool HasOpened { get => hasOpened.Value; internal set => hasOpened.Value = value; }

    public OneTimeGift Free { get; } = new($"growth_fund_free_{row.id}", row.free) { Film = row.adsFree != 0 ? "GrowthFundFree" : null };
    public OneTimeGift Premium { get; } = new($"growth_fund_Premium_{row.id}", row.premium);
}
