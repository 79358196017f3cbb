namespace Game;

/// <summary>The first three on their steps, and on the front of each what it brings.</summary>
public sealed class Podium : Widget
{
    public const float Height = 316;

    private const float Width = 206, Gap = 6;

    private static readonly (int Column, float Height)[] Steps = [(0, 138), (-1, 108), (1, 88)];

    private static readonly TextStyle Mine = Styles.Plain with { Colour = Palette.Leaf };

    /// <param name="places">How many have somebody on them.</param>
    /// <param name="at">Who has a place right now.</param>
    public Podium(int places, Func<int, PlayerRankMsg> at)
    {
        Place = Wide(Height);
        Children = [.. Enumerable.Range(1, places).Select(place => Stand(place, () => at(place), Steps[place - 1].Column, Steps[place - 1].Height))];
    }

    private static Widget Stand(int place, Func<PlayerRankMsg> player, int column, float height) => new()
    {
        Place = Aside(column * (Width + Gap), 0, new(Width, Height)),
        Children =
        [
            new Image(Skins.Step(place))
            {
                Place = Foot(0, height),
                Children = [new RewardRow(EventLeaderboardManager.Instance.GetRankRewards(place)?.rewards ?? [], side: 68) { Place = Centre() }],
            },
            new Image(null)
            {
                Place = Bottom(height + 52, 96, 96),
                Look = () => HeadIcons.Of(player().icon),
                Clicked = () => RankRow.Meet(player()),
                Children = [new Image(Icons.Pencil) { Place = BottomLeft(-4, -4, 36, 36), ShownIf = () => player().IsMe, IsGhost = true }],
            },
            new RankMedal(() => place) { Place = Aside(50, height + 88, new(56, 56)) },
            new Text(() => Texts.PlayerName(player().name), Styles.Plain)
            {
                Place = Foot(height + 26, 28, 4),
                Align = Align.Centre,
                ShownIf = () => !player().IsMe,
            },
            new Text(() => Texts.PlayerName(player().name), Mine) { Place = Foot(height + 26, 28, 4), Align = Align.Centre, ShownIf = () => player().IsMe },
            new Text(() => $"{player().score:k}", Styles.Small) { Place = Foot(height + 6, 22, 4), Align = Align.Centre },
        ],
    };

    private static Place Aside(float x, float y, Vector2 size) => Bottom(0, size.X, size.Y) with { Offset = new(x, y) };
}
