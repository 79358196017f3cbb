namespace Game;

/// <summary>Says that the tasks of an event bring more for a while.</summary>
public sealed class ActMissionRewardPanel : PanelBase
{
    public ActMissionRewardPanel() => Children =
    [
        new EventNotice(Texts.AllHands, Showcase.Whole(CharacterType.Farmer, motion: "Talk3"), Close)
        {
            About = Icons.Gift,
            Gain = () => Texts.Percent($"+{Bonus.Bonus}"),
            Words = () => Texts.TasksBringMore(Bonus.Bonus),
            Lasts = () => Bonus.SecondsLeft,
            Agree = new GreenButton(Texts.ShowTasks, ShowTasks),
        },
    ];

    public override bool IsTimely => EventUpgradeMgr.Instance.HasBought;
    public override float Peace => 60;

    private static ActMissionRewardManager Bonus => ActMissionRewardManager.Instance;

    private static void ShowTasks()
    {
        UIManager.Close<ActMissionRewardPanel>();
        UIManager.Open<ActMissionPanel>();
    }
}
