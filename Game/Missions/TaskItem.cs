namespace Game;

/// <summary>One of the current tasks. A press leads to where it is done. When it is done the whole card is gold, and a press takes the reward.</summary>
public sealed class TaskItem : Button
{
    public const float Width = 240, Height = 100;

    private readonly Image reward;

    public TaskItem() : base(Skins.TaskRow)
    {
        (Place, OwnSize) = (BottomLeft(0, 0), new(Width, Height));
        ShownIf = () => Mission is not null;
        Look = () => IsReady ? Skins.DoneTaskRow : Skins.TaskRow;
        Clicked = Press;
        Children =
        [
            new Image(null) { Place = TopLeft(10, 9, 46, 46), Look = () => Icons.Find(Mission?.icon ?? ""), IsGhost = true },
            new Text(() => Mission is null ? "" : Texts.Task(Mission), Styles.Task) { Place = Fill(62, 6, 10, 40), Align = Align.Left, Wraps = true },
            new ProgressBar(() => Mission?.Share ?? 0, () => Mission is null ? "" : Mission.GetProgressText())
            {
                Place = Fill(14, 66, 92, 15),
                ShownIf = () => !IsReady,
            },
            new Text(Texts.TakeReward, Styles.OnGold) { Place = Fill(14, 56, 92, 10), Align = Align.Left, ShownIf = () => IsReady },
            reward = new Image(null)
            {
                Place = BottomRight(46, 10, 36, 36),
                Look = () => Mission is null ? null : Mission.IsClaimed ? Icons.Check : Icons.Of(Mission.Reward.eType),
                IsGhost = true,
            },
            new Text(SayReward, Styles.Badge)
            {
                Place = BottomRight(8, 18, 38, 24),
                Align = Align.Left,
            },
        ];
    }

    public Mission? Mission { get; set; }

    public override object? Deed => Meant is { IsReady: true } ? RewardState.Ready : this;

    private bool IsReady => Mission is { IsReady: true };
    private Mission? Meant => Mission is null ? null : MissionManager.Instance.MeantBy(Mission);

    /// <summary>Takes the reward, or shows where the task is done.</summary>
    public void Press()
    {
        if (Meant is not { } task) return;
        if (task.IsReady) GetRewardOnClick();
        else OpenTaskMessage();
    }

    public void GetRewardOnClick()
    {
        if (Meant is not { } task || !MissionManager.Instance.GetNormalMissionReward(task.id)) return;
        MissionManager.Instance.UpdateTips();
        AdsManager.ShowAfterReward();
    }

    /// <summary>Leads to the place, or says what has to come before.</summary>
    public void OpenTaskMessage()
    {
        if (Mission is not { } mission) return;
        if (MissionManager.CanGoTo(mission)) MissionManager.GoTo(mission);
        else UIManager.Open<TaskMessage>(panel => panel.Mission = mission);
    }

    protected override void OnUpdate() => reward.HopWhile(IsReady);

    private Phrase SayReward() =>
        Mission is null or { IsClaimed: true } ? "" : Texts.Amount(Mission.Reward.eType, MissionManager.GetAmount(Mission.Reward));
}
