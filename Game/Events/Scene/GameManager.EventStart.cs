namespace Game;

// How an event world starts.
public sealed partial class GameManager
{
    private const float OpeningSeconds = 2;

    internal async Routine InitEventGame()
    {
        Begin(
            SDKLog.InitActiveStarTime,
            () => EventSkillMgr.Instance.Init(),
            () => ShopManager.Instance.Init(),
            () => EffectManager.Instance.InitEffect(),
            () => NoviceGuidance.Instance.Init(),
            () => EventUpgradeMgr.Instance.Init(),
            () => EventDirectorMgr.Instance.Init(),
            () => EventUpgradeMgr.Instance.InitUnit(),
            () => BuildManager.Instance.BuildAllInit(),
            () => EventWarehouseMgr.Instance.Init(),
            () => AppMgr.Instance.Init(),
            () => MissionManager.Instance.InitMissions(WorldId),
            () => ChestManager.Instance.Init(),
            () => DirectorManager.Instance.InitValue(),
            () => PuzzleMgr.Instance.Init(),
            () => EventSceneEnterManager.Instance.Init(),
            () => ActMissionRewardManager.Instance.Init(),
            () => EventIAPBuildMgr.Instance.Init(),
            () => LotteryMgr.Instance.Init(), // it may still have to pay for some minutes of income
            () => UIManager.Get<InterstitialPanel>().Init());
        await Until(() => isLoadDataComplete && EventUpgradeMgr.Instance.IsInitUnit);
        await ComeAlive();
        InitFinishAction.Send();
        await Until(() => LoadingManager.isLoadingFinish);
        Begin(
            SDKLog.FirstEnterScenes,
            () => UIManager.Get<EventStatisticsPanel>().Init(),
            () => IncentiveRaffleActivity.Instance.Init(),
            () => EventProgressReward.Instance.Init(),
            FinishFirstVisit);
        await Until(() => NoviceGuidance.Instance.isFinishGuide);
        NoteLoginAfterGuide();
        await Seconds(1);
        Begin(
            () => EventUpgradeMgr.Instance.InitDispatchNuns(),
            () => IncentiveRaffleActivity.Instance.InitActivity());
        AllInit = true;
        await EventWaitPlaneOver();
    }

    /// <summary>Shows the event from afar as soon as nothing covers it.</summary>
    private async Routine EventWaitPlaneOver()
    {
        await Until(() => !UIWindown.Instance.HaveUI());
        await CameraManager.Instance.ShowOpening(OpeningSeconds);
    }
}
