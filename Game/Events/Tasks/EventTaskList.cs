namespace Game;

/// <summary>
/// Three of the current tasks. When one has been paid for, the others move up and the next comes in from below, but not under the hand of a player who is just
/// taking one reward after another.
/// </summary>
public sealed class EventTaskList : Widget
{
    private const int InSight = 3;
    private const float Step = 118;

    private double paused;

    /// <param name="go">Leads to where a task is done.</param>
    public EventTaskList(Action<Mission> go)
    {
        Place = Wide(InSight * Step);
        Clips = true;
        ShownIf = () => MissionManager.Instance.Current.Count > 0;
        Children = [.. Enumerable.Range(0, InSight)
            .Select(place => new Rung(this, place, go) { Place = new(new(0, 1), Vector2.One, new(0.5f, 1), new(0, -place * Step), new(0, Step)) })];
    }

    protected override void OnEnable() => Hear<MissionRewarded>(_ => paused = Stage.Clock.Real.Now + MissionManager.RewardPause);

    /// <summary>The task at a place of the list. The fourth takes the place of the third when nothing but its reward can be taken.</summary>
    private static Mission? TaskAt(int place)
    {
        var tasks = MissionManager.Instance.Current;
        bool isHidden = tasks.Count > InSight && tasks[InSight].IsReady && !tasks.Take(InSight).Any(task => task.IsReady);
        return tasks.ElementAtOrDefault(isHidden && place == InSight - 1 ? InSight : place);
    }

    /// <summary>A place in the list.</summary>
    private sealed class Rung(EventTaskList list, int place, Action<Mission> go) : Widget
    {
        private const float SlideSeconds = 0.5f;

        private Mission? task;

        protected override void OnUpdate()
        {
            var now = TaskAt(place);
            if (now == task || Stage.Clock.Real.Now < list.paused) return;
            task = now;
            Node.Clear();
            if (now is null) return;
            var row = Node.Add(Row(now));
            row.Offset = new(0, -Step);
            row.SlideTo(Vector2.Zero, SlideSeconds);
        }

        private ListRow Row(Mission mission) => new(Icons.Find(mission.icon), () => Texts.Task(mission), Reward(mission))
        {
            Progress = (() => mission.Share, mission.GetProgressText),
        };

        /// <summary>The reward of a task. While tasks bring more one also sees what they usually do.</summary>
        private RewardTile Reward(Mission mission)
        {
            var reward = mission.Reward;
            return new(Icons.Of(reward.eType), () => Texts.Amount(reward.eType, MissionManager.GetAmount(reward)),
                () => mission.IsReady ? RewardState.Ready : mission.IsClaimed ? RewardState.Taken : RewardState.Ahead)
            {
                OwnSize = new(84, 84),
                Clicked = () => Press(mission),
                Children =
                [
                    new Text(() => Texts.Amount(reward.eType, reward.GetCurrency()), Styles.Amount)
                    {
                        Place = TopLeft(-20, -6, 46, 34),
                        Align = Align.Centre,
                        IsGhost = true,
                        ShownIf = () => GameManager.Kind.TaskBonus > 0,
                        Children = [new Image(Skins.Strike) { Place = Wide(4, margin: 6), Angle = 18 }],
                    },
                ],
            };
        }

        private void Press(Mission mission)
        {
            if (MissionManager.Instance.MeantBy(mission) is not { } task) return;
            if (task.IsReady) MissionManager.Instance.GetNormalMissionReward(task.id);
            else go(task);
        }
    }
}
