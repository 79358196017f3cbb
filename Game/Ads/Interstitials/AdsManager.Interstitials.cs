namespace Game;

// Films between two deeds. They come when the player has played long enough since the last one, and never to who has bought the game without ads.
public sealed partial class AdsManager
{
    private float? aimInterstitialAdTime, autoInterstitialAdTime;
    private float interstitialAdTime, interstitialAutoAdTime;
    private bool noShowPanel, isPaid;

    /// <summary>The player has come far enough for ads between.</summary>
    public bool isUnlockInterstitial { get; set; }

    /// <summary>From 1 to 3: the more he plays, the more often they come.</summary>
    public int InterLevel { get; private set; }

    private static bool IsOff => ShopManager.Instance.IsNoAds()
        || (AbTest.IsDefaultOrATest(AbData.new_inter) && AbData.GetABValue(AbData.open_interstitial) != 1);

    /// <summary>A moment for a film, if it is time. It is shown at once, or behind a panel that offers something for it.</summary>
    public static void ShowInsertAdPanel(string placement, bool isDirect)
    {
        if (Instance.aimInterstitialAdTime is { } aim && Instance.interstitialAdTime >= aim) Instance.Offer(placement, isDirect);
    }

    /// <summary>A reward has been taken: a moment for a film, for those who see many.</summary>
    public static void ShowAfterReward() => ShowToMany("inter_claim");

    /// <summary>Shows a film, if one is due, when the player comes back to the house from a panel in which one stays for a while.</summary>
    public static void ShowOnReturn() => ShowToMany("inter_back_home");

    /// <summary>A new star level is a moment for a film at any time.</summary>
    public static void ShowStarlevelInsertAdPanel(string placement) => Instance.Offer(placement, isDirect: false);

    /// <summary>Shows it now. False when there is none any more.</summary>
    public static bool ShowInterstitialAd(string placement) => SDKManager.Instance.Ads.ShowInterstitalAd(placement);

    /// <summary>The longer and the more somebody plays, the more often there is an ad between.</summary>
    public void SetInterstitialTimes()
    {
        var times = G.dc.gd.baseData;
        int day = GameTimeManager.GetTodayIndex(), star = StarLevelManager.Instance.GetStarLevel();
        if (AbTest.IsDefaultOrATest(AbData.new_inter)) InitInterstitialTime(times.InterstitialTime, 1);
        else if (AbTest.IsDefaultOrATest(AbData.inter_frequency)) Choose(1, times.New_InterstitialTime, times.Auto_InterstitialTime);
        else if (day > 2) Choose(3, times.New_InterstitialTime3, times.Auto_InterstitialTime3);
        else if (day == 2 || star >= 8) Choose(2, times.New_InterstitialTime2, times.Auto_InterstitialTime2);
        else if (star >= 5) Choose(1, times.New_InterstitialTime, times.Auto_InterstitialTime);

        void Choose(int level, float time, float automatic)
        {
            InitInterstitialTime(time, level);
            InitAutoInterstitialTime(automatic);
        }
    }

    /// <summary>How many seconds of play lie between two moments for a film.</summary>
    public void InitInterstitialTime(float time, int interl) => (aimInterstitialAdTime, InterLevel) = (time, interl);

    /// <summary>After how many seconds of play one comes by itself.</summary>
    public void InitAutoInterstitialTime(float time) => autoInterstitialAdTime = time;

    public void ResetInterstitialAdTime() => interstitialAdTime = interstitialAutoAdTime = 0;

    private static void ShowToMany(string placement)
    {
        if (AbTest.IsBTest(AbData.inter_frequency) && Instance.InterLevel == 3) ShowInsertAdPanel(placement, isDirect: true);
    }

    private void Offer(string placement, bool isDirect)
    {
        if (IsOff) return;
        Tell(new InterstitialDue(placement));
        if (!SDKManager.Instance.Ads.IsInterstitalAd()) return;
        noShowPanel = isDirect;
        if (isDirect) ShowInterstitialAd(placement);
        else UIManager.Open<InterstitialPanel>(panel => panel.Placement = placement);
    }

    private void CountPlayTime()
    {
        if (GameManager.IsNull() || !NoviceGuidance.Instance.isFinishGuide || !LoadingManager.isLoadSceneFinish) return;
        if (aimInterstitialAdTime is not null) interstitialAdTime += Delta;
        if (autoInterstitialAdTime is not { } aim || (interstitialAutoAdTime += Delta) < aim) return;
        interstitialAutoAdTime = 0;
        if (!AbTest.IsDefaultOrATest(AbData.new_inter)) Offer("inter_time", isDirect: false);
    }

    // A film counts as soon as the network has paid for it. Its reward is given once the film is gone and the player can see it.
    private void FollowInterstitial(AdEvent what)
    {
        isPaid |= what == AdEvent.Paid;
        if (what is not (AdEvent.Hidden or AdEvent.DisplayFailed)) return;
        if (!noShowPanel) UIManager.Get<InterstitialPanel>().Finish(isPaid);
        if (isPaid) ResetInterstitialAdTime();
        isPaid = false;
    }
}
