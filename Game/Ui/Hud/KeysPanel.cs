namespace Game;

/// <summary>The key rack, taken out over the desk. A press on a key takes the player there, one beside the rack puts it away.</summary>
public sealed class KeysPanel : PanelBase
{
    private const int FewestColumns = 2, Columns = 4;
    private const float SlideSeconds = 0.25f;

    private static readonly Vector2 Below = new(0, -900);

    private readonly KeyRack rack;

    public KeysPanel() => Children =
    [
        new Widget { Place = Fill(), Clicked = Away },
        rack = new KeyRack(Columns, [.. GameManager.Instance.mainUI?.Keys.Select(Hang) ?? []]) { Place = Bottom(204) },
    ];

    public override HomeParts Keeps => HomeParts.Counters | HomeParts.Offers | HomeParts.Desk;
    public override bool DimsWorld => false;

    public override void ShowPanel()
    {
        Active = true;
        rack.Columns = Math.Clamp(GameManager.Instance.mainUI?.Keys.Count(key => key.IsThere) ?? 0, FewestColumns, Columns);
        rack.Offset = Below;
        rack.SlideTo(new(0, 204), SlideSeconds, Ease.OutBack);
    }

    public override void HidePanel() => rack.SlideTo(Below, SlideSeconds).Then(() => Active = false);

    private static HungKey Hang(HomeKey key) => new(key.Icon, key.Label, key.Waiting, () =>
    {
        Away();
        key.Press();
    }) { ShownIf = () => key.IsThere };

    private static void Away() => UIManager.Close<KeysPanel>();
}
