namespace Game;

// Groups slide out of the way of panels and come back when those are closed.
public abstract partial class MainUI
{
    private IEnumerable<HudGroup> Groups => Node.FindAll<HudGroup>();

    /// <summary>Makes room for a panel.</summary>
    public void ShowPanelAndUpdateUI(string name)
    {
    }

    /// <summary>Slides everything in or out.</summary>
    public void AllPanelShow(bool isShow)
    {
        foreach (var group in Groups) group.SetMainObjActiveAnim_Panel(isShow);
    }

    public void MissionFinishUpdate() => AllPanelShow(true);

    /// <summary>Shows or hides everything at once.</summary>
    public void AllPanelActive(bool isShow)
    {
        foreach (var group in Groups) group.Active = isShow;
    }

    public void SetPanelActive(string name, bool isShow)
    {
        if (GetTag(name) is HudGroup group) group.Active = isShow;
    }
}
