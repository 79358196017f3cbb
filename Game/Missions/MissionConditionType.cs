namespace Game;

/// <summary>What a task can ask for. Tables call them by their names.</summary>
public enum MissionConditionType
{
    NULL, MissionComplete, CollectCandles, UnlockBuild, UpgradeUnit, UpgradeBuildingTotal, UpgradeAny, ClickNewCustomer, UseMoney, EarnMoney, ClickAddSpeed,
    CompletedBury, UnlockManager, UpgradeManager, UpgradeManagerCount, GetManagerCard, RenovateCount, EarnCup, PassLevel, AllManagerLevel,
    SnackClickGetTips, ShowerClickGetTips, AllCoachPromotion, CompletedCollection_Item, CompletedCollection_Customer, CanteenTips, CollectRelics,
    UseDiamond, CompletedOrder, CompletedRepair, UnlockGoldUnit, DailyLogin, NoblesReceived, ShopBuy, PlayAds, UseRouletteTicket, UpgradeBuildingCount,
    UseThemedGachaCoin, GetActivityCurrency, UpgradeWarehouseItems, NunNumber, UpgradeEventSceneCar, SwitchItemSale, UpgradeSkill,
}

/// <summary>How each kind of task is counted and shown.</summary>
public static class MissionConditions
{
    extension(MissionConditionType type)
    {
        /// <summary>What happens is added up, and only the sum is known.</summary>
        public bool IsSumType => type is MissionConditionType.MissionComplete
            or (>= MissionConditionType.UpgradeAny and <= MissionConditionType.UnlockManager)
            or (>= MissionConditionType.UpgradeManagerCount and <= MissionConditionType.EarnCup)
            or MissionConditionType.SnackClickGetTips or MissionConditionType.ShowerClickGetTips
            or (>= MissionConditionType.CanteenTips and <= MissionConditionType.CompletedOrder)
            or (>= MissionConditionType.ShopBuy and <= MissionConditionType.GetActivityCurrency)
            or MissionConditionType.SwitchItemSale;

        /// <summary>The player sees how far he has come. The others are done or not.</summary>
        public bool IsProgressType => type is (>= MissionConditionType.UnlockBuild and <= MissionConditionType.UnlockManager)
            or (>= MissionConditionType.UpgradeManagerCount and <= MissionConditionType.AllCoachPromotion)
            or (>= MissionConditionType.CanteenTips and <= MissionConditionType.UnlockGoldUnit)
            or >= MissionConditionType.UseThemedGachaCoin;

        /// <summary>A tap on the task can lead to where it is done.</summary>
        public bool IsHasMisssionGuide => type is not (MissionConditionType.UpgradeBuildingTotal
            or (>= MissionConditionType.ClickNewCustomer and <= MissionConditionType.ClickAddSpeed)
            or MissionConditionType.UnlockManager or MissionConditionType.GetManagerCard or MissionConditionType.NoblesReceived);
    }
}
