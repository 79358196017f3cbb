namespace Game;

/// <summary>The table of the piggy banks: what falls into them, and how large they are.</summary>
[Table("GameData/piggybank_data")]
public sealed class PiggyBankData
{
    public PiggyBankAccumulate piggyBankAccumulate = new();

    /// <summary>From level 1, without a gap.</summary>
    public PiggyBankLevelData[] piggyBankLevelData = [];
}

/// <summary>How many diamonds each deed of the player drops in.</summary>
public sealed class PiggyBankAccumulate
{
    /// <summary>For every coin that a larger building costs, and for every diamond that is spent in the shop.</summary>
    public float upgradeBuild, shopCost;

    public int upgradDirector, buildMakeAccelerate, rewardAd, evolveUnit;

    /// <summary>The bank of events: how much it holds, what it pays, and how often it can be broken.</summary>
    public int activityStorageMaxValue = 50, activityRewardValue = 100, activityRewardCount = 5;
}

public sealed class PiggyBankLevelData
{
    [RowKey] public int level;

    /// <summary>From how many diamonds on it can be emptied, and how many it holds.</summary>
    public int rewardValue, rewardMaxValue;

    /// <summary>Diamonds for reaching this level, once.</summary>
    public int levelReward;
}
