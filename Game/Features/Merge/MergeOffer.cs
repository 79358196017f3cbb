namespace Game;

/// <summary>The way to a merge event, with how long that is still on. Something lies beside it while its larder is full.</summary>
public sealed class MergeOffer : Offer
{
    public MergeOffer(string name, Icon icon, Func<Phrase> label, Action clicked, Func<MergeEvent> season) : base(name, icon, label, clicked)
    {
        SecondsLeft = () => season().SecondsLeft;
        Children = [new Image(null) { Place = TopLeft(-18, 6, 48, 48), Look = () => season().Season.First.Icon, ShownIf = () => season().IsFull,
            IsGhost = true }];
    }
}
