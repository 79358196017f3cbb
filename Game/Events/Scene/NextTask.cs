namespace Game;

/// <summary>What to do next, over the desk. A press leads there, or takes the reward.</summary>
public sealed class NextTask : Button
{
    private readonly Tile reward;
    private Mission? task;

    public NextTask() : base(Skins.TaskRow)
    {
        ShownIf = () => task is not null;
        Look = () => IsDone ? Skins.DoneTaskRow : Skins.TaskRow;
        Clicked = Press;
        Children =
        [
            new Image(null) { Place = Left(20, 56, 56), Look = () => Icons.Find(task?.icon ?? ""), IsGhost = true },
            new Text(() => task is null ? "" : Texts.Task(task), Styles.Heading) { Place = Fill(92, 6, 104, 44), Align = Align.Left, Wraps = true },
            new ProgressBar(() => task?.Share ?? 0, () => task is null ? "" : task.GetProgressText())
            {
                Place = Fill(92, 52, 104, 17),
                ShownIf = () => !IsDone,
            },
            new Text(Texts.TakeReward, Styles.OnGold) { Place = Fill(92, 46, 104, 12), Align = Align.Left, ShownIf = () => IsDone },
            reward = new Tile(() => task is null ? null : Icons.Of(task.Reward.eType), SayReward, Styles.Amount)
            {
                Place = Right(14, 72, 72),
                Look = () => IsDone ? Skins.ChosenTile : Skins.Tile,
                IsGhost = true,
            },
        ];
    }

    public override object? Deed => IsDone ? RewardState.Ready : this;

    private static IReadOnlyList<Mission> Tasks => MissionManager.Instance.Current;

    private bool IsDone => task is { IsReady: true };

    protected override void OnUpdate()
    {
        task = Tasks.FirstOrDefault(static mission => mission.IsReady) ?? Tasks.FirstOrDefault();
        reward.HopWhile(IsDone);
    }

    private void Press()
    {
        if (task is null) return;
        if (IsDone) MissionManager.Instance.GetNormalMissionReward(task.id);
        else MissionManager.GoTo(task);
    }

    private Phrase SayReward() => task is null ? "" : Texts.Amount(task.Reward.eType, MissionManager.GetAmount(task.Reward));
}
