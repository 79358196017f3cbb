namespace Game;

// What ads speed up, and rewards for watching one to its end. There are none to watch yet; who has bought the game without ads is rewarded at once.
public sealed partial class GameManager
{
    /// <summary>How the last reward was earned, for statistics.</summary>
    public string playAdMode { get; private set; } = "";

    /// <summary>Whether there is a reward to be had; buttons that offer one ask first.</summary>
    public static bool CanPlayAd => SDKManager.Instance.haveRewardAd || ShopManager.Instance.IsNoAds();

    public bool IsAdsDouble() => AdsCtrl.Instance.IsADSDouble;
    public bool IsAdsNumTime() => AdsCtrl.Instance.IsADSNunTime;
    public bool IsAdsHunger() => AdsCtrl.Instance.IsADSHunger;

    /// <summary>
    /// Shows a film. What is returned completes when the reward has been earned, and is gone when it has not:
    /// <c>PlayAd("Offline_Double").Then(() => Pay(2))</c>.
    /// </summary>
    public Wait PlayAd(string placement)
    {
        var rewarded = new Wait(this);
        if (ShopManager.Instance.IsNoAds())
        {
            playAdMode = "Noads";
            rewarded.Complete();
        }
        else rewarded.Stop();
        return rewarded;
    }
}
