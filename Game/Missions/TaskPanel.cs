namespace Game;

/// <summary>What is to be done next, below the counters of the HUD. As long as there are no tasks it takes no room.</summary>
public sealed class TaskPanel : Widget
{
    public TaskPanel() => Active = false;

    public void ShowPanel() { }
}
