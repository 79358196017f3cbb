namespace Game;

// Rewards for watching an ad to its end. There are none to watch yet; who has bought the game without ads is rewarded at once.
public sealed partial class GameManager
{
    /// <summary>How the last reward was earned, for statistics.</summary>
    public string playAdMode { get; private set; } = "";

    /// <summary>Whether there is a reward to be had; buttons that offer one ask first.</summary>
    public static bool CanPlayAd => SDKManager.Instance.haveRewardAd || ShopManager.Instance.IsNoAds();

    public void PlayAd(string placement, Action rewarded)
    {
        if (!ShopManager.Instance.IsNoAds()) return;
        playAdMode = "Noads";
        rewarded();
    }
}
