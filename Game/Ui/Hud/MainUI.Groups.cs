namespace Game;

// Groups slide out of the way of panels and come back when those are closed.
public abstract partial class MainUI
{
    private const string Above = "ResPlane", Offers = "RightAdsPanel";

    // The groups that stay beside a panel; the others leave. A panel that is not listed changes nothing.
    private static readonly Dictionary<string, string[]> Stays = new()
    {
        [UIName.UpgradePanel] = [Above, Offers],
        [UIName.EventUpgradePanel] = [Above],
        [UIName.SettingsUI] = [], [UIName.ShopPanel] = [], [UIName.DirectorPanel] = [], [UIName.CollectionPanel] = [], [UIName.PurchaseOrderPanel] = [],
        [UIName.MapPanel] = [], [UIName.MapTipPanel] = [], [UIName.MunicipalPanel] = [Above], [UIName.PuzzlePanel] = [Above],
        [UIName.RoulettePassPanel] = [Above],
        [UIName.DailyLogin] = [Above], [UIName.DailyLoginPanel] = [Above], [UIName.PiggyBankPanel] = [Above],
        [UIName.GrowthFundPanel] = [Above], [UIName.MonthlyCardPanel] = [Above], [UIName.StarRewardPlane] = [Above],
    };

    private IEnumerable<HudGroup> Groups => Node.FindAll<HudGroup>();

    /// <summary>The offers stand right below the counters while something is being upgraded.</summary>
    protected bool IsUpgrading { get; private set; }

    /// <summary>Makes room for a panel.</summary>
    public void ShowPanelAndUpdateUI(string name)
    {
        IsUpgrading = name == UIName.UpgradePanel;
        if (!Stays.TryGetValue(name, out var stay)) return;
        foreach (var group in Groups) group.SetMainObjActiveAnim_Panel(stay.Contains(group.Node.Name));
    }

    /// <summary>Slides everything in or out.</summary>
    public void AllPanelShow(bool isShow)
    {
        IsUpgrading = false;
        foreach (var group in Groups) group.SetMainObjActiveAnim_Panel(isShow);
    }

    public void MissionFinishUpdate() => AllPanelShow(true);

    /// <summary>Shows or hides everything at once.</summary>
    public void AllPanelActive(bool isShow)
    {
        foreach (var group in Groups) group.Active = isShow;
    }

    public void SetPanelActive(string name, bool isShow)
    {
        if (GetTag(name) is HudGroup group) group.Active = isShow;
    }

    /// <summary>Clears the screen for a lesson.</summary>
    public void GuidanceStartHide()
    {
        (Opacity, IsGhost) = (0, true);
        if (GameManager.IsMainScene()) return;
        Delay(0.2f, () =>
        {
            (Opacity, IsGhost) = (1, false);
            AllPanelActive(false);
        });
    }

    public void GuidanceEndShow()
    {
        (Opacity, IsGhost) = (1, false);
        if (!GameManager.IsMainScene()) AllPanelActive(true);
    }
}
