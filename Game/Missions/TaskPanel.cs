namespace Game;

/// <summary>What is to be done next, over the desk: the current tasks beside each other, and above them the way to the next milestone.</summary>
public sealed class TaskPanel : Widget
{
    private const int Tasks = 3;
    private const float Middle = 127, Apart = 248, SlideSeconds = 0.8f;

    private readonly List<TaskItem> items = [.. Enumerable.Range(0, Tasks).Select(_ => new TaskItem())];
    private Wait? moving;

    public TaskPanel()
    {
        Place = Top(0, 750, TaskItem.Height);
        Active = false;
        Children = [Gift, .. items];
    }

    private static IReadOnlyList<Mission> Current => MissionManager.Instance.Current;

    /// <summary>The way to the next milestone.</summary>
    public MilestoneTag Gift { get; } = new() { Place = TopRight(6, -58) };

    /// <summary>The first card with such a task.</summary>
    public TaskItem? Find(Func<Mission, bool> fits) => items.Find(item => item.Mission is { } mission && fits(mission));

    public void ShowPanel()
    {
        Active = true;
        ShowCurrent();
        for (int i = 0; i < Tasks; i++) items[i].Offset = Spot(i);
    }

    protected override void OnCreate() => Hear<MissionRewarded>(_ =>
    {
        moving?.Stop();
        moving = Run(MoveUp());
    });

    private static Vector2 Spot(int index) => new(Middle + Apart * index - TaskItem.Width / 2, 0);

    /// <summary>
    /// Cards whose rewards were taken come back from the right with the next tasks, and the others move up. Until the player pauses each stays where he has
    /// seen it.
    /// </summary>
    private async Routine MoveUp()
    {
        await RealSeconds(MissionManager.RewardPause);
        foreach (var free in items.Where(static item => item.Mission is { IsClaimed: true }).ToArray())
        {
            items.Remove(free);
            items.Add(free);
            free.Offset = Spot(Tasks);
        }
        ShowCurrent();
        for (int i = 0; i < Tasks; i++) _ = items[i].SlideTo(Spot(i), SlideSeconds, Ease.OutBack);
    }

    private void ShowCurrent()
    {
        for (int i = 0; i < Tasks; i++) items[i].Mission = i < Current.Count ? Current[i] : null;
    }
}
