namespace Game;

// Films that pay. The reward is given in the frame after it was earned, once, and to nobody whose world has ended meanwhile.
public sealed partial class AdsManager
{
    private (Wait Reward, string Placement)? pending;
    private bool isSuccessCallback, isPlayFail;

    /// <summary>There is a film to be watched right now.</summary>
    public static bool isCanPlayAd => SDKManager.Instance.max.RewardAdIsReady();

    /// <summary>
    /// Shows a film. <paramref name="reward"/> completes when it has been watched. One that was closed too early can still be reported
    /// as earned later, until the next film is asked for.
    /// </summary>
    internal void ShowRewardedVideo(string placement, Wait reward)
    {
        pending?.Reward.Stop();
        pending = (reward, placement);
        isSuccessCallback = false;
        SDKManager.Instance.max.ShowRewardedAd(placement);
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
        GameManager.Instance.Earn(reward, placement, GameManager.WatchedAd, Texts.FilmWatched());
        if (InterLevel < 3) ResetInterstitialAdTime();
    }
}
