namespace Game;

// A building is paid for and then takes its time, to open as well as to grow. Only one of both goes on, so they share a countdown and its saved key.
public sealed partial class EventBuildingStagingData
{
    private const float BoardHeight = 6;

    /// <summary>The countdown over it.</summary>
    public BuildUnlockTimeText? buildUnlockTimeText { get; private set; }

    public bool IsUnlocking => !IsUnlock && IsAtWork;
    public bool IsUpgradeing => IsUnlock && IsAtWork;

    /// <summary>Whether the house has grown while the player was looking elsewhere.</summary>
    public bool IsUpgradeOverButNoShowUI { get; internal set; }

    /// <summary>Whether the house can be bought as soon as what comes before it has got so far. Its sign makes way for its sheet.</summary>
    public bool IsAnnounced => EventUpgradeMgr.Instance.SelectBuildingId != BuildingId
        && GameManager.Economy.GetLevel(buildModleData.ShowUnlockId) >= buildModleData.ShowUnlockValue;

    public bool IsMaxLevel => curLevel == buildModleData.buildUpgradeDatas.Length;

    /// <summary>How far the main unit has come on the way to the next level of the building; exactly 1 when it is there.</summary>
    public float NowProgress
    {
        get
        {
            int need = NeedAt(curLevel), before = NeedAt(curLevel - 1);
            return need == 0 ? 1 : (float)(MainUnit.curlevel - before) / (need - before);
        }
    }

    /// <summary>What it costs to open it, or to enlarge it.</summary>
    public ResourcesData UpgradeCost
    {
        get
        {
            var (type, cost) = IsUnlock ? (Row.NeedType, Row.NeedCost) : (buildModleData.UnlockCostType, buildModleData.UnlockCostValue);
            return new(type, EventAttributeMgr.Instance.GetValue(nameof(SkillType.UpgradeCost), new Currency(cost, "/")));
        }
    }

    /// <summary>How many seconds its next level takes to build.</summary>
    public int UpgradeMaxTime => (int)Row.UpgradeTime;

    /// <summary>The level that the main unit has to reach before that.</summary>
    public int NeedMainUnitIdLevel => Row.NeedMainUnitIdLevel;

    private bool IsAtWork => buildUnlockTimeText.Exists();
    private EventBuildUpgradeData Row => buildModleData.buildUpgradeDatas[curLevel - 1];

    public bool CanPayUnlock() => Wallet.Holds(UpgradeCost);

    /// <summary>Pays for the next level and begins to build. False when somebody builds already, or something is missing.</summary>
    public bool BuyLevel()
    {
        if (IsAtWork || IsMaxLevel || (IsUnlock && NowProgress != 1) || !Wallet.PayOrSay(UpgradeCost, IsUnlock ? "UpgradeBuilding" : "UnlockBuild"))
            return false;
        SavedLevels.SetElapsed(BuildingId, 1); // 0 would mean that nobody has paid, should the program end now
        UpgradeTipsMgr.Instance.HideAll();
        Build();
        return true;
    }

    /// <summary>Goes on with what the end of the program has interrupted.</summary>
    public void UnlockBuildInit()
    {
        if (SavedLevels.GetElapsed(BuildingId) > 0 && !IsMaxLevel) Build();
    }

    private void Build()
    {
        var table = buildModleData;
        int seconds = IsUnlock ? UpgradeMaxTime : table.UnlockNeedTime;
        buildUnlockTimeText = SceneCanvas.Instance.Node.Add(new BuildUnlockTimeText(
            new(BuildingId, table.LanguageId, seconds, table.AdSkipTime, table.MuchTimeOneDiamod, table.MaxAdNumber))
        {
            ShownIf = () => EventUpgradeMgr.Instance.SelectBuildingId != BuildingId, // its sheet tells the same
        });
        buildUnlockTimeText.Position = (UnlockFxMgr.Instance.ShowUnlockUpgardeFx(BuildingId, !IsUnlock) ?? BuildManager.Instance.GetBuild(BuildingId)?.Position
            ?? default) + BoardHeight * Vector3.UnitY;
        buildUnlockTimeText.Finished.Then(Finish);
    }

    private void Finish()
    {
        var price = UpgradeCost.GetResourcesCurrency();
        buildUnlockTimeText = null;
        UnlockFxMgr.Instance.EndUnlockFx(BuildingId);
        SavedLevels.SetElapsed(BuildingId, 0);
        SavedLevels.Set(BuildingId, ++curLevel);
        IsUpgradeOverButNoShowUI = EventUpgradeMgr.Instance.SelectBuildingId != BuildingId;
        Show();
        if (curLevel == 1) Stage.Current.News.Tell(new BuildingOpened(BuildingId));
        else Stage.Current.News.Tell(new BuildingEnlarged(BuildingId, curLevel, price));
    }

    /// <summary>Shows in the scene how far it has come.</summary>
    internal void Show()
    {
        var scene = BuildManager.Instance;
        scene.UnlockBuild(BuildingId);
        scene.BuildUpGrade(BuildingId, curLevel);
        foreach (var unit in UnitList) scene.UnitUpGrade(unit.UnitId, unit.curlevel);
    }

    private int NeedAt(int level) => level < 1 ? 0 : buildModleData.buildUpgradeDatas[level - 1].NeedMainUnitIdLevel;
}
