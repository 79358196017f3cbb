namespace Game;

/// <summary>What slides up under a building of an event. The building stays in view above it.</summary>
public sealed class EventUpgradePanel : BuildingSheet
{
    private const float Width = 734;

    private Card card = new(static () => "");

    public EventUpgradePanel() => Children = [World, new MissionTips { Place = TopLeft(12, 190), ShownIf = () => !IsClose }];

    /// <summary>What in it the player has been sent to.</summary>
    public Signpost Signpost { get; } = new();

    public override int Subject => EventUpgradeMgr.Instance.SelectBuildingId;

    protected override Card Sheet => card;

    private static EventBuildingStagingData? Building => EventUpgradeMgr.Instance.BuildingDic.GetValueOrDefault(EventUpgradeMgr.Instance.SelectBuildingId);

    public override void ShowPanel()
    {
        if (Building is null) return; // there is nothing to see
        Building.IsUpgradeOverButNoShowUI = false;
        card.Destroy();
        card = Lay(Building);
        card.Place = Below(Width); // first: one in the middle would hold on to its top
        Node.Add(card);
        base.ShowPanel();
        if (Building is { IsUnlock: false, IsUnlocking: false } && BuildManager.Instance.GetBuild(Subject) is { } site)
            UpgradeTipsMgr.Instance.ShowNextUpgradeTip(site.Position);
    }

    public override void HidePanel()
    {
        base.HidePanel();
        EventUpgradeMgr.Instance.SelectBuildingId = -1;
    }

    protected override void OnCreate() => Hear<BuildingOpened>(news =>
    {
        if (news.Building == Building?.BuildingId) ShowPanel(); // built while the player was watching
    });

    private Card Lay(EventBuildingStagingData building) =>
        !building.IsUnlock ? new SiteSheet(building, CloseSheet)
        : building.IsDormitory ? new CottageSheet(building, Signpost, CloseSheet)
        : new HouseSheet(building, Signpost, CloseSheet);
}
