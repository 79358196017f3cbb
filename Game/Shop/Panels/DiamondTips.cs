namespace Game;

/// <summary>Says what is missing, and shows the ways to it: a pack that is enough, a visitor who has some to give, and the shop.</summary>
public sealed class DiamondTips : FreshPanel
{
    public ResourcesType Missing { private get; set; }

    /// <summary>What is suggested.</summary>
    public ProductBase? Pack { private get; set; }

    public override PanelLayer Layer => PanelLayer.Popup;

    protected override void OnCreate() => Hear<ProductBought>(news =>
    {
        if (Active && news.Product == Pack) UIManager.Close<DiamondTips>();
    });

    protected override Widget? Lay() => Pack is { } pack ? Lay(Missing, pack) : null;

    private static Card Lay(ResourcesType missing, ProductBase pack)
    {
        (ADSTag visitor, Func<Phrase> name) = missing == ResourcesType.Money
            ? (ADSTag.Ads_ASumOfMoney, Texts.VisitorWithMoney)
            : (ADSTag.Ads_ASumOfDiamonds, (Func<Phrase>)Texts.VisitorWithDiamonds);
        return new Card(() => Texts.NotEnough(missing), UIManager.Close<DiamondTips>)
        {
            Children =
            [
                new Widget { Place = Centre(0, 0, 260, 270), Children = [new ProductCard(pack)] },
                new Text(() => Texts.HouseEarns(((ProductTimeMachine)pack).GetRewards()), Styles.Plain)
                {
                    Place = Centre(0, 0, 500),
                    Align = Align.Centre,
                    Wraps = true,
                    ShownIf = () => pack is ProductTimeMachine,
                },
                new Widget
                {
                    Place = Centre(),
                    Layout = Row(gap: 16),
                    Children =
                    [
                        new GreenButton(name, () => LeadTo(() => AdsCtrl.Instance.Open(visitor)), Icons.Of(missing))
                        {
                            ShownIf = () => AdsCtrl.Instance.IsShown(visitor),
                        },
                        new GreenButton(Texts.MoreInShop, () => GoShopping(pack.Type)),
                    ],
                },
            ],
        };
    }

    private static void LeadTo(Action way)
    {
        UIManager.Close<DiamondTips>();
        way();
    }

    // While a popup is open the shop opens over everything: so what was too dear waits below.
    private static void GoShopping(ProductType page)
    {
        MainUI.OpenShop(page);
        UIManager.Close<DiamondTips>();
    }
}
