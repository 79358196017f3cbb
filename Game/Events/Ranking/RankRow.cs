namespace Game;

/// <summary>A player in the ranking, and what his place will bring him.</summary>
public sealed record RankedPlayer(int Rank, string Name, Picture Face, Currency Earned, params ResData[] Rewards)
{
    /// <summary>The one who looks at it.</summary>
    public bool IsMe { get; init; }
}

/// <summary>A player in the list. The row of the one who looks is gold.</summary>
public sealed class RankRow : Image
{
    public const float Height = 84;

    public RankRow(RankedPlayer player) : base(player.IsMe ? Skins.ChosenRow : Skins.Row)
    {
        Place = Wide(Height);
        Children =
        [
            new RankMedal(() => player.Rank) { Place = Left(8, 60, 60) },
            new Image(player.Face) { Place = Left(74, 64, 64) },
            new Text(player.Name, Styles.Heading) { Place = Fill(150, 8, 160, 42), Align = Align.Left, Wraps = true },
            new Image(Icons.Money) { Place = BottomLeft(150, 10, 30, 30) },
            new Text(() => $"{player.Earned:k}", Styles.Plain) { Place = BottomLeft(188, 10, 200, 30) },
            new RewardRow(player.Rewards, side: 62) { Place = Right(12) },
        ];
    }
}
