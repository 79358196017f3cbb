namespace Game;

// Where a tap on a task leads: to the place, and to what has to be pressed there.
public sealed partial class MissionManager
{
    private static IEnumerable<EventBuildingStagingData> EventBuildings => EventUpgradeMgr.Instance.BuildingDic.Values;

    public void MissionTipGuide(int missionId)
    {
        if (GetMission(missionId) is { } mission) GoTo(mission);
    }

    /// <summary>Leads to where a task is done, if there is such a place.</summary>
    public static void GoTo(Mission mission)
    {
        if (GM.isGMCameraFollow || !mission.conditionType.IsHasMisssionGuide) return;
        CameraManager.Instance.CameraFollowStop();
        switch (mission.conditionType)
        {
            case MissionConditionType.GetActivityCurrency:
                GameManager.Economy.OpenForTask(EventBuildings.First(building => (int)building.CreateType == mission.DataId).BuildingId);
                break;
            case MissionConditionType.UpgradeWarehouseItems: GameManager.Instance.OpenEventWareHouseUIByTask(mission.DataId); break;
            case MissionConditionType.UpgradeEventSceneCar: GameManager.Instance.OpenEventWareHouseUIByTask(EventStoreHousePanel.Carts); break;
            case MissionConditionType.SwitchItemSale: GameManager.Instance.OpenEventWareHouseUIByTask(EventStoreHousePanel.AnySwitch); break;
            case MissionConditionType.UpgradeSkill: GameManager.Instance.OpenEventSkillUIByTask(mission.DataId); break;
            case MissionConditionType.NunNumber when EventBuildings.FirstOrDefault(house => house is { IsDormitory: true,
                MainUnit.IsMaxLevel: false }) is { } home:
                GameManager.Economy.OpenForTask(home.BuildingId);
                break;
            case MissionConditionType.UseThemedGachaCoin: LotteryMgr.Open(); break;
            case var _ when mission.DataId != Anything: GameManager.Economy.OpenForTask(mission.DataId); break;
            case MissionConditionType.CanteenTips: PropMoneyCanteenCamera(); break;
            case MissionConditionType.RenovateCount or MissionConditionType.CompletedRepair: RenovateCamera(); break;
            case MissionConditionType.CollectRelics: CollectRelicsCamera(); break;
            case MissionConditionType.UseDiamond: MainUI.OpenShop(ProductType.TimeMachine); break;
            case MissionConditionType.UnlockGoldUnit when UpgradeManager.Instance.GetUnlockGoldUnitId() is > 0 and var unit:
                GameManager.Instance.OpenUpgradeUIByTask(unit);
                break;
            case MissionConditionType.CompletedOrder: UIManager.Open<PurchaseOrderPanel>(); break;
            case MissionConditionType.UpgradeManagerCount: UIManager.Open<DirectorPanel>(); break;
            case MissionConditionType.UpgradeAny when UpgradeManager.Instance.FindCheapest() is { } next:
                GameManager.Instance.OpenUpgradeUIByTask(next.UnitId);
                break;
            case MissionConditionType.PlayAds: UIManager.Open<AdsDouble>(); break;
        }
    }

    /// <summary>Whether there is something to do for a task right now.</summary>
    public static bool CanGoTo(Mission mission) => mission.conditionType switch
    {
        MissionConditionType.CanteenTips => Canteen.Here is { MoneyModel.Active: true },
        MissionConditionType.RenovateCount or MissionConditionType.CompletedRepair => RepairCtrl.Instance.NextPoint is not null,
        MissionConditionType.CollectRelics => GameSceneManager.Instance.dropCtrl?.Relic is not null,
        MissionConditionType.UnlockGoldUnit => UpgradeManager.Instance.GetUnlockGoldUnitId() > 0,
        _ => true,
    };

    /// <summary>Whether the player can pay for something that brings a task on, or take what it asks for.</summary>
    public static bool CanAdvance(Mission mission)
    {
        if (mission.DataId == Anything) return CanGoTo(mission);
        var upgrades = UpgradeManager.Instance;
        return upgrades.BuildingDic.GetValueOrDefault(mission.DataId) switch
        {
            null => upgrades.UnitDic.GetValueOrDefault(mission.DataId) is { uIStatusType: UIStatusType.None } unit && unit.GetNowCost() is not null,
            { IsUnlock: false } site => !site.IsUnlocking && site.CanPayUnlock() && StarLevelManager.Instance.curStarLevel >= site.UnlockNeedStartCount,
            var building => UpgradeManager.CanBuyLevel(building),
        };
    }

    public static void PropMoneyCanteenCamera()
    {
        if (Canteen.Here is { } canteen) CameraManager.Instance.LookAt(canteen.MoneyModel.Position);
    }

    public static void RenovateCamera() => PointAt("RenovateTaskGuide", RepairCtrl.Instance.NextPoint, height: 2);
    public static void CollectRelicsCamera() => PointAt("RemainsTaskGuide", GameSceneManager.Instance.dropCtrl?.Relic, height: 1);

    private static void PointAt(string hint, Node? thing, float height)
    {
        if (thing is null) return;
        ObjectsShowOrHide.Instance.ShowObj(hint, thing.Position + new Vector3(0, height, 0));
        CameraManager.Instance.LookAt(thing.Position);
    }
}
