namespace Game;

/// <summary>Tabs over pages, of which one is open.</summary>
public sealed class Tabs : Widget
{
    private readonly Widget[] pages;

    public Tabs(params (Func<Phrase> Label, Widget Page)[] tabs)
    {
        pages = [.. tabs.Select(tab => tab.Page)];
        Place = Wide();
        Layout = Column(gap: 12);
        Children =
        [
            new Widget { Place = Wide(64), Layout = Shares(gap: 8), Children = [.. tabs.Select((tab, i) => Tab(tab.Label, i))] },
            .. pages,
        ];
        Open(0);
    }

    public int Current { get; private set; }

    /// <summary>Told which page has been opened by a press.</summary>
    public Action<int>? Opened { get; init; }

    public void Open(int index)
    {
        Current = index;
        for (int i = 0; i < pages.Length; i++) pages[i].Active = i == index;
    }

    private Button Tab(Func<Phrase> label, int index) => new(Skins.Tab)
    {
        Place = Wide(64),
        Look = () => index == Current ? Skins.OpenTab : Skins.Tab,
        Clicked = () =>
        {
            Open(index);
            Opened?.Invoke(index);
        },
        Children = [new Text(label, Styles.Plain) { Place = Fill(14, 4, 14, 8), Align = Align.Centre, Wraps = true }],
    };
}
