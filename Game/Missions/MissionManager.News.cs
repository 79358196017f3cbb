namespace Game;

// Everything in the house that a task can ask for.
public sealed partial class MissionManager
{
    private bool isHearing;

    private void HearTheHouse()
    {
        if (isHearing) return;
        isHearing = true;
        Hear<UnitRaised>(news => CountUnit(news.Unit));
        Hear<BuildingOpened>(news => UpdateMissionProgress(MissionConditionType.UnlockBuild, 1, news.Building));
        Hear<BuildingEnlarged>(news =>
        {
            UpdateMissionProgress(MissionConditionType.UpgradeBuildingCount, 1);
            UpdateMissionProgress(MissionConditionType.UpgradeUnit, news.Level, news.Building);
        });
        Hear<DirectorRaised>(news =>
        {
            if (news.Level == 1) UpdateMissionProgress(MissionConditionType.UpgradeManagerCount, 1);
        });
        Hear<AdRewarded>(_ => UpdateMissionProgress(MissionConditionType.PlayAds, 1));
        Hear<StoreAsked>(_ => UpdateMissionProgress(MissionConditionType.ShopBuy, 1));
        Hear<ProductBought>(news =>
        {
            if (news.Product.Type != ProductType.None) UpdateMissionProgress(MissionConditionType.ShopBuy, 1);
        });
        Hear<TipBoxEmptied>(_ => UpdateMissionProgress(MissionConditionType.CanteenTips, 1));
        Hear<ThingRepaired>(_ =>
        {
            UpdateMissionProgress(MissionConditionType.RenovateCount, 1);
            UpdateMissionProgress(MissionConditionType.CompletedRepair, 1);
        });
        Hear<WheelTurned>(news => UpdateMissionProgress(MissionConditionType.UseRouletteTicket, news.Chips));
        Hear<RelicPickedUp>(_ => UpdateMissionProgress(MissionConditionType.CollectRelics, 1));
        Hear<GuestsServed>(_ => UpdateMissionProgress(MissionConditionType.NoblesReceived, 1));
        Hear<OrderPaid>(_ => UpdateMissionProgress(MissionConditionType.CompletedOrder, 1));
        Hear<ResourceSpent>(news =>
        {
            if (news.Type == ResourcesType.Diamond) UpdateMissionProgress(MissionConditionType.UseDiamond, news.Amount);
            if (news.Type is ResourcesType.ThemedGachaCoin or ResourcesType.OmnipotentGachaCoin)
                UpdateMissionProgress(MissionConditionType.UseThemedGachaCoin, news.Amount);
        });
        Hear<SkillRaised>(news => UpdateMissionProgress(MissionConditionType.UpgradeSkill, news.Level, news.Skill));
        Hear<WarehouseRaised>(news =>
        {
            UpdateMissionProgress(MissionConditionType.UpgradeWarehouseItems, news.Level, news.Warehouse);
            if (news.Level == 1) UpdateMissionProgress(MissionConditionType.SwitchItemSale, 1); // it sells from the start
        });
        Hear<SaleSwitched>(_ => UpdateMissionProgress(MissionConditionType.SwitchItemSale, 1));
        Hear<NunJoined>(news => UpdateMissionProgress(MissionConditionType.NunNumber, news.Nuns));
        Hear<CartsRaised>(news => UpdateMissionProgress(MissionConditionType.UpgradeEventSceneCar, news.Level));
        if (GameManager.Kind.IsEvent)
            Hear<ResourceGained>(news => UpdateMissionProgress(MissionConditionType.GetActivityCurrency, news.Amount, (int)news.Type));
    }

    private void CountUnit(int unit)
    {
        var upgrades = UpgradeManager.Instance;
        int building = BuildUnitId.GetBuildingId(unit);
        UpdateMissionProgress(MissionConditionType.UpgradeBuildingTotal, upgrades.GetBuildUnitAllLevel(building), building);
        UpdateMissionProgress(MissionConditionType.UpgradeUnit, GameManager.Economy.GetLevel(unit), unit);
        UpdateMissionProgress(MissionConditionType.UpgradeAny, 1);
        if (upgrades.UnitDic.GetValueOrDefault(unit) is { curlevel: <= 1, IsGold: true } or { curlevel: <= 1, IsCoinGold: true })
            UpdateMissionProgress(MissionConditionType.UnlockGoldUnit, upgrades.GetUnlockGoldUnitCount());
    }
}
