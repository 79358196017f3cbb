namespace Game;

/// <summary>How far an order is. Saves know these names.</summary>
public enum POMgrState
{
    /// <summary>There is no farm yet.</summary>
    None,

    /// <summary>The next customers are on their way.</summary>
    WaitTime,

    /// <summary>Customers stand at the door, and the player chooses one.</summary>
    WaitSelect,

    /// <summary>The courier fetches the goods.</summary>
    WaitGoods,

    /// <summary>The customer has everything and wants to pay.</summary>
    WaitTakeReward,
}
