namespace Game;

/// <summary>The slot machine of an event.</summary>
public sealed class LotteryMgr : SingleInstance<LotteryMgr>;
