namespace Game;

// What the home screens of all worlds are laid out with.
public abstract partial class MainUI
{
    private const float MoneyWidth = 176, WideFrom = 1150, BesideRack = 350;

    /// <summary>How much room the key rack takes at the left edge, where the window is wide enough for it.</summary>
    protected static float RackWidth => IsWide ? BesideRack : 0;

    private static bool IsWide => Stage.Current.Screen.Size.X >= WideFrom;

    /// <summary>Stars, money and what else the player has, along the upper edge.</summary>
    protected static HudGroup Counters(WalletCounter money, params WalletCounter[] others)
    {
        money.OwnSize = money.OwnSize with { X = MoneyWidth };
        return new("ResPlane", HomeParts.Counters, MainUIAnimationType.Top)
        {
            Place = TopLeft(0, 0, 750, 150),
            Children =
            [
                new MainUITag("Star") { Place = TopLeft(14, 14), Layout = Column(), Children = [new StarBadge()] },
                new Widget { Place = TopLeft(152, 26), Layout = Row(gap: 42), Children = [money, .. others] },
                new MainUITag("IncomeText") { Place = TopLeft(180, 78), Layout = Column(), Children = [new IncomeLabel()] },
            ],
        };
    }

    /// <summary>The keys that have come forward. A wide window has room for the whole rack.</summary>
    protected static HudGroup Keyring(params HomeKey[] keys) => new("LeftFunctonPanel", HomeParts.Keys, MainUIAnimationType.Left)
    {
        Place = TopLeft(0, 150, 180),
        Children =
        [
            new KeyRack(columns: 2, [.. keys.Select(key => new HungKey(key, key.Press))])
            {
                Place = TopLeft(16, 0),
                ShownIf = () => IsWide,
            },
            new ForwardKeys(keys) { Place = TopLeft(24, 26), Aside = () => RackWidth },
        ],
    };

    protected static DeskThing KeysThing() => new("KeysBtn", Icons.Key, Texts.Keys, nameof(KeysPanel))
    {
        IsUnlock = true,
        Active = true,
        Clicks = () =>
        {
            if (UIManager.IsOpen<KeysPanel>()) UIManager.Close<KeysPanel>();
            else UIManager.Open<KeysPanel>();
        },
    };

    protected static HomeKey SettingsKey() => new("SettingBtn", Icons.Gear, Texts.Settings, nameof(SettingsUI)) { Star = 1, Dot = RedDotTag.SettingBtn };
}
