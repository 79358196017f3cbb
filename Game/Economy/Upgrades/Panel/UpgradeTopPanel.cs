namespace Game;

/// <summary>How far a building is from its next level. Once its units are there, the level can be bought.</summary>
public sealed class UpgradeTopPanel : Widget
{
    private const float Height = 56;

    private readonly Func<BuildingStagingData> building;

    public UpgradeTopPanel(UpgradePanel panel)
    {
        building = () => panel.Building;
        Place = Wide(Height); // whatever it shows, so that the cross of the sheet stays where it is
        Children =
        [
            new ProgressBar(() => building().NowProgress, Progress)
            {
                Place = Wide(34),
                ShownIf = () => !IsMax && !IsReady,
                Clicked = () =>
                {
                    if (building().Missing is { } need) panel.LeadTo(need.Unit);
                },
            },
            new ProgressBar(() => 1, Texts.Max) { Place = Wide(34), ShownIf = () => IsMax },
            new Widget
            {
                Place = Fill(),
                ShownIf = () => !IsMax && IsReady,
                Children =
                [
                    new Text(Texts.UpgradeBuilding, Styles.Heading) { Place = Fill(6, 0, 226, 0), Align = Align.Left, Wraps = true },
                    new PriceButton(ResourcesType.Coin, () => building().UpgradeCost.GetResourcesCurrency(), UpgradeBtnClick)
                    {
                        Place = Right(0),
                        ShownIf = HasStars,
                    },
                    new PriceButton(new Price(Icons.Star, () => $"{building().GetUpdateStar()}", () => false), UpgradeBtnClick)
                    {
                        Place = Right(0),
                        ShownIf = () => !HasStars(),
                    },
                ],
            },
        ];
    }

    /// <summary>Whether the next level is for sale and can be paid.</summary>
    public bool CanGrow => !IsMax && IsReady && HasStars() && building().CanPayLevel();

    private bool IsMax => building().IsFullyGrown;
    private bool IsReady => building().NowProgress >= 1;

    private bool HasStars() => building().HasStarsForLevel();

    private Phrase Progress() => building().Missing is var (unit, level)
        ? Texts.NeedsLevel(unit.Name, level)
        : Texts.Percent($"{(int)(building().NowProgress * 100)}");

    private void UpgradeBtnClick()
    {
        if (!HasStars()) Wallet.Miss(ResourcesType.Star);
        else if (!building().CanPayLevel()) OfferMissingCoins();
        else UpgradeManager.Instance.UpgradeBuilding(building().BuildingId);
    }

    private void OfferMissingCoins()
    {
        int id = building().BuildingId;
        var missing = Currency.GetDistanceValue(building().UpgradeCost.GetResourcesCurrency(), G.dc.GetItems(G.COIN));
        Wallet.Miss(ResourcesType.Coin);
        UIManager.Get<ResourcesTips>()
            .ShowTips(() => UpgradeManager.Instance.UpgradeBuilding(id), Texts.CoinsAreMissing, [new ResourcesUsed(ResourcesType.Coin, missing)], "Coin");
    }
}
