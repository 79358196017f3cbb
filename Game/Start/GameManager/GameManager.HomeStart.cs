namespace Game;

// How a home world starts. The order is what the features rely on: a later one finds the earlier ones ready.
public sealed partial class GameManager
{
    private const float FreshSeconds = 3;

    internal async Routine InitGame()
    {
        Begin(
            () => ShopManager.Instance.Init(),
            () => StarLevelManager.Instance.Init(),
            GetStarRelationData,
            () => EffectManager.Instance.InitEffect(),
            () => NoviceGuidance.Instance.Init(),
            () => BuildManager.Instance.Init(),
            () => UpgradeManager.Instance.Init(),
            () => UpgradeManager.Instance.InitUnit(),
            () => BuildManager.Instance.BuildAllInit(),
            () => MissionManager.Instance.InitMissions(WorldId),
            () => mainUI?.tasksPanel?.ShowPanel(),
            () => AppMgr.Instance.Init(),
            () => MunicipalManager.Instance.Init(),
            () => CollectionManager.Instance.Init(),
            () => DirectorManager.Instance.InitValue(),
            () => DirectorManager.Instance.InitPanel(),
            () => ChestManager.Instance.Init(),
            () => UIManager.Get<ResourcesTips>().Init(),
            () => MissionManager.Instance.InitMissionTips(),
            () => PuzzleMgr.Instance.Init(),
            () => PuzzleMgr.Instance.InitPanel(),
            () => EventSceneEnterManager.Instance.Init(),
            () => UIManager.Get<DiamondTips>(),
            () => UIManager.Get<InterstitialPanel>().Init());
        await Until(() => isLoadDataComplete && UpgradeManager.Instance.IsInitUnit);
        Begin(
            FollowIncome,
            () => DailyLoginManager.Instance.Init(),
            () => DirectorManager.Instance.InitModel(),
            () => CompositePairingMgr.Instance.Init());
        await ComeAlive();
        Begin(
            RememberHighestWorld,
            InitFinishAction.Send,
            () => UIManager.Get<ShopPanel>().Init());
        await Until(() => LoadingManager.isLoadingFinish);
        SDKLog.FirstEnterScenes();
        await Until(() => NoviceGuidance.Instance.isFinishGuide);
        Begin(
            () => GameSceneManager.Instance.dropCtrl?.InitItemDrop(),
            FinishFirstVisit,
            NoteLoginAfterGuide,
            () => DailyLoginManager.Instance.Greet(),
            () => RepairCtrl.Instance.IninValue(),
            () => PurchaseOrderMgr.Instance.Init());
        if (AbTest.IsBTest(AbData.piggy_bank)) Begin(() => PiggyBankCtr.Instance.Init());
        if (AbTest.IsBTest(AbData.growth_fund)) Begin(() => GrowthFundManager.Instance.Init());
        Begin(
            ShowAdAfterEvent,
            () => RouletteManager.Instance.Init());
        AllInit = true;
    }

    /// <summary>The units of a world are set up. From here on every kind of world has its clock, its music and its first money.</summary>
    private async Routine ComeAlive()
    {
        isInitComplete = true;
        await NextFrame();
        Begin(
            () => GM.Instance.Init(),
            () => GameTimeManager.Instance.Init(),
            () => AudioManager.Instance.PlayBgm(),
            FirstInitGame,
            LogFirstEntry);
        Delay(FreshSeconds, () => isFreshEnter = false); // by then it is known how long the player was away, and he is told of that first
    }

    /// <summary>A feature that cannot start must not keep the others from starting.</summary>
    private void Begin(params ReadOnlySpan<Action> features)
    {
        foreach (var feature in features)
        {
            try
            {
                feature();
            }
            catch (Exception fault)
            {
                Stage.Report(fault);
            }
        }
    }

    private void FollowIncome()
    {
        Listen(IncomeCallback, SaveIncome);
        SaveIncome();
    }

    private static void ShowAdAfterEvent()
    {
        if (!LoadingManager.Instance.IsEventBack) return;
        LoadingManager.Instance.IsEventBack = false;
        if (!AbTest.IsDefaultOrATest(AbData.new_inter)) AdsManager.ShowInsertAdPanel("inter_back_home", true);
    }
}
