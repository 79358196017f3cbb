namespace Game;

/// <summary>Greets a player who comes back with what the house has earned without him. He takes it once, or more for an ad or diamonds.</summary>
public sealed class OfflinePanel : PanelBase
{
    private const string Placement = "Offline_Double";

    private static readonly Vector2 ButtonSize = new(178, 76);

    private Currency owed;
    private float shown, share;
    private int curShowSec, longest, candles, tipsValue;

    public OfflinePanel() => Children =
    [
        new Card(Texts.WelcomeBack, () => GetReward(1))
        {
            Children =
            [
                new Text(Texts.HouseKeptWorking, Styles.Heading) { Place = Centre(0, 0, 540), Align = Align.Centre },
                new Widget
                {
                    Place = Centre(),
                    Layout = Row(gap: 14),
                    Children = [new Image(Icons.Of(ResourcesType.Money)) { OwnSize = new(92, 92) }, new Text(() => $"+{owed:k}", Styles.Reward)],
                },
                new Widget
                {
                    Place = Centre(),
                    Layout = Row(gap: 8),
                    ShownIf = () => candles > 0 && KnowsTheMayor && MunicipalManager.Instance.Next is not null,
                    Children = [new Image(Icons.Candle) { OwnSize = new(46, 46) }, new Text(() => $"+{candles}", Styles.BigHeading)],
                },
                new ProgressBar(() => shown, () => Texts.AwayFor(SecondsAway)) { Place = Wide(38) },
                new Text(() => Texts.AwayAtMost(longest), Styles.Small) { Place = Centre(0, 0, 540), Align = Align.Centre },
                new Text(() => Texts.AwayShare(share), Styles.Small) { Place = Centre(0, 0, 540), Align = Align.Centre },
                new Widget
                {
                    Place = Centre(),
                    Layout = Row(gap: 14, padding: new(0, 22, 0, 0)),
                    Children =
                    [
                        new GreenButton(Texts.Collect, () => GetReward(1)) { OwnSize = ButtonSize },
                        new AdButton(Texts.CollectDouble, () => AdsManager.PlayAd(Placement).Then(() => GetReward(2)))
                        {
                            Placement = Placement,
                            OwnSize = ButtonSize,
                            ShownIf = () => SDKManager.Instance.haveRewardAd,
                        },
                        new PriceButton(ResourcesType.Diamond, () => new Currency(Diamonds), GetRewardTribe)
                        {
                            OwnSize = ButtonSize,
                            Label = Texts.CollectTriple,
                        },
                    ],
                },
            ],
        },
    ];

    /// <summary>There is something to take.</summary>
    public bool IsActive { get; private set; }

    private static bool KnowsTheMayor => GameManager.Instance.mainUI?.GetTag("MunicipalBtn") is HudButton { IsThere: true };
    private static int Diamonds => GameManager.Instance.StarRelationData.OfflineTripeDiamonds;

    /// <summary>How many seconds without the player are paid, before directors.</summary>
    public static float GetMaxOfflineTime() => G.dc.gd.baseData.OfflineMaxSec + G.dc.GetItems(G.OFFLINETIME).GetValueFloat();

    /// <summary>How long the house earns while the player is away, with what the directors add.</summary>
    public static int GetLongest() => (int)(DirectorManager.Instance.GetDirectorEffect(DirectorEffectType.OfflineTime) * 60 + GetMaxOfflineTime());

    /// <summary>How long the player was away.</summary>
    public int SecondsAway { get; set; }

    public override PanelLayer Layer => PanelLayer.Popup;
    public override int Turn => -1;
    public override float Peace => 60; // he has come to see his house, and not for offers

    public override void ShowPanel()
    {
        var world = G.dc.gsd.sceneBase;
        longest = GetLongest();
        curShowSec = Math.Min(SecondsAway, longest);
        share = Coefficient(world.OfflineCoefficient);
        owed = GameManager.Instance.GetIncome() * (curShowSec / 60) * share;
        candles = (int)(curShowSec / world.OfflineMunicipalSeconds);
        tipsValue = (int)(curShowSec / world.OfflineTipsValueSeconds);
        IsActive = true;
        base.ShowPanel();
        this.Tween(1, t => shown = t * curShowSec / longest);
    }

    /// <summary>However it is closed, what is offered is taken.</summary>
    public override void HidePanel()
    {
        Pay(1);
        base.HidePanel();
    }

    // Some players are paid less, to see whether they come back all the same.
    private static float Coefficient(float usual) => AbTest.IsBTest(AbData.offline_coe) ? 0.2f : AbTest.IsCTest(AbData.offline_coe) ? 0.3f : usual;

    private void GetRewardTribe()
    {
        if (IsActive && Wallet.PayOrSay(new ResourcesData(ResourcesType.Diamond, new Currency(Diamonds)), "OfflineTribe")) GetReward(3);
    }

    private void GetReward(int multiple)
    {
        if (!IsActive) return;
        Pay(multiple);
        UIManager.Close<OfflinePanel>();
    }

    /// <summary>Pays once, whatever is pressed or watched, and forgets the time away in the same moment.</summary>
    private void Pay(int multiple)
    {
        if (!IsActive) return;
        IsActive = false;
        if (multiple == 1 && ShopManager.Instance.IsNoAds()) multiple = 2;
        Rewards.Collect(ResourcesType.Money, owed * multiple, "OfflineReward");
        Tell(new CandlesLit(candles * multiple));
        Canteen.Here?.OfflineAddCrossNumber(tipsValue * multiple);
        GameTimeManager.Instance.ChangeOfflineTime();
        Tell(new AbsencePaid(multiple));
    }
}
