namespace Game;

/// <summary>The largest bag of the shop by itself.</summary>
public sealed class AllinOnePanel : PanelBase
{
    public AllinOnePanel()
    {
        var bag = ShopManager.Instance.allinOneItem;
        Children =
        [
            new Card(Texts.Offers, Close)
            {
                Place = Centre(0, 0, 680),
                Children = [new PackPage(bag, () => 0, [new Tile(Icons.NoFilms), new Tile(Icons.OfflineManager), .. bag.Content.Select(GiftBag.Part)])],
            },
        ];
    }

    public override PanelLayer Layer => PanelLayer.Popup;

    protected override void OnCreate() => Hear<ProductBought>(_ =>
    {
        if (Active && ShopManager.Instance.allinOneItem.isBuyComlete) UIManager.Close<AllinOnePanel>();
    });
}
