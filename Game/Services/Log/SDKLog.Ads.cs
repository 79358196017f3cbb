namespace Game;

// Advertisements. What pays by the thousand is told by the thousand.
public static partial class SDKLog
{
    private static readonly Saved<int> adsAsked = new(G.REWARDAD, 0), adsRewarded = new(G.FIRSTADREWARD, 0);

    /// <summary>A button that offers something for a film can be seen.</summary>
    public static void AdRewardButtonShow(string type)
    {
        if (type.Length > 0) SDKTDLog("ad_reward_button_show", ("type", type));
    }

    public static void AdRewardButtonClick(string type)
    {
        SDKTDLog("ad_reward_button_click", ("type", type));
        ReportReadiness(AdsManager.isCanPlayAd, AdFormat.REWARDED, type);
    }

    public static void AdNotLoad(string placement) => DesignEvent($"{GameGAEvent.ADNOTLOAD}:{World}:{placement}");

    /// <summary>A film is about to be shown for a reward.</summary>
    public static void AdsPlacementEvent(string placement)
    {
        DesignEvent($"{World}:Ad:{placement}");
        SDKTDLog("ad_show", ("level", WorldId), ("placement", placement));
        adsAsked.Value++;
        SDKLogGetRewardAdCount(placement);
        SDKLogFirstAdLog(placement);
    }

    /// <summary>The reward has been earned, by whatever means.</summary>
    public static void AdRewarded(string placement, string mode)
    {
        string number = $"{placement}_Number_{WorldId}";
        PlayerPrefsDictionary.SetInt(number, PlayerPrefsDictionary.GetInt(number, 0) + 1);
        adsRewarded.Value++;
        if (mode == AdsManager.WithoutAds) DesignEvent($"no ads:{WorldId}:{placement}");
        if (mode == AdsManager.WatchedAd) SDKTDLog("ad_reward_received", ("level", WorldId), ("placement", placement));
        else SDKLogFirstAdLog(placement);
        SDKLogFirstAdRewardLog(placement);
    }

    public static void AdMediationInitSuccess() => SDKTDLog("ad_mediation_init_success");
    public static void AdRewardRequest(string unitID) => SDKTDLog("ad_reward_request", ("unitID", unitID));
    public static void AdRewardRequestFail(string errorMessage, string unitID) =>
        SDKTDLog("ad_reward_request_fail", ("errorMessage", errorMessage), ("unitID", unitID));
    public static void AdRewardRequestSuccess(string unitID, double ecpm) => SDKTDLog("ad_reward_request_success", ("unitID", unitID), ("adecpm", ecpm));
    public static void AdRewardClick(string type, string unitID) => InWorld("ad_reward_click", ("type", type), ("unitID", unitID));
    public static void AdRewardShowSuccess(string type, string unitID, double ecpm) =>
        SDKTDLog("ad_reward_show_success", ("type", type), ("unitID", unitID), ("adecpm", ecpm));
    public static void AdRewardShowFail(string errorMessage, string type, string unitID) =>
        SDKTDLog("ad_reward_show_fail", ("errorMessage", errorMessage), ("type", type), ("unitID", unitID));
    public static void AdRewardClose(bool isFinish, string type, string unitID) =>
        SDKTDLog("ad_reward_close", ("isFinish", isFinish), ("type", type), ("unitID", unitID));
    public static void AdRewardGiven(string type, string unitID) => SDKTDLog("ad_reward_given", ("type", type), ("unitID", unitID));

    /// <summary>Logs that it is time for a film in between.</summary>
    public static void AdInterstitialShouldShow(string type)
    {
        SDKTDLog("ad_inter_should_show", ("type", type));
        ReportReadiness(SDKManager.Instance.Ads.IsInterstitalAd(), AdFormat.INTER, type);
    }

    public static void AdInterstitialRequest() => SDKTDLog("ad_inter_request");
    public static void AdInterstitialRequestFail(string errorMessage) => SDKTDLog("ad_inter_request_fail", ("errorMessage", errorMessage));
    public static void AdInterstitialRequestSuccess() => SDKTDLog("ad_inter_request_success");
    public static void AdInterstitialShowSuccess(string type, string unitID) => SDKTDLog("ad_inter_show_success", ("type", type), ("unitID", unitID));
    public static void AdInterstitialShowFail(string errorMessage, string type, string unitID) =>
        SDKTDLog("ad_inter_show_fail", ("errorMessage", errorMessage), ("type", type), ("unitID", unitID));

    public static void AdOpenRequest(string unitID) => SDKTDLog("ad_open_request", ("unitID", unitID));
    public static void AdOpenRequestFail(string errorMessage, string unitID) =>
        SDKTDLog("ad_open_request_fail", ("errorMessage", errorMessage), ("unitID", unitID));
    public static void AdOpenRequestSuccess(string unitID) => SDKTDLog("ad_open_request_success", ("unitID", unitID));
    public static void AdOpenShowSuccess(string type, string unitID) => SDKTDLog("ad_open_show_success", ("type", type), ("unitID", unitID));
    public static void AdOpenShowFail(string errorMessage, string type, string unitID) =>
        SDKTDLog("ad_open_show_fail", ("errorMessage", errorMessage), ("type", type), ("unitID", unitID));

    private static void ReportReadiness(bool isReady, AdFormat format, string type) =>
        SDKTDLog("ad_isReady", ("result", isReady ? 1 : 0), ("adformat", $"{format}"), ("type", type));
}
