namespace Game;

/// <summary>Lets offers for films come and go while the game is played. There are never many at once, and none during a lesson.</summary>
public sealed partial class AdsCtrl : SingleInstance<AdsCtrl>
{
    /// <summary>Buildings pay double.</summary>
    public bool IsADSDouble => DoubleIncome.Instance.Boost.IsRunning;

    /// <summary>A new day has begun: films of the old one make nobody wait longer.</summary>
    public static void DailyRefresh()
    {
        foreach (var timer in AdsData.Instance.All) timer.ForgetFilms();
    }

    public void InIt()
    {
        ResumeBoosts();
        Listen(GameManager.perSecondUpdataAction, PassSecond);
        Run(ReceiveVisitors());
        FlyAdsCtrl.Instance.Init();
    }

    public void EventInit() => EventFilms.Instance.Init();

    public void UnlockAdsItemByAdsTag(ADSTag tag) => AdsData.Instance.Find(tag)?.IsUnlocked = true;

    /// <summary>Whether there is anything to see of it on the home screen.</summary>
    public bool IsShown(ADSTag tag) => IsEventOffer(tag) || tag == ADSTag.Ads_Double || IsRunning(tag) || AdsData.Instance.Find(tag) is { IsOnOffer: true };

    /// <summary>How long it still helps or, when it does not yet, how long it can be had.</summary>
    public float SecondsLeft(ADSTag tag)
    {
        if (IsEventOffer(tag)) return EventFilms.Instance.Shown!.SecondsLeft;
        if (tag == ADSTag.Ads_Double) return DoubleIncome.Instance.Boost.SecondsLeft;
        return boosts.GetValueOrDefault(tag) is { IsRunning: true } boost ? boost.SecondsLeft : AdsData.Instance.Find(tag)?.SecondsLeft ?? 0;
    }

    /// <summary>Shows the player what is offered. What he has already only says how long it lasts.</summary>
    public void Open(ADSTag tag)
    {
        if (IsEventOffer(tag)) UIManager.Open<EventAdsASumOfResource>();
        else if (tag == ADSTag.Ads_Double) UIManager.Open<AdsDouble>();
        else if (Brought.Contains(tag)) visitor?.Tap();
        else if (AdsData.Instance.Find(tag) is not { IsOnOffer: true }) ToastManager.Show(Texts.HelpLasts(SecondsLeft(tag)));
        else UIManager.Open<AdsEfficient>(panel => panel.Subject = tag);
    }

    private static bool IsEventOffer(ADSTag tag) => GameManager.Kind.IsEvent && EventFilms.Instance.Shown?.Tag == tag;

    private void PassSecond()
    {
        if (!NoviceGuidance.Instance.isFinishGuide) return;
        bool isBusy = UIWindown.Instance.HaveUI(); // what can be had does not run away behind a panel
        foreach (var timer in AdsData.Instance.All)
            if (!isBusy || !timer.IsOnOffer) timer.Pass();
        DoubleIncome.Instance.Pass();
        PassBoosts();
        MakeRoom();
    }
}
