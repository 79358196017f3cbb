namespace Game;

/// <summary>What there is to do at an event. A press on a task leads to where it is done, and then takes its reward.</summary>
public sealed class ActMissionPanel : PanelBase
{
    public ActMissionPanel() => Children =
    [
        new Card(Texts.Missions, Close)
        {
            Place = Centre(0, -20, 700),
            Children =
            [
                new Image(Skins.ChosenRow)
                {
                    Place = Wide(72),
                    ShownIf = () => Bonus.SecondsLeft > 0,
                    Children =
                    [
                        new Image(Icons.Gift) { Place = Left(14, 52, 52) },
                        new Text(() => Texts.TasksPayMore(Bonus.Bonus), Styles.Heading) { Place = Fill(80, 0, 166, 3), Align = Align.Left, Wraps = true },
                        new TimeTag(() => Bonus.SecondsLeft) { Place = Right(16) },
                    ],
                },
                new EventTaskList(Go),
                new Text(Texts.AllTasksDone, Styles.Speech)
                {
                    Place = Wide(120),
                    Align = Align.Centre,
                    Wraps = true,
                    ShownIf = () => MissionManager.Instance.Current.Count == 0,
                },
            ],
        },
    ];

    // It is also opened from the slot machine, and lies above it.
    public override PanelLayer Layer => PanelLayer.Popup;

    private static ActMissionRewardManager Bonus => ActMissionRewardManager.Instance;

    private static void Go(Mission mission)
    {
        UIManager.Close<ActMissionPanel>();
        LotteryMgr.Close();
        MissionManager.GoTo(mission);
    }
}
