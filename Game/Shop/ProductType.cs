namespace Game;

/// <summary>The pages of the shop.</summary>
public enum ProductType
{
    None,
    Chest,
    Diamond,
    TimeMachine,
    DailyDeal,
    Ticket,
    ManagerExp,
    Discount,
    Coin,
    ShopSaleManager,
    ShopOfflineManager,
    Manager,
    EventSceneRes,
    PuzzleBage,
}
