namespace Game;

/// <summary>The slot machine of an event. No event has one.</summary>
public sealed class LotteryMgr : SingleInstance<LotteryMgr>;
