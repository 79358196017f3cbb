namespace Game;

/// <summary>Something on the right edge that is there only for a while.</summary>
public class Offer : HudButton
{
    public Offer(string name, Picture icon, Func<Phrase> label, string opens) : base(name, icon, label, opens)
    {
        OwnSize = new(84, 84);
        Children =
        [
            new SideButton(icon, label, Press)
            {
                Children = [new Badge(Waiting), new TimeTag(() => SecondsLeft?.Invoke() ?? 0) { Floats = true, Place = Bottom(-54, 112, 30) }],
            },
        ];
    }

    /// <summary>How long it is still there.</summary>
    public Func<float>? SecondsLeft { get; init; }
}

/// <summary>The way to an ad that pays. Once it is unlocked, <see cref="AdsCtrl"/> decides when it shows.</summary>
public sealed class AdOffer(string name, Icon icon, Func<Phrase> label, string opens, ADSTag tag) : Offer(name, icon, label, opens)
{
    public override void Unlock()
    {
        if (!IsDealt) return;
        IsUnlock = true;
        AdsCtrl.Instance.UnlockAdsItemByAdsTag(tag);
    }
}
