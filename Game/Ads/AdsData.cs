namespace Game;

/// <summary>What the world offers for films, and when.</summary>
public sealed class AdsData : SingleInstance<AdsData>
{
    private readonly Dictionary<ADSTag, AdTimer> timers = [];

    public IReadOnlyCollection<AdTimer> All => timers.Values;

    public void InitData()
    {
        timers.Clear();
        foreach (var offer in G.dc.gsd.adsmessage) timers[offer.AdsType] = new AdTimer(offer, GameManager.Instance.WorldId);
    }

    /// <summary>Null when this world does not offer it.</summary>
    public AdTimer? Find(ADSTag tag) => timers.GetValueOrDefault(tag);
}
