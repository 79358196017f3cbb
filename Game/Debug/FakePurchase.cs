namespace Game;

/// <summary>Stands in for the store while a developer has things without paying.</summary>
public sealed class FakePurchase : PanelBase
{
    public FakePurchase() => Children =
    [
        new Card(() => ProductId, Close)
        {
            Children =
            [
                new LabelButton(static () => "Buy", () =>
                {
                    ShopManager.Instance.ShopPurchase(ProductId);
                    Close();
                }),
                new LabelButton(static () => "Cancel", Close),
            ],
        },
    ];

    public string ProductId { get; set; } = "";

    public override PanelLayer Layer => PanelLayer.Popup;
}
