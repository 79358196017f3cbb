namespace Game;

/// <summary>Rewards for diamonds spent in an event.</summary>
public sealed class EventProgressReward : SingleInstanceOfUIManager<EventProgressReward>
{
    public void CostCoinAddProgress(int value) { }

    /// <summary>Seconds for which the lottery stays cheaper.</summary>
    public int GetLotteryReductionBuffTime() => 0;
}
