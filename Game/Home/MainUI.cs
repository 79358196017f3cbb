namespace Game;

/// <summary>
/// What always lies over the world: the counters and the way into every feature. Its elements have names, by which features find and change them.
/// </summary>
public abstract partial class MainUI : PanelBase
{
    /// <summary>The player has seen films, wherever he was, since he last looked at the bag that does away with them.</summary>
    protected static readonly Saved<bool> hasAllInOneAd = new(G.ALLINONE_ADS_REDDOT, false);

    private readonly Dictionary<string, MainUITag> uITags = [];

    /// <summary>Only home worlds have one.</summary>
    public TaskPanel? tasksPanel { get; protected init; }

    /// <summary>The keys of the house, in their order on the rack.</summary>
    public IReadOnlyList<HomeKey> Keys => field ??= [.. Node.FindAll<HomeKey>()];

    /// <summary>The element of that name, or null when this HUD has none.</summary>
    public MainUITag? GetTag(string name)
    {
        if (uITags.Count == 0)
            foreach (var tag in Node.FindAll<MainUITag>()) uITags.TryAdd(tag.Node.Name, tag);
        return uITags.GetValueOrDefault(name);
    }

    /// <summary>What the world earns has changed.</summary>
    public void RefreshAddMoneyText() => Node.Find<IncomeLabel>()?.Refresh();

    /// <summary>Stars have been gained.</summary>
    public void StarImageSize() => Node.Find<StarBadge>()?.Grow();

    public override void ShowPanel() => Active = true;

    /// <summary>The world's managers are ready: what was unlocked meanwhile appears.</summary>
    public override void Init()
    {
        IsInit = true;
        GameManager.Kind.OfferFilms();
        Listen(GameManager.Instance.IncomeCallback, RefreshAddMoneyText);
        Hear<AdRewarded>(_ => hasAllInOneAd.Value = true);
        RefreshAddMoneyText();
        foreach (var name in unlockedEarly) UnlockMainUI(name);
        unlockedEarly.Clear();
        GameManager.Instance.IsFinishUnlock = true;
    }

    protected override void OnCreate()
    {
        Listen(GameManager.InitFinishAction, Init);
        Hear<ScreenTaken>(MakeRoom);
    }
}
