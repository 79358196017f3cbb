namespace Game;

/// <summary>
/// Coins with wings that fly past over the world and can be caught. There is one at a time and none while somebody visits, and only some players have them.
/// </summary>
public sealed class FlyAdsCtrl : SingleInstance<FlyAdsCtrl>
{
    private static readonly ADSTag[] Flying = [ADSTag.Ads_FlySumOfMoney, ADSTag.Ads_FlySumOfCoin, ADSTag.Ads_FlySumOfDiamonds];

    public override void Init() => Run(LetFly());

    public void UnlockAds(string name)
    {
        if (AbTest.IsBTest(AbData.flyCoin_ads)) AdsCtrl.Instance.UnlockAdsItemByAdsTag(Enum.Parse<ADSTag>(name));
    }

    private async Routine LetFly()
    {
        while (true)
        {
            await Seconds(1);
            if (AdsCtrl.Instance.HasVisitor || AdsData.Instance.NextInLine(offer => Flying.Contains(offer.AdsType)) is not { } next) continue;
            AdsData.Instance.Show(next);
            var coin = GameManager.Instance.mainUI!.Node.Add(new FlyingCoin(next));
            coin.Node.Index = 0; // behind all that can be pressed
            await Until(() => !next.IsOnOffer);
            coin.Destroy();
        }
    }
}
