namespace Game;

// A locked building is paid for first and then takes its time to be built.
public sealed partial class BuildingStagingData
{
    private const float BoardHeight = 6;

    public ResourcesData UnlockCost { get; }

    /// <summary>The star level it can be bought at.</summary>
    public int UnlockNeedStartCount => buildModleData.UnlockStarNumber;

    /// <summary>Whether the building has been paid for and is being built.</summary>
    public bool IsUnlocking => buildUnlockTimeText.Exists();

    /// <summary>The countdown over the building site.</summary>
    public BuildUnlockTimeText? buildUnlockTimeText { get; private set; }

    private BuildingStagingData? Partner => UpgradeManager.Instance.BuildingDic.GetValueOrDefault(buildModleData.UnlockTogetherBid);

    public bool CanPayUnlock() => Wallet.Holds(UnlockCost);

    /// <summary>Pays for it and begins to build.</summary>
    public void BuyUnlock()
    {
        if (IsUnlock || IsUnlocking || StarLevelManager.Instance.curStarLevel < UnlockNeedStartCount) return;
        if (!Wallet.Pay(UnlockCost, "UnlockBuild"))
        {
            Wallet.SayNotEnough(UnlockCost);
            return;
        }
        SavedLevels.SetElapsed(BuildingId, 1); // 0 would mean that nobody has paid, should the program end now
        UIManager.Close<UnlockTip>();
        ButtonTips.Hide(ButtonTips.TipsType.UnlockBuildTips);
        GameManager.Instance.UpdateCamera(BuildingId, CameraPosType.LevelUp);
        CreateUnlockTips();
    }

    /// <summary>Goes on with a countdown that the end of the program has interrupted.</summary>
    public void UnlockBuildInit()
    {
        if (curLevel == 0 && SavedLevels.GetElapsed(BuildingId) > 0) CreateUnlockTips();
    }

    public void CreateUnlockTips()
    {
        var table = buildModleData;
        buildUnlockTimeText = SceneCanvas.Instance.Node.Add(new BuildUnlockTimeText(
            new(BuildingId, table.LanguageId, table.UnlockNeedTime, table.AdSkipTime, table.MuchTimeOneDiamod, table.MaxAdNumber)));
        buildUnlockTimeText.Finished.Then(FinishUnlock);
        UpgradeManager.Instance.UnlockTimeList.Add(buildUnlockTimeText);
        buildUnlockTimeText.Position = (UnlockFxMgr.Instance.ShowUnlockFx(BuildingId) ?? BuildManager.Instance.GetBuild(BuildingId)?.Position ?? default)
            + BoardHeight * Vector3.UnitY;
        if (Partner is { } partner) UnlockFxMgr.Instance.ShowUnlockFx(partner.BuildingId);
    }

    /// <summary>Opens it: from now on it has a level.</summary>
    public void UnlockBuilding()
    {
        if (IsUnlock) return;
        UpgradeBuilding();
        Stage.Current.News.Tell(new BuildingOpened(BuildingId));
    }

    /// <summary>Ends the building works at once, and those of the building that opens with it.</summary>
    public void FinishUnlock()
    {
        SavedLevels.SetElapsed(BuildingId, 0);
        if (buildUnlockTimeText is { } countdown) UpgradeManager.Instance.UnlockTimeList.Remove(countdown);
        buildUnlockTimeText = null;
        Open();
        Partner?.Open();
    }

    private void Open()
    {
        UnlockBuilding();
        UnlockFxMgr.Instance.EndUnlockFx(BuildingId);
        UpgradeManager.Instance.ShowUnitsSoon(this);
    }
}
