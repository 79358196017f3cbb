namespace Game;

/// <summary>Tells what is broken, what its repair costs and what that brings: once, or twice for an ad.</summary>
public sealed class RepairPanel : PanelBase
{
    private const int MostRewards = 3;

    private static readonly Vector2 ButtonSize = new(264, 82);

    // What is paid for is what the player has read, however late an ad ends.
    private RepairEvent repair = new();

    public RepairPanel() => Children =
    [
        new Card(Texts.Repairs, Close)
        {
            Icon = Icons.Hammer,
            Level = () => Texts.Level(Point?.GetCurLv() ?? 1),
            Children =
            [
                new Image(null)
                {
                    Look = () => Point is null ? null : Icons.Find(BuildingFacts.Of((int)Point.buildingType).Name),
                    Place = Centre(0, 0, 150, 150),
                },
                new Text(() => Texts.NeedsRepair(Point?.GetName() ?? ""), Styles.Heading) { Place = Centre(0, 0, 540), Align = Align.Centre, Wraps = true },
                new Text(() => Texts.Of(repair.des), Styles.Plain) { Place = Centre(0, 0, 520), Align = Align.Centre, Wraps = true },
                new Widget
                {
                    Place = Centre(),
                    Layout = Row(gap: 16, padding: new(0, 10, 0, 14)),
                    Children = [.. Enumerable.Range(0, MostRewards).Select(Reward)],
                },
                new Widget // a film doubles the reward and pays for nothing
                {
                    Place = Centre(),
                    Layout = Row(gap: 10),
                    ShownIf = () => Point is not null,
                    Children =
                    [
                        new Image(null) { Look = () => Icons.Of(repair.repairUsed.resourceType), OwnSize = new(44, 44) },
                        new Text(() => $"−{Texts.Amount(repair.repairUsed.resourceType, repair.repairUsed.currency)}", Styles.Heading),
                    ],
                },
                new Widget
                {
                    Place = Centre(),
                    Layout = Row(gap: 24),
                    Children =
                    [
                        new PriceButton(new Price(null, Texts.Repair, () => Wallet.Holds(PriceOf(repair))), () => Repair(Point, repair, 1))
                        {
                            OwnSize = ButtonSize,
                            ShownIf = static () => !ShopManager.Instance.IsNoAds(), // players without ads have no reason to take less than double
                        },
                        new AdButton(Texts.DoubleReward, WatchAndRepair)
                        {
                            OwnSize = ButtonSize,
                            Placement = "Repair",
                            CanPay = () => Wallet.Holds(PriceOf(repair)),
                        },
                    ],
                },
            ],
        },
    ];

    /// <summary>Where it is broken.</summary>
    public RestorePoint? Point
    {
        get;
        set => (field, repair) = (value, value?.repairEvent ?? repair);
    }

    public override PanelLayer Layer => PanelLayer.Popup;

    private static ResourcesData PriceOf(RepairEvent repair) => new(repair.repairUsed.resourceType, repair.repairUsed.currency);

    private Tile Reward(int place)
    {
        return new(() => Icons.Of(Row().resourceType), () => $"+{Texts.Amount(Row().resourceType, new Currency(Row().rewardValue))}", Styles.Amount)
        {
            ShownIf = () => place < repair.repairRewards.Length,
        };

        ResourcesReward Row() => repair.repairRewards.ElementAtOrDefault(place) ?? new();
    }

    private void WatchAndRepair()
    {
        var (point, chosen) = (Point, repair);
        var price = PriceOf(chosen);
        if (Wallet.Holds(price)) AdsManager.PlayAd("Repair").Then(() => Repair(point, chosen, 2));
        else Wallet.SayNotEnough(price);
    }

    private void Repair(RestorePoint? point, RepairEvent chosen, int multiple)
    {
        if (point.Exists() && point.Repair(chosen, multiple) && repair == chosen) UIManager.Close<RepairPanel>();
    }
}
