namespace Game;

/// <summary>Shows films: those that the player asks for, and those that come between.</summary>
public sealed partial class AdsManager : SingleInstance<AdsManager>
{
    public AdsManager() => Node.Survives = true;

    public void ShowBannerVideo() => SDKManager.Instance.Ads.ShowBannerAd();
    public void HideBannerVideo() => SDKManager.Instance.Ads.HideBannerAd();

    protected override void OnCreate() => Hear<AdReport>(report =>
    {
        if (report.Unit.Format == AdFormat.REWARDED) FollowFilm(report.Event);
        if (report.Unit.Format == AdFormat.INTER) FollowInterstitial(report.Event);
    });

    protected override void OnUpdate()
    {
        GiveReward();
        CountPlayTime();
    }
}
