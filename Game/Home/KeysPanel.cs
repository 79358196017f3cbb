namespace Game;

/// <summary>
/// The key rack, taken out over the desk. A press on a key takes the player there, one beside the rack puts it away, and so does another way into a feature.
/// </summary>
public sealed class KeysPanel : PanelBase
{
    private const int FewestColumns = 2, Columns = 4;
    private const float SlideSeconds = 0.25f, KeyWidth = 150, AboveDesk = 176;

    private static readonly Vector2 Up = new(0, 204), Below = new(0, -900);

    private readonly KeyRack rack;

    public KeysPanel() => Children =
    [
        new Surroundings(Away) { Place = Fill(0, 0, 0, AboveDesk) },
        rack = new KeyRack(Columns, [.. GameManager.Instance.mainUI?.Keys.Select(Hang) ?? []]) { Place = Bottom(0) },
    ];

    public override HomeParts Keeps => HomeParts.Counters | HomeParts.Offers | HomeParts.Desk;
    public override bool DimsWorld => false;
    public override Widget Cover => rack;

    protected override void OnEnable() => Hear<PanelOpened>(news =>
    {
        if (news.Panel != this) Away();
    });

    public override void ShowPanel()
    {
        Active = true;
        int columns = Math.Clamp(GameManager.Instance.mainUI?.Keys.Count(key => key.IsThere) ?? 0, FewestColumns, Columns);
        var aside = new Vector2((Columns - columns) * KeyWidth / 2, 0); // a small one stays near the key that has been pressed
        rack.Columns = columns;
        rack.Offset = aside + Below;
        rack.SlideTo(aside + Up, SlideSeconds, Ease.OutBack);
    }

    public override void HidePanel() => rack.SlideTo(Below with { X = rack.Offset.X }, SlideSeconds).Then(() => Active = false);

    private static HungKey Hang(HomeKey key) => new(key, () =>
    {
        Away();
        key.Press();
    });

    private static void Away()
    {
        if (UIManager.IsOpen<KeysPanel>()) UIManager.Close<KeysPanel>(); // it still slides out when the way it has led to opens
    }
}
