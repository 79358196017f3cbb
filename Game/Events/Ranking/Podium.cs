namespace Game;

/// <summary>The first three on their steps, and on the front of each what it brings.</summary>
public sealed class Podium : Widget
{
    public const float Height = 316;

    private const float Width = 206, Gap = 6;

    private static readonly (int Column, float Height)[] Steps = [(0, 138), (-1, 108), (1, 88)];

    private static readonly TextStyle Mine = Styles.Plain with { Colour = Palette.Leaf };

    public Podium(params RankedPlayer[] players)
    {
        Place = Wide(Height);
        Children = [.. players.Take(Steps.Length).Select((player, i) => Stand(player, Steps[i].Column, Steps[i].Height))];
    }

    private static Widget Stand(RankedPlayer player, int column, float height) => new()
    {
        Place = Aside(column * (Width + Gap), 0, new(Width, Height)),
        Children =
        [
            new Image(Skins.Step(player.Rank)) { Place = Foot(0, height), Children = [new RewardRow(player.Rewards, side: 68) { Place = Centre() }] },
            new Image(player.Face) { Place = Bottom(height + 52, 96, 96) },
            new RankMedal(() => player.Rank) { Place = Aside(50, height + 88, new(56, 56)) },
            new Text(player.Name, player.IsMe ? Mine : Styles.Plain) { Place = Foot(height + 26, 28, 4), Align = Align.Centre },
            new Text(() => $"{player.Earned:k}", Styles.Small) { Place = Foot(height + 6, 22, 4), Align = Align.Centre },
        ],
    };

    private static Place Aside(float x, float y, Vector2 size) => Bottom(0, size.X, size.Y) with { Offset = new(x, y) };
}
