namespace Game;

/// <summary>The tasks of the day and the week. What each is worth is its own button.</summary>
public sealed class TasksPage : Widget
{
    private const float Height = 834, FlightSeconds = 0.5f;

    private readonly Action toWheel;
    private readonly PassHead head;

    /// <param name="toWheel">Shows the wheel, for the task that is done there.</param>
    public TasksPage(Action toWheel)
    {
        this.toWheel = toWheel;
        Place = Wide();
        Layout = Column(gap: 14);
        Children =
        [
            head = new PassHead(),
            new ListWindow(new Scroll(Column(gap: 12, padding: new(0, 4, 0, 8)))
            {
                Children =
                [
                    Title(Texts.TasksOfDay, () => GameTimeManager.GetToNextDayDistanceTime()),
                    .. Tasks.DailyTasks.OrderBy(PlaceOf).Select(RowOf),
                    Title(Texts.TasksOfWeek, () => BPMgr.Instance.SecondsToNextWeek),
                    .. Tasks.WeeklyTasks.GroupBy(task => task.Row).OrderBy(row => PlaceOf(row.First(Tasks.IsNow))).SelectMany(row => row).Select(RowOf),
                ],
            }, Height),
        ];
    }

    private static RouletteManager Tasks => RouletteManager.Instance;

    private static Widget Title(Func<Phrase> words, Func<float> secondsLeft) => new()
    {
        Place = Wide(44),
        Children = [new Text(words, Styles.Heading) { Place = Left(8, 420) }, new TimeTag(secondsLeft) { Place = Right(10, 150, 36) }],
    };

    private ListRow RowOf(PassTask task)
    {
        RewardTile worth = null!;
        worth = new RewardTile(Icons.BattlePass, () => $"+{task.Experience}", () => StateOf(task.Mission), () => Take(task, worth.ScreenPoint))
        {
            OwnSize = new(82, 82),
        };
        return new ListRow(IconOf(task.Mission.conditionType), () => Texts.Task(task.Mission), worth)
        {
            Progress = (() => task.Mission.IsOpen ? Currency.GetRatio(task.Mission.Reached, task.Mission.Target, accuracy: 3) : 1,
                () => $"{(task.Mission.IsOpen ? task.Mission.Reached : task.Mission.Target):K} / {task.Mission.Target:K}"),
            ShownIf = () => task.Row is null || Tasks.IsNow(task),
            Clicked = () =>
            {
                if (task.Mission.IsOpen) GoTo(task.Mission);
                else worth.Clicked!();
            },
        };
    }

    // What a task is worth flies from there to the pass.
    private void Take(PassTask task, Vector2 from)
    {
        Tasks.TakeReward(task);
        var flying = Node.Add(new Image(Icons.BattlePass) { Place = BottomLeft(0, 0, 64, 64) with { Pivot = new(0.5f) }, Floats = true, IsGhost = true });
        flying.Offset = FromScreen(from);
        flying.SlideTo(FromScreen(head.ScreenPoint), FlightSeconds, Ease.InOut).Then(flying.Destroy);
    }

    private void GoTo(Mission mission)
    {
        if (mission.conditionType == MissionConditionType.UseRouletteTicket) toWheel();
        else if (!MissionManager.CanGoTo(mission)) ToastManager.Show(Texts.WhyTaskWaits(mission));
        else if (mission.conditionType.IsHasMisssionGuide)
        {
            UIManager.Close<RoulettePassPanel>();
            MissionManager.GoTo(mission);
        }
    }

    // What is done comes first, and what has been paid last.
    private static int PlaceOf(PassTask task) => task.Mission.IsReady ? 0 : task.Mission.IsOpen ? 1 : 2;

    private static RewardState StateOf(Mission mission) => mission.IsClaimed ? RewardState.Taken : mission.IsReady ? RewardState.Ready : RewardState.Ahead;

    private static Icon IconOf(MissionConditionType type) => type switch
    {
        MissionConditionType.DailyLogin => Icons.Calendar,
        MissionConditionType.CanteenTips => Icons.Vault,
        MissionConditionType.CollectRelics => Icons.Lens,
        MissionConditionType.PlayAds => Icons.Ad,
        MissionConditionType.UseRouletteTicket => Icons.NormalRoulette,
        _ => Icons.Up,
    };
}
