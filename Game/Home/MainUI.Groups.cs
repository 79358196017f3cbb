namespace Game;

// Groups slide out of the way of panels and come back when those are closed.
public abstract partial class MainUI
{
    private IEnumerable<HudGroup> Groups => Node.FindAll<HudGroup>();

    /// <summary>Makes room for a panel that has become the current one. It says itself what it keeps.</summary>
    public void ShowPanelAndUpdateUI(PanelBase panel)
    {
        foreach (var group in Groups) group.SlideInOrOut(panel.Keeps.HasFlag(group.Part));
    }

    /// <summary>Slides everything in or out.</summary>
    public void AllPanelShow(bool isShow)
    {
        foreach (var group in Groups) group.SlideInOrOut(isShow);
    }

    /// <summary>Shows or hides everything at once.</summary>
    public void AllPanelActive(bool isShow)
    {
        foreach (var group in Groups) group.Active = isShow;
    }

    /// <summary>Clears the screen for a lesson.</summary>
    public virtual void GuidanceStartHide() => (Opacity, IsGhost) = (0, true);

    public virtual void GuidanceEndShow()
    {
        (Opacity, IsGhost) = (1, false);
        if (UIWindown.Instance.HavePanel() && UIManager.Instance.GetPanel(UIWindown.Instance.GetCurPanelName()) is { } open)
            ShowPanelAndUpdateUI(open); // the lesson has led there and ends
    }

    private void MakeRoom(ScreenTaken taken)
    {
        if (taken.By is { } panel) ShowPanelAndUpdateUI(panel);
        else AllPanelShow(true);
    }
}
