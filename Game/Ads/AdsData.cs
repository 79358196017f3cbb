namespace Game;

/// <summary>What the world offers for films, and when.</summary>
public sealed class AdsData : SingleInstance<AdsData>
{
    private readonly Dictionary<ADSTag, AdTimer> timers = [];

    public IReadOnlyCollection<AdTimer> All => timers.Values;

    /// <summary>What was offered last.</summary>
    private ADSTag last;

    public void InitData()
    {
        DealDiamonds();
        timers.Clear();
        foreach (var offer in G.dc.gsd.adsmessage) timers[offer.AdsType] = new AdTimer(offer, GameManager.Instance.WorldId);
    }

    // Some players find other sums of diamonds, to see what they like.
    private static void DealDiamonds()
    {
        if (!AbTest.IsBTest(AbData.adGold)) return;
        var dealt = DataManager.ReadObject<AdGoldTable>(AbData.Variant + "global_data_adGold").levelRelationAdsConfigs;
        foreach (var (usual, other) in G.dc.gd.levelRelationAdsConfigs.Zip(dealt)) usual.OneSumDiamonds = other.OneSumDiamonds;
    }

    /// <summary>
    /// Of the offers that are meant, the one that has waited longest for its turn. Nothing comes twice in a row, unless there is nothing else yet.
    /// </summary>
    public AdTimer? NextInLine(Func<ADSMessage, bool> isMeant)
    {
        AdTimer? first = null;
        bool isAlone = timers.Values.Count(timer => timer is { IsUnlocked: true, Offer.ReadingTime: > 0 }) < 2;
        foreach (var timer in timers.Values)
            if (timer.IsInLine && isMeant(timer.Offer) && (isAlone || timer.Offer.AdsType != last) && (first is null || timer.InLineSince < first.InLineSince))
                first = timer;
        return first;
    }

    /// <summary>Offers what a timer is for: its turn has come.</summary>
    public void Show(AdTimer timer)
    {
        last = timer.Offer.AdsType;
        timer.Show();
    }

    /// <summary>Null when this world does not offer it.</summary>
    public AdTimer? Find(ADSTag tag) => timers.GetValueOrDefault(tag);
}
