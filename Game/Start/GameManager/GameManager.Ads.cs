namespace Game;

// What ads speed up, and rewards for watching one to its end.
public sealed partial class GameManager
{
    internal const string WatchedAd = "ShowAds", WithTicket = "UseTicket", WithoutAds = "Noads";

    /// <summary>How the last reward was earned, for statistics.</summary>
    public string playAdMode { get; private set; } = WatchedAd;

    /// <summary>Whether there is a reward to be had; buttons that offer one ask first.</summary>
    public static bool CanPlayAd => SDKManager.Instance.haveRewardAd || ShopManager.Instance.IsNoAds() || HasTicket;

    public static bool HasTicket => G.dc.HasEnoughItems(nameof(ResourcesType.Ticket), new Currency(1));

    public bool IsAdsDouble() => AdsCtrl.Instance.IsADSDouble;
    public bool IsAdsNumTime() => AdsCtrl.Instance.IsADSNunTime;
    public bool IsAdsHunger() => AdsCtrl.Instance.IsADSHunger;

    /// <summary>
    /// Gives a reward for a film. With a ticket, or the game without ads, the player need not watch it.
    /// What is returned completes when the reward has been earned, and is gone when it has not:
    /// <c>PlayAd("Offline_Double").Then(() => Pay(2))</c>.
    /// </summary>
    public Wait PlayAd(string placement) => !ShopManager.Instance.IsNoAds() && HasTicket ? PayWithTicket(placement) : WatchAd(placement);

    /// <summary>The same, and a ticket is kept.</summary>
    public Wait WatchAd(string placement)
    {
        var reward = new Wait(this);
        if (ShopManager.Instance.IsNoAds())
        {
            Earn(reward, placement, WithoutAds, Texts.FilmNotNeeded());
            return reward;
        }
        bool isThere = AdsManager.isCanPlayAd;
        Tell(new AdWanted(placement, isThere));
        if (isThere) AdsManager.Instance.ShowRewardedVideo(placement, reward);
        else
        {
            reward.Stop();
            ToastManager.Show(Texts.NoFilmYet());
        }
        return reward;
    }

    /// <summary>Gives a reward for a ticket instead of a film.</summary>
    public Wait PayWithTicket(string placement)
    {
        var reward = new Wait(this);
        if (UseResource(ResourcesType.Ticket, new Currency(1), "Ticket")) Earn(reward, placement, WithTicket, Texts.FilmForTicket());
        else reward.Stop();
        return reward;
    }

    internal void Earn(Wait reward, string placement, string mode, Phrase thanks)
    {
        playAdMode = mode;
        reward.Complete();
        Tell(new AdRewarded(placement, mode));
        ToastManager.Show(thanks);
    }
}
