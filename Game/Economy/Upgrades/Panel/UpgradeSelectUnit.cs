namespace Game;

/// <summary>The chosen unit: what it is, what its level brings now and next, and the button that buys the next step.</summary>
public sealed class UpgradeSelectUnit : Image
{
    private const float FillSeconds = 0.3f, GrowSeconds = 0.3f, Growth = 1.15f;

    private readonly UpgradePanel panel;
    private readonly Tile picture;
    private readonly Widget effects;
    private int shownUnit;
    private float progress;

    public UpgradeSelectUnit(UpgradePanel panel, Action tellIncome) : base(Skins.Row)
    {
        this.panel = panel;
        Place = Wide(212);
        Children =
        [
            picture = new Tile(() => Icons.Find(Unit.Icon)) { Place = TopLeft(16, 16, 116, 116) },
            new Text(() => Unit.Name, Styles.Heading) { Place = TopLeft(150, 8, 500) },
            new Text(() => Unit.Description, Styles.Small) { Place = TopLeft(150, 42, 500, 46), Wraps = true, Align = Align.TopLeft },
            effects = new Widget
            {
                Place = TopLeft(150, 90), // above the button: sums can be long
                Layout = Row(gap: 10),
                Children =
                [
                    new Image(null) { OwnSize = new(34, 34), Look = () => Icons.Effect(Unit.chargeType) },
                    new Text(() => Effect(isNext: Unit.curlevel == 0), Styles.BigEffect), // what is not there yet says what it will bring
                    new Image(Icons.Arrow) { OwnSize = new(24, 24), ShownIf = HasNext },
                    new Text(() => Effect(isNext: true), Styles.BigEffect) { ShownIf = HasNext },
                    new Button(Icons.Info) { OwnSize = new(36, 36), Clicked = tellIncome, ShownIf = IsIncome },
                ],
            },
            new ProgressBar(() => progress, () => $"{Unit.curlevel} / {Unit.Maxlevel}") { Place = BottomLeft(18, 24, 400, 34) },
            new PriceButton(ResourcesType.Money, () => Unit.GetNowCost()?.GetResourcesCurrency() ?? default, ButtonClick)
            {
                Place = BottomRight(16, 8, 220, 76),
                ShownIf = () => Unit.GetNowCost() is not null && !HasAdOffer(),
                Label = Label,
                Children = [new TaskFinger(() => panel.TaskGuide == UnitOrBuildType.Unit && CanBuy())],
            },
            new AdButton(() => Texts.ForAnAd(Unit), () => UpgradeManager.Instance.AdUpgradeOrEvolve(Unit.UnitId))
            {
                Place = BottomRight(16, 8, 220, 76),
                ShownIf = HasAdOffer,
                Placement = G.ADS_UPGRADE,
            },
            new Text(Need, Styles.Plain)
            {
                Place = BottomRight(16, 8, 220, 76),
                Wraps = true,
                Align = Align.Centre,
                ShownIf = () => Unit.GetNowCost() is null,
            },
        ];
    }

    /// <summary>The point from which the experience that a level brings flies to its counter.</summary>
    public Vector2 StartOfFlight => picture.ScreenPoint;

    /// <summary>Lets what the unit does swell for a moment, since it has become better.</summary>
    public void Grow()
    {
        effects.Node.Scale = 1;
        effects.ScaleTo(Growth, GrowSeconds, Ease.Bump);
    }

    // The bar moves on with the level, but not from one unit to another.
    protected override void OnUpdate()
    {
        float step = shownUnit == Unit.UnitId ? Delta / FillSeconds : 1;
        progress += Math.Clamp(Unit.Progress - progress, -step, step);
        shownUnit = Unit.UnitId;
    }

    private UnitStagingData Unit => panel.Unit;

    private Phrase Label() => Unit.uIButtonStatusType switch
    {
        UIButtonStatusType.Lock => Texts.Unlock(),
        UIButtonStatusType.Evolve => Texts.Evolve(Unit.GetNextEvolveData()),
        _ => Texts.Upgrade(),
    };

    /// <summary>Why nothing is for sale.</summary>
    private Phrase Need() => Unit.uIButtonStatusType == UIButtonStatusType.Limit ? Unit.GetLimit() : Texts.Max();

    private Phrase Effect(bool isNext)
    {
        var manager = UpgradeManager.Instance;
        float value = isNext ? Unit.NextEffect : Unit.CurEffect;
        return Unit.chargeType switch
        {
            UpgradeChargeType.Income => $"{manager.GetIncome(Unit.UnitId, isNext, Visitor):K}",
            UpgradeChargeType.Time => Texts.Seconds(TimeOf(isNext), other: TimeOf(!isNext)),
            UpgradeChargeType.IncomeDecoration => Texts.Percent($"+{value / 100:0.##}"),
            _ => $"{value:0.##}",
        };

        float TimeOf(bool isNext) => manager.GetUnitTime(Unit.UnitId, isNext, isUpgradeUI: true);
    }

    // 1 means civilians and 2 VIPs.
    private CharacterType Visitor => Unit.IncomeDirector is 1 or 2 ? (CharacterType)(Unit.IncomeDirector - 1) : CharacterType.None;

    private bool HasAdOffer() => UpgradeManager.Instance.HasAdOffer(Unit);
    private bool HasNext() => Unit.uIButtonStatusType != UIButtonStatusType.Max && Unit.curlevel > 0;
    private bool IsIncome() => UpgradeManager.IsIncomeBtnShow(Unit.chargeType);
    private bool CanBuy() => Unit.uIStatusType == UIStatusType.None;

    private void ButtonClick()
    {
        if (panel.IsClose || Unit.GetNowCost() is not { } price) return;
        if (CanBuy()) UpgradeManager.Instance.Buy(Unit);
        else Wallet.SayNotEnough(price);
    }
}
