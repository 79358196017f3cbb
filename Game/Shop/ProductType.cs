namespace Game;

/// <summary>The shelves of the shop, and what stands on them. Tables call them by their names.</summary>
public enum ProductType
{
    None,
    Chest,
    Diamond,
    TimeMachine,
    DailyDeal,
    Ticket,
    ManagerExp,

    /// <summary>Gift bags.</summary>
    Discount,
    Coin,

    /// <summary>The manager who doubles the income.</summary>
    ShopSaleManager,

    /// <summary>The manager who keeps the house running at night.</summary>
    ShopOfflineManager,

    /// <summary>Directors.</summary>
    Manager,
    EventSceneRes,

    /// <summary>Bags of picture cards.</summary>
    PuzzleBage,
}
