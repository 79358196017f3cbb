namespace Game;

/// <summary>Explains, once, that an ad can pay for levels when the money is short.</summary>
public sealed class UpgradeEffectBg : PanelBase
{
    public UpgradeEffectBg() => Children =
    [
        new Card(() => Texts.NotEnough(ResourcesType.Money), Close)
        {
            Children =
            [
                new Tile(() => Icons.Find(Unit.Icon), () => Texts.Level(Unit.curlevel)) { Place = Centre(0, 0, 150, 150) },
                new Text(() => Unit.Name, Styles.Heading) { Place = Centre() },
                new Text(() => IsEvolution ? Texts.AdsEvolve() : Texts.AdsUpgrade(), Styles.Plain)
                {
                    Place = Centre(0, 0, 520),
                    Wraps = true,
                    Align = Align.Centre,
                },
                new Widget
                {
                    Place = Centre(),
                    Layout = Row(gap: 10),
                    ShownIf = () => !IsEvolution,
                    Children =
                    [
                        new Image(null) { OwnSize = new(34, 34), Look = () => Icons.Effect(Unit.chargeType) },
                        new Text(() => Effect(Unit.curlevel, other: Raised), Styles.BigEffect),
                        new Image(Icons.Arrow) { OwnSize = new(24, 24) },
                        new Text(() => Effect(Raised, other: Unit.curlevel), Styles.BigEffect),
                    ],
                },
                new AdButton(() => Texts.ForAnAd(Unit), () =>
                {
                    UpgradeManager.Instance.WatchForLevels(UnitId);
                    Close();
                }) { Place = Centre(0, 0, 300, 88), Placement = G.ADS_UPGRADE },
            ],
        },
    ];

    /// <summary>The unit whose next level was too dear.</summary>
    public int UnitId { get; set; }

    public override PanelLayer Layer => PanelLayer.Popup;

    private UnitStagingData Unit => UpgradeManager.Instance.UnitDic[UnitId];
    private int Raised => Unit.curlevel + UpgradeManager.Instance.GetAdCanUpgradeMax(Unit);
    private bool IsEvolution => Unit.uIButtonStatusType == UIButtonStatusType.Evolve;

    public override void ShowPanel()
    {
        if (UnitId != 0) base.ShowPanel(); // without a unit there is nothing to explain
    }

    private Phrase Effect(int level, int other) => Unit.chargeType switch
    {
        UpgradeChargeType.Income => $"{UpgradeManager.Instance.GetIncomeTarget(UnitId, level, Unit.IsEvolve, CharacterType.None):K}",
        UpgradeChargeType.Time => Texts.Seconds(TimeAt(level), TimeAt(other)),
        _ => $"{Unit.GetEffect(level):K}",
    };

    private float TimeAt(int level) => UpgradeManager.Instance.GetUnitTimeTarget(UnitId, level, isUpgradeUI: false);
}
