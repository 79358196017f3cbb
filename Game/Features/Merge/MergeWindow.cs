namespace Game;

/// <summary>A card over a merge event. The panel that opens it says what is on it.</summary>
public sealed class MergeWindow : FreshPanel
{
    private Func<Action, Card>? make;

    public override PanelLayer Layer => PanelLayer.Popup;

    /// <param name="make">Makes the card, and is told what closes it.</param>
    public static void Open(Func<Action, Card> make) => UIManager.Open<MergeWindow>(window => window.make = make);

    protected override Widget? Lay() => make?.Invoke(Close);
}
