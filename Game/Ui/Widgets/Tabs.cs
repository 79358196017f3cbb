namespace Game;

/// <summary>What opens a page. With an icon its name stands below that.</summary>
public sealed record Tab(Func<Phrase> Label, Widget Page)
{
    public Picture? Icon { get; init; }

    /// <summary>How many things wait on its page.</summary>
    public Func<int>? Waiting { get; init; }
}

/// <summary>
/// Tabs over pages, of which one is open: its tab is gold and stands higher than the others. More than have room can be pulled to the side.
/// </summary>
public sealed class Tabs : Widget
{
    private const int MostInSight = 6;
    private const float Height = 64, HeightWithIcon = 92, Rise = 10, Gap = 6, BadgeRoom = 10, Width = 106;

    private readonly Tab[] tabs;

    public Tabs(params Tab[] tabs)
    {
        this.tabs = tabs;
        float height = Rise + (tabs.Any(tab => tab.Icon is not null) ? HeightWithIcon : Height);
        Widget[] handles = [.. tabs.Select((tab, i) => new Handle(this, tab, i) { OwnSize = new(Width, 0) })];
        Place = Wide();
        Layout = Column(gap: 16);
        Children =
        [
            new Widget
            {
                Place = Wide(height),
                Children =
                [
                    tabs.Length > MostInSight
                        ? new Scroll(Row(Gap, new(0, BadgeRoom, 0, 0))) { Place = Fill(0, -BadgeRoom, 0, 0), Children = [.. handles] }
                        : new Widget { Place = Fill(), Layout = Shares(Gap), Children = [.. handles] },
                    new Image(Skins.TabRail) { IsGhost = true, Place = Foot(-5, 12, -10) },
                ],
            },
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

    private sealed class Handle : Button
    {
        private readonly Tabs tabs;
        private readonly int index;

        public Handle(Tabs tabs, Tab tab, int index) : base(Skins.Tab)
        {
            (this.tabs, this.index) = (tabs, index);
            IsStiff = true;
            Look = () => index == tabs.Current ? Skins.OpenTab : Skins.Tab;
            Clicked = () =>
            {
                tabs.Open(index);
                tabs.Opened?.Invoke(index);
            };
            Children =
            [
                new Image(tab.Icon) { Place = Top(7, 50, 50), IsGhost = true },
                new Text(tab.Label, tab.Icon is null ? Styles.Plain : Styles.TabName)
                {
                    Place = Fill(5, tab.Icon is null ? 4 : 56, 5, 10),
                    Align = Align.Centre,
                    Wraps = tab.Icon is null,
                },
                new Badge(tab.Waiting ?? (() => 0)) { Place = TopRight(-4, -8, 32, 32) },
            ];
        }

        protected override void OnRead()
        {
            base.OnRead();
            bool isShared = tabs.tabs.Length <= MostInSight;
            Place = new(Vector2.Zero, new(isShared ? 1 : 0, 1), new(isShared ? 0.5f : 0, 0), Vector2.Zero, new(0, index == tabs.Current ? 0 : -Rise));
        }
    }
}
