namespace Game;

/// <summary>Everything for sale in one list, and tabs that lead to its parts. The tabs follow the list.</summary>
public sealed class ShopPanel : FreshPanel
{
    private const float ListHeight = 934, Gap = 24, Above = 26, Margin = 14, JumpSeconds = 0.3f, Near = 90, LineOfSight = 0.35f;

    private Scroll list = null!;
    private Shelf[] shelves = [], marked = [];
    private (int Tab, float Shift)? held;
    private int current;

    /// <summary>The shelf that is shown first.</summary>
    public ProductType Page { private get; set; }

    /// <summary>A full-screen panel would open below the popup that leads here.</summary>
    public override PanelLayer Layer => UIWindown.Instance.PopUpListCount() > 0 ? PanelLayer.Popup : PanelLayer.Screen;

    public override void ShowPanel()
    {
        held = null;
        base.ShowPanel();
    }

    public override void HidePanel()
    {
        base.HidePanel();
        AdsManager.ShowOnReturn();
    }

    /// <summary>Leads the player somewhere else while it is open.</summary>
    public void GoOn(ProductType page)
    {
        Page = page;
        Run(Welcome());
    }

    protected override void OnEnable()
    {
        Stage.Camera.Rests = true;
        Run(Welcome());
    }

    protected override void OnDisable() => Stage.Camera.Rests = false;

    protected override Card Lay()
    {
        // At a fair its own things come first; elsewhere they are not for sale.
        shelves = [.. ShopManager.ShopData.shopUISorts.OrderBy(static type => type != ProductType.EventSceneRes).Select(ShopShelves.Lay).OfType<Shelf>()];
        var tabs = shelves.Select(TabOf).OfType<Tab>().ToArray();
        marked = [.. tabs.Select(tab => (Shelf)tab.Page)];
        list = new Scroll(Column(gap: Gap, padding: new(Margin, Above, Margin, Gap))) { Place = Fill(), Children = [.. shelves] };
        return new Card(Texts.Shop, Close)
        {
            Place = Centre(0, -56, 714),
            Children =
            [
                new TabBar(() => current, index => Run(GoTo(marked[index].Type)), tabs),
                new Widget
                {
                    Place = Wide(ListHeight, -Margin),
                    Children = [list, new ScrollBar(list, Skins.Thumb) { Place = Right(-4, 12, ListHeight - 2 * Above) }],
                },
            ],
        };
    }

    // A shelf without a tab belongs to the one above it.
    private static Tab? TabOf(Shelf shelf)
    {
        (Func<Phrase> Name, Picture Icon)? tab = shelf.Type switch
        {
            ProductType.Discount => (Texts.Offers, Icons.Gift),
            ProductType.Chest => (Texts.Chests, Icons.EpicChest),
            ProductType.Diamond => (Texts.Diamonds, Icons.Diamond),
            ProductType.TimeMachine => (Texts.SkippedTime, Icons.TimeMachine2),
            ProductType.Manager => (Texts.Directors, Icons.Director),
            ProductType.EventSceneRes => (Texts.Event, Icons.ThemedGachaCoin),
            _ => null,
        };
        return tab is { } known ? new Tab(known.Name, shelf) { Icon = known.Icon, Waiting = shelf.Waiting, ShownIf = shelf.ShownIf } : null;
    }

    // The tab of what one is looking at. One that was pressed stays until the list has been moved away from there.
    protected override void OnRead()
    {
        if (held is { } pressed && IsThere(marked[pressed.Tab]) && MathF.Abs(list.Shift.Y - pressed.Shift) < Near) current = pressed.Tab;
        else if (list.Portion.Y <= 0.02f) current = Array.FindLastIndex(marked, IsThere);
        else current = Array.FindLastIndex(marked, shelf => IsThere(shelf) && TopOf(shelf.Type) <= list.Shift.Y + LineOfSight * ListHeight);
    }

    private static bool IsThere(Shelf shelf) => shelf.ShownIf!();

    private float TopOf(ProductType type) => shelves.TakeWhile(shelf => shelf.Type != type).Where(IsThere).Sum(shelf => shelf.Size.Y + Gap);

    private async Routine Welcome()
    {
        await NextFrame(); // by then it is known how high every shelf is
        await GoTo(Page);
    }

    private async Routine GoTo(ProductType type)
    {
        int at = Array.FindIndex(shelves, shelf => shelf.Type == type && IsThere(shelf));
        if (at < 0) return;
        list.StopTweens();
        list.Velocity = Vector2.Zero;
        float lowest = MathF.Max(list.FullSize.Y - list.Size.Y, 0), from = list.Shift.Y, to = Math.Clamp(TopOf(type), 0, lowest);
        held = (Array.FindLastIndex(marked, shelf => Array.IndexOf(shelves, shelf) <= at), to);
        list.IsLocked = from != to; // a press would buy what has only just come below the finger
        if (!list.IsLocked) return;
        await list.Tween(JumpSeconds, share => list.Shift = new(0, float.Lerp(from, to, share)), Ease.InOut);
        list.IsLocked = false;
    }
}
