namespace Game;

// What the HUDs of all worlds are laid out with.
public abstract partial class MainUI
{
    private const float MoneyWidth = 176;

    /// <summary>The ways into the features stand below each other along the edges.</summary>
    protected static readonly Layout Sides = Column(padding: new(4, 0, 4, 0));

    /// <summary>Stars, money and what else the player has, along the upper edge.</summary>
    protected static HudGroup Counters(WalletCounter money, params WalletCounter[] others)
    {
        money.OwnSize = money.OwnSize with { X = MoneyWidth };
        return new("ResPlane", MainUIAnimationType.Top)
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

    protected static HudButton SettingsButton() =>
        new("SettingBtn", Icons.Gear, Texts.Settings, UIName.SettingsUI) { IsUnlock = true, Active = true, Dot = RedDotTag.SettingBtn };
}
