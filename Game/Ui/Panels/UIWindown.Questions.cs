namespace Game;

// What is open and what waits.
public sealed partial class UIWindown
{
    public bool IsShowPanel(Node node) => curPanel?.Panel == node || popUpList.Exists(open => open.Panel == node);
    public bool HavePanel() => curPanel is not null;
    public bool HaveUI() => HavePanel() || UICount() > 0;

    /// <summary>How many full-screen panels wait.</summary>
    public int PopUpCount() => showQueue.Count;

    public int PopUpListCount() => popUpList.Count;
    public int UICount() => PopUpCount() + PopUpListCount();

    /// <summary>What lies above all else that is open.</summary>
    public Node? Front => (popUpList.LastOrDefault() ?? curPanel)?.Panel;

    public string GetCurPanelName() => curPanel?.Panel.Name ?? "";
}
