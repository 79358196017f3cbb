namespace Game;

/// <summary>The HUD of the home worlds.</summary>
public sealed partial class MainPanel : MainUI
{
    public override void Init()
    {
        base.Init();
        var dots = RedDotMgr.Instance;
        dots.AddRedDotCallBack(RedDotTag.AllInOneButton, () => hasAllInOneAd.Value);
        dots.AddRedDotCallBack(RedDotTag.SettingBtn, SettingsUI.IsShowReddot);
        dots.AddRedDotCallBack(RedDotTag.MapPanelRedDot, Worlds.CountNew);
        dots.AddRedDotCallBack(RedDotTag.MapPanelRedDot, () => Worlds.IsSnowHouseFull);
        dots.AddRedDotCallBack(RedDotTag.MapPanelRedDotWorld1, () => Worlds.IsSnowHouseFull);
    }

    /// <summary>The one bag that is offered beside the world, as long as no pack is. All others wait in the shop.</summary>
    private static ProductOnce? FindBag()
    {
        var shop = ShopManager.Instance;
        return FindPack() is not null ? null : shop.scene2GiftItem.IsShowUI() ? shop.scene2GiftItem : shop.noviceGiftItem.IsShowUI() ? shop.noviceGiftItem
            : shop.allinOneItem.IsShowUI() ? shop.allinOneItem : null;
    }

    /// <summary>Under what costs real money stands how much: nobody takes it for a present.</summary>
    private static Phrase PriceOf(ProductOnce bag) => Store.Instance.PriceOf(bag.baseData);

    private static ProductResPack? FindPack() => ShopManager.Instance.lstResPack.Find(pack => pack.IsShowUI());

    private static void OpenAllInOne()
    {
        UIManager.Open<AllinOnePanel>();
        hasAllInOneAd.Value = false;
    }
}
