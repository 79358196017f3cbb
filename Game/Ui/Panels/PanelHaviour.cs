namespace Game;

/// <summary>One shown or waiting panel, what opens and closes it, and where to put it back.</summary>
internal sealed class PanelHaviour(Node panel, Node layer, Action show, Action hide)
{
    private readonly Node? parent = panel.Parent;
    private readonly int index = panel.Index;

    public Node Panel => panel;

    /// <summary>Told when it has been put back.</summary>
    public required Action<PanelHaviour> Hidden { get; init; }

    public void Show()
    {
        layer.Add(panel);
        show();
    }

    public void Hide()
    {
        hide();
        if (parent.Exists())
        {
            parent.Add(panel);
            panel.Index = index;
        }
        Hidden(this);
    }
}
