namespace Game;

// What ads speed up.
public sealed partial class GameManager
{
    public bool IsAdsDouble() => AdsCtrl.Instance.IsADSDouble;
    public bool IsAdsNumTime() => AdsCtrl.Instance.IsADSNunTime;
    public bool IsAdsHunger() => AdsCtrl.Instance.IsADSHunger;
}
