namespace Game;

/// <summary>A gift that is given once. Where it takes a film, it says so.</summary>
public sealed class GiftTile : RewardTile
{
    private readonly OneTimeGift gift;
    private readonly Func<RewardState> state;

    public GiftTile(OneTimeGift gift, Func<RewardState> state, Action take) : base(gift.Reward, state, take)
    {
        (this.gift, this.state) = (gift, state);
        Children =
        [
            new Image(null)
            {
                Place = TopLeft(-8, -8, 38, 38),
                Look = () => gift.NeedsFilm ? AdsManager.Sign : Icons.Ad,
                IsGhost = true,
                ShownIf = () => gift.IsMarked && !gift.IsTaken,
            },
        ];
    }

    protected override void OnEnable()
    {
        if (gift.Film is { } film && state() == RewardState.Ready) Tell(new AdOffered(film));
    }
}
