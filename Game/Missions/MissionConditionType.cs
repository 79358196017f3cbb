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
        /// <summary>Something that happens is counted from when the task begins. All else can be read off the state of the game at any time.</summary>
        public bool IsSumType => type is MissionConditionType.MissionComplete or MissionConditionType.UpgradeAny or MissionConditionType.ClickNewCustomer
            or MissionConditionType.UseMoney or MissionConditionType.EarnMoney or MissionConditionType.ClickAddSpeed or MissionConditionType.CompletedBury
            or MissionConditionType.UnlockManager or MissionConditionType.UpgradeManagerCount or MissionConditionType.GetManagerCard
            or MissionConditionType.RenovateCount or MissionConditionType.EarnCup or MissionConditionType.SnackClickGetTips
            or MissionConditionType.ShowerClickGetTips or MissionConditionType.CanteenTips or MissionConditionType.CollectRelics
            or MissionConditionType.UseDiamond or MissionConditionType.CompletedOrder or MissionConditionType.ShopBuy or MissionConditionType.PlayAds
            or MissionConditionType.UseRouletteTicket or MissionConditionType.UpgradeBuildingCount or MissionConditionType.UseThemedGachaCoin
            or MissionConditionType.GetActivityCurrency or MissionConditionType.SwitchItemSale;

        /// <summary>The player sees how far he has come; other tasks are done or they are not.</summary>
        public bool IsProgressType => type is not (MissionConditionType.NULL or MissionConditionType.MissionComplete or MissionConditionType.CollectCandles
            or MissionConditionType.UpgradeManager or MissionConditionType.CompletedCollection_Item or MissionConditionType.CompletedCollection_Customer
            or MissionConditionType.DailyLogin or MissionConditionType.NoblesReceived or MissionConditionType.ShopBuy or MissionConditionType.PlayAds
            or MissionConditionType.UseRouletteTicket or MissionConditionType.UpgradeBuildingCount);

        /// <summary>A tap on the task can lead to where it is done.</summary>
        public bool IsHasMisssionGuide => type is not (MissionConditionType.UpgradeBuildingTotal or MissionConditionType.ClickNewCustomer
            or MissionConditionType.UseMoney or MissionConditionType.EarnMoney or MissionConditionType.ClickAddSpeed or MissionConditionType.UnlockManager
            or MissionConditionType.GetManagerCard or MissionConditionType.NoblesReceived);
    }
}
