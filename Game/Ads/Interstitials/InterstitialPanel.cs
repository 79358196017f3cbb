namespace Game;

/// <summary>Announces a film that comes by itself in a few seconds, and what the player gets for it.</summary>
public sealed class InterstitialPanel : PanelBase
{
    private ResourcesData? offered;
    private Wait? countdown;
    private float left;
    private bool isComing; // the film has been asked for

    public InterstitialPanel() => Children =
    [
        new Card(Texts.FilmBreak)
        {
            Children =
            [
                new Text(Texts.FilmBreakReward, Styles.Plain) { Place = Centre(0, 0, 540), Align = Align.Centre, Wraps = true },
                new Tile(() => offered is null ? null : Icons.Of(offered.GetResourcesType()), () => offered is null ? "" : Reward(offered), Styles.Amount)
                {
                    Place = Centre(),
                    OwnSize = new(140, 140),
                },
                new PriceButton(Price.Ad(static () => true), Watch) { Place = Centre() }, // no ticket is taken for it
                new Text(() => Texts.FilmStarts(left), Styles.Small) { Place = Centre(0, 0, 540), Align = Align.Centre },
            ],
        },
    ];

    /// <summary>The moment it comes at, for statistics.</summary>
    public string Placement { get; set; } = "";

    public override PanelLayer Layer => PanelLayer.Popup;

    public override void ShowPanel()
    {
        base.ShowPanel();
        offered = Draw();
        isComing = false;
        countdown?.Stop();
        countdown = Run(CountDown());
    }

    /// <summary>Closing it means neither film nor reward.</summary>
    public override void HidePanel()
    {
        countdown?.Stop();
        offered = null;
        base.HidePanel();
    }

    /// <summary>The film is over, or there was none. Only what has been offered is given, and once.</summary>
    internal void Finish(bool isPaid)
    {
        if (offered is not { } reward) return;
        offered = null;
        UIManager.Close<InterstitialPanel>();
        if (isPaid) Rewards.Give(reward, "InterstitialReward");
        else ToastManager.Show(Texts.NoFilmYet());
    }

    private async Routine CountDown()
    {
        for (left = G.dc.gd.baseData.InterstitialAutoTime; left > 0; left--) await Seconds(1);
        Watch();
    }

    private void Watch()
    {
        countdown?.Stop();
        if (isComing || offered is null) return;
        isComing = AdsManager.ShowInterstitialAd(Placement);
        if (!isComing) Finish(isPaid: false);
    }

    private static ResourcesData? Draw()
    {
        var rows = G.dc.gd.interstitialRewardDatas;
        int stars = StarLevelManager.Instance.GetStarLevel();
        if ((rows.LastOrDefault(row => row.StarLevel <= stars) ?? rows.FirstOrDefault())?.resourcesDatas is not { Length: > 0 } rewards) return null;
        return rewards[Stage.Current.Random.Next(rewards.Length)];
    }

    private static Phrase Reward(ResourcesData reward) => reward.GetResourcesType() == ResourcesType.Income
        ? $"{GameManager.Economy.GetIncome() * reward.GetResourcesCurrency():k}"
        : Texts.Amount(reward.GetResourcesType(), reward.GetResourcesCurrency());
}
