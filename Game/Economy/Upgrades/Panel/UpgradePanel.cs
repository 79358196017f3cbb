namespace Game;

/// <summary>
/// The sheet that slides up under a building: how far the building has come, its units, and the chosen one with its price.
/// The world stays in view above it and shows what is being bought.
/// </summary>
public sealed class UpgradePanel : BuildingSheet
{
    private readonly UpgradeTopPanel growth;
    private readonly RevenueItem revenue;
    private readonly UpgradeUnitList units;
    private readonly UpgradeSelectUnit selected;
    private readonly BuildingDirectors leaders;

    public UpgradePanel() => Children =
    [
        World,
        new MissionTips { Place = TopLeft(12, 190), ShownIf = () => !IsClose },
        Sheet = new Card(() => Building.Name, CloseSheet)
        {
            Place = Below(734),
            Level = () => Texts.Level(Building.curLevel),
            Children =
            [
                growth = new UpgradeTopPanel(this),
                units = new UpgradeUnitList(this) { ShownIf = () => !ShowsLeaders },
                selected = new UpgradeSelectUnit(this, () => revenue!.ShowIncomeTips()) { ShownIf = () => !ShowsLeaders },
                leaders = new BuildingDirectors { ShownIf = () => ShowsLeaders },
                new DirectorTab(this),
                new Widget // over the price of the next level; the units below that would cover the hand
                {
                    Floats = true,
                    Place = TopRight(28, 56, 206, 76),
                    Children = [new TaskFinger(() => TaskGuide == UnitOrBuildType.Build && growth!.CanGrow)],
                },
            ],
        },
        revenue = new RevenueItem(() => UnitId) { Place = Centre(0, 40, 600) },
    ];

    public int BuildingId { get; private set; }
    public int UnitId { get; private set; }
    public BuildingStagingData Building => UpgradeManager.Instance.BuildingDic[BuildingId];
    public UnitStagingData Unit => UpgradeManager.Instance.UnitDic[UnitId];

    /// <summary>The player looks at who leads the building, not at what there is to buy.</summary>
    public bool ShowsLeaders { get; set; }

    /// <summary>What a task has sent the player here to raise, until he presses something.</summary>
    public UnitOrBuildType? TaskGuide { get; private set; }

    public override int Subject => UnitId;

    protected override Card Sheet { get; }

    protected override void OnCreate()
    {
        Hear<UnitRaised>(Celebrate);
        Hear<UnitEvolved>(_ => selected.Grow());
    }

    /// <summary>A level has been bought. It gives experience, which flies from the unit to the star that counts it.</summary>
    private void Celebrate(UnitRaised news)
    {
        if (!Active) return;
        if (UpgradeManager.Instance.UnitDic[news.Unit].IsGold)
            ToastManager.ShowIncome(Texts.PerMinute(news.IncomeBefore).ToString(), Texts.PerMinute(GameManager.Instance.GetIncome()).ToString());
        if (news.Level == 1) return; // the unit itself is to be admired
        selected.Grow();
        if (GameManager.Instance.mainUI is { } hud && hud.GetTag("Star") is { } star)
            UIEffect.FlyResources(ResourcesType.StarEXP, selected.StartOfFlight, star.ScreenPoint, 2, hud.StarImageSize);
    }

    /// <summary>Says which unit is to be seen, and what a task is about that has sent the player here.</summary>
    public void About(int building, int unit, UnitOrBuildType? task) => (BuildingId, UnitId, TaskGuide) = (building, unit, task);

    public override void ShowPanel()
    {
        if (BuildingId == 0) return; // without a building there is nothing to see
        SavedLevels.SetNew(UnitId, false);
        base.ShowPanel();
        Sheet.Icon = Icons.Find(Building.IconName);
        ShowsLeaders = false;
        units.ShowChosen();
        leaders.Show(BuildingId);
    }

    public override void HidePanel()
    {
        if (!Active) return;
        UpgradeManager.Instance.SelectBuildingId = -1;
        revenue.HideRevenue();
        base.HidePanel();
    }

    /// <summary>Chooses another unit of the building.</summary>
    public void ChangeUnitItem(int unitId)
    {
        if (unitId == UnitId) return;
        UnitId = unitId;
        SavedLevels.SetNew(unitId, false);
        revenue.HideRevenue();
        AudioManager.Instance.Select_UI();
        UpgradeManager.Instance.ChangeUnitId(unitId);
    }

    /// <summary>Chooses the unit that the building waits for, and brings it into sight.</summary>
    public void LeadTo(UnitStagingData unit)
    {
        if (unit.uIButtonStatusType == UIButtonStatusType.NoShow) return;
        ShowsLeaders = false;
        ChangeUnitItem(unit.UnitId);
        units.ShowChosen();
    }

    protected override void OnUpdate()
    {
        if (Stage.Input.WasPressed) TaskGuide = null;
    }
}
