namespace Game;

/// <summary>
/// A row of tabs by themselves. The current one is gold and stands higher than the others. More than have room can be pulled to the side.
/// </summary>
public sealed class TabBar : Widget
{
    private const int MostInSight = 6;
    private const float Height = 64, HeightWithIcon = 92, Rise = 10, Gap = 6, BadgeRoom = 10;

    /// <param name="current">Which is gold.</param>
    /// <param name="open">Told which has been pressed.</param>
    public TabBar(Func<int> current, Action<int> open, params Tab[] tabs)
    {
        bool isShared = tabs.Length <= MostInSight;
        Widget[] handles = [.. tabs.Select((tab, i) => new Handle(tab, () => i == current(), () => open(i), isShared) { ShownIf = tab.ShownIf })];
        Place = Wide(Rise + (tabs.Any(tab => tab.Icon is not null) ? HeightWithIcon : Height));
        Children =
        [
            isShared
                ? new Widget { Place = Fill(), Layout = Shares(Gap), Children = [.. handles] }
                : new Scroll(Row(Gap, new(0, BadgeRoom, 0, 0))) { Place = Fill(0, -BadgeRoom, 0, 0), Children = [.. handles] },
            new Image(Skins.TabRail) { IsGhost = true, Place = Foot(-5, 12, -10) },
        ];
    }

    private sealed class Handle : Button
    {
        private const float Narrowest = 90, Margin = 8, NameTop = 56;

        private readonly Func<bool> isCurrent;
        private readonly bool isShared;

        public Handle(Tab tab, Func<bool> isCurrent, Action clicked, bool isShared) : base(Skins.Tab)
        {
            (this.isCurrent, this.isShared) = (isCurrent, isShared);
            IsStiff = true;
            Look = () => isCurrent() ? Skins.OpenTab : Skins.Tab;
            Clicked = () =>
            {
                AudioManager.Instance.PlaySfx(Sounds.Tab);
                clicked();
            };
            if (!isShared) Layout = Column(padding: new(Margin, NameTop, Margin, 0)); // as wide as its name
            Children =
            [
                new Widget { OwnSize = new(Narrowest, 0) },
                new Image(tab.Icon) { Floats = true, Place = Top(7, 50, 50), IsGhost = true },
                new Text(tab.Label, tab.Icon is null ? Styles.Plain : Styles.TabName)
                {
                    Place = isShared ? Fill(5, tab.Icon is null ? 4 : NameTop, 5, 10) : Centre(),
                    Align = Align.Centre,
                    Wraps = tab.Icon is null,
                },
                new Badge(tab.Waiting ?? (() => 0)) { Floats = true, Place = TopRight(-4, -8, 32, 32) },
            ];
        }

        protected override void OnRead()
        {
            base.OnRead();
            Place = new(Vector2.Zero, new(isShared ? 1 : 0, 1), new(isShared ? 0.5f : 0, 0), Vector2.Zero, new(0, isCurrent() ? 0 : -Rise));
        }
    }
}
