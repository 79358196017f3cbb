namespace Game;

/// <summary>The way of the goat from the fields of the fair to the moon.</summary>
public sealed class EventProgressRewardPanel : PanelBase
{
    private static readonly Saved<bool> isKnown = new("EventProgress_First", false);

    private readonly ProgressPage page;

    public EventProgressRewardPanel() => Children = [page = new ProgressPage(EventProgressReward.Instance, Close)];

    public override void ShowPanel()
    {
        base.ShowPanel();
        page.Follow();
        if (isKnown.Value) return;
        isKnown.Value = true;
        page.ShowWholeWay();
    }
}
