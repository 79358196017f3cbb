namespace Game;

// Films that pay the player.
public sealed partial class SDKAdMediation
{
    private static readonly AdUnit Rewarded = new("5f0c2a9e71b84d36", AdFormat.REWARDED);

    public bool RewardAdIsReady() => network.IsReady(Rewarded);

    /// <summary>False when there is none to show; then nothing will be reported either.</summary>
    public bool ShowRewardedAd(string placement)
    {
        if (!RewardAdIsReady()) return false;
        network.Show(Rewarded, placement);
        return true;
    }

    private void BeginRewarded() => Load(Rewarded);
}
