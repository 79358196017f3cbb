namespace Game;

/// <summary>Sells a building: what it will make out of what, what it costs and how long it takes.</summary>
public sealed class SiteSheet : Card
{
    public SiteSheet(EventBuildingStagingData site, Action close) : base(() => site.Name, close)
    {
        Icon = site.IsDormitory ? Icons.Bed : site.Goods.Icon;
        Children =
        [
            new Text(Promise, Styles.Heading) { Place = Wide(68, margin: 14), Wraps = true, Align = Align.Centre },
            .. site.IsDormitory ? [] : new[]
            {
                new Image(Skins.Row) { Place = Wide(120), Children = [new RecipeLine(site, nuns: () => 1) { Place = Centre(0, 2) }] },
            },
            new WorksRow(() => site.buildUnlockTimeText),
            new Widget
            {
                Place = Centre(),
                Layout = Row(gap: 26),
                ShownIf = () => !site.IsUnlocking,
                Children =
                [
                    new TimeTag(() => site.buildModleData.UnlockNeedTime),
                    new PriceButton(ResourcesType.Money, () => site.UpgradeCost.GetResourcesCurrency(), () => site.BuyLevel())
                    {
                        OwnSize = new(290, 92),
                        Label = Texts.Build,
                    },
                ],
            },
        ];

        Phrase Promise() => site.IsDormitory ? Texts.RoomFor(site.MaxPeopleNumber) : Texts.SoldForEach(site.Warehouse.Price);
    }
}
