namespace Game;

/// <summary>A gift that is given once. Where it takes a film, it says so.</summary>
public sealed class GiftTile : RewardTile
{
    public GiftTile(OneTimeGift gift, Func<RewardState> state, Action take) : base(gift.Reward, state, take) =>
        Children = [new Image(Icons.Ad) { Place = TopLeft(-8, -8, 38, 38), IsGhost = true, ShownIf = () => gift.NeedsFilm && !gift.IsTaken }];
}
