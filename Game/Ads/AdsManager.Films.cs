namespace Game;

// Films that pay. The reward is given in the frame after it was earned, once, and to nobody whose world has ended meanwhile.
public sealed partial class AdsManager
{
    internal const string WatchedAd = "ShowAds", WithTicket = "UseTicket", WithoutAds = "Noads";

    private (Wait Reward, string Placement)? pending;
    private bool isSuccessCallback, isPlayFail;

    /// <summary>There is a film to be watched right now.</summary>
    public static bool isCanPlayAd => SDKManager.Instance.Ads.RewardAdIsReady();

    /// <summary>Whether there is a reward to be had; buttons that offer one ask first.</summary>
    public static bool HasReward => SDKManager.Instance.haveRewardAd || ShopManager.Instance.IsNoAds() || HasTicket;

    public static bool HasTicket => Wallet.Holds(ResourcesType.Ticket, 1);

    /// <summary>Stands for what <see cref="PlayAd"/> would take of the player: nothing, a ticket or the time for a film.</summary>
    public static Icon Sign => ShopManager.Instance.IsNoAds() ? Icons.Gift : HasTicket ? Icons.Ticket : Icons.Ad;

    /// <summary>How the last reward was earned, for statistics.</summary>
    public string playAdMode { get; private set; } = WatchedAd;

    /// <summary>
    /// Gives a reward for a film. With a ticket, or the game without ads, the player need not watch it.
    /// What is returned completes when the reward has been earned, and is gone when it has not:
    /// <c>PlayAd("Offline_Double").Then(() => Pay(2))</c>.
    /// </summary>
    public static Wait PlayAd(string placement) => !ShopManager.Instance.IsNoAds() && HasTicket ? PayWithTicket(placement) : WatchAd(placement);

    /// <summary>Gives a reward for a film, and keeps the player's ticket.</summary>
    public static Wait WatchAd(string placement)
    {
        var reward = new Wait(GameManager.Instance);
        if (ShopManager.Instance.IsNoAds()) Instance.Earn(reward, placement, WithoutAds, Texts.FilmNotNeeded());
        else Instance.Show(reward, placement);
        return reward;
    }

    /// <summary>Gives a reward for a ticket instead of a film.</summary>
    public static Wait PayWithTicket(string placement)
    {
        var reward = new Wait(GameManager.Instance);
        if (Wallet.Pay(ResourcesType.Ticket, new Currency(1), "Ticket")) Instance.Earn(reward, placement, WithTicket, Texts.FilmForTicket());
        else
        {
            reward.Stop();
            Wallet.Miss(ResourcesType.Ticket);
        }
        return reward;
    }

    // A film that was closed too early can still be reported as earned later, until the next one is asked for.
    private void Show(Wait reward, string placement)
    {
        Tell(new AdWanted(placement, isCanPlayAd));
        if (!SDKManager.Instance.Ads.ShowRewardedAd(placement))
        {
            reward.Stop();
            ToastManager.Show(Texts.NoFilmYet());
            return;
        }
        pending?.Reward.Stop();
        pending = (reward, placement);
        isSuccessCallback = false;
    }

    private void FollowFilm(AdEvent what)
    {
        isSuccessCallback |= what == AdEvent.Earned;
        isPlayFail |= what == AdEvent.DisplayFailed;
    }

    private void GiveReward()
    {
        if (isPlayFail) ToastManager.Show(Texts.FilmFailed());
        isPlayFail = false;
        if (!isSuccessCallback) return;
        isSuccessCallback = false;
        if (pending is not ({ IsOver: false } reward, var placement)) return;
        pending = null;
        Earn(reward, placement, WatchedAd, Texts.FilmWatched());
        if (InterLevel < 3) ResetInterstitialAdTime();
    }

    private void Earn(Wait reward, string placement, string mode, Phrase thanks)
    {
        playAdMode = mode;
        reward.Complete();
        PlayerPrefsDictionary.Save(); // the last press was before the film
        Tell(new AdRewarded(placement, mode));
        ToastManager.Show(thanks);
    }
}
