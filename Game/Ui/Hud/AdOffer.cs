namespace Game;

/// <summary>The way to an ad that pays. Once it is unlocked, <see cref="AdsCtrl"/> decides when it shows.</summary>
public sealed class AdOffer : HudButton
{
    private readonly ADSTag tag;

    public AdOffer(string name, Icon icon, Func<Phrase> label, string opens, ADSTag tag) : base(name, icon, label, opens) => this.tag = tag;

    public override void Unlock()
    {
        IsUnlock = true;
        AdsCtrl.Instance.UnlockAdsItemByAdsTag(tag);
    }
}
