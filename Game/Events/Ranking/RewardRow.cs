namespace Game;

/// <summary>Rewards side by side, for the eye only.</summary>
public sealed class RewardRow : Widget
{
    private const float Small = 80;

    /// <param name="honour">What will hang on the player's wall for it.</param>
    public RewardRow(ResData[] rewards, float side, Picture? honour = null)
    {
        Layout = Row(gap: 8);
        if (honour is not null) Node.Add(new Tile(honour) { OwnSize = new(side, side), IsGhost = true, Look = static () => Skins.ChosenTile });
        Children = [.. rewards.Select(Show)];

        Tile Show(ResData reward)
        {
            var (type, amount, style) = (reward.eType, reward.GetCurrency(), side < Small ? Styles.Badge : Styles.Amount);
            return new Tile(Icons.Of(type), () => Texts.Amount(type, amount), style) { OwnSize = new(side, side), IsGhost = true };
        }
    }
}
