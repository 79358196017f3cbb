namespace Game;

/// <summary>
/// Lets money, coins and gems lie beside the streets. A few of each kind wait there; the next one comes some time after one has been picked up.
/// </summary>
public sealed class GrassPurses : Component
{
    private readonly List<Vector3> free = [.. HomeWorld.Verges];

    protected override void OnStart()
    {
        var terms = G.dc.gsd.Adsratiomsg;
        Run(Grow(ADSTag.Ads_SceneMoney, terms.sceneMoneyMax));
        Run(Grow(ADSTag.Ads_SceneCoin, terms.sceneCoinMax));
        Run(Grow(ADSTag.Ads_SceneDiamond, terms.sceneDiamondMax));
    }

    private async Routine Grow(ADSTag tag, int most)
    {
        if (AdsData.Instance.Find(tag)?.Offer is not { } offer) return;
        int lying = 0;
        await Until(() => NoviceGuidance.Instance.isFinishGuide);
        for (float wait = offer.FirstResurrectionTime;; wait = ShopManager.Instance.IsNoAds() ? offer.noAdsResurrectionTime : offer.ResurrectionTime)
        {
            await Until(() => lying < most);
            await Seconds(wait);
            await Until(() => free.Count > 0);
            var place = free[Stage.Random.Next(free.Count)];
            free.Remove(place);
            lying++;
            Node.Add(new GrassPurse(tag, PickedUp) { At = place });

            void PickedUp()
            {
                free.Add(place);
                lying--;
            }
        }
    }
}
