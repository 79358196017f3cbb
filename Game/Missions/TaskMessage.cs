namespace Game;

/// <summary>A task for which there is nothing to do right now: what it asks for, what it pays, and what one waits for.</summary>
public sealed class TaskMessage : PanelBase
{
    public TaskMessage() => Children =
    [
        new Card(Texts.TaskTitle, Close)
        {
            Place = Centre(0, 0, 640),
            Children =
            [
                new ListRow(null, () => Texts.Task(Mission),
                    new Tile(() => Icons.Of(Mission.Reward.eType), SayReward, Styles.Amount) { OwnSize = new(82, 82) })
                {
                    Progress = (() => Mission.Share, () => Mission.GetProgressText()),
                },
                new Text(() => Texts.WhyTaskWaits(Mission), Styles.Plain)
                {
                    Place = Wide(margin: 20),
                    Align = Align.Centre,
                    Wraps = true,
                    ShownIf = () => !CanGo,
                },
                new GreenButton(Texts.HaveALook, Go) { ShownIf = () => CanGo || Mission.conditionType == MissionConditionType.CanteenTips },
            ],
        },
    ];

    public Mission Mission { get; set; } = new() { Reward = new(ResourcesType.Coin, 0) };

    // What it waits for can come while the player reads this.
    private bool CanGo => MissionManager.CanGoTo(Mission);

    private Phrase SayReward() => Texts.Amount(Mission.Reward.eType, Mission.Reward.GetCurrency());

    private void Go()
    {
        UIManager.Close<TaskMessage>();
        MissionManager.GoTo(Mission);
    }
}
