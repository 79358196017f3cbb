namespace Game;

// Films that pay the player: a single one at hand, or several.
public sealed partial class SDKAdMediation
{
    private AdPool? pool;

    public bool RewardAdIsReady() => pool?.IsReady ?? network.IsReady(rewarded);

    /// <summary>False when there is none to show; then nothing will be reported either.</summary>
    public bool ShowRewardedAd(string placement) => pool?.Show(placement) ?? Show(rewarded, placement);

    private void BeginRewarded()
    {
        if (AbTest.IsBTest(AbData.ad_Multiple)) pool = Node.Add(new AdPool(network, Load));
        else Load(rewarded);
    }
}
