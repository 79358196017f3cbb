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

    public void PlayAd(string placement, Action rewarded)
    {
        if (!ShopManager.Instance.IsNoAds()) return;
        playAdMode = "Noads";
        rewarded();
    }
}
