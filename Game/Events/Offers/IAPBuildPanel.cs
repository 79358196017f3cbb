namespace Game;

/// <summary>The great wheel: what it brings, what it costs and, once it stands, for how long the lottery still brings more.</summary>
public sealed class IAPBuildPanel : PanelBase
{
    public IAPBuildPanel()
    {
        var wheel = ShopManager.Instance.eventSceneEffect;
        var bonuses = G.dc.gsd.activityData.iAPBuildBonus;
        var whole = HarvestWheel.Show();
        whole.Place = Fill();
        Children =
        [
            new Card(() => Texts.Of(wheel.baseData.productName), Close)
            {
                Children =
                [
                    new Image(Skins.Inside(Rarity.Epic))
                    {
                        Place = Centre(0, 0, 440, 330),
                        Children =
                        [
                            new Image(Icons.Glory) { Place = Centre(0, 0, 400, 320), IsGhost = true, Opacity = 0.5f },
                            new Image(HarvestWheel.Portrait) { Place = Centre(0, 0, 290, 290), IsGhost = true, ShownIf = () => !IsBought },
                            new Widget { Place = Fill(10), ShownIf = () => IsBought, Children = [whole] },
                        ],
                    },
                    .. bonuses.resDatas.Zip(bonuses.LanguageId,
                        static (bonus, words) => new ListRow(IconOf(bonus.GetResourcesType()), () => Texts.WheelBrings(bonus, words))),
                    new PriceButton(wheel.Payment.Price, wheel.BuyItem) { Place = Centre(0, 0, 290, 92), ShownIf = () => !IsBought },
                    new ProgressBar(() => Build.SecondsLeft / Build.MaxSeconds, () => Texts.TimeLeft(Build.SecondsLeft))
                    {
                        Place = Wide(38),
                        ShownIf = () => IsBought && Build.SecondsLeft > 0,
                    },
                ],
            },
        ];
    }

    public override PanelLayer Layer => PanelLayer.Popup;

    private static EventIAPBuildMgr Build => EventIAPBuildMgr.Instance;
    private static bool IsBought => ShopManager.Instance.IsOpenEventSceneEffect();

    private static Icon IconOf(ResourcesType bonus) => bonus switch
    {
        ResourcesType.ActMoneyBonus => Icons.Money,
        ResourcesType.ActDExpBonus => Icons.ActivityDirectorExp,
        _ => Icons.SkillBook,
    };
}
