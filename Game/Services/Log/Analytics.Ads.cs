namespace Game;

// What is reported of advertisements by itself.
public sealed partial class Analytics
{
    private bool hasEarned;

    private void HearAds()
    {
        Hear<AdNetworkReady>(_ => SDKLog.AdMediationInitSuccess());
        Hear<AdReport>(Follow);
        Hear<InterstitialDue>(news => SDKLog.AdInterstitialShouldShow(news.Placement));
        Hear<AdOffered>(news =>
        {
            if (!ShopManager.Instance.IsNoAds()) SDKLog.AdRewardButtonShow(news.Placement);
        });
        Hear<AdWanted>(news =>
        {
            SDKLog.AdRewardButtonClick(news.Placement);
            if (news.IsThere) SDKLog.AdsPlacementEvent(news.Placement);
            else SDKLog.AdNotLoad(news.Placement);
        });
        Hear<AdRewarded>(news => SDKLog.AdRewarded(news.Placement, news.Mode));
    }

    private void Follow(AdReport ad)
    {
        var (unit, placement, ecpm) = (ad.Unit.Id, ad.Placement, ad.Revenue * 1000);
        switch (ad.Event, ad.Unit.Format)
        {
            case (AdEvent.Paid, _): SDKLog.AdImpression(ad.Revenue, unit, ad.Network, $"{ad.Unit.Format}", placement); break;

            case (AdEvent.Requested, AdFormat.REWARDED): SDKLog.AdRewardRequest(unit); break;
            case (AdEvent.Loaded, AdFormat.REWARDED): SDKLog.AdRewardRequestSuccess(unit, ecpm); break;
            case (AdEvent.LoadFailed, AdFormat.REWARDED): SDKLog.AdRewardRequestFail(ad.Error, unit); break;
            case (AdEvent.Displayed, AdFormat.REWARDED): SDKLog.AdRewardShowSuccess(placement, unit, ecpm); break;
            case (AdEvent.DisplayFailed, AdFormat.REWARDED): SDKLog.AdRewardShowFail(ad.Error, placement, unit); break;
            case (AdEvent.Clicked, AdFormat.REWARDED): SDKLog.AdRewardClick(placement, unit); break;
            case (AdEvent.Earned, _):
                hasEarned = true;
                SDKLog.AdRewardGiven(placement, unit);
                break;
            case (AdEvent.Hidden, AdFormat.REWARDED):
                SDKLog.AdRewardClose(hasEarned, placement, unit);
                hasEarned = false;
                break;

            case (AdEvent.Requested, AdFormat.INTER): SDKLog.AdInterstitialRequest(); break;
            case (AdEvent.Loaded, AdFormat.INTER): SDKLog.AdInterstitialRequestSuccess(); break;
            case (AdEvent.LoadFailed, AdFormat.INTER): SDKLog.AdInterstitialRequestFail(ad.Error); break;
            case (AdEvent.Displayed, AdFormat.INTER): SDKLog.AdInterstitialShowSuccess(placement, unit); break;
            case (AdEvent.DisplayFailed, AdFormat.INTER): SDKLog.AdInterstitialShowFail(ad.Error, placement, unit); break;

            case (AdEvent.Requested, AdFormat.APPOPEN): SDKLog.AdOpenRequest(unit); break;
            case (AdEvent.Loaded, AdFormat.APPOPEN): SDKLog.AdOpenRequestSuccess(unit); break;
            case (AdEvent.LoadFailed, AdFormat.APPOPEN): SDKLog.AdOpenRequestFail(ad.Error, unit); break;
            case (AdEvent.Displayed, AdFormat.APPOPEN): SDKLog.AdOpenShowSuccess(placement, unit); break;
            case (AdEvent.DisplayFailed, AdFormat.APPOPEN): SDKLog.AdOpenShowFail(ad.Error, placement, unit); break;
        }
    }
}
