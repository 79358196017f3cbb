namespace Game;

// Several levels for one ad, offered where the player has bought and then run out of money. Some players get these offers, most do not.
public sealed partial class UpgradeManager
{
    private const int MostLevels = 1000;

    private static readonly Saved<bool> UpgradeRewardOnce = new("UpgradeRewardOnce", false);

    // Where something was bought since the panel was opened.
    private readonly HashSet<int> boughtUnits = [];

    public bool isShowUpgradeNoMoneyPlayAd { get; private set; }

    /// <summary>The last offer was taken long enough ago.</summary>
    public bool IsOfferRested { get; private set; } = true;

    public void NoMoneyShowAdButton() => isShowUpgradeNoMoneyPlayAd = AbData.GetABValue(AbData.upgrade_ad) != 0;

    public bool HasAdOffer(UnitStagingData unit) =>
        isShowUpgradeNoMoneyPlayAd && AdsManager.HasReward && IsOfferRested && boughtUnits.Contains(unit.UnitId)
        && unit is { IsGold: false, uIStatusType: UIStatusType.NoEnough, uIButtonStatusType: UIButtonStatusType.Evolve or UIButtonStatusType.Normal }
        && unit.GetNowCost()!.GetResourcesCurrency() >= GameManager.Instance.GetIncome() * G.dc.gsd.Adsratiomsg.UpgradeAdsRatio;

    /// <summary>How many levels an ad gives: as many as some minutes of income would buy, but none beyond the next evolution or limit.</summary>
    public int GetAdCanUpgradeMax(UnitStagingData unit)
    {
        if (unit.uIButtonStatusType == UIButtonStatusType.Evolve) return 1;
        int wanted = unit.curlevel + unit.GetLevelTotalCostLessThanInput(GameManager.Instance.GetIncome() * G.dc.gsd.Adsratiomsg.maxUpgradeAdCostMutiply);
        return Math.Clamp(Math.Min(unit.UpToNextEvolution(wanted), unit.UpToNextLimit(wanted)) - unit.curlevel, 1, MostLevels);
    }

    /// <summary>Takes the offer. The very first time it is explained instead.</summary>
    public void AdUpgradeOrEvolve(int id)
    {
        if (!isShowUpgradeNoMoneyPlayAd) return;
        if (UpgradeRewardOnce.Value) WatchForLevels(id);
        else UIManager.Open<UpgradeEffectBg>(panel => panel.UnitId = id);
        UpgradeRewardOnce.Value = true;
    }

    public void WatchForLevels(int id)
    {
        var unit = UnitDic[id];
        var (levels, isEvolution) = (GetAdCanUpgradeMax(unit), unit.uIButtonStatusType == UIButtonStatusType.Evolve);
        AdsManager.PlayAd(G.ADS_UPGRADE).Then(() =>
        {
            LookAdsOver(id, levels);
            ToastManager.Show((isEvolution ? Texts.HasEvolved(unit.Name) : Texts.HasGained(unit.Name, levels)).ToString());
        });
    }

    /// <summary>Gives the levels, and no other offer for a while.</summary>
    public void LookAdsOver(int id, int levels)
    {
        var rest = G.dc.gsd.Adsratiomsg;
        IsOfferRested = false;
        Delay(ShopManager.Instance.IsNoAds() ? rest.UpgradeNoAdsDelay : rest.UpgradeAdsDelay, () => IsOfferRested = true);
        boughtUnits.RemoveWhere(other => other != id);
        var unit = UnitDic[id];
        for (; levels > 0; levels--) TakeStep(unit);
    }
}
