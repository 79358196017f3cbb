namespace Game;

/// <summary>
/// A place in the list, who has it right now, and what it will bring him. The row of the one who looks is gold, and a press on it changes his name.
/// </summary>
public sealed class RankRow : Image
{
    public const float Height = 84;

    public RankRow(int place, Func<PlayerRankMsg> player) : base(Skins.Row)
    {
        Place = Wide(Height);
        Look = () => player().IsMe ? Skins.ChosenRow : Skins.Row;
        Clicked = () => Meet(player());
        Children =
        [
            new RankMedal(() => place) { Place = Left(8, 60, 60) },
            new Image(null) { Place = Left(74, 64, 64), Look = () => HeadIcons.Of(player().icon), IsGhost = true },
            new Image(Icons.Pencil) { Place = Left(112, 30, 30) with { Offset = new(112, -20) }, ShownIf = () => player().IsMe, IsGhost = true },
            new Text(() => Texts.PlayerName(player().name), Styles.Heading) { Place = Fill(150, 8, 160, 42), Align = Align.Left, Wraps = true },
            new Image(Icons.Money) { Place = BottomLeft(150, 10, 30, 30), IsGhost = true },
            new Text(() => $"{player().score:k}", Styles.Plain) { Place = BottomLeft(188, 10, 200, 30) },
            new RewardRow(EventLeaderboardManager.Instance.GetRankRewards(place)?.rewards ?? [], side: 62) { Place = Right(12) },
        ];
    }

    /// <summary>Shows who a player is whose face has been pressed. One's own can be changed.</summary>
    public static void Meet(PlayerRankMsg player)
    {
        if (player.IsMe) UIManager.Open<UserInfoPanel>();
    }
}
