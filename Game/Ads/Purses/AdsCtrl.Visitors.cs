namespace Game;

// One visitor from the sky at a time, in the order in which their turn came.
public sealed partial class AdsCtrl
{
    private static readonly ADSTag[] Brought = [ADSTag.Ads_ASumOfMoney, ADSTag.Ads_ASumOfDiamonds, ADSTag.Ads_ASumOfCoin];

    private SkyVisitor? visitor;

    /// <summary>Somebody is here, on his way or just leaving.</summary>
    public bool HasVisitor => visitor.Exists();

    private async Routine ReceiveVisitors()
    {
        while (true)
        {
            await Seconds(1);
            if (AdsData.Instance.NextInLine(offer => Brought.Contains(offer.AdsType)) is not { } next) continue;
            visitor = GameManager.Instance.Node.Add(new SkyVisitor(next));
            await visitor.Visit(HomeWorld.Landing);
        }
    }
}
