namespace Game;

/// <summary>Rewards for diamonds spent in an event. Nobody counts them.</summary>
public sealed class EventProgressReward : SingleInstanceOfUIManager<EventProgressReward>;
