namespace Game;

/// <summary>Stands below every film that is offered, for those who would rather never see one again.</summary>
public sealed class NoAdsRecommendation : Widget
{
    public NoAdsRecommendation()
    {
        Place = Wide();
        Layout = Column();
        ShownIf = () => ShopManager.Instance.noAdsItem.IsShowUI() && GameManager.Instance.mainUI?.GetTag("ShopBtn") is HudButton { IsThere: true };
        Children =
        [
            new ListRow(Icons.NoFilms, Texts.TiredOfFilms, new GreenButton(Texts.Shop, () => MainUI.OpenShop(ProductType.Discount)) { OwnSize = new(150, 66) })
            {
                Note = Texts.RewardsWithoutFilms,
            },
        ];
    }
}
