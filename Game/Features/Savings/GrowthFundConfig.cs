namespace Game;

/// <summary>The table of the savings: what every few star levels bring.</summary>
[Table("GameData/growth_fund_data")]
public sealed class GrowthFundConfig
{
    /// <summary>Ascending by star level.</summary>
    public GrowthFundMission[] growthMissions = [];
}

public sealed class GrowthFundMission
{
    [RowKey] public int id;

    /// <summary>The star level.</summary>
    public int conditionValue;

    /// <summary>1 where the free gift is given for a film.</summary>
    public int adsFree;

    public ResData free = new(), premium = new();
}
