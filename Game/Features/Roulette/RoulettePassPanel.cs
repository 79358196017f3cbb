namespace Game;

/// <summary>The wheel of fortune, the pass of the season and the tasks that fill it. It opens where something waits.</summary>
public sealed class RoulettePassPanel : FreshPanel
{
    // A player who closes it while the wheel turns gets what it would have brought.
    public override void HidePanel()
    {
        RouletteManager.Instance.GivePrize();
        base.HidePanel();
    }

    protected override Card Lay()
    {
        var (pass, wheel) = (BPMgr.Instance, RouletteManager.Instance);
        Tabs tabs = null!;
        tabs = new Tabs(
            new(Texts.Wheel, new WheelPage()) { Waiting = () => wheel.Waiting },
            new(Texts.Pass, new PassPage()) { Waiting = () => pass.Waiting, ShownIf = () => pass.IsOpenPass || pass.Waiting > 0 },
            new(Texts.PassTasks, new TasksPage(() => tabs.Open(0))) { Waiting = () => wheel.WaitingTasks, ShownIf = () => pass.IsOpenPass });
        tabs.Open(wheel.Waiting > 0 ? 0 : pass.Waiting > 0 ? 1 : wheel.WaitingTasks > 0 ? 2 : 0);
        return new Card(() => tabs.Current == 0 ? Texts.WindowOfFortune() : Texts.SeasonPass(), Close)
        {
            Place = Centre(0, -46, 714),
            SecondsLeft = () => tabs.Current == 0 ? 0 : pass.SecondsLeft,
            Children = [tabs],
        };
    }
}
