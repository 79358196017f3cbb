namespace Game;

// For a while the slot machine asks for less. The rest of that time lasts beyond the event.
public sealed partial class EventProgressReward
{
    private const string Bonus = "EventProgressBuff";
    private const float LotteryReductionTo = 0.6f;

    private static readonly Saved<int> minutes = new("EPR_BuffMinute", 0);

    private readonly Chronography since = new("EPR_BuffStartTime");

    /// <summary>How long draws are still cheaper.</summary>
    public int SecondsLeft => Math.Max(minutes.Value * 60 - since.TimeSinceStart(), 0);

    /// <summary>By how many hundredths.</summary>
    public static int Discount => (int)MathF.Round(100 * (1 - LotteryReductionTo));

    /// <summary>Makes draws cheaper for so many minutes, or for so many more.</summary>
    public void AddDiscount(int more)
    {
        if (SecondsLeft == 0)
        {
            minutes.Value = 0;
            since.SetStartTime();
        }
        minutes.Value += more;
        EventAttributeMgr.Instance.UpdateAttributeValue(LotteryMgr.CostName, Bonus, LotteryReductionTo, BonusType.DoublingAndAdd);
        UIManager.Reveal<ThemedGachaCoinBuffPanel>();
    }

    private void BeginDiscount()
    {
        if (SecondsLeft > 0) EventAttributeMgr.Instance.UpdateAttributeValue(LotteryMgr.CostName, Bonus, LotteryReductionTo, BonusType.DoublingAndAdd);
        Listen(GameManager.perSecondUpdataAction, () =>
        {
            if (SecondsLeft > 0) return;
            if (UIManager.IsOpen<ThemedGachaCoinBuffPanel>()) UIManager.Close<ThemedGachaCoinBuffPanel>();
            if (minutes.Value > 0) minutes.Value = 0; // it does not come again with a clock that is put back
            EventAttributeMgr.Instance.RemoveAttributeValue(LotteryMgr.CostName, Bonus);
        });
    }
}
