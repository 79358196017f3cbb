namespace Game;

// What the player has earned so far is shown. Nothing of this is saved: it follows from stars, tasks and what he has used at every start.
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
                AdsManager.Instance.SetInterstitialTimes();
                break;
            case "upgradeNoMoneyMisson": UpgradeManager.Instance.NoMoneyShowAdButton(); break;
            case "Oktoberfest": CompositePairingMgr.Instance.UnlockOktoberfest(); break;
            case "Christmas": CompositePairingMgr.Instance.UnlockChristmas(); break;
            case "Ads_FlySumOfMoney" or "Ads_FlySumOfCoin" or "Ads_FlySumOfDiamonds": FlyAdsCtrl.Instance.UnlockAds(feature); break;
        }
    }
}
