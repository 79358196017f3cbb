namespace Game;

// What the home screens of all worlds are laid out with.
public abstract partial class MainUI
{
    private const float MoneyWidth = 176;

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

    /// <summary>The keys that have come forward. The others hang on the <see cref="KeyRack"/>.</summary>
    protected static HudGroup Keyring(params HomeKey[] keys) => new("LeftFunctonPanel", HomeParts.Keys, MainUIAnimationType.Left)
    {
        Place = TopLeft(24, 176),
        Layout = Lasting(rows: keys.Length, gap: 54),
        Components = [new ForwardKeys(keys)],
        Children = [.. keys],
    };

    /// <summary>Keys one below the other. None moves away below a finger; gaps close behind the next panel, where nobody can press any.</summary>
    protected static Layout Lasting(int rows, float gap) => Columns(rows, gap: gap, isFree: static () => !UIManager.ShowsWorld);

    protected static DeskThing KeysThing() => new("KeysBtn", Icons.Menu, Texts.Keys, TurnKeys)
    {
        IsUnlock = true,
        Active = true,
        HasNews = static () => GameManager.Instance.mainUI is { } home && home.HidesNews(),
    };

    protected static HomeKey SettingsKey() => new("SettingBtn", Icons.Gear, Texts.Settings, UIManager.Open<SettingsUI>)
    {
        Star = 1,
        Dot = RedDotTag.SettingBtn,
    };

    // Asked in every frame, so without an enumerator.
    private bool HidesNews()
    {
        for (int i = 0; i < Keys.Count; i++)
            if (Keys[i] is { IsThere: true, IsForward: false } key && key.Waiting() > 0) return true;
        return false;
    }

    private static void TurnKeys()
    {
        if (UIManager.IsOpen<KeysPanel>()) UIManager.Close<KeysPanel>();
        else UIManager.Open<KeysPanel>();
        Stage.Current.Screen.Surprise(); // the second click of two does not turn back what the first one has done
    }
}
