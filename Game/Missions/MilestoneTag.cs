namespace Game;

/// <summary>The way to the next milestone: a pip for every task, and at its end what one gets. A press shows all milestones.</summary>
public sealed class MilestoneTag : Button
{
    private const int MostPips = 8;
    private const float BlinkSeconds = 3;

    public MilestoneTag() : base(Skins.TaskRow)
    {
        OwnSize = new(282, 54);
        ShownIf = () => Missions.CurMilestone is not null || Missions is { Milestones.Count: > 0, Current.Count: 0 };
        Clicked = () => UIManager.Open<TaskProgress>();
        Meaning = Texts.MilestonesTitle;
        Children =
        [
            new Widget { Place = Left(16), Layout = Row(gap: 3), Children = [.. Enumerable.Range(0, MostPips).Select(Pip)] },
            new Text(Texts.AllTasksDone, Styles.Task) { Place = Fill(16, 4, 74, 8), Align = Align.Left, ShownIf = () => Missions.CurMilestone is null },
            new Image(null)
            {
                Place = Right(8, 58, 58),
                Look = () => Missions.GetShowMilestone() is { } milestone ? Icons.Of(milestone.Reward.eType) : null,
                IsGhost = true,
            },
            new Badge(() => Missions.IsHasMilestoneCompleted() ? 1 : 0),
        ];
    }

    private static MissionManager Missions => MissionManager.Instance;

    /// <summary>Tasks done since the last milestone.</summary>
    private static int Done => Missions.GetMilestoneProgress() - Missions.LastMilestoneTarget;

    // One that a finished task will fill as soon as its reward is taken blinks.
    private Widget Pip(int index) => new()
    {
        OwnSize = new(23, 12),
        ShownIf = () => Missions.CurMilestone is { } milestone && index < milestone.Target.GetValueInt() - Missions.LastMilestoneTarget,
        Children =
        [
            new Image(Skins.PipOff) { Place = Fill(), IsGhost = true },
            new Blinker(() => index >= Done) { Place = Fill(), IsGhost = true, ShownIf = () => index < Done + Missions.GetUnclaimedMissionCount() },
        ],
    };

    private sealed class Blinker(Func<bool> blinks) : Image(Skins.Progress)
    {
        protected override void OnUpdate() =>
            Opacity = blinks() ? 0.5f - MathF.Abs((float)(Stage.Clock.Real.Now % BlinkSeconds) / BlinkSeconds - 0.5f) : 1;
    }
}
