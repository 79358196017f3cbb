namespace Game;

/// <summary>The HUD of the home worlds.</summary>
public sealed partial class MainPanel : MainUI
{
    private static readonly Saved<bool> hasAllInOneAd = new(G.ALLINONE_ADS_REDDOT, false);

    public override void Init()
    {
        base.Init();
        var dots = RedDotMgr.Instance;
        dots.AddRedDotCallBack(RedDotTag.AllInOneButton, () => hasAllInOneAd.Value);
        dots.AddRedDotCallBack(RedDotTag.SettingBtn, SettingsUI.IsShowReddot);
        dots.AddRedDotCallBack(RedDotTag.MapPanelRedDot, CanVisitNewWorld);
        Hear<AdRewarded>(_ =>
        {
            hasAllInOneAd.Value = true;
            dots.UpdateRedDot(RedDotTag.AllInOneButton);
        });
        Hear<StarLevelReached>(_ => dots.UpdateRedDot(RedDotTag.MapPanelRedDot));
    }

    private static bool CanVisitNewWorld() => G.dc.gd.worldConfigs.Any(world =>
        world.star >= 1 && world.star <= GameManager.Instance.GetSceneLevel() && Scenes.Exists(world.id) && !GameManager.HasBeenIn(world.id));

    private static void OpenAllInOne()
    {
        UIManager.Instance.ShowUI(UIName.AllinOnePanel);
        hasAllInOneAd.Value = false;
        RedDotMgr.Instance.UpdateRedDot(RedDotTag.AllInOneButton);
    }
}
