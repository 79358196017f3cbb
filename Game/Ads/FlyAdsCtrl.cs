namespace Game;

/// <summary>Coins that fly by and bring an offer. None fly yet.</summary>
public sealed class FlyAdsCtrl : SingleInstance<FlyAdsCtrl>
{
    public override void Init() { }
    public void UnlockAds(string name) { }
}
