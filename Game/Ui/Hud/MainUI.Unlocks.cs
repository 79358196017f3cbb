namespace Game;

// What the player has earned so far is shown. Nothing of this is saved: it follows from stars and tasks at every start.
public abstract partial class MainUI
{
    private readonly List<string> unlockedEarly = [];

    /// <summary>Shows every way that the player's stars have opened.</summary>
    public void OpenByStars(int level)
    {
        foreach (var button in ClosedBelow(level)) UnlockMainUI(button.Node.Name);
    }

    /// <summary>Shows only the next one, if there is any: nobody takes in several at once.</summary>
    public bool OpenNextByStars(int level)
    {
        if (ClosedBelow(level).MinBy(button => button.Star) is not { } next) return false;
        UnlockMainUI(next.Node.Name);
        return true;
    }

    private IEnumerable<HudButton> ClosedBelow(int level) => Node.FindAll<HudButton>().Where(button => button.IsDue(level));

    /// <summary>Shows an element, or switches on the feature of that name.</summary>
    public void UnlockMainUI(string name)
    {
        if (!IsInit)
        {
            if (!unlockedEarly.Contains(name)) unlockedEarly.Add(name);
            return;
        }
        if (GetTag(name) is { } tag) tag.Unlock();
        else SwitchOn(name);
        Tell(new WayOpened(name));
    }

    private void SwitchOn(string feature)
    {
        switch (feature)
        {
            case "CanteenRat" when AbTest.IsBTest(AbData.canteen_rat):
                GetTag("RatTips")?.Unlock();
                break;
            case "InterstitialAd":
                AdsManager.Instance.isUnlockInterstitial = true;
                SetInterstitialTimes();
                break;
            case "upgradeNoMoneyMisson": UpgradeManager.Instance.NoMoneyShowAdButton(); break;
            case "Oktoberfest": CompositePairingMgr.Instance.UnlockOktoberfest(); break;
            case "Christmas": CompositePairingMgr.Instance.UnlockChristmas(); break;
            case "Ads_FlySumOfMoney" or "Ads_FlySumOfCoin" or "Ads_FlySumOfDiamonds": FlyAdsCtrl.Instance.UnlockAds(feature); break;
        }
    }

    // The longer and the more somebody plays, the more often there is an ad between.
    internal static void SetInterstitialTimes()
    {
        var times = G.dc.gd.baseData;
        int day = GameTimeManager.GetTodayIndex(), star = StarLevelManager.Instance.GetStarLevel();
        if (AbTest.IsDefaultOrATest(AbData.new_inter)) AdsManager.Instance.InitInterstitialTime(times.InterstitialTime, 1);
        else if (AbTest.IsDefaultOrATest(AbData.inter_frequency)) Choose(1, times.New_InterstitialTime, times.Auto_InterstitialTime);
        else if (day > 2) Choose(3, times.New_InterstitialTime3, times.Auto_InterstitialTime3);
        else if (day == 2 || star >= 8) Choose(2, times.New_InterstitialTime2, times.Auto_InterstitialTime2);
        else if (star >= 5) Choose(1, times.New_InterstitialTime, times.Auto_InterstitialTime);

        static void Choose(int level, float time, float automatic)
        {
            AdsManager.Instance.InitInterstitialTime(time, level);
            AdsManager.Instance.InitAutoInterstitialTime(automatic);
        }
    }
}
