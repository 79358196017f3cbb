namespace Game;

// Tasks, and what is paid for them.
public static partial class Texts
{
    /// <summary>What a task asks for.</summary>
    public static Phrase Task(Mission mission) => Say(mission.desc, $"{mission.Target:K}");

    public static Phrase TaskTitle() => Say("task_messageTitle");
    public static Phrase TakeReward() => Say("Text_TasksPanel_RewardTitle");
    public static Phrase AllTasksDone() => Say("task_AllDone");
    public static Phrase HaveALook() => Say("task_HaveALook");
    public static Phrase MilestonesTitle() => Say("task_progressTitle");
    public static Phrase MilestonesNote() => Say("task_ProgressDec");
    public static Phrase MilestoneReached(int number) => Say("task_RewardPanelTitle", $"{number}");

    public static Phrase CandlesCount() => Say("Municipal_Reward");
    public static Phrase MayorHasNothingLeft() => Say("Municipal_RewardEndText");

    /// <summary>Why there is nothing to do for a task right now.</summary>
    public static Phrase WhyTaskWaits(Mission mission) => mission.conditionType switch
    {
        MissionConditionType.CanteenTips => Say("task_WaitForTips"),
        MissionConditionType.CollectRelics => Say("task_WaitForFinds"),
        MissionConditionType.UnlockGoldUnit => Say("task_WaitForDecorations"),
        _ => RepairCtrl.Instance.Coming switch
        {
            { m_limitType: RepairLimitType.UpgradeValue } next => Say("task_NextRepairByIncome", $"{new Currency(next.limitValue):K}{Of("Text_Minu")}"),
            { m_limitType: RepairLimitType.Star } next => Say("task_NextRepairByStars", $"{next.limitValue}"),
            _ => Say("task_WaitForRepairs"),
        },
    };
}
