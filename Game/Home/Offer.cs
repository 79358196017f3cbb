namespace Game;

/// <summary>Something on the right edge that is there only for a while.</summary>
public class Offer : HudButton
{
    public Offer(string name, Picture icon, Func<Phrase> label, Action clicked) : base(name, icon, label, clicked)
    {
        OwnSize = new(84, 84);
        Children =
        [
            new SideButton(icon, () => TimeLeft > 0 ? "" : label(), Press)
            {
                Meaning = label,
                Children = [new Badge(Waiting), new TimeTag(() => TimeLeft) { Floats = true, Place = Bottom(-32, 112, 30) }],
            },
        ];
    }

    /// <summary>How long it is still there.</summary>
    public Func<float>? SecondsLeft { get; init; }

    // Once it counts, the time takes the place of the name.
    private float TimeLeft => SecondsLeft?.Invoke() ?? 0;
}

/// <summary>The way to an ad that pays. Once it is unlocked, <see cref="AdsCtrl"/> decides when it can be seen.</summary>
public sealed class AdOffer : Offer
{
    private readonly ADSTag tag;

    public AdOffer(string name, Picture icon, Func<Phrase> label, ADSTag tag) : base(name, icon, label, () => AdsCtrl.Instance.Open(tag))
    {
        this.tag = tag;
        ShownIf = () => AdsCtrl.Instance.IsShown(tag);
        SecondsLeft = () => AdsCtrl.Instance.SecondsLeft(tag);
        Children = [new Image(Icons.Check) { IsGhost = true, Place = TopLeft(-18, 8, 40, 40), ShownIf = () => AdsCtrl.Instance.IsRunning(tag) }];
    }

    public override void Unlock()
    {
        base.Unlock();
        if (IsThere) AdsCtrl.Instance.UnlockAdsItemByAdsTag(tag);
    }
}
