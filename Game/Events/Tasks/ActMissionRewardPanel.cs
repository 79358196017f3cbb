namespace Game;

/// <summary>Says that the tasks of an event bring more for a while.</summary>
public sealed class ActMissionRewardPanel : PanelBase
{
    public ActMissionRewardPanel() => Children =
    [
        new EventNotice(Texts.AllHands, Showcase.Whole(CharacterType.Farmer, motion: "Talk3"), Close)
        {
            About = Icons.Gift,
            Gain = static () => Texts.Percent($"+{ActMissionRewardManager.Percent}"),
            Words = static () => Texts.TasksBringMore(ActMissionRewardManager.Percent),
            Lasts = static () => ActMissionRewardManager.Instance.SecondsLeft,
            Agree = new GreenButton(Texts.ShowTasks, ShowTasks),
        },
    ];

    public override bool IsTimely => EventUpgradeMgr.Instance.HasBought;
    public override bool HasReason => ActMissionRewardManager.Instance.Bonus > 0;
    public override float Peace => 60;

    private static void ShowTasks()
    {
        UIManager.Close<ActMissionRewardPanel>();
        UIManager.Open<ActMissionPanel>();
    }
}
