namespace Game;

/// <summary>Offers a locked building: what it is good for, what it costs, or what is missing. While it is being built it shows the countdown.</summary>
public sealed class UnlockTip : PanelBase
{
    public UnlockTip() => Children =
    [
        new Card(() => Building.Name, Close)
        {
            Children =
            [
                new Image(null) { Look = () => Icons.Find(Building.IconName), Place = Centre(0, 0, 170, 170) },
                new Text(() => Texts.Of(Building.buildModleData.UnlockDesId), Styles.Plain) { Place = Centre(0, 0, 520), Wraps = true, Align = Align.Centre },
                new Widget
                {
                    Place = Centre(),
                    Layout = Row(gap: 10),
                    Children =
                    [
                        new Image(Icons.Clock) { OwnSize = new(42, 42) },
                        new Text(() => GameTimeManager.GetTimeWithHours(Countdown?.SecondsLeft ?? Building.buildModleData.UnlockNeedTime), Styles.Heading),
                    ],
                },
                new ProgressBar(() => Countdown?.GetSliderValue() ?? 1) { Place = Wide(34), ShownIf = IsBuilding },
                new PriceButton(ResourcesType.Money, () => Building.UnlockCost.GetResourcesCurrency(), () => Building.BuyUnlock())
                {
                    Label = Texts.Build,
                    Place = Centre(0, 0, 260, 88),
                    ShownIf = () => !IsBuilding() && HasStars(),
                },
                new Text(() => Texts.OpensAtStar(Building.UnlockNeedStartCount), Styles.Plain)
                {
                    Place = Centre(0, 0, 520),
                    Wraps = true,
                    Align = Align.Centre,
                    ShownIf = () => !IsBuilding() && !HasStars(),
                },
                new GreenButton(Texts.EarnStars, MissStars) { Place = Centre(0, 0, 320, 88), ShownIf = () => !IsBuilding() && !HasStars() },
                new ShorterWorks(() => Countdown) { ShownIf = IsBuilding },
            ],
        },
    ];

    /// <summary>The building it offers.</summary>
    public int BuildingId { get; set; }

    public override PanelLayer Layer => PanelLayer.Popup;

    private BuildingStagingData Building => UpgradeManager.Instance.BuildingDic[BuildingId];
    private BuildUnlockTimeText? Countdown => Building.buildUnlockTimeText;

    public override void ShowPanel()
    {
        if (BuildingId > 0) base.ShowPanel(); // without a building there is nothing to see
    }

    protected override void OnUpdate()
    {
        if (Building.IsUnlock && !IsGhost) UIManager.Close<UnlockTip>(); // built while the player was watching
    }

    // Without another world to go to, upgrades are the only way: the cheapest one is shown at once.
    private static void MissStars()
    {
        if (Worlds.FindMoreStars() is not null)
        {
            UIManager.Open<NotEnoughStarsPanel>();
            return;
        }
        if (UpgradeManager.Instance.FindCheapest() is not { } unit) return;
        UIManager.Close<UnlockTip>();
        GameManager.Instance.OpenUpgradeUIByTask(unit.UnitId);
    }

    private bool IsBuilding() => Building.IsUnlocking;
    private bool HasStars() => StarLevelManager.Instance.curStarLevel >= Building.UnlockNeedStartCount;
}
