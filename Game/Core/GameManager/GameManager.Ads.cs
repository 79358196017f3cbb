namespace Game;

// What ads speed up, and rewards for watching one to its end.
public sealed partial class GameManager
{
    internal const string WatchedAd = "ShowAds";

    /// <summary>How the last reward was earned, for statistics.</summary>
    public string playAdMode { get; private set; } = WatchedAd;

    /// <summary>Whether there is a reward to be had; buttons that offer one ask first.</summary>
    public static bool CanPlayAd => SDKManager.Instance.haveRewardAd || ShopManager.Instance.IsNoAds();

    public bool IsAdsDouble() => AdsCtrl.Instance.IsADSDouble;
    public bool IsAdsNumTime() => AdsCtrl.Instance.IsADSNunTime;
    public bool IsAdsHunger() => AdsCtrl.Instance.IsADSHunger;

    /// <summary>
    /// Gives a reward for a film. Who has bought the game without ads or has a ticket need not watch it.
    /// What is returned completes when the reward has been earned, and is gone when it has not:
    /// <c>PlayAd("Offline_Double").Then(() => Pay(2))</c>.
    /// </summary>
    public Wait PlayAd(string placement)
    {
        var reward = new Wait(this);
        if (ShopManager.Instance.IsNoAds()) EarnAd(reward, placement, "Noads", Texts.FilmNotNeeded());
        else if (UseResource(ResourcesType.Ticket, new Currency(1), "Ticket")) EarnAd(reward, placement, "UseTicket", Texts.FilmForTicket());
        else if (!AdsManager.Instance.ShowRewardedVideo(placement, reward)) ToastManager.Show(Texts.NoFilmYet());
        return reward;
    }

    internal void EarnAd(Wait reward, string placement, string mode, Phrase thanks)
    {
        playAdMode = mode;
        reward.Complete();
        Tell(new AdRewarded(placement, mode == WatchedAd));
        ToastManager.Show(thanks);
    }
}
