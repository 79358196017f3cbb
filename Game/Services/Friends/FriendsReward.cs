namespace Game;

/// <summary>A look at the page of the house pays, once.</summary>
public static class FriendsReward
{
    private static readonly Saved<int> state = new("FBJoinState", 0);

    /// <summary>The page has been opened, and the reward waits.</summary>
    public static bool IsReady => state.Value == 1;

    /// <summary>The reward has been taken, and nothing is left to do there.</summary>
    public static bool IsTaken => state.Value == 2;

    private static ResourcesData[] Promised => G.dc.gd.baseData.FBRewardDatas;

    /// <summary>What one gets now. Income grows with the house.</summary>
    public static IEnumerable<ResData> All => Promised.Select(reward => reward.GetResourcesType() == ResourcesType.Income
        ? new ResData(ResourcesType.Money, GameManager.Economy.GetIncome() * reward.GetResourcesCurrency())
        : new ResData(reward));

    public static void OpenPage()
    {
        SDKManager.JumpSocialPage();
        if (state.Value == 0) state.Value = 1;
    }

    public static void Take()
    {
        if (!IsReady) return;
        state.Value = 2;
        foreach (var reward in Promised) Rewards.Give(reward, "SocialJoinReward");
    }
}
