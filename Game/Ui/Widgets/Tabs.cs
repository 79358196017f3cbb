namespace Game;

/// <summary>What opens a page. With an icon its name stands below that.</summary>
public sealed record Tab(Func<Phrase> Label, Widget Page)
{
    public Picture? Icon { get; init; }

    /// <summary>How many things wait on its page.</summary>
    public Func<int>? Waiting { get; init; }

    /// <summary>Whether there is such a page at the moment.</summary>
    public Func<bool>? ShownIf { get; init; }
}

/// <summary>Tabs over pages, of which one is open.</summary>
public sealed class Tabs : Widget
{
    private readonly Tab[] tabs;

    public Tabs(params Tab[] tabs)
    {
        this.tabs = tabs;
        Place = Wide();
        Layout = Column(gap: 16);
        Children =
        [
            new TabBar(() => Current, index =>
            {
                Open(index);
                Opened?.Invoke(index);
            }, tabs),
            .. tabs.Select(tab => tab.Page),
        ];
        Open(0);
    }

    public int Current { get; private set; }

    /// <summary>Told which page has been opened by a press.</summary>
    public Action<int>? Opened { get; init; }

    public void Open(int index)
    {
        Current = index;
        for (int i = 0; i < tabs.Length; i++) tabs[i].Page.Active = i == index;
    }

    // What a page is about can be over while somebody looks at it.
    protected override void OnUpdate()
    {
        if (!IsThere(tabs[Current])) Open(Math.Max(Array.FindIndex(tabs, IsThere), 0));
    }

    private static bool IsThere(Tab tab) => tab.ShownIf?.Invoke() != false;
}
