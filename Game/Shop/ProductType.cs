namespace Game;

/// <summary>The pages of the shop.</summary>
public enum ProductType
{
    None,
    Diamond,
    TimeMachine,
    Discount,
    Coin,
    EventSceneRes,
    Chest,
    PuzzleBage,
}
