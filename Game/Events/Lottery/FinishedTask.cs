namespace Game;

/// <summary>The way to the tasks from a place where one stays for long. The reward of a finished one can be taken at once.</summary>
public sealed class FinishedTask : Widget
{
    private readonly TaskItem task;

    public FinishedTask()
    {
        Layout = Row(gap: 34);
        ShownIf = static () => NoviceGuidance.Instance.isFinishGuide; // during the lesson the desk stays in this place
        Children =
        [
            new SideButton(Icons.Mission, Texts.Missions, UIManager.Open<ActMissionPanel>)
            {
                Children = [new Badge(() => MissionManager.Instance.GetUnclaimedMissionCount())],
            },
            task = new TaskItem { Place = Centre() },
        ];
    }

    protected override void OnUpdate() => task.Mission = MissionManager.Instance.Current.FirstOrDefault(mission => mission.IsReady);
}
