namespace Game;

/// <summary>
/// Lets the player open what he has been given, or admire cards that came without a chest. All of it is his already: who closes it early loses nothing.
/// </summary>
public sealed class ChestPanel : PanelBase
{
    private ChestShow? show;

    /// <summary>What it is about.</summary>
    public Surprise Surprise { private get; set; } = new(null, [], []);

    public override PanelLayer Layer => PanelLayer.Popup;

    public override void ShowPanel()
    {
        base.ShowPanel();
        show = Node.Add(new ChestShow(Surprise, Close));
    }

    public override void HidePanel()
    {
        show?.Destroy();
        base.HidePanel();
    }
}
