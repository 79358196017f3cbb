namespace Game;

/// <summary>A step on a way up: its number, and a gift in each track.</summary>
public sealed class GiftRow : Widget
{
    public const float Head = 84, Height = 116;

    public GiftRow(int level, Func<bool> isReached, params RewardTile[] rewards)
    {
        Place = Wide(Height);
        Children =
        [
            new Image(Skins.Way)
            {
                Place = new(Vector2.Zero, Vector2.UnitY, new(0.5f), new(Head / 2, 0), new(14, 0)),
                Look = () => isReached() ? Skins.Way : Skins.WayAhead,
            },
            new Image(Skins.PassLevel)
            {
                Place = Left(Head / 2 - 30, 60, 60),
                Look = () => isReached() ? Skins.PassLevel : Skins.PassLevelAhead,
                Children = [new Text(() => $"{level}", Styles.Button) { Place = Centre(0, 2, 50), Align = Align.Centre }],
            },
            new Widget
            {
                Place = Fill(Head, 0, 0, 0),
                Layout = Shares(gap: 10),
                Children = [.. rewards.Select((reward, track) => Cell(reward, (Rarity)track))],
            },
        ];
    }

    /// <summary>How far a list of rows moves to show one of them below the one before it. <paramref name="room"/> is the height of its window.</summary>
    public static Vector2 ShiftTo(int row, int rows, float room) => new(0, Math.Clamp((row - 1) * Height, 0, rows * Height - room));

    private static Image Cell(RewardTile reward, Rarity track)
    {
        reward.Place = Centre(0, 0, 94, 94);
        return new Image(Skins.Track(track)) { Place = Wide(Height), Children = [reward] };
    }
}
